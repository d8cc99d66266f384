using System.Numerics;

namespace Leaflock.Host;

/// <summary>Shows the world, usually without perspective. Its object's place is the middle of the picture.</summary>
public sealed class Camera : Component
{
    /// <summary>Half the height of the view in world units.</summary>
    public float Size { get; set; } = 5;

    /// <summary>Degrees from the lower to the upper edge: far things then look small. 0 shows all depths alike, by <see cref="Size"/>.</summary>
    public float Lens { get; set; }

    public Color Background { get; set; } = Color.Hex("#a9d98d");

    /// <summary>Several cameras draw from low to high.</summary>
    public int Order { get; set; }

    /// <summary>Object layers it shows; all by default.</summary>
    public int Layers { get; set; } = Host.Layers.All;

    /// <summary>
    /// The least width by height of its picture, or 0. A higher window shows more of the world above and below: scenery, which
    /// <see cref="View"/> doesn't count.
    /// </summary>
    public float Narrowest { get; set; }

    /// <summary>The part of the window it fills, 0 to 1.</summary>
    public Rect Part
    {
        get
        {
            float high = Device.Screen.X / Math.Max(1, Device.Screen.Y) / Narrowest;
            return high < 1 ? new Rect(0, (1 - high) / 2, 1, high) : field;
        }

        set;
    } = new(0, 0, 1, 1);

    /// <summary>Width by height.</summary>
    public float Aspect => Device.Screen.X * Part.Width / Math.Max(1, Device.Screen.Y * Part.Height);

    /// <summary>What it shows of the world.</summary>
    public Rect View => ViewAt(0);

    /// <summary>With the scenery above and below.</summary>
    public Rect WholeView => WholeViewAt(0);

    /// <summary>The running camera with the lowest order.</summary>
    public static Camera? Main => Stage.Current.World.MainCamera;

    /// <summary>Pixels of the window from its lower left corner, as touches have them.</summary>
    public Vector2 ToScreen(Vector2 world) => ToScreen(new Vector3(world, 0));

    public Vector2 ToScreen(Vector3 place)
    {
        Rect view = ViewAt(place.Z);
        Vector2 world = new(place.X, place.Y);
        return (Part.Min + (world - view.Min) / view.Size * Part.Size) * Device.Screen;
    }

    /// <summary>Only a lens minds the depth.</summary>
    public Vector2 ToWorld(Vector2 screen, float depth = 0)
    {
        Rect view = ViewAt(depth);
        return view.Min + (screen / Device.Screen - Part.Min) / Part.Size * view.Size;
    }

    /// <summary>0 to 1 over the picture, from its lower left corner.</summary>
    public Vector2 ToViewport(Vector2 world) => (world - View.Min) / View.Size;

    internal Rect WholeViewAt(float depth) => Narrowest > 0 ? Whole(ViewAt(depth), Part) : ViewAt(depth);

    /// <summary>What the whole window shows if a part of it shows this.</summary>
    internal static Rect Whole(Rect view, Rect part)
    {
        Vector2 size = view.Size / part.Size;
        return Rect.Around(view.Min + (new Vector2(0.5f) - part.Min) * size, size);
    }

    internal Rect ViewAt(float depth)
    {
        float height = HeightAt(depth);
        return Rect.Around(Owner.Place, new Vector2(height * Aspect, height));
    }

    /// <summary>How much of the world it shows from bottom to top at a depth; nothing of what lies behind it.</summary>
    internal float HeightAt(float depth) =>
        Lens <= 0 ? 2 * Size : Math.Max(0, 2 * (depth - Owner.Position.Z) * MathF.Tan(float.DegreesToRadians(Lens / 2)));

    protected internal override void OnEnabled() => Owner.Stage!.World.Add(this);

    protected internal override void OnDisabled() => Owner.Stage!.World.Remove(this);
}
