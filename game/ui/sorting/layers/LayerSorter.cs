namespace Leaflock.Game;

/// <summary>Draws groups from the farthest to the nearest, with room between two for what lies inside them.</summary>
public sealed class LayerSorter : Component
{
    internal const int Step = 10;

    private static readonly Comparison<LayerElement> _farthestFirst = static (a, b) => b.Owner.Position.Z.CompareTo(a.Owner.Position.Z);

    /// <summary>For a tool that shows scenes at rest.</summary>
    internal bool _enableInEditMode = true;

    internal readonly List<LayerElement> _params = [];

    public static LayerSorter? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    protected override void OnFrame()
    {
        _params.RemoveAll(static element => !element.IsAlive());
        TolerantSort.Sort(_params, _farthestFirst);
        for (int i = 0; i < _params.Count; i++)
            _params[i].SetOrder(Step * i);
    }

    public void LayerElement_OnCreated(LayerElement element) => TryAdd(element);

    public void TryAdd(LayerElement element)
    {
        if (!_params.Contains(element))
            _params.Add(element);
    }

    public void ReturnAll()
    {
        foreach (LayerElement element in _params)
            element.ReturnDefault();
    }

    public void ReturnAndDisable()
    {
        Enabled = false;
        ReturnAll();
    }
}
