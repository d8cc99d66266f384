namespace Leaflock.Game;

/// <summary>Lets the player choose a piece of furniture, to move or remove it.</summary>
public class ProductEditor : BlockerMonoBase
{
    public event Action<ProductEditor>? OnClickAsButtonDeselected;

    internal void TellDeselected() => OnClickAsButtonDeselected?.Invoke(this);
}
