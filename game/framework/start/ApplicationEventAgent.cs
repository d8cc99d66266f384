/*
 * Passes the engine's pause, focus and quit callbacks on to static events. Subscribing creates the
 * agent if none is alive, since without a component there is nobody to receive the callbacks. The
 * handlers are static, so they outlast any single agent, and removing them leaves the agent in
 * place.
 */
namespace Leaflock.Game;

/// <summary>Tells the framework that the application was paused, lost its focus or is quitting.</summary>
public sealed class ApplicationEventAgent : AgentObject<ApplicationEventAgent>
{
    private static SafeEvent<Action<bool>>? applicationPause;
    private static SafeEvent<Action<bool>>? applicationFocus;
    private static SafeEvent<Action>? applicationQuit;

    public static event Action<bool> OnPause
    {
        add
        {
            CheckAgent();
            applicationPause += value;
        }
        remove => applicationPause -= value;
    }

    public static event Action<bool> OnFocus
    {
        add
        {
            CheckAgent();
            applicationFocus += value;
        }
        remove => applicationFocus -= value;
    }

    public static event Action OnQuit
    {
        add
        {
            CheckAgent();
            applicationQuit += value;
        }
        remove => applicationQuit -= value;
    }

    protected override void OnApplicationPause(bool paused) => applicationPause?.Invoke(paused);

    protected override void OnApplicationFocus(bool focused) => applicationFocus?.Invoke(focused);

    protected override void OnApplicationQuit()
    {
        applicationQuit?.Invoke();
        // Flushed after the handlers have run, so that preferences they write while quitting are
        // included.
        Prefs.Flush();
    }
}
