using System.Numerics;

namespace Leaflock.Game;

/// <summary>The texture beside it moves sideways without end: water, a conveyor belt.</summary>
public sealed class AnimatedUVs : Component
{
    /// <summary>Whole textures a second.</summary>
    internal float scrollSpeed = 0.5f;
    internal ITextured? rend;

    private double _start;

    protected override void OnFirstFrame() => (rend, _start) = (Owner.Get<ITextured>(), Clock.Now);

    protected override void OnFrame() => rend?.TextureShift = new Vector2((float)((Clock.Now - _start) * scrollSpeed % 1), 0);
}
