/*
 * Builds two rooms, a lesson in three states and a show of the hand's gestures. In the lesson each
 * state adds its hint to its owner when it is initialised, plays it in StateStartedLogic and stops
 * it in EndStateLogic. FirstState starts itself on its first frame, and a LevelStateControllerBase
 * holds all three in order. A click on the button completes the first state, a tap on the target
 * the second. AllGestures uses none of this and plays a FingerTutorial for each gesture.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A small lesson in three states: a lit button, a thing to tap, a thing to drag. And all that the hand can do.</summary>
internal static class HintGallery
{
    public static SceneObject Build()
    {
        SceneObject yes = Ui.Button("Yes", "button-yes", Area.At(0.5f, 0, 0, 90, 110, 117), out Button button);
        SceneObject star = Ui.Picture("Star", "star-lit", Area.At(0.5f, 1, 0, -120, 180, 180));
        SceneObject room = PanelGallery.Room("HintGallery", yes, star);
        // The first state uses Fader.Instance without asking whether there is one, so the cover
        // has to be in the room before the states run.
        room.Children.Add(Covers.Spotlight.BuildTree());

        FirstState first = new() { Target = yes, Button = button };
        // The room must hold things by these names. The armchair serves twice: it is tapped in the
        // second state and dragged from in the last.
        SecondState second = new() { Target = room.Find("armchair-coral")! };
        LastState last = new() { From = room.Find("armchair-coral")!, To = room.Find("sofa-lagoon")!, Star = star };
        room.Children.Add(new("States") { Components = { first, second, last, new LevelStateControllerBase { _allStates = [first, second, last] } } });
        return room;
    }

    public static SceneObject AllGestures()
    {
        SceneObject room = PanelGallery.Room("HandGallery");
        // Hides the children at positions 1 to 3; the first one and those from the fifth on stay.
        foreach (SceneObject thing in room.Children.Skip(1).Take(3))
            thing.Active = false;
        room.Components.Add(new Demonstration());
        return room;
    }

    /// <summary>
    /// Spares the three states a condition of their own: each may start at any time, so the reason
    /// stays empty.
    /// </summary>
    private abstract class Lesson : LevelStateBase
    {
        public override bool CanBeStared(out string reason)
        {
            reason = "";
            return true;
        }
    }

    private sealed class FirstState : Lesson
    {
        private readonly FingerMakeClickLocal _hint = new() { _abortOnClick = true };

        public required SceneObject Target { get; init; }

        public required Button Button { get; init; }

        protected internal override void OnInitialized() => Owner.Add(_hint);

        protected internal override void OnFirstFrame() => StartState();

        protected override void StateStartedLogic()
        {
            Fader.Instance!.SetVisibleMaskToPosition(Target.Get<Area>()!, 5, MaskFormType.Circle);
            _hint.Play(Target);
            Button.OnClick += SetCompleteState;
        }

        public override void EndStateLogic()
        {
            // The handler goes first, so that later clicks on the button, which stays in the room,
            // can't complete the state once more.
            Button.OnClick -= SetCompleteState;
            _hint.Stop();
            Fader.Instance!.UnFade();
        }
    }

    private sealed class SecondState : Lesson
    {
        private readonly FingerMakeClick _hint = new();

        public required SceneObject Target { get; init; }

        protected internal override void OnInitialized()
        {
            Owner.Add(_hint);
            // The target gets its Tapped now and not when the state starts, and it keeps it
            // afterwards. That is why Tapped has to ask whether the state is active.
            Target.Add(new Tapped { State = this });
        }

        protected override void StateStartedLogic() => _hint.Play(Target, new Vector2(0, 0.5f));

        public override void EndStateLogic() => _hint.Stop();
    }

    private sealed class LastState : Lesson
    {
        private readonly FingerDragNDrop _hint = new();

        public required SceneObject From { get; init; }

        public required SceneObject To { get; init; }

        public required SceneObject Star { get; init; }

        protected internal override void OnInitialized()
        {
            Owner.Add(_hint);
            // Hidden from the beginning, so that the star appears only when this state starts.
            Star.Active = false;
        }

        protected override void StateStartedLogic()
        {
            Star.Active = true;
            _hint.Play(From, To);
        }

        public override void EndStateLogic() => _hint.Stop();
    }

    private sealed class Tapped : Component, IPointerClick
    {
        public required SecondState State { get; init; }

        public void OnPointerClick(Pointer pointer)
        {
            if (State.IsActiveNow)
                State.SetCompleteState();
        }
    }

    private sealed class Demonstration : Component
    {
        /// <summary>
        /// Each entry holds a function and not a finished gesture, because the place is known only
        /// in the loop below. The casts give the lambdas inside Select a type, which can't be
        /// inferred from the tuple.
        /// </summary>
        protected internal override void OnFirstFrame()
        {
            (string Name, Func<Vector2, TutorialPrimitiveBase> Make)[] gestures =
            [
                ("Tap", static p => new Tap(p).SetLoops(-1)), ("Tap scaling", static p => new Tap(p, true).SetLoops(-1)),
                ("Double tap", static p => new DoubleTap(p).SetLoops(-1)), ("Tap and hold", static p => new TapNHold(p, 2).SetLoops(-1)),
                .. Enum.GetValues<Directions>().Select(static d => ("Point " + d, (Func<Vector2, TutorialPrimitiveBase>)(p => new Point(p, d).SetLoops(-1)))),
                .. Enum.GetValues<Directions>().Select(static d => ("Swipe " + d, (Func<Vector2, TutorialPrimitiveBase>)(p => new Swipe(p, d).SetLoops(-1)))),
                ("Swipe on", static p => new Swipe(p, p + new Vector2(1.5f, 0.5f)).SetLoops(-1)),
                ("Wipe", static p => new Wipe(p).SetLoops(-1)),
                ("Twist", static p => new Twist(p, RotationType.ClockWise).SetLoops(-1)), ("Twist back", static p => new Twist(p, RotationType.CounterClockWise).SetLoops(-1)),
                ("Shake", static p => new Shake(p).SetLoops(-1)),
                ("Zoom in", static p => new Zoom(p, ZoomType.In).SetLoops(-1)), ("Zoom out", static p => new Zoom(p, ZoomType.Out).SetLoops(-1)),
                ("Drag", static p => new Drag([p, p + new Vector2(0.8f, 0.8f), p + new Vector2(1.5f, 0)], 1.5f).SetLoops(-1)),
                ("Drag and drop", static p => new DragNDrop(p, p + new Vector2(1.5f, 0), 0.8f).SetLoops(-1)),
            ];
            for (int i = 0; i < gestures.Length; i++)
            {
                // Eight to a row, with i / 8 as a whole number: gesture 0 is at (-7.3, 3.1), 7 at
                // (6.7, 3.1), 9 at (-5.3, 0) and 16 at (-7.3, -3.1).
                Vector2 place = new(-7.3f + i % 8 * 2, 3.1f - i / 8 * 3.1f);
                Owner.Children.Add(new SceneObject("Name", place.X + 0.3f, place.Y - 1.35f)
                {
                    Components = { new Canvas { InWorld = true }, Area.At(0.5f, 0.5f, 0, 0, 200, 30), new Label { Text = gestures[i].Name, Tint = Ui.Ink, FontSize = 22 } },
                });
                // Each gesture has a FingerTutorial of its own, so that none has to wait for
                // another.
                new FingerTutorial(gestures[i].Make(place)).Play();
            }
        }
    }
}
