using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A drawing that lies on the lawn, or the lawn itself.</summary>
internal static class DuelPicture
{
    /// <summary>Scenery behind a duel. Its lowest line goes on below it and its mirror image beside it, in windows of other shapes than it was drawn for.</summary>
    public static SceneObject Ground(string name, int order)
    {
        const float below = 30, line = 0.04f;
        Picture drawn = Pictures.Get(name)!;
        Vector2 size = drawn.Bounds.Size;
        Picture stretching = new(drawn.Path, drawn.Bounds) { Slices = new Vector4(0, 100 * (size.Y - line), 0, 0) };
        Sprite ground = new() { Picture = stretching, Size = size + new Vector2(0, below), SortingLayer = "Ground", Order = order };
        return new SceneObject(name, 0, -below / 2) { Components = { ground, new MirroredSides() } };
    }

    /// <param name="order">See <see cref="DuelOrder"/>.</param>
    public static SceneObject At(string name, float x, float y, float size, int order) =>
        new(name, x, y) { LocalScale = new Vector3(size), Components = { new Sprite(name) { Order = order } } };
}
