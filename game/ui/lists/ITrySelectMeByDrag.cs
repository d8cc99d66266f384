namespace Leaflock.Game;

/// <summary>An item that can be pulled out of its list.</summary>
public interface ITrySelectMeByDrag
{
    /// <summary>The drag has left the list: the item that was pressed takes it.</summary>
    void TrySelectMeByDrag();

    void Deselect();
}
