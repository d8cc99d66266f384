/*
 * Brings a person to a sunbed, onto it and off again for the sitting and sleeping variations.
 * IeWalkThere has to run first, since it stores the person whom Turn, GetOn and GetUp work on;
 * GetUp forgets them again. Whether somebody is on the bed is read from their parent object, and
 * that tells a break-off whether there is anything to undo.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>What the two ways to use a sunbed share: the walk there costs no time, and afterwards the person stands beside it.</summary>
public abstract class SunbedVariation : WishVariationBase
{
    internal CharacterType[] _characterTypesToCanUse = [];
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    internal SceneObject _wayPoint = null!;
    internal SceneObject _sunbed = null!;
    internal bool _directionRight;
    private LocationPerson? _locationPerson;

    /// <summary>The boys hang on it already while they climb.</summary>
    private bool IsInBed => _locationPerson.Alive()?.Owner.Parent == _sunbed;

    /// <summary>Where the hips rest.</summary>
    protected abstract SceneObject Place { get; }

    public override bool CanBeStarted(LocationPerson locationPerson) =>
        Array.IndexOf(_characterTypesToCanUse, locationPerson.Character.CharacterType) >= 0;

    public override void AbortProcess()
    {
        // Somebody still on the way has another parent, so there is nothing to undo and only the
        // reference is dropped.
        if (IsInBed)
            GetUp();
        _locationPerson = null;
    }

    protected IEnumerator IeWalkThere(LocationPerson person)
    {
        _parentWishBase.TimerPause();
        _locationPerson = person;
        yield return null;
        yield return person.IeWalkTo(_wayPoint.Place);
        _parentWishBase.TimerUnPause();
    }

    protected void Turn(bool towards)
    {
        if (towards)
            _locationPerson!.Movement.RefreshRotation(Place.Place);
        else
            _locationPerson!.Movement.RefreshRotationReverse(Place.Place);
    }

    protected void GetOn()
    {
        LocationPerson person = _locationPerson!;
        // The sitting variation has already set this parent before the climb.
        if (person.Owner.Parent != _sunbed)
            person.ChangeParentToActivityTransform(_sunbed);
        person.Owner.Place = Place.Place + _fixedPositionHolder.OffsetOf(person.Character.CharacterType);
        person.Movement.StopMovement();
        // Stays off while the person is held in place, until GetUp turns it on again.
        person.SwitchWalker(false);
    }

    protected void GetUp()
    {
        LocationPerson person = _locationPerson!;
        person.ChangeParentToActivityTransform(null);
        // Comes before the walker is switched on, so that walking resumes beside the bed and not
        // on it.
        person.Movement.PlaceNavOnNearest(_wayPoint.Place);
        person.SwitchWalker(true);
        _locationPerson = null;
    }
}
