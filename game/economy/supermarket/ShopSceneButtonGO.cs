namespace Leaflock.Game;

/// <summary>The cart over a wanted product that leads to the shop. Not built yet: nobody can press it.</summary>
public sealed class ShopSceneButtonGO : Component
{
    public static event Action<ShopSceneButtonGO>? OnClick;

    internal void TellClicked() => OnClick?.Invoke(this);
}
