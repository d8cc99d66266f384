namespace Leaflock.Host;

/// <summary>The place of a visual or group in the drawing order, and the group in which it counts.</summary>
internal sealed class SortPlace(Component component)
{
    public static readonly Comparison<SortPlace> BackToFront = Compare;
    private static readonly List<SortPlace> _none = [];

    private string[]? _names;
    private int _layer;
    private int _moves = -1;
    private int _grouping = -1;

    public Component Component { get; } = component;

    public string Layer
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            NoteChange();
        }
    } = SortingLayers.Default;

    public int Order
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            NoteChange();
        }
    }

    public SortPlace? Group { get; private set; }
    public float Depth { get; private set; }

    /// <summary>Given at the first appearance: what is switched off and on again keeps its turn.</summary>
    public int Creation { get; set; }

    /// <summary>For a group: what was found in it during the sorting of that number.</summary>
    public List<SortPlace> Inside { get; } = component is SortingGroup ? [] : _none;

    public int Sorting { get; set; }

    /// <summary>Reads again what changed since the last time; tells whether that may change the order.</summary>
    public bool Refresh(int grouping)
    {
        bool changed = false;
        if (_names != SortingLayers.Names)
        {
            _names = SortingLayers.Names;
            _layer = SortingLayers.IndexOf(Layer);
            changed = true;
        }

        if (_moves != Component.Owner.Moves)
        {
            float depth = Component.Owner.Position.Z;
            _moves = Component.Owner.Moves;
            changed |= Depth != depth;
            Depth = depth;
        }

        if (_grouping != grouping)
        {
            _grouping = grouping;
            Group = FindGroup();
            changed = true;
        }

        return changed;
    }

    private void NoteChange()
    {
        _names = null;
        if (Component.IsRunning)
            Component.Owner.Stage!.World.Resort();
    }

    private static int Compare(SortPlace a, SortPlace b)
    {
        if (a._layer != b._layer)
            return a._layer.CompareTo(b._layer);
        if (a.Order != b.Order)
            return a.Order.CompareTo(b.Order);

        // The camera looks along growing depth: what is deeper lies behind.
        return a.Depth != b.Depth ? b.Depth.CompareTo(a.Depth) : a.Creation.CompareTo(b.Creation);
    }

    private SortPlace? FindGroup()
    {
        for (SceneObject? at = Component is SortingGroup ? Component.Owner.Parent : Component.Owner; at is not null; at = at.Parent)
            if (at.Get<SortingGroup>() is { IsRunning: true } group)
                return group.Sorting;
        return null;
    }
}
