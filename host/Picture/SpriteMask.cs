namespace Leaflock.Host;

/// <summary>Cuts the visuals that ask for it to (or around) the opaque part of its picture.</summary>
public sealed class SpriteMask : Component
{
    public Picture? Picture { get; set; }

    /// <summary>Cuts only below the nearest sorting group above it, when there is one.</summary>
    public bool OnlyOwnGroup { get; set; } = true;

    /// <summary>The group within which it cuts; none means everywhere.</summary>
    internal SortingGroup? Group => OnlyOwnGroup ? Owner.GetAbove<SortingGroup>() : null;

    protected internal override void OnEnabled() => Owner.Stage!.World.Add(this);

    protected internal override void OnDisabled() => Owner.Stage!.World.Remove(this);
}
