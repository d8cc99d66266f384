using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// The root of an interface. Over the picture it is scaled to the window by its reference size; hanging in the world it
/// is an ordinary thing with 0.01 unit for a pixel times its object's scale. One below another only has its own order.
/// </summary>
public sealed class Canvas : Component
{
    private const float UnitsPerPixel = 0.01f;
    private bool _inWorld;
    private Vector2 _reference = new(1280, 800);
    private float _match = 0.5f;
    private bool _fitsWhole;
    private Vector2 _screen;
    private CanvasFace? _face;

    public bool InWorld
    {
        get => _inWorld;
        set
        {
            _inWorld = value;
            Change();
        }
    }

    /// <summary>Higher ones cover lower ones.</summary>
    public int Order { get; set; }

    /// <summary>For a canvas in the world.</summary>
    public string SortingLayer { get; set; } = SortingLayers.Default;

    /// <summary>The size for which it is drawn; a canvas in the world has just this one.</summary>
    public Vector2 Reference
    {
        get => _reference;
        set
        {
            _reference = value;
            Change();
        }
    }

    /// <summary>0 fits the width, 1 the height.</summary>
    public float Match
    {
        get => _match;
        set
        {
            _match = value;
            Change();
        }
    }

    /// <summary>Whether all of <see cref="Reference"/> is seen in any window, which then shows more at two of its sides. <see cref="Match"/> doesn't count.</summary>
    public bool FitsWhole
    {
        get => _fitsWhole;
        set
        {
            _fitsWhole = value;
            Change();
        }
    }

    /// <summary>Whether its elements catch touches.</summary>
    public bool CatchesTouches { get; set; } = true;

    /// <summary>Window pixels for one pixel of the canvas.</summary>
    public float Scale
    {
        get
        {
            Canvas root = Root;
            if (root._inWorld)
                return (Camera.Main is { } camera ? Device.Screen.Y * camera.Part.Height / (2 * camera.Size) : 1) * Math.Abs(root.Owner.WorldScale.Y);
            return root.ScaleIn(Device.Screen);
        }
    }

    /// <summary>Its rectangle in its own pixels, the middle at 0,0.</summary>
    public Rect Bounds
    {
        get
        {
            if (!IsRoot && Owner.Area is { } area)
                return area.Bounds;
            Canvas root = Root;
            return Rect.Around(default, root._inWorld ? root._reference : Device.Screen / root.Scale);
        }
    }

    /// <summary>The part of it that no notch or bar covers.</summary>
    public Rect SafeArea => Root._inWorld ? Bounds : Rect.Between(FromScreen(Device.SafeArea.Min), FromScreen(Device.SafeArea.Max));

    /// <summary>No other canvas lies above it.</summary>
    internal bool IsRoot => Owner.Parent?.GetAbove<Canvas>() is null;

    internal Canvas Root
    {
        get
        {
            Canvas root = this;
            while (root.Owner.Parent?.GetAbove<Canvas>() is { } above)
                root = above;
            return root;
        }
    }

    /// <summary>What the scale of its object stands for.</summary>
    internal float Unit => _inWorld && IsRoot ? UnitsPerPixel : 1;

    /// <summary>Over the picture, the places of the world above it mean nothing.</summary>
    internal bool StandsAlone => !_inWorld && IsRoot;

    /// <summary>The same for a window of any size, if it lies over the picture.</summary>
    internal float ScaleIn(Vector2 screen)
    {
        Vector2 fit = Vector2.Max(screen, Vector2.One) / _reference;
        if (_fitsWhole)
            return Math.Min(fit.X, fit.Y);

        // Between the two scales by their ratio, so that twice as wide and half as high even out.
        return MathF.Pow(fit.X, 1 - _match) * MathF.Pow(fit.Y, _match);
    }

    public Vector2 FromScreen(Vector2 screen) => Owner.ToLocal(ScreenToPlane(screen));

    public Vector2 ToScreen(Vector2 place) => PlaneToScreen(Owner.ToWorld(place));

    /// <summary>From the window to where the objects of this canvas have their places.</summary>
    internal Vector2 ScreenToPlane(Vector2 screen)
    {
        if (Root._inWorld)
            return Camera.Main?.ToWorld(screen) ?? screen;
        return (screen - Device.Screen / 2) / Scale;
    }

    internal Vector2 PlaneToScreen(Vector2 place)
    {
        if (Root._inWorld)
            return Camera.Main?.ToScreen(place) ?? place;
        return place * Scale + Device.Screen / 2;
    }

    /// <summary>The scale at which letters are drawn. In the world it goes in steps, or each zoom would draw them all anew.</summary>
    internal float GlyphScale => Root._inWorld ? MathF.Pow(1.25f, MathF.Ceiling(MathF.Log(Math.Max(Scale, 0.01f), 1.25f) - 0.01f)) : Scale;

    /// <summary>Lays everything out anew when the window has another size.</summary>
    internal void Follow()
    {
        if (_face is not null)
            (_face.SortingLayer, _face.Order) = (SortingLayer, Order);
        if (_screen == Device.Screen)
            return;

        _screen = Device.Screen;
        if (!_inWorld)
            Change();
    }

    internal override void OnJoined()
    {
        Owner.Canvas = this;
        Change();
    }

    protected internal override void OnEnabled()
    {
        Owner.Stage!.Interfaces.Add(this);
        if (!_inWorld || !IsRoot)
            return;

        _face ??= Owner.Add(new CanvasFace(this));
        _face.Enabled = true;
        Follow();
    }

    protected internal override void OnDisabled()
    {
        Owner.Stage!.Interfaces.Remove(this);
        if (_face.IsAlive())
            _face.Enabled = false;
    }

    private void Change()
    {
        if (!HasOwner)
            return;

        Owner.NoteMove();
        Owner.NoteLayout();
    }
}
