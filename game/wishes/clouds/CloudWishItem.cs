using System.Numerics;

namespace Leaflock.Game;

/// <summary>Holds the picture in a cloud, and feels the tap on it.</summary>
public class CloudWishItem : Component, IPointerClick
{
    /// <summary>Only seen until the cloud gets its first picture.</summary>
    internal Sprite _spriteRenderer = null!;

    public event Action? OnSelected;

    public Sprite SpriteRenderer => _spriteRenderer;

    protected override void OnConfigure() => _spriteRenderer ??= Owner.Find("Image")?.Get<Sprite>() ?? Owner.Get<Sprite>()!;

    public void ChangeLocalScale(float size) => _spriteRenderer.Owner.LocalScale = new Vector3(size);

    public void OnPointerClick(Pointer pointer) => OnMouseUpAsButton();

    public virtual void OnMouseUpAsButton() => OnSelected?.Invoke();
}
