using Leaflock.Host;

namespace Leaflock.Game.Scripts.DEMO;

/// <summary>A leap over the edge of a boat.</summary>
public sealed class testAnimJumpIntoWater : Anim
{
    internal const string Leap = "[1] diver_boatJumpIntoWater";

    public override float Play(Animator animator)
    {
        animator.Play(Leap);
        return 0;
    }
}
