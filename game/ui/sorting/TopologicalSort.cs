/*
 * Sort works on a graph in which each sprite's movingDependencies and VisibleStaticDependencies
 * name what must be drawn before it. It first searches the graph for circles and cuts a link of
 * those it meets, then walks it depth first and puts out each sprite after its dependencies. Cuts
 * are made in the sprites' lists, not in a separate graph. The buffers are static and shared by
 * all calls, so two sorts must not run at the same time.
 */
namespace Leaflock.Game;

/// <summary>Puts each sprite after all that must be drawn before it, and breaks up circles where it shows least.</summary>
public static class TopologicalSort
{
    private const int LongestSearch = 5;

    // Used anew in every frame, so that sorting costs no memory.
    private static Dictionary<IsoSpriteSorting, bool>? _circularDepData;
    private static List<IsoSpriteSorting>? _circularDepStack;
    private static HashSet<IsoSpriteSorting>? _visited;
    private static List<IsoSpriteSorting>? _allSprites;

    /// <summary>True while a sprite lies on the way just being followed, false when all beyond it is known.</summary>
    private static Dictionary<IsoSpriteSorting, bool> circularDepData => _circularDepData ??= [];
    private static List<IsoSpriteSorting> circularDepStack => _circularDepStack ??= new(64);
    private static HashSet<IsoSpriteSorting> visited => _visited ??= [];
    private static List<IsoSpriteSorting> allSprites => _allSprites ??= new(64);

    public static List<IsoSpriteSorting> Sort(List<IsoSpriteSorting> staticSprites, List<IsoSpriteSorting> movingSprites, List<IsoSpriteSorting> output)
    {
        allSprites.Clear();
        allSprites.AddRange(movingSprites);
        allSprites.AddRange(staticSprites);
        // One pass can cut several circles, and a cut changes the lists during the walk. So passes
        // are repeated until one finds nothing, five at most.
        for (int i = 0; i < LongestSearch && RemoveCircles(); i++) { }

        visited.Clear();
        foreach (IsoSpriteSorting sprite in allSprites)
            Visit(sprite, output);
        return output;
    }

    private static bool RemoveCircles()
    {
        circularDepStack.Clear();
        circularDepData.Clear();
        bool removed = false;
        foreach (IsoSpriteSorting sprite in allSprites)
            removed |= RemoveCircularDependencies(sprite);
        return removed;
    }

    private static bool RemoveCircularDependencies(IsoSpriteSorting item)
    {
        bool removed = false;
        circularDepStack.Add(item);
        // A sprite without an entry is new and gets followed. One marked false is finished and is
        // not followed again in this pass.
        if (circularDepData.TryGetValue(item, out bool onPath))
        {
            if (onPath)
            {
                RemoveCircularDependencyFromStack(circularDepStack);
                removed = true;
            }
        }
        else
        {
            circularDepData[item] = true;
            removed |= Follow(item.movingDependencies);
            removed |= Follow(item.VisibleStaticDependencies);
            circularDepData[item] = false;
        }

        circularDepStack.RemoveAt(circularDepStack.Count - 1);
        return removed;
    }

    private static bool Follow(List<IsoSpriteSorting> behind)
    {
        // The list may become shorter meanwhile.
        bool removed = false;
        for (int i = 0; i < behind.Count; i++)
            removed |= RemoveCircularDependencies(behind[i]);
        return removed;
    }

    private static void RemoveCircularDependencyFromStack(List<IsoSpriteSorting> stack)
    {
        if (stack.Count < 2)
            return;

        // The last entry repeats the sprite that closed the circle. With the stack S, A, B, A the
        // earlier A is at 1, so the links A-B and B-A are weighed, while S, which only led there,
        // is left out.
        int start = Math.Max(0, stack.LastIndexOf(stack[^1], stack.Count - 2));
        // Links between two point sprites are preferred. The second search, over all links, serves
        // circles that have none.
        int widest = FindWidest(stack, start, onlyPoints: true);
        if (widest < 0)
            widest = FindWidest(stack, start, onlyPoints: false);
        stack[widest].VisibleStaticDependencies.Remove(stack[widest + 1]);
        stack[widest].movingDependencies.Remove(stack[widest + 1]);
    }

    /// <summary>The neighbours that stand farthest apart: a wrong order shows least there.</summary>
    private static int FindWidest(List<IsoSpriteSorting> stack, int start, bool onlyPoints)
    {
        int widest = -1;
        float longest = -1;
        for (int i = start; i < stack.Count - 1; i++)
        {
            IsoSpriteSorting a = stack[i], b = stack[i + 1];
            if (onlyPoints && (a.sortType != IsoSpriteSorting.SortType.Point || b.sortType != IsoSpriteSorting.SortType.Point))
                continue;

            // With x at 0, 5 and 1 in a circle of three the gaps are 5, 4 and 1, so the first link
            // is cut. Of equal gaps the first wins, and starting from -1 lets a gap of 0 count
            // too.
            float distance = Math.Abs(a.AsPoint.X - b.AsPoint.X);
            if (distance <= longest)
                continue;
            widest = i;
            longest = distance;
        }

        return widest;
    }

    private static void Visit(IsoSpriteSorting item, List<IsoSpriteSorting> output)
    {
        // Marked before its dependencies are followed, so a circle left over after the last pass
        // ends here instead of recursing for ever.
        if (!visited.Add(item))
            return;

        foreach (IsoSpriteSorting behind in item.movingDependencies)
            Visit(behind, output);
        foreach (IsoSpriteSorting behind in item.VisibleStaticDependencies)
            Visit(behind, output);
        output.Add(item);
    }
}
