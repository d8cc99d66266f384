namespace Leaflock.Game;

/// <summary>The cart over a wanted product that leads to the shop.</summary>
public sealed class ShopSceneButtonGO : Component
{
    public static event Action<ShopSceneButtonGO>? OnClick;

    internal void TellClicked() => OnClick?.Invoke(this);
}
