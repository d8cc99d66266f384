namespace Leaflock.Game;

/// <summary>The noise and the dust of a hoover in somebody's hand.</summary>
public sealed class Hoover
{
    private const string SFX_HOOVER = "sfx_hoover";
    private const float Volume = 0.1f;

    private Particles? _vacuumCleanerParticle;

    public void StartSound() => AudioController.PlaySound(SFX_HOOVER, StreamGroup.FX, Volume, loop: true);

    public void StartDust(LocationPerson person)
    {
        int behind = (person.Character.SortingGroup?.Order ?? 0) - 1;
        _vacuumCleanerParticle = ParticlePlayer.Instance?.PlayVacuumCleaner(person.Owner.Position, behind);
        if (_vacuumCleanerParticle is { } dust)
            person.Character.BoneFollowerHolder?.AdjustToHooverBone(dust.Owner, person.Character.CharacterType);
    }

    /// <param name="person">None when whoever held it has left.</param>
    public void Stop(LocationPerson? person)
    {
        ParticlePlayer.Instance?.StopParticle(_vacuumCleanerParticle);

        // Back in its pool it may belong to somebody else by the next time.
        _vacuumCleanerParticle = null;
        AudioControllerBase.StopSound(SFX_HOOVER);
        person.Alive()?.Character.BoneFollowerHolder?.DisableDrillPropsFollower();
    }
}
