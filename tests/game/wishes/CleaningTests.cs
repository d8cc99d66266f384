using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>All jobs, in every way in which they can be done: whole, or not at all.</summary>
public sealed class CleaningTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly List<string> _faults = [];

    public CleaningTests()
    {
        _game.Open("MainMenu");
        _game.Player.Open(CleaningGallery.Template);
        WishController.Instance!.AddBlocker(null, "only one thing at a time is tried");
        _game.Run(0.5f);
    }

    /// <summary>How somebody's work ends.</summary>
    public enum End { InTime, Early, CalledAway, Forced, ThingGone }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("Papa", End.InTime, true)]
    [InlineData("Tavi", End.InTime, true)]
    [InlineData("Mama", End.Early, true)]
    [InlineData("Papa", End.CalledAway, false)]
    [InlineData("Mama", End.Forced, true)]
    [InlineData("Papa", End.ThingGone, false)]
    public void A_job_is_done_whole_or_not_at_all_and_leaves_nothing_behind(string who, End end, bool isDone)
    {
        LocationPerson person = _game.Person(who);
        foreach (WishBase job in Jobs())
        {
            int completed = 0;
            job.OnCompleted += _ => completed++;
            Begin(job, person);
            Finish(job, person, end);
            _game.Run(4);

            bool goesOn = end == End.CalledAway && job.IsAuto;
            if (MessOf(job).Any(dirt => dirt.Done != isDone) && end != End.ThingGone)
                Fault(job, "is half done");
            if (completed != (isDone ? 1 : 0))
                Fault(job, $"was completed {completed} times");
            if (job.IsInUseNow != goesOn)
                Fault(job, "is in use");
            if (person is not { Busy: false, Blocked: false, CurrentWish: null })
                Fault(job, "holds its person");
            if (_game.Stage.FindAll<Particles>().Any(static x => x is { IsRunning: true, Loop: true } && x.Owner.Name is "VacuumCleaner" or "RemoveCoverDust" or "PFX_Repair" or "PFX_Repair_Tools") && !goesOn)
                Fault(job, "leaves dust");
            if (AudioControllerBase.IsSoundPlaying("sfx_hoover"))
                Fault(job, "is still heard");
            if (goesOn)
                job.BreakOff();
        }

        Assert.Empty(_faults);
    }

    [Fact]
    public void Nobody_is_carried_off_in_the_last_moment()
    {
        WishBase boxes = _game.Find<WishBase>("Unpack");
        Begin(boxes, _game.Person("Mama"));
        boxes.OverrideTimerLeft(0.5f);
        _game.Run(0.35f);
        _game.Bring("Mama", _game.Find("Mama").Place + new System.Numerics.Vector2(1, 0));
        Assert.All(MessOf(boxes), static box => Assert.True(box.Done));
        Assert.False(boxes.CanBeStarted(_game.Person("Mama"), out _));
    }

    private IEnumerable<WishBase> Jobs() => _game.Stage.FindAll<MissionPreloadBase>().Select(static site => site.Owner.Get<WishBase>()!).ToArray();

    private static List<Dirt> MessOf(WishBase job) => job.Owner.GetAllBelow<Dirt>();

    private void Begin(WishBase job, LocationPerson person)
    {
        person.Movement.PlaceNavOnNearest(job.Owner.Place);
        job.StartWish(person, new WishCustomParam(WishStartType.Regular, job.WishExecutionType));
        _game.Until(() => job.GetLeftTime < job.TimerMaxValue - 2, 15);
    }

    private void Finish(WishBase job, LocationPerson person, End end)
    {
        if (end == End.InTime)
        {
            job.OverrideTimerLeft(4);
            _game.Until(() => !job.IsInUseNow, 8);
        }
        else if (end == End.Early)
            job.OverrideTimerLeft(0);
        else if (end == End.CalledAway)
            job.SetAbortWish(person);
        else if (end == End.Forced)
            job.ForceExecute();
        else
            job.Owner.Destroy();
    }

    private void Fault(WishBase job, string what) => _faults.Add($"{job.Owner.Name} {what}");
}
