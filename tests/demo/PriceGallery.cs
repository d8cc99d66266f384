/*
 * Sets up a small shop without the real house: three things for sale in the room, and on the
 * canvas a coin counter, a cart, a shopping list and the booster controls. The things carry the
 * game's own price rules, and the nested Sold component supplies the type, price and id for them.
 * The panels are built empty, and the nested Opening component fills them on its first frame. For
 * that reason the template builds the panels before the root, which receives references to them.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// All kinds of price, on things in a room (tap them to buy) and on icons; the cart, a shopping list, and the number of boosters.
/// </summary>
internal static class PriceGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/PriceGallery", static () =>
    {
        // The store is filled before the coin counter is built further down, so the counter never
        // starts without these coins.
        CoinsDataStore.AddCoins(60);
        SceneObject cart = Cart.Build(), list = ShoppingList(), boosters = Boosters();
        return new SceneObject("PriceGallery")
        {
            Components = { new Opening { Cart = cart.Get<UIProductCartPanel>()!, List = list.Get<UIPanelProducts>()! } },
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 4 } } },
                ForSale(Thing.LampHoney, -4, UsableType.UnlockedByDefault), ForSale(Thing.NightstandRed, -1.6f, UsableType.ForVirtualCoins),
                ForSale(Thing.RaceCar, 0.8f, UsableType.ForVirualCoinsMultiple),
                new("Screen") { Components = { new Canvas() }, Children = { Coins.Counter(), cart, list, boosters } },
            },
        };
    });

    /// <summary>
    /// Each of the two price rules gets a tag of its own, both at the same spot, so neither rule
    /// writes over the text or picture of the other. All three things carry the same set of rules,
    /// and only the type given to Sold differs.
    /// </summary>
    private static SceneObject ForSale(Thing thing, float x, UsableType type)
    {
        PriceTag once = new(0, -0.5f), often = new(0, -0.5f);
        return new SceneObject(thing.ToString(), x, 0.4f)
        {
            Components =
            {
                new CircleCollider { IsTrigger = true, Radius = 0.9f }, new Usable(), new UnlockedByDefaultRule(),
                new Sold { GivenType = type, GivenPrice = Catalogue.Of(thing).Price, Id = $"Gallery {thing}" },
                new VirtualCoinsRuleVariant { _sprite = once.Picture, _textMesh = once.Text },
                new ForVirualCoinsMultipleRuleVariant { _sprite = often.Picture, _textMesh = often.Text },
            },
            Children = { new("Picture") { Components = { new Sprite(thing.ToArt()) } }, once.Root, often.Root },
        };
    }

    /// <summary>
    /// The panel hangs by its lower edge from the bottom of the screen and is 210 high. Hidden at y
    /// -240, its top is at -240 + 210 = -30, just out of sight; shown, it stands 20 above the edge.
    /// A taller panel needs a lower hidden place.
    /// </summary>
    private static SceneObject ShoppingList()
    {
        SceneObject icons = new("Icons") { Components = { Area.Filling(), new Stack { Spacing = 8 } } };
        return Ui.Panel("List", "honey", Area.At(0.5f, 0, -160, 0, 740, 210, new Vector2(0.5f, 0)),
            new UIPanelProducts { _parent = icons, _shownPos = new Vector2(-160, 20), _hiddenPos = new Vector2(-160, -240), _autoShowOnStart = true }, icons);
    }

    private static SceneObject Boosters()
    {
        // The label and the button come first because the view below holds references to both. The
        // button gets no action here; it is handed to the view through the out parameter.
        SceneObject number = Ui.Text("Number", "", Area.At(0.5f, 0.5f, 26, 0, 70, 50), 36);
        SceneObject more = Ui.Button("Watch", "button-watch", Area.At(1, 0.5f, 40, 0, 84, 89), out Button watch);
        SceneObject view = Ui.Panel("Boosters", "berry", Area.At(0, 1, 0, 0, 180, 110),
            new BoosterCountView { _amountText = number.Get<Label>()!, _button = watch, _shownPos = new Vector2(130, -80), _hiddenPos = new Vector2(130, 100), _autoShowOnStart = true },
            Ui.Picture("Booster", "sign-fast", Area.At(0, 0.5f, 54, 0, 60, 60)), number, more);
        return new SceneObject("Booster buttons")
        {
            Components = { Area.Filling() },
            Children =
            {
                view, Ui.Button("More boosters", "button-plus", Area.At(0, 1, 70, -190, 84, 89), static () => RewardedBooster.Add(RewardedBoosterConst.AdRewardAmount)),
                Ui.Button("Use a booster", "button-fast", Area.At(0, 1, 170, -190, 84, 89), RewardedBooster.ConsumeOneBooster),
            },
        };
    }

    /// <summary>
    /// Answers the questions that the rules ask through IUsableItem and IPrice with values fixed at
    /// construction, and turns a tap into an attempt to use the thing.
    /// </summary>
    private sealed class Sold : Component, IUsableItem, IPrice, IPointerClick
    {
        public required UsableType GivenType { get; init; }
        public required int GivenPrice { get; init; }
        public required string Id { get; init; }
        public UsableType UsableType => GivenType;
        public int Price => GivenPrice;

        /// <summary>
        /// Of the two callbacks given to TryToUse, the first makes the thing hop and the second
        /// makes it wobble, so the result of a tap can be seen.
        /// </summary>
        public void OnPointerClick(Pointer pointer) =>
            Owner.Get<Usable>()!.TryToUse(() => Owner.PunchScale(new Vector3(0.2f), 0.4f, 4), () => Owner.PunchTurn(8, 0.4f, 4));

        /// <summary>
        /// Refreshing waits for the first frame, when the rules and tags beside this component have
        /// all been added.
        /// </summary>
        protected internal override void OnFirstFrame() => Owner.Get<Usable>()!.Refresh();
    }

    /// <summary>Fills the panels as the shop will.</summary>
    private sealed class Opening : Component
    {
        public required UIProductCartPanel Cart { get; init; }
        public required UIPanelProducts List { get; init; }

        /// <summary>
        /// Init has to come before the status is set, because ProductUIGOs is indexed right after
        /// it. Index 1 is the second product passed, the rocket wardrobe, which also goes into the
        /// cart. The cart is shown last, once its items are in.
        /// </summary>
        protected internal override void OnFirstFrame()
        {
            List.Init([Products.Of(Thing.BedMoon), Products.Of(Thing.WardrobeRocket), Products.Of(Thing.RugRoad), Products.Of(Thing.Palm)]);
            List.ProductUIGOs[1].SetStatus(ProductUIGOStatus.completed);
            foreach (Thing thing in (Thing[])[Thing.WardrobeRocket, Thing.PedalCar])
                Take(Products.Of(thing));
            Cart.Show();
        }

        /// <summary>
        /// Links a cart icon to a shelf that counts as purchased. The shelf is added to this
        /// component's own object, so each product taken leaves one more Shelf there.
        /// </summary>
        private void Take(ProductSO product)
        {
            // AddItem must return an icon here; a null would fail at the next statement.
            ProductUIGO icon = Cart.AddItem(product)!;
            icon.InitDisableCreate().DisableUsableButLeaveVisual();
            icon.Init(product);
            icon.Owner.Add(new UIProductCartShelfHolder()).Init(Owner.Add(new Shelf { _productSO = product, _purchased = true }), Cart, icon);
        }
    }
}
