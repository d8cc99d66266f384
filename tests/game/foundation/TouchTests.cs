/*
 * Plays touches in a small scene built for the purpose and compares the names of the events that
 * the Ball's InputListener raises. Each test calls OpenScene first, which registers and opens the
 * scene and hooks the listener's public events to _heard. Then Play, with a script of words, or
 * Put, with a single phase, moves the fingers and runs the frames in which the events come. Told
 * shortens runs of repeated events before most comparisons, so that the number of frames doesn't
 * matter.
 */
using System.Numerics;
using System.Reflection;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>What a ball hears of fingers that press it, a sofa beside it, and a button over both.</summary>
public sealed class TouchTests : IDisposable
{
    private readonly GameRun _run = new();
    /// <summary>
    /// xUnit makes a new instance for each case, so the list starts empty and the run is disposed
    /// after every one.
    /// </summary>
    private readonly List<string> _heard = [];
    /// <summary>
    /// Where a finger was last put, on the screen. "up" and "to" go on from here; Put sets it for
    /// whichever finger it moves, so scripts stay with finger 0.
    /// </summary>
    private Vector2 _finger;

    public void Dispose() => _run.Dispose();

    // The general events follow the others one by one and are left out, but for the first case; so are repetitions.
    [Theory]
    [InlineData("down Ball, up", "Began OnMe, ClickAsButton OnMe, Ended OnMe")]
    [InlineData("down Sofa, up", "Began NotOnMe, ClickAsButton NotOnMe, Ended NotOnMe")]
    [InlineData("down Ball, wait, up", "Began OnMe, Stationary OnMe, HoldOnMoreThanHalfSec OnMe, ClickAsButton OnMe, Ended OnMe")]
    [InlineData("down Ball, to Sofa, up", "Began OnMe, Moved OnMe, Moved NotOnMe, Ended NotOnMe")] // straight to the side is a way too
    [InlineData("down Ball, wait, to Ball, up", "Began OnMe, Stationary OnMe, HoldOnMoreThanHalfSec OnMe, Moved OnMe, MovedAfterHoldOnMoreThanHalfSec OnMe, Ended OnMe")]
    [InlineData("down Ball, up, down Ball, to Ball, up", "Began OnMe, ClickAsButton OnMe, Ended OnMe, Began OnMe, Moved OnMe, Ended OnMe")]
    [InlineData("down Button, wait, up", "")]
    [InlineData("block, down Ball, up, unblock, rest", "")]
    [InlineData("down Ball, to Ball, block, up, rest, unblock, rest", "Began OnMe, Moved OnMe, Ended OnMe")] // a drag never stays open
    [InlineData("down Ball, block, up, rest, unblock, rest, down Ball, block, up, rest, unblock, down Ball", "Began OnMe, Ended OnMe, Began OnMe, Ended OnMe, Began OnMe")]
    [InlineData("down Button, block, up, rest, unblock, down Ball, up", "Began OnMe, ClickAsButton OnMe, Ended OnMe")]
    [InlineData("off, down Ball, up", "")]
    public void A_listener_hears_what_happens_on_it_and_elsewhere(string played, string heard)
    {
        OpenScene(mobile: true);
        Play(played);

        // The filter keeps both kinds, as "NotOnMe" ends with "OnMe" too, and drops the general
        // events, which have no ending.
        Assert.Equal(heard, string.Join(", ", Told(_heard.Where(static x => x.EndsWith("OnMe", StringComparison.Ordinal)))));
    }

    [Fact]
    public void After_each_gesture_on_it_a_listener_hears_of_the_gesture_as_such()
    {
        OpenScene(mobile: true);
        Play("down Ball, up");

        Assert.Equal(["Began OnMe", "Began", "ClickAsButton OnMe", "ClickAsButton", "Ended OnMe", "Ended"], _heard);
        Assert.Equal(new Color(0, 1, 0), _run.Find<Sprite>("Ball").Tint); // its receiver was told as well
    }

    [Fact]
    public void Two_fingers_end_one_by_one()
    {
        OpenScene(mobile: true);
        Put(0, TouchPhase.Began, "Ball");
        Put(1, TouchPhase.Began, "Sofa");
        Put(0, TouchPhase.Ended, "Ball");
        Put(1, TouchPhase.Ended, "Sofa");
        _run.Player.Frames(1);

        Assert.Equal(["Began OnMe", "Began NotOnMe", "ClickAsButton OnMe", "Ended OnMe", "ClickAsButton NotOnMe", "Ended NotOnMe"],
            Told(_heard.Where(static x => x.EndsWith("OnMe", StringComparison.Ordinal) && !x.StartsWith("Stationary", StringComparison.Ordinal))));
    }

    [Fact]
    public void A_finger_on_a_button_touches_nothing_behind_it_whichever_comes_first()
    {
        OpenScene(mobile: true);
        // The Ball is put right behind the Button, so the second finger is over both and only the
        // Button may take it. The first finger, on the Sofa, is already down by then.
        _run.Find("Ball").Place = _run.Find<Camera>("Camera").ToWorld(_run.PlaceOf("Button"));
        Put(0, TouchPhase.Began, "Sofa");
        Put(1, TouchPhase.Began, "Button");
        Put(1, TouchPhase.Ended, "Button");
        _run.Player.Frames(1);
        Assert.DoesNotContain("Began OnMe", _heard);
        Assert.DoesNotContain("ClickAsButton OnMe", _heard);
    }

