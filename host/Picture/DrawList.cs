using System.Numerics;

namespace Leaflock.Host;

/// <summary>What the window is told in a frame, back to front. Refilled each frame without garbage.</summary>
public sealed class DrawList
{
    private const int MostVertices = ushort.MaxValue + 1;

    private readonly List<Rect> _clips = [];
    private Vertex[] _vertices = new Vertex[4096];
    private ushort[] _indices = new ushort[6144];
    private DrawCall[] _calls = new DrawCall[64];
    private int _vertexCount;
    private int _indexCount;
    private int _callCount;

    // The call that is being written. It gets its length when the next one begins.
    private int _page;
    private Blend _blend;
    private MaskStep _openMask;
    private int _firstVertex;
    private int _firstIndex;
    private bool _isOpen;

    /// <summary>Pixels of a drawing for each one that it will cover.</summary>
    private float _painting = 1;

    private Matrix3x2 _view = Matrix3x2.Identity;
    private MaskStep _mask;

    public IAtlas? Atlas { get; set; }

    /// <summary>How many pixels a unit of the current view takes.</summary>
    public float PixelsPerUnit { get; private set; } = 100;

    /// <summary>What the current camera shows; none for the interface.</summary>
    internal Rect? Sight { get; set; }

    internal int CornerCount => _vertexCount;

    public ReadOnlySpan<DrawCall> Calls
    {
        get
        {
            Close();
            return _calls.AsSpan(0, _callCount);
        }
    }

