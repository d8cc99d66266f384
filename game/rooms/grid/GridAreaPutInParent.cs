namespace Leaflock.Game;

/// <summary>What is put onto this surface becomes part of an object: of a room that can be switched off, for instance.</summary>
public sealed class GridAreaPutInParent : Component
{
    internal GridArea _gridArea = null!;
    internal SceneObject _parent = null!;

    public SceneObject Parent => _parent;

    protected override void OnConfigure() => _gridArea ??= Owner.Get<GridArea>()!;

    protected override void OnEnabled() => _gridArea.OnSetOnGrid += HandleSet;

    protected override void OnDisabled() => _gridArea.OnSetOnGrid -= HandleSet;

    private void HandleSet(ProductGrid footprint) => footprint.Owner.Parent?.SetParent(_parent);
}
