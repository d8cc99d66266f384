namespace Leaflock.Game;

/// <summary>One kept object for the framework's long-lived services, and a canvas above all others for what they show.</summary>
public static class ServiceContainer
{
    // Not the highest there is: something may still have to lie above.
    private const int CanvasOrder = 32766;

    private static SceneObject? container;
    private static Area? canvas_container;

    public static SceneObject gameObject
    {
        get
        {
            if (!container.IsAlive())
            {
                container = new SceneObject("ServiceContainer");
                Stage.Current.Kept.Children.Add(container);
            }

            return container;
        }
    }

    public static Area canvas
    {
        get
        {
            if (!canvas_container.IsAlive())
            {
                canvas_container = CanvasConstructor.CreateCanvas("ServiceCanvas", CanvasMode.Overlay, CanvasOrder);
                canvas_container.Owner.SetParent(gameObject, keepPlace: false);
            }

            return canvas_container;
        }
    }

    public static T AddComponent<T>() where T : Component, new() => gameObject.Add(new T());

    public static T AddComponentUI<T>() where T : Component, new() => canvas.Owner.Add(new T());

    public static SceneObject Instantiate(ITemplate<SceneObject> template) => template.SpawnObject(gameObject);

    /// <summary>First among its siblings, it is drawn beneath them.</summary>
    public static SceneObject InstantiateUI(ITemplate<SceneObject> template, bool asFirstSibling = false)
    {
        SceneObject shown = template.SpawnObject(canvas.Owner);
        if (asFirstSibling)
            shown.Index = 0;
        return shown;
    }

    internal static bool IsContainer(SceneObject x) => x == container;
}
