using System.Numerics;

namespace Leaflock.Game;

/// <summary>Draws groups that stand on a slanted floor from back to front, by the ends of their front edges.</summary>
public sealed class IsoLayerSorter : Component
{
    // The right end of the first with the second's right and left end, then its left end with both; each time x, then y.
    // 1 puts the first element in front. The second of each two is the same situation with the elements changed round.
    private static readonly (string Signs, int Result)[] _cases =
    [
        ("><><<<><", 1), ("<>>><><>", -1),
        ("><><<>><", -1), ("<>><<><>", 1),
        ("<>><<>><", -1), ("><><<><>", 1),
        ("<<><<>><", 1), (">>><<><>", -1),
        ("<>><<>>>", -1), ("><><<><<", 1),
        (">>><<>><", -1), ("<<><<><>", 1),
        ("><><><><", 1), ("<><><><>", -1),
    ];

    private static readonly int[] _results = ReadCases();
    private static readonly Comparison<IsoLayerElement> _byPivots = Compare;

    private static readonly Comparison<IsoLayerElement> _byHeight = static (a, b) => HeightOf(b).CompareTo(HeightOf(a));

    /// <summary>For a tool that shows scenes at rest.</summary>
    internal bool _enableInEditMode = true;

    internal readonly List<IsoLayerElement> _params = [];

    public static IsoLayerSorter? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    protected override void OnFrame()
    {
        _params.RemoveAll(static element => !element.IsAlive());
        SortByPivot(_params);
        for (int i = 0; i < _params.Count; i++)
            _params[i].SetOrder(LayerSorter.Step * i);
    }

    public void TryAdd(IsoLayerElement element)
    {
        if (!_params.Contains(element))
            _params.Add(element);
    }

    /// <summary>Of two about which the cases say nothing the lower one is in front.</summary>
    public void SortByPivot(List<IsoLayerElement> list)
    {
        foreach (IsoLayerElement element in list)
            element.ReadPivots();
        TolerantSort.Sort(list, _byHeight);
        TolerantSort.SortByPairs(list, _byPivots);
    }

    public void ReturnAll()
    {
        foreach (IsoLayerElement element in _params)
            element.ReturnDefault();
    }

    public void ReturnAndDisable()
    {
        Enabled = false;
        ReturnAll();
    }

    private static float HeightOf(IsoLayerElement element) => element.Left.Y + element.Right.Y;

    /// <summary>1 puts the first in front, -1 behind; 0 when nothing can be said.</summary>
    private static int Compare(IsoLayerElement first, IsoLayerElement second)
    {
        int signs = 1;
        return Add(ref signs, first.Right, second.Right) && Add(ref signs, first.Right, second.Left)
            && Add(ref signs, first.Left, second.Right) && Add(ref signs, first.Left, second.Left) ? _results[signs] : 0;
    }

    /// <summary>Equal numbers fit no case.</summary>
    private static bool Add(ref int signs, Vector2 a, Vector2 b)
    {
        signs = signs << 2 | (a.X > b.X ? 2 : 0) | (a.Y > b.Y ? 1 : 0);
        return a.X != b.X && a.Y != b.Y;
    }

    private static int[] ReadCases()
    {
        int[] results = new int[512];
        foreach ((string signs, int result) in _cases)
            results[signs.Aggregate(1, static (sum, sign) => sum << 1 | (sign == '>' ? 1 : 0))] = result;
        return results;
    }
}
