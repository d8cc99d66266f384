namespace Leaflock.Host;

/// <summary>At most one of its toggles is on.</summary>
public sealed class ToggleGroup : Component
{
    public bool MayBeAllOff { get; set; }

    public Toggle? On => Members.Find(static t => t.IsOn);

    internal List<Toggle> Members { get; } = [];
}
