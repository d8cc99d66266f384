namespace Leaflock.Game;

/// <summary>Only one piece of furniture is carried at a time.</summary>
public static class ProductUIGODragManager
{
    public static bool IsDragNow { get; private set; }
    public static SceneObject? DragGO { get; private set; }

    public static void SetDragNow(SceneObject? go)
    {
        if (!go.IsAlive())
            return;

        IsDragNow = true;
        DragGO = go;
    }

    public static void SetDragStop(SceneObject? go)
    {
        if (!go.IsAlive() || DragGO != go)
            return;

        IsDragNow = false;
        DragGO = null;
    }
}
