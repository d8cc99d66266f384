/*
 * Compares the device's orientation each frame with the one last seen and raises a static event
 * when it changes between landscape and portrait. Subscribing creates and enables the agent, and
 * removing the last handler disables it. Reading IsLandscape also creates the agent.
 */
namespace Leaflock.Game;

/// <summary>Tells when the screen turns between landscape and portrait, where it may turn at all.</summary>
public sealed class OrientationMonitor : AgentObject<OrientationMonitor>
{
    private static SafeEvent<Action>? changed;
    private bool landscape;

    public static event Action OnOrientationChanged
    {
        add
        {
            // Where the screen can't turn, the handler is not stored and no agent is made for it.
            if (!Device.State.MayTurn)
                return;

            CheckAgent();
            if (Instance is { } agent)
                agent.Enabled = true;
            changed += value;
        }
        remove
        {
            changed -= value;
            if (!changed && Instance is { } agent)
                agent.Enabled = false;
        }
    }

    /// <summary>As seen last; it is followed only while somebody listens.</summary>
    public static bool IsLandscape
    {
        get
        {
            CheckAgent();
            return Instance?.landscape ?? CheckLandscapeOrientation();
        }
    }

    public static bool CheckLandscapeOrientation() =>
        Device.State.Orientation is Orientation.LandscapeLeft or Orientation.LandscapeRight;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        // Taking the present orientation as the start keeps the first frame from reporting a turn.
        landscape = CheckLandscapeOrientation();
    }

    protected override void OnFrame()
    {
        // Going from LandscapeLeft to LandscapeRight raises nothing, since both count as
        // landscape.
        if (!changed || CheckLandscapeOrientation() == landscape)
            return;

        // Updated before the event, so handlers that read IsLandscape see the new value.
        landscape = !landscape;
        changed?.Invoke();
    }
}
