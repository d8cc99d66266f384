using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The green circle beside a thing. Who is put down there uses the thing.</summary>
internal static class ActivityCircle
{
    /// <summary>On the carpets, below everything that stands.</summary>
    private const int Order = 5;

    /// <summary>A small finger hits it, flat as the circle is.</summary>
    private static readonly Vector2 TouchedSize = new(1.84f, 1.27f);

    private const float ToolHeight = 0.62f;
    private const float ToolSize = 1.05f;

    public static void Draw(SceneObject circle, WishBase wish)
    {
        Add(circle, wish, new DragZoneTypeParams { dragZoneType = DragZoneType.Regular });
        circle.Add(new WishDragZoneRegistrator());
    }

    /// <summary>A tool hovers over it and tells what is to be done. The job's mission pays for it, and lists the circle.</summary>
    public static void DrawJob(SceneObject circle, WishBase wish, string tool)
    {
        Sprite type = Lying(Order + 1);
        Vector2 place = HousePlan.ToWorld(0, 0, ToolHeight);
        WishDragZoneCustomItem hover = new() { _animator = new Animator { Graph = Hovering() } };
        circle.Children.Add(new SceneObject("Tool", place.X, place.Y)
        {
            LocalScale = new Vector3(ToolSize), Components = { hover, hover._animator }, Children = { new("Picture") { Components = { type } } },
        });
        Add(circle, wish, new DragZoneTypeParams { dragZoneType = DragZoneType.Cleaning, spriteType = Pictures.Get("fx/" + tool), customItem = hover })._spriteType = type;
    }

    private static WishDragZone Add(SceneObject circle, WishBase wish, DragZoneTypeParams look)
    {
        Sprite near = Lying(Order), far = Lying(Order);
        near.Enabled = false;
        (look.spriteFar, look.spriteClothest) = (Pictures.Get("ui/activity-circle"), Pictures.Get("ui/activity-circle-near"));
        circle.Children.Add(new SceneObject("Far") { Components = { far } });
        circle.Children.Add(new SceneObject("Near") { Components = { near } });
        SceneObject touched = new("Touched") { Components = { new Sprite { Size = TouchedSize, Enabled = false } } };
        circle.Children.Add(touched);
        circle.Add(new CapsuleCollider { Enabled = false });
        circle.Add(new DragZoneClickAutoMoveABTest { spriteRenderer = touched.Get<Sprite>()!, familyFaces = Faces.All });
        return circle.Add(new WishDragZone { _wish = wish, _spriteFar = far, _spriteClothest = near, _dragZoneTypeParams = [look] });
    }

    /// <summary>From the first time that somebody is carried.</summary>
    private static StateTable Hovering() => Moves.While(new Motion("Rest", 0), ("Active", new Motion("Hover", 1.2f, new Track("Picture")
    {
        Y = Curve.Resting((0, 0), (0.6f, 0.12f), (1.2f, 0)),
    }) { Loop = true }));

    private static Sprite Lying(int order) => new() { SortingLayer = "Floor", Order = order };
}
