/*
 * Gathers faults from the log and shows them as a page that scrolls. NoteLine appends to
 * errorsList, and as it may run on another thread, the text is written and read under that list's
 * lock. DrawErrorButtons offers the text for reading or copying; OpenErrors takes a snapshot and
 * measures it, and DrawErrors paints that snapshot until a tap. Errors that come while the page is
 * open show up when it is opened again.
 */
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
                // Estimates the extra lines that wrapping will add: 120 characters at 55 to a line
                // give 2, and anything shorter than 55 gives 0.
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
            // The text is built again only when the count has changed, not in each frame.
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
            // One entry more than there are lines: _tops[i] is where line i begins and _tops[i +
            // 1] where it ends, so the last entry is the height of the whole text. The entries
            // rise, which the binary search in DrawErrors depends on.
            _tops = new float[_lines.Length + 1];
            float width = 0.95f * _screen.X, line = labelStyle.FontSize * Font.LineHeight, height = 0;
            for (int i = 0; i < _lines.Length; i++)
            {
                // An empty line gets a full line's height too, which keeps the gap between two
                // errors.
                height += Math.Max(line, Overlay.HeightOf(_lines[i], width, labelStyle));
                _tops[i + 1] = height;
            }

            // The number of wrapped lines is a guess: the newest error must be seen all the same.
            errorContentRect = new Rect(0, 0, width, Math.Max(height, line * (_lines.Length - 1 + additionalLine)));
            // Opens at the end of the text: 3000 high on a screen of 1000 starts at 2000, while a
            // text shorter than the screen starts at 0.
            scrollPosition = new Vector2(0, Math.Max(0, height - _screen.Y));
            openErrorsLog = true;
        }

        /// <summary>A tap closes it. Until then the game feels no finger.</summary>
        private void DrawErrors()
        {
            Overlay overlay = Stage.Current.Overlay;
            // Its answer is dropped, since it is there to cover the whole screen, margins
            // included. The tap that closes the page is read from the button inside the scroll
            // area.
            overlay.Button(new Rect(default, _screen), "", labelStyle);

            Vector2 size = errorContentRect.Size;
            scrollPosition = overlay.BeginScroll(new Rect(5, 0, _screen.X - 15, _screen.Y), size, scrollPosition, _pageStyle);
            if (overlay.Button(new Rect(0, 0, size.X - 20, Math.Max(size.Y, _screen.Y)), "", labelStyle))
                openErrorsLog = false;

            // Thousands of lines may lie above and below.
            int found = Array.BinarySearch(_tops, scrollPosition.Y), first = Math.Max(0, found < 0 ? ~found - 1 : found);
            // Starts at the line that holds the upper edge. With tops 0, 20, 40, 60 and a scroll
            // of 45, the search gives ~3, so first is 2, the line from 40 to 60. The loop ends at
            // the first line that begins below the screen.
            for (int i = first; i < _lines.Length && _tops[i] < scrollPosition.Y + _screen.Y; i++)
                overlay.Label(new Rect(0, _tops[i], size.X, _tops[i + 1] - _tops[i]), _lines[i], labelStyle);
            overlay.EndScroll();
        }
    }
}
