using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A toy that people pick up where they stand. Nobody walks to it first. Called away, they put it down beside them.</summary>
public abstract class DragableWish : WishActivity
{
    protected const float Breath = 0.05f;
    private const float ArmLength = 0.7f, FallTime = 0.25f;

    /// <summary>The whole toy.</summary>
    internal SceneObject _parentTr = null!;
    internal Collider _collider2D = null!;
    internal SortingGroup _sortingGroup = null!;
    private readonly FloorPath _way = new();
    private Vector3 _turn;
    private Tween? _fall;

    protected ProductGO? Product => _productHolder?.ProductGO;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _collider2D ??= _parentTr.Get<Collider>()!;
        _sortingGroup ??= _parentTr.Get<SortingGroup>()!;
    }

    /// <summary>No finger takes it out of somebody's hand, and nobody has to walk round it.</summary>
    protected void PickUp()
    {
        _fall.KillIfValid();
        _turn = _parentTr.LocalTurn;
        _collider2D.Enabled = false;
        Hold(true);
    }

    /// <summary>It lies somewhere, or is on its way there, and can be taken again.</summary>
    protected void LetGo()
    {
        _collider2D.Enabled = true;
        Hold(false);
    }

    /// <summary>Out of a hand it comes as large and upright as it was.</summary>
    protected void Straighten() => (_parentTr.LocalScale, _parentTr.LocalTurn) = (Vector3.One, _turn);

    /// <summary>Falls where a finger finds it: not behind a wall, and not in the air.</summary>
    protected void DropBeside(LocationPerson person)
    {
        Vector2 beside = person.Owner.Place + new Vector2(person.Owner.IsTurnedRound ? -ArmLength : ArmLength, 0);
        _fall = _parentTr.MoveTo(FindPlaceToLie(person, beside), FallTime).Eased(Ease.QuadIn).CacheTween(_parentTr);
    }

    /// <summary>
    /// As far that way as there is floor, for the toy and for whoever wants to play with it next. Behind a wall nobody would
    /// reach it again.
    /// </summary>
    protected Vector2 FindPlaceToLie(LocationPerson person, Vector2 wanted)
    {
        Host.Floor floor = Stage.Current.Floor;
        Vector2 from = person.Movement.FindClosestPointOnNavMesh(person.Owner.Place), circle = Owner.Place - _parentTr.Place;
        for (float share = 1; share > 0; share -= 0.1f)
        {
            Vector2 place = Vector2.Lerp(from, wanted, share);
            if (floor.Contains(place) && floor.Contains(place + circle) && floor.Path(from, place, _way) && _way.IsComplete)
                return place;
        }

        return from;
    }

    /// <summary>So long, or until the player finishes the activity.</summary>
    protected IEnumerator IePlayFor(float seconds)
    {
        for (float time = 0; time < seconds && !IsTimerFinished; time += Clock.Delta)
            yield return null;
    }

    protected void RefreshOnGrids()
    {
        if (Product is { } product)
            GridAreas.Instance.Alive()?.RefreshPositionSetOnGrids(product);
    }

    /// <summary>As long as somebody or something holds it, it is in nobody's way.</summary>
    protected void Hold(bool isHeld)
    {
        if (_parentTr.Get<ProductOnItsWay>() is { } way)
            way.IsHeld = isHeld;
    }
}
