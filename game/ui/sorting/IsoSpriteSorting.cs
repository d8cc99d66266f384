using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Says where a thing or person touches the ground, so that it is drawn before or behind the others: at a point, or along
/// a line from its left to its right end.
/// </summary>
public sealed partial class IsoSpriteSorting : Component
{
    /// <summary>For people and whatever else moves; the others keep the place they had when they were registered.</summary>
    internal bool isMovable;

    /// <summary>Lies on the floor, behind everything else.</summary>
    internal bool renderBelowAll;
    internal bool registered;

    /// <summary>Sorted once even when no camera shows it.</summary>
    internal bool forceSort;
    internal readonly List<IsoSpriteSorting> staticDependencies = new(16);
    internal readonly List<IsoSpriteSorting> inverseStaticDependencies = new(16);
    internal readonly List<IsoSpriteSorting> movingDependencies = new(8);
    internal SceneObject? _pivotLeft;
    internal SceneObject? _pivotRight;
    internal SortingGroup? _sortingGroup;
    internal SortType sortType;
    internal Vector3 SorterPositionOffset;
    internal Vector3 SorterPositionOffset2;
    internal RenderersToSortType _renderersToSortType;
    internal Visual[] renderersToSort = [];

    private readonly List<IsoSpriteSorting> visibleStaticDependencies = new(16);
    private int visibleStaticLastRefreshFrame;
    private Bounds2D cachedBounds;
    private int lastBoundsCalculatedFrame;
    private int lastPoint1CalculatedFrame;
    private Vector2 cachedPoint1;
    private int lastPoint2CalculatedFrame;
    private Vector2 cachedPoint2;
    private int _lookedAtFrame;
    private bool _isSeen;
    private bool _awaitsSetup;

    public enum SortType { Point, Line }

    public enum RenderersToSortType { FirstOnly, CombinedBounds }

    /// <summary>While somebody else decides how far in front it is drawn.</summary>
    public bool KeepsOrder { get; set; }

    public Vector3 SortingPoint1 => new(Point1, 0);
    public Vector3 SortingPoint2 => new(Point2, 0);
    public Vector2 AsPoint => sortType == SortType.Line ? (Point1 + Point2) / 2 : Point1;

    public float SortingLineCenterHeight
    {
        get
        {
            if (sortType == SortType.Line)
                return (Point1.Y + Point2.Y) / 2;
            Log.Error("calling line center height on point type", this);
            return Point1.Y;
        }
    }

    public Bounds2D TheBounds
    {
        get
        {
            if (isMovable && lastBoundsCalculatedFrame != IsoSpriteSortingManager.FrameCount)
                RefreshBounds();
            return cachedBounds;
        }
    }

    /// <summary>The things that must be drawn before this one, of those that are in the picture now.</summary>
    public List<IsoSpriteSorting> VisibleStaticDependencies
    {
        get
        {
            if (visibleStaticLastRefreshFrame < IsoSpriteSortingManager.FrameCount)
            {
                visibleStaticLastRefreshFrame = IsoSpriteSortingManager.FrameCount;
                IsoSpriteSortingManager.FilterVisible(staticDependencies, visibleStaticDependencies);
            }

            return visibleStaticDependencies;
        }
    }

    public List<IsoSpriteSorting> VisibleMovingDependencies => movingDependencies;

    public int RendererSortingOrder
    {
        get => renderersToSort.Length > 0 ? renderersToSort[0].Order : 0;
        set
        {
            foreach (Visual renderer in renderersToSort)
                if (!renderer.IsDestroyed)
                    renderer.Order = value;
        }
    }

    public int SortingGroupRendererSortingOrder
    {
        get => _sortingGroup?.Order ?? 0;
        set
        {
            if (_sortingGroup is not null)
                _sortingGroup.Order = value;
        }
    }

    /// <summary>Whether it is in the picture or about to be.</summary>
    internal bool IsSeen
    {
        get
        {
            if (_lookedAtFrame == IsoSpriteSortingManager.FrameCount)
                return _isSeen;

            _lookedAtFrame = IsoSpriteSortingManager.FrameCount;
            _isSeen = false;
            for (int i = 0; i < renderersToSort.Length && !_isSeen; i++)
                _isSeen = renderersToSort[i] is { IsRunning: true } renderer
                    && (renderer.IsVisible || IsoSpriteSortingManager.Watched.Overlaps(renderer.Bounds));
            return _isSeen;
        }
    }

