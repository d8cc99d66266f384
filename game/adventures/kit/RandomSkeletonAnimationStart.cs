using System.Numerics;

namespace Leaflock.Game;

/// <summary>Begins with one of several motions, somewhere in its middle, so that many of a kind never move in step.</summary>
public sealed class RandomSkeletonAnimationStart : Component
{
    private const int Body = 0;

    internal Puppet _skeletonAnimation = null!;
    internal Vector2 _minMaxTimeScale = new(0.8f, 1.2f);
    internal string[] _animationNames = [];

    protected override void OnConfigure() => _skeletonAnimation ??= Owner.Get<Puppet>()!;

    protected override void OnFirstFrame()
    {
        _skeletonAnimation.Play(Body, _animationNames[Dice.Range(0, _animationNames.Length)], loop: true, fade: 0);
        _skeletonAnimation.Seek(Body, Dice.Share());
        _skeletonAnimation.SetSpeed(Body, Dice.Range(_minMaxTimeScale.X, _minMaxTimeScale.Y));
    }
}
