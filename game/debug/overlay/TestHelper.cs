/*
 * Draws the overlay anew in each late frame and keeps its state in fields between frames.
 * OnLateFrame fits the layout to the screen, moves the button with the finger, renews the texts
 * when a second has passed, and then draws either the error page or the button with its facts,
 * slider and error buttons. The log and the ads report through events between OnEnabled and
 * OnDisabled. Real time drives the renewal, so it goes on when the game's time is slowed or
 * stopped.
 */
using System.Numerics;

namespace Leaflock.Game;

public sealed partial class HiddenInformation
{
    /// <summary>
    /// A tester's overlay above every scene: a button that can be dragged and shows the frame rate, with it facts about the
    /// scene, the speed of the game's time, and the errors since it was switched on.
    /// </summary>
    public sealed partial class TestHelper : Component
    {
        private const float LowRate = 15;
        private const float FairRate = 49;
        private const float ScaleStep = 0.5f;
        private const float MostSteps = 6;

        private Rect mainBtnRect;
        private Rect systemInfoRect;
        private OverlayStyle btnStyle = null!;
        private OverlayStyle labelStyle = null!;
        private OverlayStyle _pageStyle = null!;
        private Vector2 _screen;
        private int interShownCount;
        private int lastFPS;
        private double nextUpdateTime;
        private double _lastFrame;
        private bool open = true;
        private bool drag;
        private bool _isHeld;
        private Vector2 startTouch;
        private bool firstChange;
        private string _rate = "";
        private string _scale = "";
        /// <summary>
        /// NaN equals no number, so the first comparison in DrawTimeScale fails and the text gets
        /// built.
        /// </summary>
        private float _namedScale = float.NaN;
        private string totalSystemInfo = "";

        protected override void OnEnabled()
        {
            Measure();
            Host.Log.OnTracedLine += NoteLine;
            AdsInterop.OnFullscreenAdVisibilityChanged += CountAd;
        }

        protected override void OnLateFrame()
        {
            if (_screen != Device.Screen)
                Measure();
            FollowFinger();
            if (Clock.RealNow >= nextUpdateTime)
                Renew();
            // Must come after Renew, which measures the frame as the time since this value; set
            // before it, the difference would be nothing.
            _lastFrame = Clock.RealNow;

            if (openErrorsLog)
                DrawErrors();
            else
                Draw(Stage.Current.Overlay);
        }

        protected override void OnDisabled()
        {
            // Both handlers have to go, or the next enabling would add them again and count each
            // fault and ad twice.
            Host.Log.OnTracedLine -= NoteLine;
            AdsInterop.OnFullscreenAdVisibilityChanged -= CountAd;
        }

        /// <summary>Again when the window gets another size: the button would lie beyond its edge.</summary>
        private void Measure()
        {
            _screen = Device.Screen;
            (float width, float height) = (_screen.X, _screen.Y);
            maxLogLineCount = width < height ? 55 : 110;
            // On a screen of 1000 by 2000 the button lies at 10, 1000 and is 130 wide and 60 high,
            // which makes the font size 30. Measuring anew also puts a dragged button back here.
            mainBtnRect = new Rect(0.01f * width, 0.5f * height, 0.065f * Math.Max(width, height), 0.06f * Math.Min(width, height));
            systemInfoRect = new Rect(5, 0, 0.5f * width, 0.5f * height);

            Color ink = Color.Hex("#4a3358");
            int size = (int)(mainBtnRect.Height / 2);
            btnStyle = new OverlayStyle { FontSize = size, SmallestSize = 8, Ground = ink.Fade(0.85f), Plate = Pictures.Get("ui/plate") };
            labelStyle = new OverlayStyle { FontSize = size, Outline = ink, Horizontal = TextPlace.Left, Vertical = 1 };
            _pageStyle = new OverlayStyle { Ground = ink.Fade(0.9f) };
        }

