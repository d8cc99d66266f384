/*
 * What the player hears is measured against the clock: after each deed a sound has to come soon,
 * and no silence may last too long. Open loads a scene and starts a new SoundLog, the tests then
 * act and let frames pass, and Next walks through the log from one sound to the following one.
 * Music is left out throughout, as it would cover up silences. Two tests gather faults and assert
 * them together at the end, while the third follows a single scene on the sofa step by step.
 */
using System.Globalization;
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>The house answers the child: what it does is heard at once, and what comes of it goes on to be heard.</summary>
public sealed class AnswerTests : IDisposable
{
    private const float LongFrame = 0.05f;
    private readonly GameRun _game = new();
    private readonly List<string> _faults = [];
    /// <summary>
    /// Open sets this, so each test has to call it before anything that reads the log.
    /// </summary>
    private SoundLog _heard = null!;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("Papa", false)]
    [InlineData("Oskolan", false)]
    [InlineData("Welma", false)]
    [InlineData("Papa", true)]
    [InlineData("Welma", true)]
    public void Every_activity_begins_goes_on_and_ends_audibly(string who, bool isOutside)
    {
        const double LongestSilence = 6;
        Open(isOutside ? FurnishedGarden.Template : SpareRoom.Template);
        WishController.Instance!.AddBlocker(null, "only one thing at a time is tried");
        LocationPerson person = _game.Person(who);
        // The others are switched off, so the sounds that are counted come from this person and
        // the thing.
        foreach (LocationPerson other in LocPersonsHolder.GetAll())
            other.Owner.Active = other == person;

        foreach (WishDragZone circle in WishDragController.Instance!.WishDragZones.ToArray())
        {
            Camera.Main!.Owner.Place = circle.Owner.Place;
            person.Movement.PlaceNavOnNearest(circle.Owner.Place);
            double start = Now;
            WishDragController.Instance.LaunchWish(circle, person);
            Run(() => !circle.Wish!.IsInUseNow, 60);
            double end = Now;
            // One more second passes after the end, so that closing sounds are in the log and
            // loops have had time to stop.
            Run(static () => false, 1);

            string what = $"{who} at {circle.Wish!.ProductHolder?.ProductGO?.Owner.Name ?? circle.Wish.Owner.Name}";
            for (double from = start; from < end;)
            {
                // Next gives infinity when nothing follows, so the gap is cut off at the present.
                // With sounds at 1 and 4 and then none until 13, the gaps are 1, 3 and 9, and the
                // last is a fault.
                double next = Math.Min(Next(from), Now);
                // A long gap is forgiven if one loop, other than music, sounds from its beginning
                // to its end.
                if (next - from > LongestSilence && !_heard.Lines.Any(line => line.IsLoop && !IsMusic(line) && line.Start <= from && line.End >= next))
                    _faults.Add(string.Create(CultureInfo.InvariantCulture, $"{what}: silent from {from - start:0.0} to {next - start:0.0} s"));
                // The small step keeps Next from finding the same sound again, which would hold
                // the loop in place.
                from = next + 0.01;
            }

            // A loop whose end lies within the last 0.1 was still sounding a second after the
            // activity was over.
            if (_heard.Lines.Any(line => line.IsLoop && !IsMusic(line) && line.End > Now - 0.1))
                _faults.Add($"{what}: a loop goes on");
            Run(static () => false, 1);
        }

        Assert.True(_faults.Count == 0, string.Join("\n", _faults));
    }

    [Fact]
    public void A_minute_of_play_has_no_deed_without_an_answer()
    {
        const double LongestSilence = 4.5; // from a sigh to the next sip
        // The deeds are done in order on one stage and build on each other: Papa is sent to a sofa
        // that Tavi was given just before.
        Vector2 corner = HousePlan.ToWorld(12, 19.5f), aside = HousePlan.ToWorld(22, 18);
        (string What, Action Deed)[] deeds =
        [
            ("Tavi to the sofa", () => _game.Bring("Tavi", "SofaLagoon")),
            ("Papa to the same sofa", () => _game.Bring("Papa", "SofaLagoon")),
            ("Welma to an empty spot", () => _game.Bring("Welma", corner)),
            ("a tap on Welma", () => _game.Tap("Welma")),
            ("a tap on the floor", () => _game.Tap(Camera.Main!.ToScreen(aside))),
            ("Mama to the shelf", () => _game.Bring("Mama", "LowShelf")),
            ("a tap on Tavi", () => _game.Tap("Tavi")),
            ("Oskolan to the cupboard", () => _game.Bring("Oskolan", "WallCupboard")),
            ("Mama to the juice", () => _game.Bring("Mama", "JuiceBar")),
            ("Brann to the armchair", () => _game.Bring("Brann", "ArmchairCoral")),
        ];

        Open(HouseInside.Scene);
        foreach ((string what, Action deed) in deeds)
        {
            double start = Now;
            deed();
            Run(static () => false, 6);
            double first = Next(start) - start, last = start;
            if (first > 0.5)
                _faults.Add($"{what}: answered after {first:0.0} s");
            // This follows the sounds until a gap reaches 4.5, and last stays before that gap.
            // With sounds at 0.2 and 3 it stops at 3, and the 3 left until 6 are fine. With sounds
            // at 0.2 and 5 it stops at 0.2, and the 5.8 until now are a fault.
            while (Next(last + 0.01) is var next && next < Now && next - last < LongestSilence)
                last = next;
            if (Now - last > LongestSilence)
                _faults.Add($"{what}: nothing more from {last - start:0.0} s on");
        }

        Assert.Empty(_faults);
    }

    [Fact]
    public void Who_is_put_where_somebody_sits_says_not_now_and_the_other_reads_on()
    {
        Open(HouseInside.Scene);
        _game.Find("LampHoney").Active = false; // he would turn that on instead
        _game.Bring("Tavi", "SofaLagoon");
        // Tavi needs time to reach the sofa and sit down before Papa is put on it.
        _game.Run(5);
        _game.Bring("Papa", "SofaLagoon");
        _game.Run(0.6f);
        Assert.Equal("not-now", _game.Find<Figure>("Papa").Rig!.Playing(2));
        Assert.Contains(_heard.Lines, static line => line.Name == "no_Papa-1");
        // The refusal must not cost Tavi the seat. After 3 more, Papa's gesture has to be over as
        // well.
        Assert.Same(_game.Person("Tavi"), _game.Find<WishSitOnSofa>("SofaLagoon").LocationPerson);
        _game.Run(3);
        Assert.Null(_game.Find<Figure>("Papa").Rig!.Playing(2));
    }

    private static bool IsMusic(SoundLog.Line line) => line.Name.Contains("Music", StringComparison.OrdinalIgnoreCase);

    private double Now => _game.Stage.Clock.RealNow;

    /// <summary>When the next sound begins; without one, far in the future.</summary>
    private double Next(double from) =>
        _heard.Lines.Where(line => line.Start >= from && !IsMusic(line)).Select(static line => line.Start).DefaultIfEmpty(double.PositiveInfinity).Min();

    /// <summary>
    /// The log is made last, so sounds from the menu and from the first moments of the scene don't
    /// count as answers.
    /// </summary>
    private void Open(ITemplate<SceneObject> scene)
    {
        _game.Open("MainMenu");
        _game.Player.Open(scene);
        _game.Run(0.2f);
        _heard = new SoundLog(_game.Stage);
    }

    /// <summary>
    /// Stops as soon as the condition holds or the time is up, and doesn't tell which it was.
    /// </summary>
    private void Run(Func<bool> isSo, float longest)
    {
        for (float time = 0; time < longest && !isSo(); time += LongFrame)
            _game.Stage.Frame(LongFrame);
    }
}
