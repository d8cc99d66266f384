namespace Leaflock.Host;

/// <summary>Everything below it is sorted as one thing at the group's own place.</summary>
public sealed class SortingGroup : Component, ISorted
{
    private SortPlace? _sorting;

    public string SortingLayer
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Sorting.NoteChange();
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
            Sorting.NoteChange();
        }
    }

    internal SortPlace Sorting => _sorting ??= new SortPlace(this, this);

    SortPlace ISorted.Sorting => Sorting;

    protected internal override void OnEnabled() => Owner.Stage!.World.Regroup();

    protected internal override void OnDisabled() => Owner.Stage!.World.Regroup();
}