        private void CountAd(bool isVisible)
        {
            // The event tells of both showing and hiding; counting the showing alone makes one ad
            // count once.
            if (isVisible)
                interShownCount++;
        }

        private void FollowFinger()
        {
            Vector2? finger = Stage.Current.Overlay.Finger;
            // Only a finger that comes down on the button takes hold of it; one that slides onto
            // it was already held. The offset to the centre keeps the button from jumping: pressed
            // 10 left of the centre, it stays 10 right of the finger.
            if (finger is { } pressed && !_isHeld && mainBtnRect.Contains(pressed))
                (startTouch, drag) = (mainBtnRect.Center - pressed, true);
            _isHeld = finger is not null;
            // Ends the drag as soon as the finger is gone, which is also why finger has a value
            // below whenever drag is true.
            drag &= _isHeld;
            if (drag)
                mainBtnRect = Rect.Around(finger!.Value + startTouch, mainBtnRect.Size);
        }

        /// <summary>Once a second, whatever the speed of the game.</summary>
        private void Renew()
        {
            nextUpdateTime = Clock.RealNow + 1;
            // Guards the division when no time has passed; the last rate then stays. A frame of
            // 0.016 seconds gives 62.
            if (Clock.RealNow > _lastFrame)
                lastFPS = (int)(1 / (Clock.RealNow - _lastFrame));
            _rate = $"{lastFPS}";
            // The rate is needed even when folded, as the button's text; the rest is not.
            if (!open)
                return;

            Stage stage = Stage.Current;
            TimeSpan played = TimeSpan.FromSeconds(Clock.RealNow);
            string color = lastFPS < LowRate ? "<color=red>" : lastFPS <= FairRate ? "<color=orange>" : "";
            // The minutes aren't cut at an hour: 3725 seconds read 62:05.
            totalSystemInfo = $"Scene: <b>{stage.Scene.Name}</b> : {(int)(Clock.Now - stage.SceneStart)} sec"
                + $"\nInter count {interShownCount}"
                + $"\nTime: {(int)played.TotalMinutes:D2}:{played.Seconds:D2}"
                + $"{color} FPS: {lastFPS}{(color.Length > 0 ? "</color>" : "")}";
        }

        private void Draw(Overlay overlay)
        {
            // Zero makes the next frame renew the texts at once, as the facts weren't kept up
            // while folded.
            if (overlay.Button(mainBtnRect, open ? "Hide" : _rate, btnStyle))
                (open, nextUpdateTime) = (!open, 0);
            if (open)
            {
                overlay.Label(systemInfoRect, totalSystemInfo, labelStyle);
                DrawTimeScale(overlay);
            }

            if (errorsCount > 0)
                DrawErrorButtons(overlay);
        }

        private void DrawTimeScale(Overlay overlay)
        {
            Vector2 size = mainBtnRect.Size;
            Rect way = new(mainBtnRect.Min + new Vector2(1.1f * size.X, 0), size with { X = 3 * size.X });
            // The slider counts half steps, so 0 to 6 stands for a scale of 0 to 3. Parts of a
            // step are cut off: 2.7 becomes 2, a scale of 1. The scale is written only when the
            // slider's value differs from the one shown.
            float shown = Clock.Scale / ScaleStep, moved = overlay.Slider(way, shown, 0, MostSteps, btnStyle);
            if (moved != shown)
                ChangeScale((int)moved * ScaleStep);

            if (_namedScale != Clock.Scale)
                (_namedScale, _scale) = (Clock.Scale, FormattableString.Invariant($"<b>Scale x{Clock.Scale}</b>"));
            overlay.Label(way with { Min = way.Min - new Vector2(0, size.Y) }, _scale, labelStyle);
        }

        private void ChangeScale(float scale)
        {
            Clock.Scale = scale;
            // Stays false until the first change of speed, so the audio bridge is told once and
            // later changes set the clock alone.
            if (firstChange)
                return;

            firstChange = true;
            AudioCoreBridge.ChangeHandleTimeScaleForAudio(true);
        }
    }
}
