using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A drawing that lies on the lawn, or the lawn itself.</summary>
internal static class DuelPicture
{
    /// <summary>Scenery behind a duel. In wide windows its mirror image goes on beside it.</summary>
    public static SceneObject Ground(string name, int order)
    {
        SceneObject ground = Behind(name, order);
        ground.Components.Add(new MirroredSides());
        return ground;
    }

    /// <summary>The drawing "-below", in which a ground goes on in high windows. Its lowest line reaches the lower edge of any.</summary>
    public static SceneObject Below(string ground, int order)
    {
        const float more = 20, line = 0.04f;
        SceneObject below = Behind(ground + "-below", order);
        Sprite sprite = below.Get<Sprite>()!;
        Rect drawn = sprite.Picture!.Bounds;
        sprite.Picture = new Picture(sprite.Picture.Path, drawn) { Slices = new Vector4(0, drawn.Height - line, 0, 0) * 100 };
        sprite.Size = drawn.Size + new Vector2(0, more);
        below.LocalPlace = drawn.Center - new Vector2(0, more / 2);
        return below;
    }

    public static SceneObject Behind(string name, int order) => new(name) { Components = { new Sprite(name) { SortingLayer = "Ground", Order = order } } };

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