    internal Vector2 Point1
    {
        get
        {
            if (isMovable && lastPoint1CalculatedFrame != IsoSpriteSortingManager.FrameCount)
                RefreshPoint1();
            return cachedPoint1;
        }
    }

    internal Vector2 Point2
    {
        get
        {
            if (isMovable && lastPoint2CalculatedFrame != IsoSpriteSortingManager.FrameCount)
                RefreshPoint2();
            return cachedPoint2;
        }
    }

    protected override void OnConfigure()
    {
        _sortingGroup ??= Owner.Get<SortingGroup>() ?? Owner.Add(new SortingGroup());
        if (sortType == SortType.Line)
            TakeEndsFromChildren();
    }

    protected override void OnEnabled()
    {
        // Switched off before it was set up. Whoever was taken out of the order later comes back by TrySetup alone.
        if (_awaitsSetup)
            Run(IeSetup());
    }

    protected override void OnFirstFrame()
    {
        _awaitsSetup = true;
        Run(IeSetup());
    }

    protected override void OnDestroyed() => Unregister();

    public void Setup()
    {
        FindRenderers();
        FindManager()?.RegisterSprite(this);
    }

    /// <summary>False when it was registered already.</summary>
    public bool TrySetup()
    {
        if (registered)
            return false;

        FindRenderers();
        IsoSpriteSortingManager.Instance.Alive()?.RegisterSprite(this);
        return true;
    }

    public void Unregister() => FindManager()?.UnregisterSprite(this);

    public void TryUnregister()
    {
        if (registered)
            Unregister();
    }

    /// <summary>For what doesn't move: once and for all.</summary>
    internal void RememberPlace()
    {
        RefreshBounds();
        RefreshPoint1();
        RefreshPoint2();
    }

    private static IsoSpriteSortingManager? FindManager() =>
        IsoSpriteSortingManager.Instance.Alive() ?? Stage.Current.Find<IsoSpriteSortingManager>();

    private IEnumerator IeSetup()
    {
        // By then the scene's manager exists, wherever it stands in the scene.
        yield return null;
        _awaitsSetup = false;
        Setup();
    }

    private void FindRenderers()
    {
        if (renderersToSort.Length == 0)
            renderersToSort = [.. Owner.GetAllBelow<Visual>(alsoInactive: true)];
    }

    private void TakeEndsFromChildren()
    {
        _pivotLeft ??= Owner.Find("_pivotLeft");
        _pivotRight ??= Owner.Find("_pivotRight");
        if (_pivotLeft is null || _pivotRight is null)
            return;

        (SorterPositionOffset, SorterPositionOffset2) = (_pivotLeft.LocalPosition, _pivotRight.LocalPosition);
    }

    private void RefreshPoint1()
    {
        lastPoint1CalculatedFrame = IsoSpriteSortingManager.FrameCount;
        cachedPoint1 = Owner.Place + EndOf(SorterPositionOffset, SorterPositionOffset2);
    }

    private void RefreshPoint2()
    {
        lastPoint2CalculatedFrame = IsoSpriteSortingManager.FrameCount;
        cachedPoint2 = Owner.Place + EndOf(SorterPositionOffset2, SorterPositionOffset);
    }

    /// <summary>A mirrored thing's left end stands to the right.</summary>
    private Vector2 EndOf(Vector3 end, Vector3 otherEnd) =>
        sortType == SortType.Line && Owner.Flat.M11 < 0 ? new Vector2(-otherEnd.X, otherEnd.Y) : new Vector2(end.X, end.Y);

    private void RefreshBounds()
    {
        lastBoundsCalculatedFrame = IsoSpriteSortingManager.FrameCount;
        cachedBounds = default;
        if (renderersToSort.Length == 0)
        {
            if (_renderersToSortType == RenderersToSortType.CombinedBounds)
                Log.Warn("No renderers to calculate bounds for.", this);
            return;
        }

        cachedBounds = new Bounds2D(renderersToSort[0].Bounds);
        if (_renderersToSortType == RenderersToSortType.CombinedBounds)
            for (int i = 1; i < renderersToSort.Length; i++)
                cachedBounds.Encapsulate(new Bounds2D(renderersToSort[i].Bounds));
    }
}
