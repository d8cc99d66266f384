namespace Leaflock.Game;

/// <summary>Lets the helping colliders of a scene appear for the moment in which its floor is measured.</summary>
public sealed class AutoBakeController : Component
{
    private const float Window = 0.1f;

    internal List<AutoBakeElement> _elements = [];

    public void AutoBake()
    {
        _elements = Stage.Current.FindAll<AutoBakeElement>();
        foreach (AutoBakeElement element in _elements)
            element.Enable();

        // Not a routine of this object: switched off meanwhile, it would leave the colliders behind.
        CoroutineHandler.Start(Wait.RealSeconds(Window), Close, bindOnScene: false);
    }

    private void Close()
    {
        foreach (AutoBakeElement element in _elements)
            element.Disable();
        Log.Write("AutoBake Done Elemetts:" + _elements.Count);
    }
}
