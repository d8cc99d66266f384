using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// The rectangle of an interface element, in pixels of its canvas, y up. Its edges hang on anchors of the parent's
/// rectangle (0 to 1), and its object's place follows from that.
/// </summary>
public sealed class Area : Component
{
    private const float SmallestFit = 0.1f;

    private Vector2 _anchorMin = new(0.5f);
    private Vector2 _anchorMax = new(0.5f);
    private Vector2 _pivot = new(0.5f);
    private Vector2 _spot;
    private Vector2 _size = new(100);
    private Rect _bounds;
    private Vector2? _free;
    private float _fit = 1;

    public Vector2 AnchorMin { get => _anchorMin; set => Change(ref _anchorMin, value); }
    public Vector2 AnchorMax { get => _anchorMax; set => Change(ref _anchorMax, value); }
    public Vector2 Pivot { get => _pivot; set => Change(ref _pivot, value); }

    /// <summary>The pivot's distance from its anchors. This is what moves when a panel slides.</summary>
    public Vector2 Spot
    {
        get => _spot;
        set
        {
            Vector2 by = value - _spot;
            _spot = value;
            if (!IsStale && by != default)
                Owner.Slide(by);
        }
    }

    /// <summary>Added to the distance of the anchors; with both anchors on one point it is the size itself.</summary>
    public Vector2 Size { get => _size; set => Change(ref _size, value); }

    /// <summary>The rectangle around the pivot, laid out when asked.</summary>
    public Rect Bounds
    {
        get
        {
            if (IsStale)
                _ = Owner.LocalPosition;
            return _bounds;
        }
    }

    /// <summary>In pixels of the window.</summary>
    public Rect ScreenBounds => ToScreen(Bounds);

    public Canvas? Canvas => Owner.GetAbove<Canvas>();

    /// <summary>How much smaller it is drawn than written: pressed, or where there is too little room.</summary>
    internal float Shrinking
    {
        get
        {
            if (_free is not null && IsStale)
                _ = Owner.LocalPosition;
            return Squeeze * _fit;
        }
    }

    /// <summary>How a pressed control shrinks without touching its object's scale, which the game may be moving.</summary>
    internal float Squeeze
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Owner.NoteMove();
        }
    } = 1;

    internal bool IsStale { get; private set; } = true;

    /// <summary>Where a stack or grid above puts it, in the parent's space.</summary>
    internal Rect? Cell { get; set; }

    /// <summary>The size that it brings along when a stack or grid puts it somewhere.</summary>
    internal Vector2 OwnSize => Owner.Get<Arranger>() is { FitsContent: true, Enabled: true } arranger ? arranger.Fit(_size) : _size;

    /// <summary>Fills the parent, less a border.</summary>
    public static Area Filling(float border = 0) => new()
    {
        AnchorMin = default, AnchorMax = Vector2.One, Size = new Vector2(-2 * border),
    };

    /// <summary>A fixed size, its pivot at the anchor point unless told otherwise.</summary>
    public static Area At(float anchorX, float anchorY, float x, float y, float width, float height, Vector2? pivot = null) => new()
    {
        AnchorMin = new Vector2(anchorX, anchorY), AnchorMax = new Vector2(anchorX, anchorY),
        Pivot = pivot ?? new Vector2(0.5f), Spot = new Vector2(x, y), Size = new Vector2(width, height),
    };

    /// <summary>
    /// Draws it smaller with all that is in it wherever the rectangle above has too little room for it. Its places and
    /// sizes stay as they are written.
    /// </summary>
    /// <param name="beside">What it needs beside it, on both sides together; none lets it be wider.</param>
    /// <param name="above">What it needs above and below it together; none lets it be higher.</param>
    public Area Fitting(float? beside = null, float? above = null)
    {
        _free = new Vector2(beside ?? float.NegativeInfinity, above ?? float.NegativeInfinity);
        Change();
        return this;
    }

    /// <summary>Whether a point of the window lies in it, however it is turned.</summary>
    public bool Contains(Vector2 screen)
    {
        Rect bounds = Bounds;
        if (Owner.Flat.GetDeterminant() == 0)
            return false;
        return bounds.Contains(Owner.ToLocal(Canvas?.ScreenToPlane(screen) ?? screen));
    }

    /// <summary>The upright rectangle of the window around a part of its own space.</summary>
    internal Rect ToScreen(Rect part)
    {
        Rect plane = Owner.ToWorld(part);
        return Canvas is { } canvas ? Rect.Between(canvas.PlaneToScreen(plane.Min), canvas.PlaneToScreen(plane.Max)) : plane;
    }

    internal override void OnJoined()
    {
        // A place given to the object itself counts from the anchors.
        _spot += Owner.LocalPlace;
        Owner.Area = this;
        Owner.NoteMove();
        foreach (SceneObject child in Owner.Children)
            child.NoteLayout();
    }

    internal void NoteMoved(Vector2 by) => _spot += by;

    /// <summary>False when it had to be laid out anyway.</summary>
    internal bool Forget()
    {
        if (IsStale)
            return false;

        IsStale = true;
        Owner.NoteMove();
        return true;
    }

    internal void NoteChildren()
    {
        if (Owner.Get<Arranger>() is not null)
            Change();
    }

    /// <summary>Something changed that the rectangles below or beside it may follow.</summary>
    internal void Change()
    {
        if (!HasOwner)
            return;

        // A stack moves the brothers too, and one that fits its content may itself stand in another.
        SceneObject top = Owner;
        while (top.Parent is { Area: not null } parent && parent.Get<Arranger>() is not null)
            top = parent;
        top.NoteLayout();
    }

    /// <summary>Lays out its rectangle and gives the place of its object.</summary>
    internal Vector3 Arrange(Vector3 place)
    {
        Arranger? own = Owner.Get<Arranger>();
        own?.Forget();
        if (Owner.Canvas is { IsRoot: true } canvas)
        {
            IsStale = false;
            _bounds = canvas.Bounds;
            return place;
        }

        Rect frame = FrameAbove();
        Arranger? arranger = Owner.Parent is { Area: not null } parent ? parent.Get<Arranger>() : null;
        bool isArranged = arranger is { Enabled: true };
        if (isArranged)
            arranger!.Arrange();

        IsStale = false;
        if (isArranged && Cell is { } cell)
        {
            _bounds = new Rect(-_pivot * cell.Size, cell.Size);
            return new Vector3(cell.Min + _pivot * cell.Size, place.Z);
        }

        Vector2 low = frame.Min + _anchorMin * frame.Size, room = (_anchorMax - _anchorMin) * frame.Size;
        Vector2 size = room + _size;
        if (own is { FitsContent: true, Enabled: true })
            size = own.Fit(size);
        _bounds = new Rect(-_pivot * size, size);
        if (_free is { } free)
        {
            // What hangs on both edges follows them anyway.
            Vector2 share = (frame.Size - free) / Vector2.Max(size, Vector2.One);
            _fit = Math.Clamp(Math.Min(room.X > 0 ? 1 : share.X, room.Y > 0 ? 1 : share.Y), SmallestFit, 1);
        }

        return new Vector3(low + _pivot * room + _spot, place.Z);
    }

    /// <summary>Objects without a rectangle of their own pass on the one above.</summary>
    private Rect FrameAbove()
    {
        for (SceneObject? at = Owner.Parent; at is not null; at = at.Parent)
        {
            if (at.Area is not null)
                return at.Area.Bounds;
            if (at.Canvas is not null)
                return at.Canvas.Bounds;
        }

        return default;
    }

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        Change();
    }
}
