/*
 * Draws the enabled sprites of SceneCoin.Shown once more in the interface, at the spot where the
 * main camera sees them.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Shows flying coins in front of a panel that covers the room through which they fly.</summary>
public sealed class CoinsOverInterface : Element
{
    protected override void Draw(DrawList list)
    {
        if (Camera.Main is not { } camera || Area.Canvas is not { } canvas)
            return;

        // Two points are enough for a view that only scales and shifts: with world (0, 0) at (400,
        // 300) and (1, 1) at (500, 200), unit is (100, -100) and world (2, 1) lands at (600, 200).
        Vector2 origin = canvas.FromScreen(camera.ToScreen(Vector2.Zero)), unit = canvas.FromScreen(camera.ToScreen(Vector2.One)) - origin;
        Matrix3x2 view = Matrix3x2.CreateScale(unit) * Matrix3x2.CreateTranslation(origin);
        foreach (SceneCoin coin in SceneCoin.Shown)
            if (coin._mainCoin is Sprite { Enabled: true, Picture: { Bounds.Width: > 0 } picture } sprite)
                list.Picture(picture, Matrix3x2.CreateScale((sprite.Size?.X ?? picture.Bounds.Width) / picture.Bounds.Width) * sprite.Owner.Flat * view, sprite.Tint);
    }
}
