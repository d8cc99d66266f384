using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Whoever the player carries or sends onto it is in the next place; who comes by itself has only come to look. As long as
/// somebody is in the hand, only the feet count: people are tall, and would leave while they pass before it. Who is carried across
/// on the way to another room doesn't leave either. Who is let go there does, also with the finger on the drawn door.
/// </summary>
public sealed class WishExit : WishBase
{
    private const double PassingTime = 0.5;

    /// <summary>Who is let go on the lawn so near to the steps comes to stand on them.</summary>
    private const float Beside = 0.8f;

    /// <summary>Who is held by the head is before the drawn door long before he comes to it: where he would be put down counts.</summary>
    private const float AtDoor = 1.5f;

    private static List<WishExit>? _all;

    internal Scenes _scene = Scenes.OutDoors;

    /// <summary>Who stands on the exit when the scene opens begins here, or two places would throw him back and forth.</summary>
    internal SceneObject _beside = null!;

    internal Collider _area = null!;

    /// <summary>What is drawn of it: a door stands higher than feet get.</summary>
    internal Collider _picture = null!;

    /// <summary>Since when they have their feet on it; those who have been let through once don't ask again.</summary>
    private readonly Dictionary<LocationPerson, double> _onIt = [];
    private bool _isOpen;

    /// <summary>Whether nobody should go there unasked.</summary>
    internal static bool LeadsOut(Vector2 place)
    {
        foreach (WishExit exit in _all ?? [])
            if (exit._area.Contains(place))
                return true;
        return false;
    }

    /// <summary>The one that is meant by whoever would be let go now.</summary>
    internal static WishExit? Under(LocationPerson carried)
    {
        Vector2 feet = Stage.Current.Floor.Nearest(carried.Owner.Place, Beside, out Vector2 floor) ? floor : carried.Owner.Place;
        foreach (WishExit exit in _all ?? [])
            if (exit._area.Contains(feet) || exit._picture.Contains(feet)
                || Vector2.Distance(floor, exit.Owner.Place) < AtDoor && carried.MouseDrag is { FingerPlace: var finger } && exit._picture.Contains(finger))
                return exit;
        return null;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        (_all ??= []).Add(this);
    }

    protected override void OnFirstFrame() => Run(IeOpen());

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!_isOpen)
            return;

        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            if (person.IsAlive() && person.Owner.IsActive)
                Watch(person);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _all?.Remove(this);
    }

    protected override void StartWishLogic() { }

    protected override void EndWishLogic() { }

    protected override void UpdateLogic() { }

    protected override void AbortWishLogic(LocationPerson? aborter) { }

    private void Watch(LocationPerson person)
    {
        if (!_area.Contains(person.Owner.Place) || WishDragController.Instance.Alive()?.CircleFor(person) is not null)
        {
            _onIt.Remove(person);
            return;
        }

        if (!_onIt.ContainsKey(person) && !IsBrought(person))
            return;

        _onIt.TryAdd(person, Clock.Now);
        bool isPassing = person.MouseDrag is { IsDraggingNow: true } && Clock.Now - _onIt[person] < PassingTime;
        if (isPassing || double.IsPositiveInfinity(_onIt[person]))
            return;

        _onIt[person] = double.PositiveInfinity;
        Leave();
    }

    private bool IsBrought(LocationPerson person) =>
        person.MouseDrag is { IsDraggingNow: true } || person.SentTo is { } goal && _area.Contains(goal);

    /// <summary>The same way as by the button, so that everybody is found again where he was.</summary>
    private void Leave()
    {
        Owner.Get<ThingSounds>()?.Call("open");
        AdditiveLoader.Instance!.LoadScene((int)_scene);
    }

    private IEnumerator IeOpen()
    {
        // By then everybody has been put where the player left him.
        yield return null;
        yield return null;
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            if (person.IsAlive() && _area.Contains(person.Owner.Place))
                person.Movement.PlaceNavOnNearest(_beside.Place);
        _isOpen = true;
    }
}
