using System.Numerics;

namespace Leaflock.Game;

/// <summary>One cell of a surface: where it is, and what stands on it.</summary>
public sealed class Cell
{
    private static readonly Color _white = Color.White.Fade(0.5f);
    private static readonly Color _red = new Color(1, 0, 0).Fade(0.5f);
    private static readonly Color _green = new Color(0, 1, 0).Fade(0.5f);

    public int rowNum;
    public int colNum;
    public Vector2 pos;

    /// <summary>The same from the surface's own place.</summary>
    public Vector2 localPos;
    internal GridArea? _grid;

    /// <summary>A footprint. One that was destroyed has left.</summary>
    internal SceneObject? _busyFor;

    /// <summary>The point of a footprint that lies here.</summary>
    internal SceneObject? _busyForSmallCell;

    /// <summary>The same for a carpet: furniture stands on it, and it can be laid under furniture.</summary>
    private SceneObject? _carpet;
    private SceneObject? _carpetPoint;
    internal CellGO? _cellGO;

    public Cell() { }

    public Cell(int row, int column, Vector2 pos, Vector2 localPos) => (rowNum, colNum, this.pos, this.localPos) = (row, column, pos, localPos);

    public int Row => rowNum;
    public int Col => colNum;
    public GridArea? Grid => _grid;
    public SceneObject? BusyFor => _busyFor;
    public SceneObject? BusyForSmallCell => _busyForSmallCell;

    /// <summary>Whether its marker was asked for in this step of a drag.</summary>
    internal bool IsMarked { get; private set; }

    public void Init(GridArea grid) => _grid = grid;

    /// <summary>Whoever asks doesn't stand in its own way.</summary>
    public bool CheckIsBusy(SceneObject? target) => OccupantLike(target) is { } other && other != target;

    /// <summary>Also by another point of the same footprint.</summary>
    public bool CheckIsBusySmallCell(SceneObject? target) => (IsCarpet(target?.Parent) ? _carpetPoint : _busyForSmallCell).IsAlive();

    public void MarkBusy(SceneObject? footprint)
    {
        if (IsCarpet(footprint))
            _carpet = footprint;
        else
            _busyFor = footprint;
    }

    public void MarkBusySmallCell(SceneObject? point)
    {
        if (IsCarpet(point?.Parent))
            _carpetPoint = point;
        else
            _busyForSmallCell = point;
    }

    public void ClearBusySmallCell() => _busyForSmallCell = null;

    public void TryClearFor(SceneObject? footprint)
    {
        if (_busyFor == footprint)
            (_busyFor, _busyForSmallCell) = (null, null);
        if (_carpet == footprint)
            (_carpet, _carpetPoint) = (null, null);
    }

    public void MarkGreen() => Mark(_green);

    public void MarkWhite() => Mark(_white);

    public void MarkRed() => Mark(_red);

    public void ResetColor()
    {
        IsMarked = false;
        if (_cellGO is { IsDestroyed: false } marker)
            marker.ResetColor();
        _cellGO = null;
    }

    /// <summary>The carpet for a carpet, and for everything else what stands here.</summary>
    internal SceneObject? OccupantLike(SceneObject? footprint) => (IsCarpet(footprint) ? _carpet : _busyFor).Alive();

    /// <summary>The marker stays for now, unless nobody asks for it again.</summary>
    internal void ForgetMark() => IsMarked = false;

    private static bool IsCarpet(SceneObject? footprint) => footprint?.Get<ProductGrid>() is { _isCarpet: true };

    private void Mark(Color color)
    {
        _cellGO = _cellGO.Alive() ?? _grid?.TakeMarker(pos);
        _cellGO?.Mark(color);
        IsMarked = _cellGO is not null;
    }
}