    public ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, _vertexCount);

    /// <summary>Counted from the call's first vertex.</summary>
    public ReadOnlySpan<ushort> Indices => _indices.AsSpan(0, _indexCount);

    /// <summary>Fills the list with the whole frame: cameras from low to high, then the interface.</summary>
    public void Fill(Stage stage)
    {
        Vector2 screen = stage.Device.Screen;
        Clear();
        if (stage.World.MainCamera is null)
            Wipe(Color.Black);
        _painting = stage.Quality.Fineness;
        stage.World.Draw(this, screen);
        _painting = 1;

        // The interface starts from pixels of the window; each canvas sets its own view.
        View(new Matrix3x2(2 / screen.X, 0, 0, 2 / screen.Y, -1, -1), 1);
        stage.Interfaces.Draw(this);
    }

    /// <summary>A sprite with its size, mirroring, tint and shine, at its object's place.</summary>
    public void Picture(Sprite sprite)
    {
        if (sprite.Picture is not { } picture)
            return;

        Matrix3x2 place = sprite.Owner.Flat;
        if (sprite.FlipX || sprite.FlipY)
            place = Matrix3x2.CreateScale(sprite.FlipX ? -1 : 1, sprite.FlipY ? -1 : 1) * place;
        if (Find(picture, place) is not { } cell)
            return;

        uint color = Vertex.Pack(sprite.Tint);
        Begin(cell.Page, Blend.Normal);
        if (sprite.Size is not { } size)
            Quad(cell.Bounds, cell.Texture, place, color);
        else if (sprite.Tiled)
            Stretching.Tile(this, picture, cell, Rect.Around(default, size), place, color);
        else
            Stretching.Slice(this, picture, cell, Rect.Around(default, size), place, color);

        if (sprite.Shine.Strength > 0 && sprite.Size is null)
            Shining.Draw(this, cell, place, sprite.Shine with { Strength = sprite.Shine.Strength * sprite.Tint.A });
    }

    /// <summary>A picture anywhere: <paramref name="place"/> leads from picture units to the world (or canvas).</summary>
    public void Picture(Picture picture, in Matrix3x2 place, Color tint, Blend blend = Blend.Normal)
    {
        if (Find(picture, place) is not { } cell)
            return;

        Begin(cell.Page, blend);
        Quad(cell.Bounds, cell.Texture, place, Vertex.Pack(tint));
    }

    /// <summary>A bright stripe on a picture that was just drawn at the same place.</summary>
    internal void Shine(Picture picture, in Matrix3x2 place, in Shine shine)
    {
        if (Find(picture, place) is { } cell)
            Shining.Draw(this, cell, place, shine);
    }

    /// <summary>A picture over a rectangle of its own choice: stretched between its borders, or repeated.</summary>
    public void Picture(Picture picture, Rect over, in Matrix3x2 place, Color tint, bool tiled = false)
    {
        if (Find(picture, place) is not { } cell)
            return;

        Begin(cell.Page, Blend.Normal);
        if (tiled)
            Stretching.Tile(this, picture, cell, over, place, Vertex.Pack(tint));
        else
            Stretching.Slice(this, picture, cell, over, place, Vertex.Pack(tint));
    }

    /// <summary>Free triangles; without a picture they are plain coloured. Texture places count over the picture, 0 to 1 from its top left.</summary>
    public void Triangles(ReadOnlySpan<Vertex> corners, ReadOnlySpan<ushort> indices, Picture? picture = null, Blend blend = Blend.Normal)
    {
        Rect texture = default;
        int page = -1;
        if (picture is not null)
        {
            if (Find(picture, Matrix3x2.Identity) is not { } cell)
                return;
            (page, texture) = (cell.Page, cell.Texture);
        }

        Begin(page, blend);
        int first = Reserve(corners.Length, indices.Length);
        for (int i = 0; i < corners.Length; i++)
            _vertices[_vertexCount++] = corners[i] with { Texture = texture.Min + corners[i].Texture * texture.Size };
        foreach (ushort index in indices)
            _indices[_indexCount++] = (ushort)(first + index);
    }

    /// <summary>An upright rectangle of one colour.</summary>
    public void Fill(Rect area, in Matrix3x2 place, Color color)
    {
        Begin(-1, Blend.Normal);
        Quad(area, default, place, Vertex.Pack(color));
    }

    /// <summary>Everything until the matching <see cref="Unclip"/> is cut to a rectangle of the window.</summary>
    public void Clip(Rect screen)
    {
        Close();
        if (_clips.Count > 0)
            screen = _clips[^1].Common(screen);
        _clips.Add(screen);
    }

    public void Unclip()
    {
        Close();
        _clips.RemoveAt(_clips.Count - 1);
    }

    /// <summary>The projection of what follows.</summary>
    public void View(in Matrix3x2 view, float pixelsPerUnit)
    {
        Close();
        _view = view;
        PixelsPerUnit = pixelsPerUnit;
    }

    /// <summary>Whether a rectangle of the world is in the picture; for visuals with many parts.</summary>
    internal bool Sees(Rect world) => Sight is not { } sight || sight.Overlaps(world);

    /// <summary>What the following triangles do with the mask. To wipe it is done at once.</summary>
    public void Mask(MaskStep step)
    {
        if (step == MaskStep.Clear)
        {
            AddEmpty(new DrawCall { Page = -1, Mask = MaskStep.Clear, Clip = CurrentClip });
            return;
        }

        // Switched on and off around each masked visual: neighbours still share a call.
        _mask = step;
    }

    /// <summary>Fills the clip with a colour.</summary>
    internal void Wipe(Color color) => AddEmpty(new DrawCall { Page = -1, Wipe = color, Clip = CurrentClip });

    /// <summary>The corners written since there were so many, to be changed.</summary>
    internal Span<Vertex> From(int firstCorner) => _vertices.AsSpan(firstCorner, _vertexCount - firstCorner);

    /// <summary>One drawing alone, as large as it is.</summary>
    internal void Fill(Picture picture)
    {
        Clear();
        Vector2 scale = new Vector2(2) / picture.Bounds.Size, shift = -picture.Bounds.Center * scale;
        View(new Matrix3x2(scale.X, 0, 0, scale.Y, shift.X, shift.Y), 100);
        Picture(picture, Matrix3x2.Identity, Color.White);
    }

    /// <summary>One camera's picture alone, for a photo.</summary>
    public void Fill(Camera camera, Vector2 size)
    {
        Clear();
        camera.Owner.Stage!.World.Draw(this, camera, size);
    }

    /// <summary>A rectangle of the current call's page.</summary>
    internal void Quad(Rect area, Rect texture, in Matrix3x2 place, uint color)
    {
        int first = Reserve(4, 6);
        Vector2 right = area.Size.X * new Vector2(place.M11, place.M12), up = area.Size.Y * new Vector2(place.M21, place.M22);
        Vector2 corner = Vector2.Transform(area.Min, place), textureMax = texture.Max;

        Span<Vertex> corners = _vertices.AsSpan(_vertexCount, 4);
        corners[0] = new Vertex(corner, new Vector2(texture.Min.X, textureMax.Y), color);
        corners[1] = new Vertex(corner + right, textureMax, color);
        corners[2] = new Vertex(corner + right + up, new Vector2(textureMax.X, texture.Min.Y), color);
        corners[3] = new Vertex(corner + up, texture.Min, color);
        _vertexCount += 4;

        Span<ushort> indices = _indices.AsSpan(_indexCount, 6);
        indices[0] = indices[3] = (ushort)first;
        indices[1] = (ushort)(first + 1);
        indices[2] = indices[4] = (ushort)(first + 2);
        indices[5] = (ushort)(first + 3);
        _indexCount += 6;
    }

    /// <summary>Corners whose texture places already lie on the page.</summary>
    internal void Mesh(ReadOnlySpan<Vertex> corners, ReadOnlySpan<ushort> indices)
    {
        int first = Reserve(corners.Length, indices.Length);
        corners.CopyTo(_vertices.AsSpan(_vertexCount));
        _vertexCount += corners.Length;
        foreach (ushort index in indices)
            _indices[_indexCount++] = (ushort)(first + index);
    }

    /// <summary>What follows belongs to this page and blend; goes on with the current call when it can.</summary>
    internal void Begin(int page, Blend blend)
    {
        if (_isOpen && page == _page && blend == _blend && _mask == _openMask)
            return;

        Close();
        (_page, _blend, _openMask, _firstVertex, _firstIndex, _isOpen) = (page, blend, _mask, _vertexCount, _indexCount, true);
    }

    private Rect? CurrentClip => _clips.Count > 0 ? _clips[^1] : null;

    private void Clear()
    {
        (_vertexCount, _indexCount, _callCount, _isOpen, _mask, Sight) = (0, 0, 0, false, MaskStep.None, null);
        _clips.Clear();
    }

    internal AtlasCell? Find(Picture picture, in Matrix3x2 place) => Atlas?.Find(picture, PixelsPerUnit * place.Stretch() * _painting);

    /// <summary>Makes room in the current call and tells the first corner's number in it.</summary>
    private int Reserve(int vertices, int indices)
    {
        if (_vertexCount - _firstVertex + vertices > MostVertices)
        {
            Close();
            (_firstVertex, _firstIndex, _isOpen) = (_vertexCount, _indexCount, true);
        }

        if (_vertexCount + vertices > _vertices.Length)
            Array.Resize(ref _vertices, Math.Max(2 * _vertices.Length, _vertexCount + vertices));
        if (_indexCount + indices > _indices.Length)
            Array.Resize(ref _indices, Math.Max(2 * _indices.Length, _indexCount + indices));
        return _vertexCount - _firstVertex;
    }

    private void Close()
    {
        if (!_isOpen)
            return;

        _isOpen = false;
        if (_indexCount == _firstIndex)
            return;

        Add(new DrawCall
        {
            View = _view, Page = _page, Blend = _blend, Mask = _openMask, Clip = CurrentClip,
            FirstVertex = _firstVertex, FirstIndex = _firstIndex, Indices = _indexCount - _firstIndex,
        });
    }

    private void AddEmpty(DrawCall call)
    {
        Close();
        Add(call);
    }

    private void Add(in DrawCall call)
    {
        if (_callCount == _calls.Length)
            Array.Resize(ref _calls, 2 * _callCount);
        _calls[_callCount++] = call;
    }
}
