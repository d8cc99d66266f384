using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Gives its object all that a job consists of, and goes.</summary>
public sealed class TempCreatorMissionComponents : Component
{
    protected override void OnConfigure()
    {
        Owner.GetOrAddComponent<MissionWithWishOnlyOnce>();
        Owner.GetOrAddComponent<OnlyOnceCanBeStartedRule>();
    }

    protected override void OnInitialized() => Destroy();
}
