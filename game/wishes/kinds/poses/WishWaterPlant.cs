/*
 * Brings a person to the plant, shows it with the water pot and keeps it at the watering place
 * until the timer has run out. Both ends go through PutCanAway, which clears the props and
 * switches the walker on again. A tap moves the leaves and calls a sound without touching the
 * wish.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person waters the pot plant. Tapped, it rustles.</summary>
public sealed class WishWaterPlant : WishActivity, IClickWishLaucher
{
    private const float NearDistance = 3, SlideTime = 0.5f;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _plant = null!;
    internal SceneObject _waterPlantPos = null!;
    /// <summary>
    /// May be missing; a tap then only calls the sound.
    /// </summary>
    internal SimpleItemAnimator? _leaves;

    public void StartOnClick()
    {
        _leaves?.Play();
        Owner.GetAbove<ThingSounds>()?.Call("play");
    }

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        // From 5 away the person walks; from 3 or less it takes one step of half a second.
        if (Vector2.Distance(Person.Owner.Place, _wayPoint.Place) > NearDistance)
            yield return Person.IeWalkTo(_wayPoint.Place);
        else
            yield return Person.IeStepTo(_wayPoint.Place, SlideTime);

        Person.StandFacing(_plant);
        Person.ShowInstead("water-pot");
        Person.Play(new AnimWishSit(true));
        Person.SwitchWalker(false);
        Person.Owner.Place = _waterPlantPos.Place;
        yield return IeWaitForTimer();

        Person.Play(new AnimWishSit(false));
        PutCanAway();
        SetCompleteWish();
    }

    protected override void AbortActivity() => PutCanAway();

    private void PutCanAway()
    {
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }
}