    [Fact]
    public void A_second_tap_right_after_the_first_loses_neither()
    {
        OpenScene(mobile: true);
        // Put runs one frame for each phase, so the second tap begins in the frame right after the
        // first has ended.
        foreach (TouchPhase phase in new[] { TouchPhase.Began, TouchPhase.Ended, TouchPhase.Began, TouchPhase.Ended })
            Put(0, phase, "Ball");
        _run.Player.Frames(1);

        Assert.Equal(2, _heard.Count(static x => x == "ClickAsButton OnMe"));
        Assert.Equal(2, _heard.Count(static x => x == "Ended OnMe"));
    }

    [Theory]
    [InlineData("down Ball, to Sofa, up", "Began OnMe, Stationary OnMe, Stationary NotOnMe, ClickAsButton NotOnMe, Ended NotOnMe")] // straight to the side
    [InlineData("down Ball, block, up, unblock, rest", "Began OnMe, Stationary OnMe")]
    [InlineData("down Button, block, up, unblock, rest, down Ball, up", "Began OnMe, Stationary OnMe, ClickAsButton OnMe, Ended OnMe")]
    public void The_mouse_has_rules_of_its_own(string played, string heard)
    {
        // With the mouse, the way to the Sofa is told as Stationary and ends in a click there,
        // where a finger gives Moved and no click. A release during a block isn't told at all,
        // while a finger's drag or press still gets its Ended.
        OpenScene(mobile: false);
        Play(played);

        Assert.Equal(heard, string.Join(", ", Told(_heard.Where(static x => x.EndsWith("OnMe", StringComparison.Ordinal)))));
    }

    private static IEnumerable<string> Told(IEnumerable<string> all)
    {
        // Moves and the hold-and-move that follows each of them come in pairs: each kind is told once in a row.
        List<string> told = [];
        // Looking back two entries folds an alternating run: Moved,
        // MovedAfterHoldOnMoreThanHalfSec, Moved, MovedAfterHoldOnMoreThanHalfSec leaves the first
        // two. Clicks, beginnings and ends are kept each time, so one told twice by mistake still
        // shows.
        foreach (string x in all)
            if (!told.TakeLast(2).Contains(x) || !IsRepeated(x))
                told.Add(x);
        return told;
    }

    private static bool IsRepeated(string x) => x.StartsWith("Moved", StringComparison.Ordinal) || x.StartsWith("Stationary", StringComparison.Ordinal);

    private void OpenScene(bool mobile)
    {
        // The scene has to be registered under "Scenes/" and its name before Open can ask for it
        // by the name alone.
        Resources.Add(new Template<SceneObject>("Scenes/Touching", () => new SceneObject("Touching")
        {
            Children =
            {
                new("Camera") { Components = { new Camera() } },
                new("Touches") { Components = { new CommonInputServiceHandler { _enableInput = true, _useMobileInput = mobile } } },
                Thing("Ball", 0), Thing("Sofa", 3),
                new("Canvas")
                {
                    Components = { new Canvas() },
                    Children = { new("Button") { Components = { Area.At(0.5f, 0.5f, 0, 200, 100, 100), new Image() } } },
                },
            },
        }));
        _run.Open("Touching");

        InputListener listener = _run.Find<InputListener>("Ball");
        foreach (EventInfo gesture in typeof(InputListener).GetEvents())
        {
            // Cuts the first two letters and parts the ending from the rest: OnBeganNotOnMe
            // becomes "Began NotOnMe". NotOnMe is tried first because it ends with OnMe as well;
            // without an ending nothing is cut and the name stays whole.
            string name = gesture.Name[2..], place = name.EndsWith("NotOnMe", StringComparison.Ordinal) ? " NotOnMe" : name.EndsWith("OnMe", StringComparison.Ordinal) ? " OnMe" : "";
            string told = name[..^place.Trim().Length] + place;
            // The cast fits only events of type DelInput; AddEventHandler throws for one of
            // another type. Each handler keeps its own text, since told is declared inside the
            // loop.
            gesture.AddEventHandler(listener, (InputListener.DelInput)(_ => _heard.Add(told)));
        }
    }

    private static SceneObject Thing(string name, float x) => new(name, x)
    {
        Components = { new Sprite { Size = Vector2.One }, new BoxCollider { Size = Vector2.One }, new InputListener(), new TestInputItem() },
    };

    private void Play(string script)
    {
        // There is an Instance only once OpenScene has run. A word without a case below does
        // nothing, so a new word in a script needs a case here.
        CommonInputServiceHandler handler = CommonInputServiceHandler.Instance!;
        foreach (string[] step in script.Split(", ").Select(static x => x.Split(' ')))
        {
            switch (step[0])
            {
                case "down": Put(0, TouchPhase.Began, step[1]); break;
                case "up":
                    _run.Stage.Input.PutFinger(0, TouchPhase.Ended, _finger);
                    _run.Player.Frames(2);
                    break;
                case "to":
                    // A way to the thing the finger is already on would have no length, so it goes
                    // 8 to the right instead, in twelve steps of about 0.67.
                    Vector2 from = _finger, to = _run.PlaceOf(step[1]) + (from == _run.PlaceOf(step[1]) ? new Vector2(8, 0) : default);
                    for (int i = 1; i <= 12; i++)
                    {
                        _run.Stage.Input.PutFinger(0, TouchPhase.Moved, _finger = Vector2.Lerp(from, to, i / 12f));
                        _run.Player.Frames(1);
                    }

                    break;
                case "wait": _run.Run(0.5f); break;
                case "rest": _run.Player.Frames(2); break;
                case "block": handler.AddBlocker(handler.Owner, "test"); break;
                case "unblock": handler.RemoveBlocker(handler.Owner); break;
                case "off": handler.Enable(false); break;
            }
        }
    }

    private void Put(int finger, TouchPhase phase, string thing)
    {
        _finger = _run.PlaceOf(thing);
        _run.Stage.Input.PutFinger(finger, phase, _finger);
        _run.Player.Frames(1);
    }
}
