using Leaflock.Game.Oru_Tessal;

namespace Leaflock.Game.Yard;

/// <summary>A pot of paint; the brush stands in the chosen one.</summary>
public sealed class PaintPot : Component
{
    internal Color _color;
    internal ButtonCollider _button = null!;
    internal Oru_Tessal.Toggle _look = null!;
}
