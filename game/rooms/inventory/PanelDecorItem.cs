namespace Leaflock.Game;

public enum SelectionType { Click, Drag, None }

/// <summary>Something in a panel that can be put into a room.</summary>
public class PanelDecorItem<T> : UIButtonBase where T : class
{
    internal T? _decorConfig;

    public virtual event Action<SelectionType, T>? OnDecorSelected;

    public override void ButtonPressed() => SelectDecor(SelectionType.Click);

    public virtual void SelectDecor(SelectionType selectionType) => OnDecorSelected?.Invoke(selectionType, _decorConfig!);

    public virtual void Init(T item) => _decorConfig = item;
}
