/*
 * Each late frame the sorters that are seen or forced are gathered from the static and moveable
 * lists into two shorter ones. Links that depend on movement are then rebuilt between them: what
 * stands in a sorter's movingDependencies must be drawn before it. TopologicalSort turns these and
 * the static links into one order, and each index in it is written out as a sorting order or a
 * depth. Floor sprites are only held and pruned here.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Draws the people and things of a scene from back to front, however they walk about.</summary>
public sealed partial class IsoSpriteSortingManager : Component
{
    private const float DepthStep = 0.01f;

    /// <summary>What is about to slide into the picture has its place before it is seen.</summary>
    private const float Margin = 1;

    /// <summary>
    /// While set, sortedSprites stays empty, so nothing is written and sprites keep the order or
    /// depth they had.
    /// </summary>
    internal bool _debugDisableTopologicalSort;
    internal SortingType SortingType = SortingType.ZAxis;
    internal readonly List<IsoSpriteSorting> floorSpriteList = new(64);
    internal readonly List<IsoSpriteSorting> staticSpriteList = new(256);
    internal readonly List<IsoSpriteSorting> moveableSpriteList = new(64);
    internal readonly List<IsoSpriteSorting> sortedSprites = new(64);
    private readonly List<IsoSpriteSorting> currentlyVisibleStaticSpriteList = [];
    private readonly List<IsoSpriteSorting> currentlyVisibleMoveableSpriteList = [];

    public static IsoSpriteSortingManager? Instance { get; private set; }

    /// <summary>What sorters remember holds for one frame.</summary>
    public static int FrameCount { get; private set; }

    /// <summary>The part of the world where things have to be in order.</summary>
    internal static Rect Watched { get; private set; }

    protected override void OnInitialized() => Instance = this;

    protected override void OnFrame() => FrameCount = Clock.Frame;

    protected override void OnLateFrame()
    {
        Watched = Camera.Main?.View.Grow(Margin) ?? default;
        // Comes before the filtering, so that no destroyed sorter gets into the visible lists,
        // where its bounds would be read.
        ForgetDestroyed();
        FilterVisible(staticSpriteList, currentlyVisibleStaticSpriteList);
        FilterVisible(moveableSpriteList, currentlyVisibleMoveableSpriteList);
        // Moving links hold for one frame. Both lists are cleared before the first link is added,
        // because AddMovingDependencies writes to the other sorter's list as well as to its own.
        ClearMovingDependencies(currentlyVisibleStaticSpriteList);
        ClearMovingDependencies(currentlyVisibleMoveableSpriteList);
        foreach (IsoSpriteSorting moving in currentlyVisibleMoveableSpriteList)
            AddMovingDependencies(moving);

        sortedSprites.Clear();
        if (!_debugDisableTopologicalSort)
            TopologicalSort.Sort(currentlyVisibleStaticSpriteList, currentlyVisibleMoveableSpriteList, sortedSprites);
        // Index 0 is farthest back. With ZAxis the third sprite gets the depth -2 * 0.01 = -0.02,
        // so later ones have the smaller depth.
        for (int i = 0; i < sortedSprites.Count; i++)
            Write(sortedSprites[i], i, -i * DepthStep);
    }

    protected override void OnDestroyed()
    {
        floorSpriteList.Clear();
        staticSpriteList.Clear();
        currentlyVisibleStaticSpriteList.Clear();
        moveableSpriteList.Clear();
        currentlyVisibleMoveableSpriteList.Clear();
        sortedSprites.Clear();
    }

    internal static void FilterVisible(List<IsoSpriteSorting> all, List<IsoSpriteSorting> into)
    {
        into.Clear();
        foreach (IsoSpriteSorting sorter in all)
        {
            // A forced sorter is taken even when unseen. The flag is used up here, so IsSeen
            // decides again at the next call unless it is set anew.
            if (sorter.forceSort)
                sorter.forceSort = false;
            else if (!sorter.IsSeen)
                continue;
            into.Add(sorter);
        }
    }

    private static void ClearMovingDependencies(List<IsoSpriteSorting> sorters)
    {
        foreach (IsoSpriteSorting sorter in sorters)
            sorter.movingDependencies.Clear();
    }

    private void ForgetDestroyed()
    {
        floorSpriteList.RemoveAll(static x => x.IsDestroyed);
        staticSpriteList.RemoveAll(static x => x.IsDestroyed);
        moveableSpriteList.RemoveAll(static x => x.IsDestroyed);
    }

    private void AddMovingDependencies(IsoSpriteSorting moving)
    {
        Bounds2D bounds = moving.TheBounds;
        foreach (IsoSpriteSorting thing in currentlyVisibleStaticSpriteList)
        {
            if (!bounds.Intersects(thing.TheBounds))
                continue;

            // 1 means that the moving one is in front and waits for the thing, -1 that it is
            // behind and the thing waits for it. Other results add no link.
            int order = IsoSpriteSorting.CompareIsoSorters(moving, thing);
            if (order == 1)
                moving.movingDependencies.Add(thing);
            else if (order == -1)
                thing.movingDependencies.Add(moving);
        }

        // Each pair is met from both sides, so "behind" alone is enough.
        foreach (IsoSpriteSorting other in currentlyVisibleMoveableSpriteList)
            if (bounds.Intersects(other.TheBounds) && IsoSpriteSorting.CompareIsoSorters(moving, other) == -1)
                other.movingDependencies.Add(moving);
    }

    private void Write(IsoSpriteSorting sorter, int order, float depth)
    {
        // Such a sorter has still taken its index, so the numbers written to the others have a gap
        // there.
        if (sorter.KeepsOrder)
            return;

        switch (SortingType)
        {
            case SortingType.SpriterenderersOrder:
                sorter.RendererSortingOrder = order;
                break;
            case SortingType.ZAxis:
                sorter.Owner.Position = new Vector3(sorter.Owner.Place, depth);
                break;
            case SortingType.SortingGroup:
                sorter.SortingGroupRendererSortingOrder = order;
                break;
        }
    }
}
