using System.Numerics;

namespace Leaflock.Game;

/// <summary>Shows the player a place where something begins.</summary>
public static class CameraFocus
{
    private const float Duration = 1;

    /// <summary>The player can't push the view until it has arrived.</summary>
    /// <param name="size">Half the height of the new view; none keeps the present one.</param>
    public static void LookAt(this CameraObserve view, Vector2 place, SceneObject who, float? size = null)
    {
        view.AddBlocker(who, who.Name);

        // The view's own routine: whoever asked may be gone by then.
        view.DelayedCall(Duration, () => view.RemoveBlocker(who));
        if (Base.CameraController.Instance.Alive() is not { } camera)
            return;

        camera.MoveTo(place, Duration);
        if (size is { } wanted)
            camera.Size(wanted, Duration);
    }
}
