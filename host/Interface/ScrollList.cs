using System.Numerics;

namespace Leaflock.Host;

/// <summary>Shows a part of a larger content, which is pushed by a finger and glides on.</summary>
public sealed class ScrollList : Component, IPointerDown, IPointerBeginDrag, IPointerDrag, IPointerEndDrag, IPointerWheel
{
    private const float SlowestGlide = 8;
    private const float WheelStep = 60;
    private Vector2 _lastTold = new(float.NaN);
    private Vector2 _pushed;
    private bool _isDragged;

    /// <summary>Lies directly in the window.</summary>
    public Area Content { get; set; } = null!;

    /// <summary>Its own rectangle, when there is no other.</summary>
    public Area? Window { get; set; }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Share of the speed that is left after a second of gliding.</summary>
    public float Glide { get; set; } = 0.135f;

    /// <summary>Off, it stops where the finger lets go.</summary>
    public bool Glides { get; set; } = true;

    /// <summary>Knows no ends: its content is moved on by others as it leaves the window.</summary>
    public bool Endless { get; set; }

    /// <summary>A row shorter than the window rests in its middle, not at its left.</summary>
    public bool Centers { get; set; }

    /// <summary>0 start to 1 end: left to right, bottom to top.</summary>
    public Vector2 Position
    {
        get
        {
            (Vector2 free, Vector2 gone) = Measure();
            return new Vector2(free.X > 0 ? gone.X / free.X : 0, free.Y > 0 ? gone.Y / free.Y : 1);
        }
        set
        {
            (Vector2 free, Vector2 gone) = Measure();
            Move(Allowed(gone - value * Vector2.Max(default, free)));
            Tell();
        }
    }

    /// <summary>Pixels of the canvas a second.</summary>
    public Vector2 Velocity { get; set; }

    public event Action<Vector2>? OnMoved;

    public void StopGliding() => Velocity = default;

    public void OnPointerDown(Pointer pointer) => StopGliding();

    public void OnPointerBeginDrag(Pointer pointer)
    {
        _isDragged = true;
        _pushed = default;
        Velocity = default;
    }

    public void OnPointerDrag(Pointer pointer)
    {
        if (!_isDragged || !ElementGroup.Allows(Owner) || Content.Canvas is not { } canvas)
            return;

        // The list may be drawn smaller than its canvas.
        float scale = canvas.Scale * Owner.WorldScale.X / canvas.Root.Owner.WorldScale.X;
        Vector2 by = Allowed(pointer.Moved / Math.Max(0.001f, scale)), beyond = Beyond();

        // Past its end the content follows ever more slowly.
        Vector2 window = Vector2.Max(Vector2.One, (Window ?? Owner.Area!).Bounds.Size);
        by *= Vector2.One - Vector2.Min(Vector2.One, Vector2.Abs(beyond) / window * 3);
        _pushed += by;
        Move(by);
        Tell();
    }

    public void OnPointerEndDrag(Pointer pointer) => _isDragged = false;

    public void OnPointerWheel(Pointer pointer)
    {
        // Down in a column, to the right in a row.
        Vector2 by = Allowed(Vertical ? new Vector2(0, -pointer.Wheel) : new Vector2(pointer.Wheel, 0)) * WheelStep;
        StopGliding();
        Move(by);
        Move(-Beyond());
        Tell();
    }

    protected internal override void OnConfigure()
    {
        // Between its rows a finger has to meet something too.
        if (Owner.Get<Element>() is null)
            Owner.Add(new Image { Tint = Color.Clear });
    }

    protected internal override void OnLateFrame()
    {
        // Real time: lists in a pause panel glide too.
        float seconds = Math.Min(Clock.RealDelta, 0.1f);
        if (seconds <= 0 || !Content.IsAlive())
            return;

        if (_isDragged)
        {
            // A mean of the last frames: fingers are uneven, and one that rests before it lifts doesn't throw.
            Velocity = Vector2.Lerp(Velocity, _pushed / seconds, Math.Min(1, seconds * 10));
            _pushed = default;
            return;
        }

        Vector2 beyond = Beyond();
        if (Velocity == default && beyond == default)
        {
            Tell();
            return;
        }

        Velocity = Glides ? Velocity * MathF.Pow(Glide, seconds) : default;
        if (beyond.X != 0)
            Velocity = Velocity with { X = 0 };
        if (beyond.Y != 0)
            Velocity = Velocity with { Y = 0 };
        if (Velocity.LengthSquared() < SlowestGlide * SlowestGlide)
            Velocity = default;

        Vector2 back = beyond * Math.Min(1, seconds * 12);
        if (beyond.LengthSquared() < 0.25f)
            back = beyond;
        Move(Velocity * seconds - back);
        Tell();
    }

    protected internal override void OnDisabled()
    {
        _isDragged = false;
        StopGliding();
    }

    /// <summary>What makes a move. Without ends, shares of the way mean nothing.</summary>
    private Vector2 Told => Endless ? Content.Spot : Position;

    private Vector2 Allowed(Vector2 by) => new(Horizontal ? by.X : 0, Vertical ? by.Y : 0);

    private void Move(Vector2 by)
    {
        if (float.IsNaN(_lastTold.X))
            _lastTold = Told;
        if (by != default)
            Content.Spot += by;
    }

    /// <summary>How much longer the content is than the window, and how much of it lies before the window's lower left corner.</summary>
    private (Vector2 Free, Vector2 Gone) Measure()
    {
        Rect window = (Window ?? Owner.Area!).Bounds, own = Content.Bounds;
        Vector3 scale = Content.Owner.InnerScale;
        Vector2 stretch = new(scale.X, scale.Y);
        return (own.Size * stretch - window.Size, window.Min - (Content.Owner.LocalPlace + own.Min * stretch));
    }

    /// <summary>How far the content has left its place; a column shorter than the window keeps to the top.</summary>
    private Vector2 Beyond()
    {
        if (Endless)
            return default;

        (Vector2 free, Vector2 gone) = Measure();
        float x = free.X > 0 ? gone.X - Math.Clamp(gone.X, 0, free.X) : gone.X - (Centers ? free.X / 2 : 0);
        float y = free.Y > 0 ? gone.Y - Math.Clamp(gone.Y, 0, free.Y) : gone.Y - free.Y;
        return -Allowed(new Vector2(x, y));
    }

    private void Tell()
    {
        Vector2 position = Told;
        if (position == _lastTold)
            return;

        // How it lies at the beginning is no move.
        bool isFirst = float.IsNaN(_lastTold.X);
        _lastTold = position;
        if (!isFirst)
            OnMoved?.Invoke(Position);
    }
}
