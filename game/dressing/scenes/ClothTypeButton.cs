/*
 * Stands for one kind of clothes and hands itself to the listeners of OnTap when pressed; its
 * picture is set from outside.
 */
namespace Leaflock.Game;

/// <summary>Opens one kind of clothes: hats, boots.</summary>
public sealed class ClothTypeButton : ButtonBase
{
    internal Image icon = null!;
    internal ClothTypes type;

    public event Action<ClothTypeButton>? OnTap;

    public ClothTypes GetClothType => type;

    public void SetIcon(Picture? sprite) => icon.Picture = sprite;

    protected override void PressHandler() => OnTap?.Invoke(this);
}
