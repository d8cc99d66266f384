using System.Numerics;

namespace Leaflock.Host;

/// <summary>A named thing with a place, components and children. Inert until its tree hangs in a stage.</summary>
public sealed class SceneObject : Living
{
    private bool _active = true;
    private Vector3 _position;
    private Vector3 _scale = Vector3.One;
    private Vector3 _turn;
    private Matrix4x4 _world;
    private bool _hasMoved = true;
    private string _layer = "";

    public SceneObject(string name = "", float x = 0, float y = 0)
    {
        Name = name;
        _position = new Vector3(x, y, 0);
        Components = new Parts<Component>(Take);
        Children = new Parts<SceneObject>(Take);
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>For queries, collisions and cameras; empty is the default layer.</summary>
    public string Layer
    {
        get => _layer;
        set
        {
            _layer = value;
            LayerBit = 1 << Layers.Index(value);
        }
    }

    public Parts<Component> Components { get; }
    public Parts<SceneObject> Children { get; }
    public SceneObject? Parent { get; private set; }

    /// <summary>The running game this object is part of; null in a template's model.</summary>
    public Stage? Stage { get; private set; }

    public Vector3 LocalPosition
    {
        get
        {
            // The rectangle of an interface element is laid out when somebody asks for its place.
            if (Area is { IsStale: true })
                _position = Area.Arrange(_position);
            return _position;
        }
        set
        {
            Vector3 old = LocalPosition;
            if (old == value)
                return;
            Area?.NoteMoved(new Vector2(value.X - old.X, value.Y - old.Y));
            _position = value;
            NoteMove();
        }
    }

    public Vector3 LocalScale
    {
        get => _scale;
        set
        {
            if (_scale == value)
                return;
            _scale = value;
            NoteMove();
        }
    }

    /// <summary>Degrees about the three axes, kept as written: a turn beyond 360 is not folded back.</summary>
    public Vector3 LocalTurn
    {
        get => _turn;
        set
        {
            if (_turn == value)
                return;
            _turn = value;
            NoteMove();
        }
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = Frame is null ? value : Frame.ToLocal(value);
    }

    /// <summary>The place in the picture's plane. Setting it keeps the depth.</summary>
    public Vector2 Place
    {
        get => new(World.M41, World.M42);
        set => Position = new Vector3(value, Position.Z);
    }

    public Vector2 LocalPlace
    {
        get => new(LocalPosition.X, LocalPosition.Y);
        set => LocalPosition = new Vector3(value, _position.Z);
    }

    /// <summary>Degrees about the axis into the picture, counter-clockwise, in the parent's space.</summary>
    public float Angle
    {
        get => _turn.Z;
        set => LocalTurn = _turn with { Z = value };
    }

    /// <summary>The same in the world.</summary>
    public float WorldAngle
    {
        get => Frame is null ? _turn.Z : Frame.WorldAngle + Frame.Handedness * _turn.Z;
        set => Angle = Frame is null ? value : (value - Frame.WorldAngle) * Frame.Handedness;
    }

    /// <summary>Its own scale times that of all above.</summary>
    public Vector3 WorldScale
    {
        get => Frame is null ? InnerScale : Frame.WorldScale * InnerScale;
        set => LocalScale = (Frame is null ? value : Divide(value, Frame.WorldScale)) / Unit;
    }

    /// <summary>Turned round, it shows everything mirrored.</summary>
    public bool IsTurnedRound => World.M33 < 0;

    /// <summary>From its own space to the world.</summary>
    public Matrix4x4 World
    {
        get
        {
            if (_hasMoved)
            {
                Matrix4x4 world = Local;
                if (Frame is { } frame)
                    world *= frame.World;
                _world = world;
                _hasMoved = false;
            }

            return _world;
        }
    }

    /// <summary>The same for the flat things that visuals are.</summary>
    public Matrix3x2 Flat
    {
        get
        {
            Matrix4x4 world = World;
            return new Matrix3x2(world.M11, world.M12, world.M21, world.M22, world.M41, world.M42);
        }
    }

    /// <summary>The object's own switch. Turning it on creates what below it was never created.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value)
                return;
            if (!value)
                Life.Announce(this);
            Switch(value);
        }
    }

    /// <summary>Whether the object and everything above it is switched on. Never true in a template's model.</summary>
    public bool IsActive => Stage is not null && _active && (Parent?.IsActive ?? true);

    /// <summary>Its place among its parent's children; later ones are drawn over earlier ones in the interface.</summary>
    public int Index
    {
        get => Parent?.Children.Items.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null)
                return;
            Parent.Children.Items.Remove(this);
            Parent.Children.Items.Insert(Math.Clamp(value, 0, Parent.Children.Count), this);
            Parent.NoteChildren();
        }
    }

    /// <summary>Its rectangle, when it is part of an interface.</summary>
    internal Area? Area { get; set; }

    internal Canvas? Canvas { get; set; }

    internal int LayerBit { get; private set; } = 1;

    /// <summary>Grows whenever its place in the world may have changed.</summary>
    internal int Moves { get; private set; }

    internal int ChildrenVersion { get; private set; }

    /// <summary>The space in which it stands: an interface over the picture has one of its own.</summary>
    private SceneObject? Frame => Canvas is { StandsAlone: true } ? null : Parent;

    /// <summary>A canvas in the world counts in pixels, and some elements are drawn smaller than they are written.</summary>
    private float Unit => (Canvas?.Unit ?? 1) * (Area?.Shrinking ?? 1);

    /// <summary>That of what is in it.</summary>
    internal Vector3 InnerScale => Canvas is null && Area is null ? _scale : _scale * Unit;

    private int Handedness => (Frame?.Handedness ?? 1) * (_scale.X * _scale.Y < 0 ? -1 : 1);

    private Matrix4x4 Local
    {
        get
        {
            Matrix4x4 local = _turn == default
                ? Matrix4x4.CreateScale(InnerScale)
                : Matrix4x4.CreateScale(InnerScale) * Matrix4x4.CreateFromYawPitchRoll(
                    float.DegreesToRadians(_turn.Y), float.DegreesToRadians(_turn.X), float.DegreesToRadians(_turn.Z));
            local.Translation = LocalPosition;
            return local;
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, Flat);

    /// <summary>The upright rectangle around a rectangle of its own space.</summary>
    public Rect ToWorld(Rect local)
    {
        Matrix3x2 flat = Flat;
        Vector2 half = local.Size / 2;
        Vector2 reach = new(
            Math.Abs(half.X * flat.M11) + Math.Abs(half.Y * flat.M21),
            Math.Abs(half.X * flat.M12) + Math.Abs(half.Y * flat.M22));
        return Rect.Around(Vector2.Transform(local.Center, flat), 2 * reach);
    }

    public Vector2 ToLocal(Vector2 world)
    {
        Vector3 local = ToLocal(new Vector3(world, Position.Z));
        return new Vector2(local.X, local.Y);
    }

    public Vector3 ToLocal(Vector3 world)
    {
        Vector3 point = (Frame is null ? world : Frame.ToLocal(world)) - LocalPosition;
        if (_turn != default)
            point = Vector3.Transform(point, Quaternion.Inverse(Quaternion.CreateFromYawPitchRoll(
                float.DegreesToRadians(_turn.Y), float.DegreesToRadians(_turn.X), float.DegreesToRadians(_turn.Z))));
        return Divide(point, InnerScale);
    }

    /// <summary>None moves it to the top of the open scene.</summary>
    public void SetParent(SceneObject? parent, bool keepPlace = true)
    {
        parent ??= (Stage ?? Stage.Current).Scene;
        if (IsDestroyed || parent.IsDestroyed)
        {
            Log.Error($"{Name} can't move to {parent.Name}: one of them is destroyed", this);
            return;
        }

        for (SceneObject? at = parent; at is not null; at = at.Parent)
        {
            if (at != this)
                continue;
            Log.Error($"{Name} can't move below itself", this);
            return;
        }

        if (Stage is null && parent.Stage is not null)
            Life.Configure(this);

        (Vector3 place, float angle, Vector3 scale, bool isRound) = (Position, WorldAngle, WorldScale, IsTurnedRound);
        bool was = IsActive;
        if (Parent is not null)
        {
            Parent.Children.Items.Remove(this);
            Parent.NoteChildren();
        }

        parent.Children.Items.Add(this);
        Parent = parent;
        parent.NoteChildren();
        Enter(parent.Stage);
        NoteMove();
        NoteLayout();
        if (keepPlace)
        {
            WorldScale = scale;
            WorldAngle = angle;
            if (isRound != IsTurnedRound)
                LocalTurn = _turn with { Y = (_turn.Y + 180) % 360 };
            Position = place;
        }

        if (was != IsActive)
            Life.Switch(this, on: !was);
        Life.TellParentChanged(this);
    }

    public T Add<T>(T component) where T : Component
    {
        Components.Add(component);
        return component;
    }

    /// <summary>The first component of a class or interface on this very object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (Component component in Components)
            if (component is T found && !component.IsDestroyed)
                return found;
        return null;
    }

    public T? GetAbove<T>() where T : class
    {
        for (SceneObject? at = this; at is not null; at = at.Parent)
            if (at.Get<T>() is { } found)
                return found;
        return null;
    }

    public T? GetBelow<T>(bool alsoInactive = false) where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (SceneObject child in Children)
            if ((alsoInactive || child._active) && !child.IsDestroyed && child.GetBelow<T>(alsoInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All matching components here and below, depth first. The start itself may be inactive.</summary>
    public List<T> GetAllBelow<T>(bool alsoInactive = false, List<T>? into = null) where T : class
    {
        into ??= [];
        foreach (Component component in Components)
            if (component is T found && !component.IsDestroyed)
                into.Add(found);
        foreach (SceneObject child in Children)
            if ((alsoInactive || child._active) && !child.IsDestroyed)
                child.GetAllBelow(alsoInactive, into);
        return into;
    }

    /// <summary>The first object of that name here or below, also an inactive one.</summary>
    public SceneObject? Find(string name)
    {
        if (Name == name && !IsDestroyed)
            return this;
        foreach (SceneObject child in Children)
            if (!child.IsDestroyed && child.Find(name) is { } found)
                return found;
        return null;
    }

    public bool IsBelow(SceneObject other)
    {
        for (SceneObject? at = this; at is not null; at = at.Parent)
            if (at == other)
                return true;
        return false;
    }

    /// <summary>Counts as gone at once; hooks and removal follow at the end of the frame.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        if (Parent is not null)
            Life.Announce(this);

        MarkDestroyed();
        Stage?.BuryLater(this);
    }

    public override string ToString() => Name;

    /// <summary>Without a word to those who go along.</summary>
    internal void Switch(bool on)
    {
        if (_active == on)
            return;

        bool was = IsActive;
        _active = on;
        Parent?.NoteChildren();
        if (was != IsActive)
            Life.Switch(this, on);
    }

    internal void NoteMove()
    {
        Moves++;

        // Whoever hasn't asked for its place since the last move has told its children already.
        if (_hasMoved)
            return;

        _hasMoved = true;
        foreach (SceneObject child in Children)
            child.NoteMove();
    }

    /// <summary>An area's pivot went to another place of the same layout.</summary>
    internal void Slide(Vector2 by)
    {
        _position += new Vector3(by, 0);
        NoteMove();
    }

    /// <summary>The rectangles here and below have to be laid out anew.</summary>
    internal void NoteLayout()
    {
        // Below a stale one all are stale: to be laid out, each asks the one above first.
        if (Area is not null && !Area.Forget())
            return;
        foreach (SceneObject child in Children)
            child.NoteLayout();
    }

    internal void Enter(Stage? stage)
    {
        if (Stage == stage)
            return;

        Stage = stage;
        foreach (SceneObject child in Children)
            child.Enter(stage);
    }

    internal void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (Component component in Components)
            component.IsDestroyed = true;
        foreach (SceneObject child in Children)
            child.MarkDestroyed();
    }

    internal void Lose(SceneObject child)
    {
        Children.Items.Remove(child);
        NoteChildren();
    }

    private void NoteChildren()
    {
        ChildrenVersion++;
        Area?.NoteChildren();
    }

    // Things shrink to scale 0, and flat ones have no depth: an axis without size gives 0, not infinity.
    private static Vector3 Divide(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);

    private void Take(Component component)
    {
        if (component.HasOwner)
            throw new InvalidOperationException($"{component.GetType().Name} of {component.Owner.Name} was put into {Name} too");

        component.Owner = this;
        Components.Items.Add(component);
        component.OnJoined();
        if (Stage is null)
            return;

        Life.Configure(component);
        Life.Begin(component);
    }

    private void Take(SceneObject child)
    {
        if (child.Parent is not null)
            throw new InvalidOperationException($"{child.Name} is already a child of {child.Parent.Name}");

        // Before it hangs here: a copy is filled in exactly like its template's model.
        if (Stage is not null)
            Life.Configure(child);
        Children.Items.Add(child);
        child.Parent = this;
        NoteChildren();
        child.Enter(Stage);
        child.NoteMove();
        child.NoteLayout();
        if (child.IsActive)
            Life.Switch(child, on: true);
    }
}
