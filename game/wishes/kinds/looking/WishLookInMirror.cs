using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person admires itself in the big mirror.</summary>
public sealed class WishLookInMirror : WishActivity, IClickWishLaucher
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _mirror = null!;
    internal SceneObject? _lightGO;
    internal Reflection? _reflection;
    private bool _lightIsOn;

    public void StartOnClick() => SwitchLight(!_lightIsOn);

    public void SwitchLight(bool on)
    {
        if (_lightGO is not null)
            _lightGO.Active = on;
        _lightIsOn = on;
        Owner.GetAbove<ThingSounds>()?.Call(on ? "open" : "close");
    }

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        Vector2 wayPoint = _wayPoint.Place;
        yield return Person.IeWalkTo(wayPoint);

        TimerUnPause();
        Person.StandFacing(_mirror);
        Person.Play(new AnimWishLookInMirror(true));
        Reflect(Person.Owner.GetBelow<Figure>());
        yield return IeWaitForTimer();

        Reflect(null);
        Person.Play(new AnimWishLookInMirror(false));
        Movement.PlaceNavOnNearest(wayPoint);
        SetCompleteWish();
    }

    protected override void AbortActivity()
    {
        Reflect(null);
        Character.CharacterSkinController.RemoveAllProps();
    }

    private void Reflect(Figure? figure)
    {
        if (_reflection is not null)
            _reflection.Of = figure;
    }
}
