namespace Leaflock.Host;

/// <summary>Everything below it is sorted as one thing at the group's own place.</summary>
public sealed class SortingGroup : Component
{
    private SortPlace? _sorting;

    public string SortingLayer { get => Sorting.Layer; set => Sorting.Layer = value; }

    public int Order { get => Sorting.Order; set => Sorting.Order = value; }

    internal SortPlace Sorting => _sorting ??= new SortPlace(this);

    protected internal override void OnEnabled() => Owner.Stage!.World.Regroup();

    protected internal override void OnDisabled() => Owner.Stage!.World.Regroup();
}
