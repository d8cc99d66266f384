/*
 * Builds a scene of ponds, a rock and a ball in front of a drawn grid. A pond is an outline, a
 * generator that turns the outline into a mesh, and one draggable handle for each corner. Dragging
 * a handle reads the places of all the pond's handles back into the outline and then has the mesh
 * made again. The rock keeps its collider enabled, so the ball, which can be dragged too, has
 * something to overlap.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Two ponds whose corners can be dragged, one plain and one with moving water, on an author's grid. A ball that is dragged
/// into the rock is put back beside it.
/// </summary>
internal static class AreaGallery
{
    private static readonly Vector2[] _bay = [new(-1.6f, -1.3f), new(-1.8f, 1.2f), new(-0.2f, 0.4f), new(1.7f, 1.4f), new(1.5f, -1.2f)];

    public static readonly Template<SceneObject> Template = new("Scenes/AreaGallery", static () =>
    {
        Picture waves = Pictures.Get("water/waves")!;
        return new SceneObject("AreaGallery")
        {
            Components = { new AuthorView() },
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 4.6f } } },
                new("Grid") { Components = { new BoxCollider { IsTrigger = true, Size = new Vector2(13, 8) }, new GridPlace { Order = -5, Tint = Color.White.Fade(0.4f) }, new DragableArea() } },
                Pond("Plain", -4.4f, 1.6f, new ColliderToMeshGenerator()),
                Pond("Water", 0, 1.6f, new ColliderToMeshGenerator()),
                Pond("Waves", 0, 1.6f, new ColliderToMeshGeneratorUV { _uvMaxSizeX = waves.Bounds.Width, _uvMaxSizeY = waves.Bounds.Height }, waves),
                Rock(), Ball(),
            },
        };
    });

    /// <summary>
    /// The caller picks the generator, and the texture decides the rest: without one the surface is
    /// tinted blue, with one it stays white, so the picture keeps its colours, and its UVs scroll.
    /// </summary>
    private static SceneObject Pond(string name, float x, float y, ColliderToMeshGenerator mesh, Picture? texture = null)
    {
        Surface area = new() { Texture = texture, Tint = texture is null ? Color.Hex("#8fcbe8") : Color.White };
        // The spread gives each pond an outline array of its own, so dragging one never alters
        // _bay or another pond.
        SceneObject pond = new(name, x, y) { Components = { new PolygonCollider { Outline = [.. _bay], Enabled = false }, area, mesh } };
        if (texture is not null)
            pond.Components.Add(new AnimatedUVs { scrollSpeed = 0.1f });

        SceneObject[] handles = [.. _bay.Select((corner, i) => Handle($"{name} corner {i + 1}", corner))];
        foreach (SceneObject handle in handles)
        {
            // Each handler holds the whole array, because the outline is rebuilt from all corners
            // and not just from the one that moved.
            handle.Get<MouseDrag>()!.OnTouchDragUpdate += _ => Follow(pond, handles);
            pond.Children.Add(handle);
        }

        return pond;
    }

    private static void Follow(SceneObject pond, SceneObject[] handles)
    {
        // Handles are children of the pond, so their local places are already in the outline's
        // coordinates. Their array order is the order of the corners and must stay so, or the
        // edges would cross.
        pond.Get<PolygonCollider>()!.Outline = [.. handles.Select(static handle => handle.LocalPlace)];
        // Comes after the new outline is set, since the mesh is generated from it.
        pond.Get<ColliderToMeshGenerator>()!.UpdateMesh();
    }

    private static SceneObject Handle(string name, Vector2 place) => new(name, place.X, place.Y)
    {
        Components = { new Sprite("fx/bubble") { Order = 5 }, new CircleCollider { IsTrigger = true, Radius = 0.35f }, new MouseDrag { isStay = true, dragDelta = default } },
    };

    private static SceneObject Rock()
    {
        Vector2[] outline = [new(-1.4f, -1), new(-0.9f, 0.9f), new(0.9f, 0.9f), new(1.4f, -1)];
        return new SceneObject("Rock", 4.4f, -1.8f) { Components = { new PolygonCollider { Outline = outline }, new Surface { Tint = Color.Hex("#b7a6a0") }, new ColliderToMeshGenerator() } };
    }

    private static SceneObject Ball() => new("Ball", 1, -2.5f)
    {
        Components =
        {
            new Sprite("basketball") { Order = 4 }, new CircleCollider { Radius = 0.35f }, new Body { Gravity = 0, Drag = 6, FixedTurn = true },
            new MouseDrag { isStay = true, dragDelta = default }, new ColliderOverlapFixer(),
        },
    };
}
