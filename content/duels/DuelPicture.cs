using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A drawing that lies on the lawn.</summary>
internal static class DuelPicture
{
    /// <param name="order">See <see cref="DuelOrder"/>.</param>
    public static SceneObject At(string name, float x, float y, float size, int order) =>
        new(name, x, y) { LocalScale = new Vector3(size), Components = { new Sprite(name) { Order = order } } };
}
