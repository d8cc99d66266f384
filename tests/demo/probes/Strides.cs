using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Our people step on the spot. This one gets along with its steps, as if the motion itself carried it.</summary>
internal sealed class Strides : Component
{
    private const float Standing = 0.1f;

    internal float _pace = 2;
    private CharacterAnimations _animations = null!;

    protected override void OnInitialized() => _animations = Owner.Get<CharacterAnimations>()!;

    protected override void OnFrame()
    {
        if (_animations.MovementInput > Standing)
            Owner.Place += new System.Numerics.Vector2(_pace * _animations.MovementInput * Clock.Delta, 0);
    }
}
