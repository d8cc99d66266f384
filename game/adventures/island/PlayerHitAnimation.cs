/*
 * Answers a hit by setting the camera's shake to a fifth of a second and firing a trigger of the
 * animator, which a reset withdraws.
 */
namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>The raft bumps, and the picture shakes with it.</summary>
public sealed class PlayerHitAnimation : Animation
{
    private const float ShakeSeconds = 0.2f;

    internal CameraShake _cameraShake = null!;
    internal Animator animator = null!;
    /// <summary>
    /// Must match a trigger the animator knows; Play and ResetAnimation both use it.
    /// </summary>
    internal string hitObstacleTrigger = "HitObstacle";

    public override void Play()
    {
        _cameraShake.Duration = ShakeSeconds;
        animator.SetTrigger(hitObstacleTrigger);
    }

    public override void ResetAnimation() => animator.ResetTrigger(hitObstacleTrigger);
}
