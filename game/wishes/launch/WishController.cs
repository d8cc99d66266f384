using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Lets the house live while nobody plays: every few seconds whoever has nothing to do takes up something nearby. Also
/// knows all wishes of the scene.
/// </summary>
public sealed class WishController : BlockerMonoBase
{
    private const int OnlyWalk = 2;
    private const float StrollSpeed = 1.33f;

    /// <summary>For so many seconds they leave alone what somebody took up by itself, as long as there is anything else.</summary>
    private const double Freshness = 1200;

    private const float ShortestConsolation = 30, LongestConsolation = 80;

    /// <summary>What they take up by themselves lasts until the player has something better for them.</summary>
    internal float _timerDuration = 120;
    internal bool _autoLauch = true;

    /// <summary>For trying one activity over and over.</summary>
    internal string _debugWishName = "";
    internal List<LocationPerson> _persons = [];
    private readonly List<WishBase> _wishes = [];
    private readonly List<WishBase> _validWishes = [];
    private readonly List<LocationPerson> _validPersons = [];
    private readonly Dictionary<WishBase, double> _begun = [];
    private readonly FloorPath _path = new();
    private WishBase? _debugWish;
    private LocationPerson? _spared;
    private Routine? _loop;

    public static WishController? Instance { get; private set; }

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<WishBase> Wishes => _wishes;

    public IReadOnlyList<LocationPerson> Persons => _persons;

    /// <summary>Whether the family may live by itself yet.</summary>
    public bool IsLaunched => _loop is not null;

    protected override void OnInitialized() => Instance = this;

    protected override void OnFirstFrame()
    {
        if (_autoLauch)
            Launch();
    }

    public void Launch()
    {
        Stop(_loop);
        _loop = Run(_debugWishName.Length > 0 ? IeDebugLoop() : IeDecisionLoop());
    }

    public void AddRegisterWish(WishBase wish) => _wishes.Add(wish);

    public void RemoveUnregisterWish(WishBase wish)
    {
        _wishes.Remove(wish);
        _begun.Remove(wish);
    }

    /// <summary>For a scene whose wishes don't register themselves.</summary>
    public void EditorFillGetComponentsInChildren()
    {
        _wishes.Clear();
        _wishes.AddRange(Owner.GetAllBelow<WishBase>(alsoInactive: true));
    }

    public void TryGenerateDecision()
    {
        if (Blocked)
            return;

        IReadOnlyList<LocationPerson> persons = GetValidPersons();
        _spared = FindSpared(persons);
        for (int i = 0; i < persons.Count; i++)
            if (persons[i] != _spared && !persons[i].Busy) // whoever goes to shower has sent out the others
                SendOff(persons[i], _timerDuration);
    }

    /// <summary>Whoever has waited for the player in vain does something by itself, and doesn't wait again at once.</summary>
    internal void Console(LocationPerson person)
    {
        if (!Blocked && IsLaunched && GetValidPersons().Contains(person))
            SendOff(person, Dice.Range(ShortestConsolation, LongestConsolation));
    }

    /// <summary>Whoever has just told the player what it wants waits for it. Good until the next call.</summary>
    public IReadOnlyList<LocationPerson> GetValidPersons()
    {
        _validPersons.Clear();
        foreach (LocationPerson person in _persons)
            if (person.IsAlive() && person is { IsRestingNow: false, Busy: false, IsBusyMoving: false, ActiveSelected: false, Character.CloudWish: not { IsActive: true } }
                && person.Owner.IsActive)
                _validPersons.Add(person);
        return _validPersons;
    }

    /// <summary>Good until the next call.</summary>
    public IReadOnlyList<WishBase> GetValidWishes(LocationPerson person)
    {
        _validWishes.Clear();
        foreach (WishBase wish in _wishes)
            if (wish.IsAlive() && wish is { Blocked: false, IsInUseNow: false } && wish.CanBeStarted(person, out _))
                _validWishes.Add(wish);
        return _validWishes;
    }

    /// <summary>
    /// The nearest one that is neither at hand nor too far. What that means differs each time, so that nobody runs in circles.
    /// What was done lately comes last, or the family would never get to the rooms at the ends of the house.
    /// </summary>
    public WishBase? MakeBestDecision(LocationPerson person)
    {
        WishBase? best = null;
        (bool WasLately, float Length) least = (true, float.MaxValue);
        foreach (WishBase wish in GetValidWishes(person))
        {
            if (WishDragController.Instance.Alive()?.GetDragZonePosition(wish) is not { } place)
                continue;

            float length = CalculatePathLength(person.Character.CharacterMovement.NavMeshAgent, new Vector2(place.X, place.Y));
            (bool, float) rank = (WasLately(wish), length);
            if (IsDistanceInRange(length) && rank.CompareTo(least) < 0)
                (best, least) = (wish, rank);
        }

        return best;
    }

    public float CalculatePathLength(Walker? agent, Vector2 target) => agent.LengthTo(target, _path);

    public bool IsDistanceInRange(float distance)
    {
        int least = Dice.Range(1, 7), most = Dice.Range(20, 45);
        return distance >= least && distance <= most;
    }

    private bool WasLately(WishBase wish) => _begun.TryGetValue(wish, out double time) && Clock.Now - time < Freshness;

    /// <summary>With everybody away the player would have nobody to help for minutes. So one may think of a wish first, but not for ever.</summary>
    private LocationPerson? FindSpared(IReadOnlyList<LocationPerson> free)
    {
        if (MissionsController.Instance.Alive() is not { Blocked: false })
            return null;

        foreach (LocationPerson person in _persons)
            if (person.IsAlive() && person.Character.CloudWish is { IsActive: true })
                return null;

        for (int i = 0; i < free.Count; i++)
            if (free[i] != _spared)
                return free[i];
        return null;
    }

    private void SendOff(LocationPerson person, float seconds)
    {
        if (MakeBestDecision(person) is not { } wish)
            return;

        _begun[wish] = Clock.Now;
        person.Character.CharacterMovement.StopMovement();
        if (GameRemoteConfig.GetValue(ConfigKey.AB_targets_click) == OnlyWalk)
            person.TryStroll(wish.Owner.Place, StrollSpeed);
        else
            wish.StartWish(person, new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson));
        wish.OverrideTimerLeft(seconds);
    }

    private IEnumerator IeDecisionLoop()
    {
        while (true)
        {
            yield return MonoExtensions.GetWait(Dice.Range(6, 12));
            TryGenerateDecision();
        }
    }

    private IEnumerator IeDebugLoop()
    {
        while (true)
        {
            yield return Wait.Seconds(Dice.Range(1, 2));
            _debugWish = _wishes.Find(wish => wish.Owner.Name == _debugWishName);
            if (_debugWish is { IsInUseNow: false } && _persons is [{ Busy: false } person, ..])
                _debugWish.StartWish(person, null);
        }
    }
}
