using System.Numerics;
using System.Text;

namespace Leaflock.Game;

public sealed partial class HiddenInformation
{
    public sealed partial class TestHelper
    {
        private const int MostCallers = 3;
        private const int Gap = 3;

        private readonly StringBuilder errorsList = new();
        private int errorsCount;
        private int additionalLine;
        private int maxLogLineCount = 55;
        private int _namedCount;
        private string _errors = "";
        private bool openErrorsLog;
        private string errorContent = "";
        private Rect errorContentRect;
        private Vector2 scrollPosition;
        private string[] _lines = [];
        private float[] _tops = [];

        /// <summary>Also from other threads.</summary>
        private void NoteLine(LogLevel level, string condition, string stackTrace)
        {
            if (!level.IsFault())
                return;

            lock (errorsList)
            {
                errorsCount++;
                errorsList.Append("-- ").Append(condition).Append('\n');
                additionalLine += condition.Length / maxLogLineCount;
                foreach (string caller in stackTrace.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries).Take(MostCallers))
                {
                    errorsList.Append(" > ").Append(caller).Append('\n');
                    additionalLine += caller.Length / maxLogLineCount;
                }

                errorsList.Append('\n');
            }
        }

        private string CollectedErrors()
        {
            lock (errorsList)
                return errorsList.ToString();
        }

        private void DrawErrorButtons(Overlay overlay)
        {
            if (_namedCount != errorsCount)
                (_namedCount, _errors) = (errorsCount, $"ERRORS: {errorsCount}");

            Vector2 step = new(0, mainBtnRect.Height + Gap);
            Rect place = new(mainBtnRect.Min + step, mainBtnRect.Size with { X = 2 * mainBtnRect.Width });
            if (overlay.Button(place, _errors, btnStyle))
                OpenErrors();
            if (overlay.Button(place with { Min = place.Min + step }, "Click to copy", btnStyle))
                Device.State.Copy(CollectedErrors());
        }

        private void OpenErrors()
        {
            errorContent = CollectedErrors();
            _lines = errorContent.Split('\n');
            _tops = new float[_lines.Length];
            float width = 0.95f * _screen.X, line = labelStyle.FontSize * Font.LineHeight, height = 0;
            for (int i = 0; i < _lines.Length; i++)
            {
                _tops[i] = height;
                height += Math.Max(line, Overlay.HeightOf(_lines[i], width, labelStyle));
            }

            // The number of wrapped lines is a guess: the newest error must be seen all the same.
            errorContentRect = new Rect(0, 0, width, Math.Max(height, line * (_lines.Length - 1 + additionalLine)));
            scrollPosition = new Vector2(0, Math.Max(0, height - _screen.Y));
            openErrorsLog = true;
        }

        /// <summary>A tap closes it. Until then the game feels no finger.</summary>
        private void DrawErrors()
        {
            Overlay overlay = Stage.Current.Overlay;
            OverlayStyle empty = labelStyle;
            overlay.Button(new Rect(default, _screen), "", empty);

            Vector2 size = errorContentRect.Size;
            scrollPosition = overlay.BeginScroll(new Rect(5, 0, _screen.X - 15, _screen.Y), size, scrollPosition, btnStyle with { Plate = null });
            if (overlay.Button(new Rect(0, 0, size.X - 20, Math.Max(size.Y, _screen.Y)), "", empty))
                openErrorsLog = false;

            // Thousands of lines may lie above and below.
            int first = Math.Max(0, Array.BinarySearch(_tops, scrollPosition.Y) is >= 0 and int at ? at : ~Array.BinarySearch(_tops, scrollPosition.Y) - 1);
            for (int i = first; i < _lines.Length && _tops[i] < scrollPosition.Y + _screen.Y; i++)
                overlay.Label(new Rect(0, _tops[i], size.X, 0), _lines[i], labelStyle);
            overlay.EndScroll();
        }
    }
}
