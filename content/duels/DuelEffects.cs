/*
 * Makes the particle effects of the duels, a new one on each call, so that no two objects share
 * one. Stars, Dust and Puff differ in picture and default size and go through Burst, while Ring
 * and Trail are set up on their own. None plays when it is enabled: the game has to start it, and
 * Carry gives it an object to be placed with.
 */
using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Short bursts of the duels. The game plays them where the object is that carries them.</summary>
internal static class DuelEffects
{
    /// <summary>
    /// Trail doesn't use this layer and stays on the default one.
    /// </summary>
    private const string InFront = "Effects";

    public static Particles Stars(int count, float size = 0.5f) => Burst(count, size, "star");

    public static Particles Dust(int count, float size = 0.6f) => Burst(count, size, "dust");

    public static Particles Puff(int count = 1, float size = 1.3f) => Burst(count, size, "puff");

    /// <summary>
    /// Equal limits leave nothing to chance: one picture stands still and grows from 0.3 of its
    /// size to all of it in 0.35 seconds, with size 2 from 0.6 to 2.
    /// </summary>
    public static Particles Ring(float size) => new()
    {
        SortingLayer = InFront, Pictures = Effects.Drawings("ring"), PlayOnEnable = false, Burst = 1, Life = (0.35f, 0.35f), Speed = (0, 0), Size = (size, size),
        SizeOverLife = Curve.Linear(0, 0.3f, 1, 1), ColorOverLife = Effects.FadeOut(Color.White),
    };

    /// <summary>Glowing points behind something fast.</summary>
    public static Particles Trail(float size) => new()
    {
        Pictures = Effects.Drawings("glow-circle"), PlayOnEnable = false, Loop = true, Rate = 40, Life = (0.25f, 0.25f), Speed = (0, 0), Size = (size, size),
        SizeOverLife = Curve.Linear(0, 1, 1, 0.4f), ColorOverLife = new Gradient((0, Color.White.Fade(0.8f)), (1, Color.White.Fade(0))),
    };

    public static SceneObject Carry(string name, Particles effect) => new(name) { Components = { effect } };

    /// <summary>
    /// The size given is the upper limit, and the lower one is 0.7 of it: stars of 0.5 come out
    /// between 0.35 and 0.5.
    /// </summary>
    private static Particles Burst(int count, float size, string picture) => new()
    {
        SortingLayer = InFront, Pictures = Effects.Drawings(picture), PlayOnEnable = false, Burst = count, Life = (0.35f, 0.6f), Speed = (1.5f, 3.5f),
        Size = (size * 0.7f, size), From = new Vector2(0.15f), Drag = 3, SizeOverLife = Effects.Pop(), ColorOverLife = Effects.FadeOut(Color.White),
    };
}
