namespace Leaflock.Game;

/// <summary>Lets the player choose a piece of furniture, to move or remove it. Not built yet: taps choose nothing.</summary>
public class ProductEditor : BlockerMonoBase
{
    public event Action<ProductEditor>? OnClickAsButtonSelected;
    public event Action<ProductEditor>? OnClickAsButtonDeselected;

    public bool IsEditNow { get; private set; }

    public void StartEdit() => IsEditNow = true;

    public void StopEdit() => IsEditNow = false;

    internal void TellSelected() => OnClickAsButtonSelected?.Invoke(this);

    internal void TellDeselected() => OnClickAsButtonDeselected?.Invoke(this);
}
