/*
 * Passes a tap on to whoever listens to OnClose, or goes to the first scene if nobody does.
 */
namespace Leaflock.Game;

/// <summary>Leaves without an answer.</summary>
public sealed class CloseButton : PointerClickBase
{
    public static event Action? OnClose;

    public override void Click(Pointer eventData)
    {
        if (OnClose is { } close)
            close();
        else
            SceneLoaderBase.SwithToFirstScene();
    }
}
