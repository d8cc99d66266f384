namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>
/// Who strays into the garden or to its party before a room is furnished, or while the first console waits, may play there.
/// When he does nothing for a while, the hand points at what goes on, or the way home. During a game there is none in sight.
/// </summary>
public sealed class HomewardHand : LeadingHand
{
    /// <summary>Buttons. The first that a finger reaches counts.</summary>
    internal List<SceneObject> _ways = [];

    private protected override bool Leads => base.Leads || AB_Console.Console.IsFirstWaiting;

    internal override IEnumerable<HandStep> FindSteps() => LeaveAfterLook(_ways.Find(InterfacePlaces.IsReachable) ?? FindClose());
}
