using System.Collections;

namespace Leaflock.Game;

/// <summary>Another way to clean up: not for the boys, who would rather play at it.</summary>
public abstract class CleaningVariation : WishVariationBase
{
    /// <summary>Whoever is at it.</summary>
    protected LocationPerson? _locationPerson;

    public override bool CanBeStarted(LocationPerson locationPerson) => locationPerson is { IsHero: false };

    public override void AbortProcess()
    {
        StopAll();
        StopEffects();

        // Who only began the job may be at something else by now.
        if (_locationPerson.IsAlive() && _parentWishBase.IsAtWork(_locationPerson))
        {
            _parentWishBase.ReleasePerson();
            _locationPerson.Character.CharacterAnimations.ResetToIdleImmediate();
        }

        _locationPerson = null;
    }

    protected virtual void StopEffects() { }

    /// <param name="place">None lets it begin where it stands.</param>
    /// <param name="isFree">Whether the way there costs no time.</param>
    protected IEnumerator IeGoTo(LocationPerson person, SceneObject? place, bool isFree)
    {
        _locationPerson = person;
        if (isFree)
            _parentWishBase.TimerPause();
        yield return Wait.EndOfFrame;
        if (place is not null)
            yield return person.IeWalkTo(place.Place);
        if (isFree)
            _parentWishBase.TimerUnPause();
    }

    protected void Face(SceneObject? thing)
    {
        if (thing is not null)
            _locationPerson!.Movement.RefreshRotation(thing.Place);
    }
}
