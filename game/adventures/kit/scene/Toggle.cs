namespace Leaflock.Game.Oru_Tessal;

/// <summary>A thing with two pictures: ready, or not yet.</summary>
public class Toggle : Component
{
    internal Picture? _toggleOnSprite, _toggleOffSprite;
    internal Sprite _spriteRenderer = null!;

    protected override void OnConfigure() => _spriteRenderer ??= Owner.Get<Sprite>()!;

    public virtual void SetReady(bool isActive) => _spriteRenderer.Picture = isActive ? _toggleOnSprite : _toggleOffSprite;
}
