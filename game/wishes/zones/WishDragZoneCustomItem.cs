/*
 * Switches the animator's Active flag on and off, and does nothing where neither the field nor the
 * owner supplies an animator.
 */
namespace Leaflock.Game;

/// <summary>Something that moves in a circle.</summary>
public sealed class WishDragZoneCustomItem : Component
{
    private const string Parameter = "Active";

    internal Animator? _animator;

    protected override void OnConfigure() => _animator ??= Owner.Get<Animator>();

    public void Play() => _animator?.SetBool(Parameter, true);

    public void Stop() => _animator?.SetBool(Parameter, false);
}
