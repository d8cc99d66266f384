namespace Leaflock.Game;

/// <summary>Something over the game that must not pile up with others of its kind.</summary>
public interface IOrderedView
{
    void OnVisibilityChanged(bool visible);
}
