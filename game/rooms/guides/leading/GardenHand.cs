namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Who came here before a room is furnished may play, but isn't left standing about: after a while it points home.</summary>
public sealed class GardenHand : LeadingHand
{
    private const float Pastime = 12;

    internal UILocationButton _home = null!;
    private float _pause;

    protected override void OnFrame()
    {
        base.OnFrame();
        _pause = IsAnybodyPlaying() ? 0 : _pause + Clock.Delta;
    }

    /// <summary>Taps on the lawn are no play.</summary>
    internal override IEnumerable<HandStep> FindSteps() => _pause > Pastime ? [new HandStep(_home.Owner)] : [];

    /// <summary>What people find by themselves doesn't count.</summary>
    private static bool IsAnybodyPlaying()
    {
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            if (person.IsAlive() && person.CurrentWish is { WishCustomParam.wishStartType: not WishStartType.SilentAuto })
                return true;
        return false;
    }
}
