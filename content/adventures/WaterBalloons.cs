/*
 * Holds two templates: a balloon that can take five colours, and the burst it leaves behind. The
 * balloon's Ball gets the Burst template itself, not an object made from it, along with the puppet
 * whose skins change the colour.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.WaterGun;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Balloons full of water, in five colours.</summary>
internal static class WaterBalloons
{
    /// <summary>Thrown, one begins at a fifth of this and arrives at twice as much.</summary>
    private const float Size = 1.6f, Touched = 1.5f;

    /// <summary>
    /// Pictures balloon-1 up to this number have to exist.
    /// </summary>
    private const int Colours = 5;

    public static readonly Template<Ball> Balloon = new("Adventures/WaterBalloon", static () =>
    {
        // The skins are named "Baloon1" to "Baloon5", with that spelling; each swaps the picture
        // of the part called "Balloon".
        PaperPuppet look = new() { _skins = [.. Enumerable.Range(1, Colours).Select(static i => new PaperSkin($"Baloon{i}", ("Balloon", $"adventures/balloon-{i}")))] };
        SceneObject picture = Lively.Picture("balloon-1", 0, 0, Size, 0, 1);
        // Without this name the skins wouldn't find the picture.
        picture.Name = "Balloon";
        return new SceneObject("Water balloon")
        {
            Components =
            {
                look, new CircleCollider { Radius = Touched, IsTrigger = true },
                new Ball { m_SkeletonAnimation = look, _burst = Burst, _burstSound = new SoundChoice("SFX_balloon_burst") },
            },
            Children = { picture },
        };
    });

    public static readonly Template<SceneObject> Burst = new("Adventures/WaterBurst", static () =>
    {
        // One still particle that swells from 1.26 to 3.6 and fades.
        Particles star = new()
        {
            Pictures = [Pictures.Get("adventures/balloon-burst")!], Order = 21, InWorldSpace = false, Burst = 1, Life = (0.4f, 0.4f), Speed = (0, 0), Size = (3.6f, 3.6f),
            SizeOverLife = Curve.Resting((0, 0.35f), (0.4f, 1), (1, 1.05f)), ColorOverLife = Effects.FadeOut(Color.White),
        };
        // Twelve drops fly out in front of the star and are pulled down.
        Particles drops = new()
        {
            Pictures = Effects.Drawings("drop"), Order = 22, InWorldSpace = false, Burst = 12, Life = (0.5f, 0.9f), Speed = (3, 6), Size = (0.25f, 0.45f), Turn = (0, 0),
            Force = new Vector2(0, -9), ColorOverLife = Effects.FadeOut(Color.White),
        };
        return new SceneObject("Water burst") { Components = { star }, Children = { new SceneObject("Drops") { Components = { drops } } } };
    });
}
