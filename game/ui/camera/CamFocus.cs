/*
 * Places the main camera, found on the first frame, at once so that two living objects fit into
 * the screen less its margins.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Shows two objects at once, without a move. Margins in pixels.</summary>
public sealed class CamFocus : Component
{
    internal float leftDelta;
    internal float rightDelta;
    internal float topDelta;
    internal int bottomDelta;
    private Camera? mainCamera;

    protected override void OnFirstFrame() => mainCamera = Camera.Main;

    public void FocusCameraOn(SceneObject? target1, SceneObject? target2, Vector2 offset = default, float scaleOffset = 0)
    {
        if (!mainCamera.IsAlive() || !target1.IsAlive() || !target2.IsAlive())
            return;

        // The far corner of the free area: a screen of 1000 by 600 with a right margin of 50 and a
        // bottom margin of 20 gives (950, 580).
        Vector2 max = Device.Screen - new Vector2(rightDelta, bottomDelta);
        Base.Framing framing = Base.Framing.Of(mainCamera, target1, target2, max, new Vector2(leftDelta, topDelta));
        mainCamera.Size = framing.Size + scaleOffset;
        mainCamera.Owner.Position = new Vector3(framing.Middle + offset, -10);
    }
}
