namespace Leaflock.Game;

/// <summary>Only one piece of furniture is carried at a time.</summary>
public static class ProductUIGODragManager
{
    private static SceneObject? _dragGO;

    /// <summary>What vanishes in mid-air is carried no more.</summary>
    public static bool IsDragNow => _dragGO.IsAlive();

    public static SceneObject? DragGO => _dragGO.Alive();

    public static void SetDragNow(SceneObject? go)
    {
        if (go.IsAlive())
            _dragGO = go;
    }

    public static void SetDragStop(SceneObject? go)
    {
        if (go.IsAlive() && _dragGO == go)
            _dragGO = null;
    }
}
