using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The parents vacuum the carpet. With everybody else there is only dust.</summary>
public sealed class WishCarpet : WishActivity
{
    private const string SFX_HOOVER = "sfx_hoover";
    private const float HooverVolume = 0.1f;
    private const float StartTime = 0.5f;
    private const float StopTime = 0.2f;

    internal SceneObject _position = null!;
    internal Particles? _particleSystem;
    private Particles? _vacuumCleanerParticle;
    private bool _isNoisy;

    private bool IsAdultPerson => Character.CharacterType is CharacterType.Papa or CharacterType.Mama;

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

        if (IsAdultPerson)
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
        AudioController.PlaySound(SFX_HOOVER, StreamGroup.FX, HooverVolume, loop: true);
        int behind = (Character.SortingGroup?.Order ?? 0) - 1;
        _vacuumCleanerParticle = ParticlePlayer.Instance?.PlayVacuumCleaner(Person.Owner.Position, behind);
        if (_vacuumCleanerParticle is { } dust)
            Character.BoneFollowerHolder?.AdjustToHooverBone(dust.Owner, Character.CharacterType);
    }

    private void StopNoiseAndDust()
    {
        _particleSystem?.Stop();
        ParticlePlayer.Instance?.StopParticle(_vacuumCleanerParticle);

        // Back in its pool it may belong to another carpet by the next time.
        _vacuumCleanerParticle = null;
        AudioControllerBase.StopSound(SFX_HOOVER);
        if (_isNoisy)
            Owner.GetAbove<ThingSounds>()?.Call("close");
        _isNoisy = false;
    }
}
