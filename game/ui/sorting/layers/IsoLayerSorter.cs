using System.Numerics;

namespace Leaflock.Game;

/// <summary>Draws groups that stand on a slanted floor from back to front, by the ends of their front edges.</summary>
public sealed class IsoLayerSorter : Component
{
    // The right end of the first with the second's right and left end, then its left end with both; each time x, then y.
    // The first of two lines puts the first element in front, the other one behind.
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

    public void SortByPivot(List<IsoLayerElement> list) => TolerantSort.Sort(list, _byPivots);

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

    /// <summary>1 puts the first in front, -1 behind; 0 when nothing can be said.</summary>
    private static int Compare(IsoLayerElement first, IsoLayerElement second)
    {
        Vector2 firstLeft = first._pivotLeft!.Place, firstRight = first._pivotRight!.Place;
        Vector2 secondLeft = second._pivotLeft!.Place, secondRight = second._pivotRight!.Place;
        int signs = 1;
        return Add(ref signs, firstRight, secondRight) && Add(ref signs, firstRight, secondLeft)
            && Add(ref signs, firstLeft, secondRight) && Add(ref signs, firstLeft, secondLeft) ? _results[signs] : 0;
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
