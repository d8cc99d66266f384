/*
 * Finds a figure below its owner unless one is set, listens to its rig from the first frame until
 * it is destroyed, and logs each event with the rig's caller.
 */
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Writes down what the time lines of a figure's motions call.</summary>
public sealed class TestEvents : Component
{
    internal Figure _skeletonAnimation = null!;

    protected override void OnConfigure() => _skeletonAnimation ??= Owner.GetBelow<Figure>(alsoInactive: true)!;

    protected override void OnFirstFrame() => _skeletonAnimation.Rig!.OnEvent += Write;

    protected override void OnDestroyed() => _skeletonAnimation.Rig!.OnEvent -= Write;

    private void Write(string text) => Log.Write("trackEntry=" + _skeletonAnimation.Rig!.Caller + " Event=" + text, this);
}
