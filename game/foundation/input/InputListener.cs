namespace Leaflock.Game;

/// <summary>
/// Tells its object's components, and whoever listens, of the fingers. It goes on while it is switched off, until it is
/// destroyed.
/// </summary>
public sealed partial class InputListener : Component
{
    internal bool _ignoreInputIfOverUI = true;

    public delegate void DelInput(FingerData fingerData);

    /// <summary>Whether a finger on the interface is none of its business.</summary>
    public bool IgnoreIfOverUI => _ignoreInputIfOverUI;

    public InputService? InputService { get; private set; }

    public void Init(InputService inputService) => InputService = inputService;

    protected override void OnFirstFrame()
    {
        if (CommonInputServiceHandler.Instance is { } touches)
            touches.Register(this);
        else
            Log.Write($"{Owner.Name} hears no finger: its scene has no {nameof(CommonInputServiceHandler)}", this);
    }

    protected override void OnDestroyed() => CommonInputServiceHandler.Instance?.UnRegister(this);

    private static void Tell<T>(DelInput? listeners, List<Component> receivers, FingerData finger, Action<T, FingerData> call) where T : class
    {
        listeners?.Invoke(finger);
        for (int i = 0; i < receivers.Count; i++)
            if (receivers[i].Alive() is T receiver)
                call(receiver, finger);
    }

    private void Fill<T>(ref List<Component> receivers) where T : class
    {
        foreach (Component component in Owner.Components)
        {
            if (component is not T || receivers.Contains(component))
                continue;

            receivers = [.. Owner.Components.Where(static c => c is T)];
            return;
        }
    }
}
