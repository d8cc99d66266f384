namespace Leaflock.Game;

// Any piece of furniture has a ghost: the same tree, of which only the looks are left.
public sealed partial class HelperProductGO
{
    private const string Prefix = "HELPER_";
    private const int OverCells = 10;

    public static Template<HelperProductGO> Of(ITemplate<ProductGO> product) => new($"{product.Path}/Ghost", () =>
    {
        SceneObject ghost = product.BuildTree();
        ghost.Components.Add(new HelperProductGO());
        return ghost;
    });

    protected override void OnConfigure()
    {
        _productGO ??= Owner.Get<ProductGO>()!;
        _mainImg ??= _productGO.MainSprite;
        if (!Owner.Name.StartsWith(Prefix, StringComparison.Ordinal))
            Owner.Name = Prefix + Owner.Name;

        foreach (Component part in Owner.GetAllBelow<Component>(alsoInactive: true))
            part.Enabled = part == this || part == _mainImg || part is SortingGroup or IsoSpriteSorting;
        foreach (WishDragZone zone in Owner.GetAllBelow<WishDragZone>(alsoInactive: true))
            zone.Owner.Active = false;

        // What stands is sorted by depth; a carpet's ghost would lie under its own cells.
        if (Owner.Get<IsoSpriteSorting>() is null && Owner.Get<SortingGroup>() is { } group)
            group.Order += OverCells;
    }
}
