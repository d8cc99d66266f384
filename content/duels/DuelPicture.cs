using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A drawing that lies on the lawn, or the lawn itself.</summary>
internal static class DuelPicture
{
    /// <summary>Scenery behind a duel. It goes on below, and its mirror image beside it, in windows of other shapes than it was drawn for.</summary>
    public static SceneObject Ground(string name, int order)
    {
        SceneObject ground = Downwards(name, order);
        ground.Get<Sprite>()!.SortingLayer = "Ground";
        ground.Components.Add(new MirroredSides());
        return ground;
    }

    /// <summary>A drawing around the middle of the lawn whose lowest line goes on to the lower edge of any window.</summary>
    /// <param name="blank">So much of its lower end is empty.</param>
    public static SceneObject Downwards(string name, int order, float blank = 0)
    {
        const float below = 30, line = 0.04f;
        Picture drawn = Pictures.Get(name)!;
        Vector2 size = drawn.Bounds.Size;
        Picture stretching = new(drawn.Path, drawn.Bounds) { Slices = new Vector4(0, size.Y - line - blank, 0, blank) * 100 };
        return new SceneObject(name, 0, -below / 2) { Components = { new Sprite { Picture = stretching, Size = size + new Vector2(0, below), Order = order } } };
    }

    /// <param name="order">See <see cref="DuelOrder"/>.</param>
    public static SceneObject At(string name, float x, float y, float size, int order) =>
        new(name, x, y) { LocalScale = new Vector3(size), Components = { new Sprite(name) { Order = order } } };

    /// <summary>A player's basket. What falls in goes behind its front, and a finger rummages in it.</summary>
    public static SceneObject Basket(string name, float x, float y, float size, params SceneObject[] content)
    {
        SceneObject drawing = new("Drawing") { Children = { At(name, 0, 0, size, DuelOrder.Board), At(name + "-front", 0, 0, size, DuelOrder.Front) } };
        foreach (SceneObject thing in content)
            drawing.Children.Add(thing);
        return new SceneObject(name, x, y)
        {
            Components =
            {
                new BoxCollider { Size = Pictures.Get(name)!.Bounds.Size * size, IsTrigger = true }, new TouchNudge { _drawing = drawing, _sound = new SoundChoice("SFX_search") },
            },
            Children = { drawing },
        };
    }
}
