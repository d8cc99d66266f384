using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The parents vacuum the carpet. With everybody else there is only dust.</summary>
public sealed class WishCarpet : WishActivity
{
    private const float StartTime = 0.5f;
    private const float StopTime = 0.2f;

    internal SceneObject _position = null!;
    internal Particles? _particleSystem;
    private readonly Hoover _hoover = new();
    private bool _isNoisy;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        TimerPause();
        Vector2 carpet = _position.Place;
        yield return Person.IeWalkTo(carpet + Vector2.UnitX);

        TimerUnPause();
        Movement.RefreshRotation(carpet);
        Person.Play(new AnimWishHoover(true));
        yield return Wait.Seconds(StartTime);

        if (Person.IsParent)
            StartHoover();
        else
            _particleSystem?.Play();
        yield return IeWaitUntilLeft(StopTime);

        Person.Play(new AnimWishHoover(false));
        StopNoiseAndDust();
        yield return IeWaitForTimer();
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);

        // The hoover falls silent even when whoever held it has left the house.
        StopNoiseAndDust();
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);

    private void StartHoover()
    {
        _isNoisy = true;
        Owner.GetAbove<ThingSounds>()?.Call("open");
        _hoover.StartSound();
        _hoover.StartDust(Person);
    }

    private void StopNoiseAndDust()
    {
        _particleSystem?.Stop();
        _hoover.Stop(LocationPerson);
        if (_isNoisy)
            Owner.GetAbove<ThingSounds>()?.Call("close");
        _isNoisy = false;
    }
}
