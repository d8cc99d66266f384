using System.Collections;
using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;

namespace Leaflock.Host.Window;

/// <summary>Finds the pictures that the template of a scene or of a single thing names, and how large they will be on the screen.</summary>
internal static class ScenePictures
{
    private const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Of the interface in one unit of a picture.</summary>
    private const float CanvasPixels = 100;

    /// <summary>World units that a view may move before its first picture.</summary>
    private const float Margin = 1;

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Fields = new();

    /// <param name="fineness">Pixels of the world's drawings for each one of the screen.</param>
    public static List<(Picture Picture, float Scale)> Of(ITemplate<object> template, Vector2 screen, float fineness = 1)
    {
        SceneObject top = template.Model as SceneObject ?? ((Component)template.Model).Owner;

        // A thing without a camera comes before the one that is there.
        float world = fineness * screen.Y / (2 * ((FirstCamera(top) ?? Camera.Main)?.Size ?? 5));
        List<(Picture, float)> found = [];
        Visit(top, world, 1, screen, default, found);

        // A picture is drawn ahead once: large enough for every place.
        found.Sort(static (one, other) => other.Item2.CompareTo(one.Item2));
        return found;
    }

    /// <summary>The drawings of a scene that only stand beyond its first view. Nobody need wait for them.</summary>
    public static HashSet<Picture> FarOff(ITemplate<SceneObject> scene)
    {
        HashSet<Picture> near = [], far = [];
        if (FirstCamera(scene.Model) is { } camera)
            Sort(scene.Model, camera.WholeView.Grow(Margin), near, far);
        far.ExceptWith(near);
        return far;
    }

    private static void Sort(SceneObject thing, Rect view, HashSet<Picture> near, HashSet<Picture> far)
    {
        foreach (Component component in thing.Components)
            if (component is Sprite { Picture: { } picture } sprite)
                (sprite.Bounds.Overlaps(view) ? near : far).Add(picture);
        foreach (SceneObject child in thing.Children)
            Sort(child, view, near, far);
    }

    /// <param name="room">Pixels of the canvas that the object's parent takes; none in the world.</param>
    private static void Visit(SceneObject thing, float scale, float size, Vector2 screen, Vector2 room, List<(Picture, float)> found)
    {
        if (thing.Get<HighScenery>() is { IsSeen: false })
            return;

        size *= Math.Max(Math.Abs(thing.LocalScale.X), Math.Abs(thing.LocalScale.Y));
        foreach (Component component in thing.Components)
        {
            if (component is Canvas { InWorld: false } canvas)
            {
                float pixels = canvas.ScaleIn(screen);
                (scale, size, room) = (CanvasPixels * pixels, 1, screen / pixels);
            }
            else if (component is Area area && room != default)
            {
                room = (area.AnchorMax - area.AnchorMin) * room + area.Size;
            }

            if (component is Figure { Rig: { } rig })
                Add(rig, turns: true, scale * size, found);
            if (component is FigureElement { Rig: { } shown } element)
                Add(shown, turns: false, scale * size * element.Scale, found);
            if (component is Animator { Graph: StateTable table })
                Add(table, scale * size, found);
            if (component is Particles cloud)
            {
                Add(cloud, scale * size * (thing.GetAbove<Canvas>() is { InWorld: false } ? 0.01f : 1), found);
                continue;
            }

            if (component is Image { Picture: { } drawn } image)
            {
                Add(drawn, scale * size * Shrinking(image, drawn, room), found);
                Add(image.HoleShape, scale * size, found);
                continue;
            }

            foreach (FieldInfo field in Fields.GetOrAdd(component.GetType(), FieldsOf))
                Add(field.GetValue(component), scale * size, found);
        }

        foreach (SceneObject child in thing.Children)
            Visit(child, scale, size, screen, room, found);
    }

    /// <summary>How much smaller an image's room is than its picture: that of a whole room may be on a button.</summary>
    private static float Shrinking(Image image, Picture picture, Vector2 room)
    {
        Vector2 full = picture.Bounds.Size * CanvasPixels;
        if (picture.Slices != default || !(room.X > 0 && room.Y > 0 && full.X > 0 && full.Y > 0))
            return 1;

        Vector2 part = room / full;
        return Math.Min(1, image.KeepAspect ? Math.Min(part.X, part.Y) : Math.Max(part.X, part.Y));
    }

    private static void Add(Rig rig, bool turns, float scale, List<(Picture, float)> found) =>
        FigureParts.Collect(rig, turns, (part, stretch) => found.Add((part, scale * stretch)));

    /// <summary>They have sizes of their own, however large they are drawn.</summary>
    private static void Add(Particles cloud, float scale, List<(Picture, float)> found)
    {
        foreach (Picture picture in cloud.Pictures)
            found.Add((picture, scale * cloud.Size.Max / Math.Max(picture.Bounds.Width, picture.Bounds.Height)));
    }

    /// <summary>A motion names its pictures and shows them only on its way.</summary>
    private static void Add(StateTable table, float scale, List<(Picture, float)> found)
    {
        foreach (Track track in table.States.SelectMany(static motion => motion.Tracks))
            foreach ((_, string picture) in track.Pictures ?? [])
                Add(Pictures.Get(picture), scale, found);
    }

    private static void Add(object? value, float scale, List<(Picture, float)> found)
    {
        if (value is Picture picture and not PixelPicture)
            found.Add((picture, scale));
        else if (value is IEnumerable several)
            foreach (object? one in several)
                Add(one, scale, found);
    }

    private static Camera? FirstCamera(SceneObject thing)
    {
        foreach (Component component in thing.Components)
            if (component is Camera camera)
                return camera;
        foreach (SceneObject child in thing.Children)
            if (FirstCamera(child) is { } found)
                return found;
        return null;
    }

    private static FieldInfo[] FieldsOf(Type? type)
    {
        List<FieldInfo> fields = [];
        for (; type is not null && type != typeof(Component); type = type.BaseType)
            fields.AddRange(type.GetFields(Members).Where(static field => typeof(Picture).IsAssignableFrom(field.FieldType)
                || typeof(IEnumerable<Picture>).IsAssignableFrom(field.FieldType)));
        return [.. fields];
    }
}
