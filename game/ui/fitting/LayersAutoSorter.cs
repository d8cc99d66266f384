namespace Leaflock.Game;

/// <summary>Draws a group the later, the larger its depth is.</summary>
public sealed class LayersAutoSorter : Component
{
    private const float StepsPerUnit = 100;

    internal int _defaulOrderPlus;
    internal SortingGroup? _sortingGroup;

    /// <summary>For groups that move.</summary>
    internal bool _sortInUpdate;

    protected override void OnConfigure() => _sortingGroup ??= Owner.Get<SortingGroup>();

    protected override void OnFirstFrame() => Sort();

    protected override void OnFrame()
    {
        if (_sortInUpdate)
            Sort();
    }

    public void Sort()
    {
        if (_sortingGroup.IsAlive())
            _sortingGroup.Order = _defaulOrderPlus + (int)(Owner.Position.Z * StepsPerUnit);
    }
}
