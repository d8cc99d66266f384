/*
 * Puts each sorter into one of three lists: floor, movable or static. A static one is compared on
 * arrival with the static ones it overlaps, and the result is kept as dependencies on both sides.
 * The floor is sorted and numbered anew with each arrival. The registered flag keeps a sorter from
 * being entered or removed twice.
 */
namespace Leaflock.Game;

// Who is sorted. The order among things that don't move is found once, when they come.
public sealed partial class IsoSpriteSortingManager
{
    public void RegisterSprite(IsoSpriteSorting sorter)
    {
        if (sorter.registered)
            return;

        if (sorter.renderBelowAll)
            AddToFloor(sorter);
        else if (sorter.isMovable)
            AddOnce(moveableSpriteList, sorter);
        else
            AddStatic(sorter);
        sorter.registered = true;
    }

    public void UnregisterSprite(IsoSpriteSorting sorter)
    {
        if (!sorter.registered)
            return;

        sorter.registered = false;
        // The list is chosen by the same flags as on arrival, so they must not change while it is
        // registered.
        if (sorter.renderBelowAll)
            floorSpriteList.Remove(sorter);
        else if (sorter.isMovable)
            moveableSpriteList.Remove(sorter);
        else
            RemoveStatic(sorter);
    }

    private static void AddOnce(List<IsoSpriteSorting> list, IsoSpriteSorting sorter)
    {
        if (!list.Contains(sorter))
            list.Add(sorter);
    }

    /// <summary>
    /// Kept in both directions, so that RemoveStatic finds those who wait for the one that leaves.
    /// </summary>
    private static void Order(IsoSpriteSorting behind, IsoSpriteSorting before)
    {
        before.staticDependencies.Add(behind);
        behind.inverseStaticDependencies.Add(before);
    }

    private void AddStatic(IsoSpriteSorting sorter)
    {
        AddOnce(staticSpriteList, sorter);
        // Must come before TheBounds, which for a static sorter only returns what was remembered.
        sorter.RememberPlace();
        Bounds2D bounds = sorter.TheBounds;
        // The sorter is in this list already, but compared with itself it gives neither 1 nor -1,
        // so it never depends on itself.
        foreach (IsoSpriteSorting other in staticSpriteList)
        {
            if (!bounds.Intersects(other.TheBounds))
                continue;

            int order = IsoSpriteSorting.CompareIsoSorters(sorter, other);
            if (order == 1)
                Order(behind: other, before: sorter);
            else if (order == -1)
                Order(behind: sorter, before: other);
        }
    }

    private void RemoveStatic(IsoSpriteSorting sorter)
    {
        staticSpriteList.Remove(sorter);
        foreach (IsoSpriteSorting before in sorter.inverseStaticDependencies)
            before.staticDependencies.Remove(sorter);
        sorter.staticDependencies.Clear();
        sorter.inverseStaticDependencies.Clear();
    }

    private void AddToFloor(IsoSpriteSorting sorter)
    {
        AddOnce(floorSpriteList, sorter);
        SortFloor();
        int count = floorSpriteList.Count;
        // One newcomer can shift the others, so all are written again. Three get the orders -4, -3
        // and -2, the hindmost first.
        for (int i = 0; i < count; i++)
            Write(floorSpriteList[i], i - (count + 1), (count - 1 + i) * DepthStep);
    }

    private void SortFloor()
    {
        // By hand: crossing lines contradict one another, and the library's sort may throw on that.
        for (int i = 1; i < floorSpriteList.Count; i++)
        {
            IsoSpriteSorting sorter = floorSpriteList[i];
            int at = i;
            // Only a result of 1 moves a neighbour up. Undecided is negative and stops the search
            // just as 0 does.
            for (; at > 0 && CompareFloor(floorSpriteList[at - 1], sorter) > 0; at--)
                floorSpriteList[at] = floorSpriteList[at - 1];
            floorSpriteList[at] = sorter;
        }
    }

    /// <summary>
    /// A destroyed one counts as equal, so its position isn't asked for.
    /// </summary>
    private static int CompareFloor(IsoSpriteSorting a, IsoSpriteSorting b) =>
        a.IsDestroyed || b.IsDestroyed ? 0 : IsoSpriteSorting.CompareIsoSorters(a, b);
}
