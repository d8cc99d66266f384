/*
 * Keeps views in a linked list sorted by order and shows those that share the top node's order,
 * hiding the rest. The list runs from topNode downwards through low, while topNode.high leads
 * round to the lowest node. AddView and RemoveView change the list, drop lost nodes they pass and
 * call Refresh when the top changes; Refresh then hands the visibility to the views. The first
 * AddView also subscribes to full-screen ads, which hide everything through SetVisibility.
 */
namespace Leaflock.Game;

/// <summary>Shows only the highest of all boxes and panels. When it goes, the next ones come back.</summary>
public static class OrderedViewsManager
{
    private static bool global_visible = true;
    private static bool _followsAds;

    /// <summary>
    /// This class assigns it only when the list is empty; otherwise the nodes' own insert and
    /// delete must move it.
    /// </summary>
    public static ViewNode? topNode { get; internal set; }
    public static ViewNode? last => topNode;
    public static ViewNode? lowestNode => topNode?.high;
    public static ViewNode? first => lowestNode;

    /// <param name="order">0 puts it above all others.</param>
    public static void AddView(this IOrderedView? view, int order)
    {
        FollowAds();
        if (view is null)
        {
            Log.Error("Ordered Views: You trying add is NULL");
            return;
        }

        while (!TryAdd(view, order))
        {
            // It was listed with another order and had to be taken out first.
        }
    }

    public static void RemoveView(this IOrderedView? view)
    {
        if (view is null)
        {
            Log.Error("Ordered Views: You trying remove is NULL view");
            return;
        }

        bool hasNewTop = false;
        for (ViewNode? node = topNode, next; node is not null; node = next)
        {
            next = node.low;
            bool isWanted = node.Equals(view);
            if (!isWanted && !node.IsLost())
                continue;

            hasNewTop |= node.Delete();
            if (isWanted)
                break;
        }

        if (hasNewTop)
            Refresh();
    }

    public static void SetVisibility(bool visible)
    {
        if (global_visible == visible)
            return;

        global_visible = visible;
        Refresh();
    }

    public static bool IsVisibilityAny() => global_visible && topNode is not null;

    public static int GetNextOrder() => topNode is null ? 1 : topNode.order + 1;

    public static void Refresh()
    {
        ViewNode? node = topNode;
        while (node is not null)
        {
            bool shows = global_visible && node.order == topNode?.order;
            bool isLost = node.IsLost();
            if (!isLost && node.TryVisibilityChange(shows))
            {
                node = node.low;
                continue;
            }

            // Others may have to be shown in place of one that is gone.
            ViewNode? next = node.low;
            // A view may have left the list while it was being told, so only a node still listed
            // is deleted.
            bool wasTop = topNode is not null && IsListed(node) && node.Delete();
            // Starts over from the top when the top has changed or a view due to be shown failed;
            // otherwise goes on downwards.
            node = wasTop || !isLost && shows ? topNode : next;
        }
    }

    private static bool TryAdd(IOrderedView view, int order)
    {
        int topOrder = topNode?.order ?? 0, effective = order == 0 ? GetNextOrder() : order;
        bool hasNewTop = false;
        ViewNode? below = null;
        for (ViewNode? node = topNode, next; node is not null; node = next)
        {
            next = node.low;
            if (node.IsLost())
            {
                hasNewTop |= node.Delete();
                continue;
            }

            if (node.Equals(view))
            {
                // With order 0 a view stays only if it already has the top order. In a list of 3,
                // 2, 1 the view at 1 is taken out, and AddView's second pass inserts it with 4.
                bool stays = node.order == (order == 0 ? topOrder : order);
                hasNewTop |= !stays && node.Delete();
                if (hasNewTop)
                    Refresh();
                return stays;
            }

            // Orders fall from the top, so the first match is the highest node not above the new
            // one: adding 3 to 5, 3, 1 puts it between 5 and the old 3.
            if (node.order <= effective)
                below ??= node;
        }

        // If the walk dropped lost nodes until the list was empty, order 0 starts again at 1.
        Insert(view, topNode is null && order == 0 ? 1 : effective, below, hasNewTop);
        return true;
    }

    private static void Insert(IOrderedView view, int order, ViewNode? below, bool hasNewTop)
    {
        ViewNode added;
        if (topNode is null)
        {
            added = topNode = new ViewNode(view, order);
            added.high = added;
        }
        else
        {
            added = below?.InsertBefore(view, order) ?? lowestNode!.InsertAfter(view, order);
        }

        if (added == topNode)
        {
            Refresh();
            return;
        }

        if (hasNewTop)
            Refresh();
        Log.Write($"Ordered Views: You added new View with low order and call hide.\nYour order: {order} < top order: {topNode!.order} of {topNode.value?.GetType().FullName}");
        // Below the top a view must begin hidden; if it can't be told so, its node is dropped.
        if (!added.TryVisibilityChange(false, force: true))
            added.Delete();
    }

    private static bool IsListed(ViewNode wanted)
    {
        for (ViewNode? node = topNode; node is not null; node = node.low)
            if (node == wanted)
                return true;
        return false;
    }

    private static void FollowAds()
    {
        if (_followsAds)
            return;

        _followsAds = true;
        AdsInterop.OnFullscreenAdVisibilityChanged += static isAdVisible => SetVisibility(!isAdVisible);
    }
}
