namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Who came here before a room is furnished may play, but isn't left standing about: after a while the hand points home.</summary>
public sealed class GardenHand : LeadingHand
{
    internal UILocationButton _home = null!;

    private protected override float Patience => 8;

    internal override IEnumerable<HandStep> FindSteps() => [new(_home.Owner)];
}
