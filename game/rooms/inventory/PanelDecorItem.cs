namespace Leaflock.Game;

public enum SelectionType { Click, Drag, None }

/// <summary>Something in a panel that can be put into a room.</summary>
public class PanelDecorItem<T> : UIButtonBase, IUsableSelectHandler<T> where T : class
{
    internal T? _decorConfig;

    public virtual event Action<SelectionType, T>? OnDecorSelected;

    public T? DecorConfig => _decorConfig;

    public override void ButtonPressed() => SelectDecor(SelectionType.Click);

    public virtual void SelectDecor(SelectionType selectionType) => SelectDecorLogic(selectionType);

    public virtual void Init(T item) => SetConfig(item);

    public void SetConfig(T config) => _decorConfig = config;

    /// <summary>For those who select in another way.</summary>
    protected void SelectDecorLogic(SelectionType selectionType) => OnDecorSelected?.Invoke(selectionType, _decorConfig!);
}
