using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lies in the world under the strip, so that nobody touches a thing through it.</summary>
public sealed class BannerPannelCollider : BannerListener
{
    /// <summary>A share of the strip's height, on all sides.</summary>
    internal float margin = 0.2f;
    private BoxCollider? collider2d;
    private Camera? mainCamera;

    protected override void OnInitialized()
    {
        collider2d = Owner.Get<BoxCollider>();
        mainCamera = GetScreen.FindCamera();
    }

    public override void BannerUpdated(Vector2 size, Vector2 anchor)
    {
        if (collider2d is null)
            return;

        Vector2 world = default, place = default;
        if (mainCamera.IsAlive())
        {
            world = mainCamera.ToWorld(size) - mainCamera.ToWorld(Vector2.Zero);
            place = mainCamera.ToWorld(anchor * Device.Screen);
        }

        collider2d.Size = world + new Vector2(world.Y * margin);
        collider2d.Offset = (Vector2.One - 2 * anchor) * world / 2;
        Owner.Position = new Vector3(place, 0);
    }
}
