/*
 * Adds to the inventory panel of a scene a button that swaps itself for a switch named "Keep
 * them". Join finds the panel and leaves the building to the debug tools; Build makes both states,
 * and the click gathers the products of the current scene through For before it shows the second
 * state.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A button beside the inventory that fills it with all there is for this place.</summary>
internal static class AllThings
{
    private const float Wide = 112, High = 52;

    /// <summary>They come and go with the inventory.</summary>
    public static void Join(SceneObject scene)
    {
        // A scene without an inventory gets nothing. Inactive objects are searched too, since the
        // panel may be hidden at this moment.
        if (scene.GetBelow<UIProductCollectionPanel>(alsoInactive: true) is { } inventory)
            inventory.Owner.Children.Add(DebugTools.Place(() => Build(inventory)));
    }

    private static SceneObject Build(UIProductCollectionPanel inventory)
    {
        // Built first, because the filler needs the toggle that sits on it.
        SceneObject keep = Keep();
        DebugUIProductCollectionPanel filler = new() { _uIProductCollectionPanel = inventory, _toggle = keep.Get<Toggle>()! };
        // Begins inactive, as the filler has no list of products before the click.
        SceneObject filled = new("Filled") { Active = false, Components = { Area.Filling(), filler }, Children = { keep } };
        SceneObject open = DebugTools.Button("All things", Area.Filling(), new UIButtonPlain());
        open.Get<Button>()!.OnClick += () =>
        {
            // The list must be set before the object with the filler becomes active, so keep this
            // order. It is gathered at the click, for the scene that is current then.
            filler._productValidator = new ProductValidator { _productSOs = [.. For(SceneLoader.GetCurrentScene())] };
            (filled.Active, open.Active) = (true, false);
        };
        return new SceneObject("All things there are") { Components = { Area.At(0, 0, 62, 146, Wide, High) }, Children = { open, filled } };
    }

    private static SceneObject Keep()
    {
        // One object in two roles: a child of the switch, and the mark its toggle holds.
        SceneObject mark = new("On") { Components = { Area.Filling(), new Image("ui/plate") { Tint = Color.Hex("#96dca0"), CatchesTouches = false } } };
        return new SceneObject("Keep them")
        {
            Components =
            {
                Area.Filling(), new Image("ui/plate") { Tint = Color.Hex("#d7a0a0") }, new ButtonClickSound(), new Toggle { Mark = mark }, new DebugUIProductCollectionToggleAddCollection(),
            },
            Children = { mark, Ui.Text("Label", "Keep them", Area.Filling(4), 18) },
        };
    }

    /// <summary>Without windows and consoles, which no finger can put up.</summary>
    private static IEnumerable<ProductSO> For(Scenes scene) =>
        from row in Catalogue.Rows
        where row.Type != FurnitureType.Window && row.Thing is not (Thing.ConsoleGolf or Thing.ConsoleIsland)
        let product = Products.Of(row.Thing).Value
        where product.ScenesUsedIn.Contains(scene)
        select product;
}
