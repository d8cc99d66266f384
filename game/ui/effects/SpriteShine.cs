namespace Leaflock.Game;

/// <summary>A shine on a thing of the world.</summary>
public sealed class SpriteShine : ShineBase
{
    internal Sprite? _animSpriteRenderer;

    protected override void OnConfigure() => _animSpriteRenderer ??= Owner.Get<Sprite>();

    protected override void Show(Shine shine)
    {
        if (_animSpriteRenderer.IsAlive())
            _animSpriteRenderer.Shine = shine;
    }
}
