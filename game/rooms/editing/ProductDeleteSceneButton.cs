namespace Leaflock.Game;

/// <summary>Puts the chosen piece of furniture away.</summary>
public sealed class ProductDeleteSceneButton : Component, IClickAsButtonOnMe
{
    public event Action? OnClick;

    public void ClickAsButtonOnMe(FingerData fingerData) => OnClick?.Invoke();
}
