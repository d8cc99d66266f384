/*
 * Assembles a visit to the shop on a scene that already has building, camera and people. Build
 * first adds the screen, then makes the controllers and states and links them through their
 * fields, so that all work on the same cart, shelves and product controller. A runner holds the
 * arrival, tutorial and shopping states in order, while paying and going home stand outside its
 * list. Where rewarded advertisements may be offered, Screen and OfferBeforeHome each add a panel.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Base;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What happens in the shop: the family comes in, chooses, pays, and goes home with the cart.</summary>
internal static class ShopVisit
{
    /// <summary>For a scene that has its building, its camera and its people.</summary>
    public static void Build(SceneObject scene)
    {
        // Comes first because Screen hangs the canvas into the scene, and the searches with
        // GetBelow see only what is in the tree by then.
        UIProductCartPanel cart = Screen(scene);
        UIPanelProducts list = scene.GetBelow<UIPanelProducts>()!;
        ShelvesController shelves = new();
        // The person who takes products must already be in the scene; the same goes for the camera
        // components that the factory looks up below.
        ProductTakeController taking = new() { _character = scene.GetBelow<CharacterProductController>()!, _uIPanelProducts = list };
        // Gets the places between the price tags, so that somebody who stops in the aisle doesn't
        // cover a price of the back row.
        ShoppingPersonCameraFollow follow = new() { _places = new StandingPlaces(ShopPlan.BetweenPrices), _maxDistanceToCameraPoint = 7 };
        ShopProductSearchHelper helper = new() { _productTakeController = taking };
        PriceUpABTest prices = new();
        SupermarketLevelFactory factory = new()
        {
            _config = ShopLevels.Config, _pictures = ShopLevels.PicturesOfNext(), _shelvesController = shelves, _takeController = taking,
            _cameraObserve = scene.GetBelow<CameraObserve>()!, _cameraController = scene.GetBelow<CameraController>()!,
        };
        // Made before the components because InitShopScene refers to this state and to the
        // tutorial; both are also in the runner's list.
        InitProdShopState first = new();
        ShopTutorState tutor = new() { _shelvesController = shelves, _shoppingMissionSOs = [MoonBed.Mission] };
        scene.Children.Add(ShopEntrance.Build());
        scene.Children.Add(new SceneObject("Goods and people")
        {
            Components =
            {
                prices, shelves, taking, follow, helper, factory, new ShoppingMissionSupermarketController { _productTakeController = taking },
                new InitShopScene { _factory = factory, _initProdShopState = first, _productTakeController = taking, _tutorial = tutor },
            },
        });

        // Takes the camera controller from the factory, so arrival and level steer the same one.
        // Lead then fills the lists of ways and views, which are empty until that call.
        PersonsIncomeState arrival = new() { _cameraController = factory._cameraController, _cameraFollow = follow, _rolling = new SoundChoice("SFX_cart_roll_loop") };
        ShopEntrance.Lead(scene, arrival);
        ShoppingState shopping = new() { _shelvesController = shelves, _shopProductSearchHelper = helper, _shoppingPersonCameraFollow = follow };
        ButtonOkState ok = new() { _panelCart = cart };
        Sprite fade = new() { Tint = Color.White.Fade(0) };
        Particles coins = Paid();
        // Ties payment to its surroundings: the cart, the price test, the states for shopping and
        // for going home, and the fade and coins that are placed under Steps further down.
        PurchasedState purchase = new()
        {
            _productTakeController = taking, _okState = ok, _shopState = shopping, _panelCart = cart, _priceUpABTest = prices, _fade = fade, _particleSystem = coins,
        };

        // Only these follow one another; the other two are called.
        LevelStateControllerBase runner = new() { _allStates = [first, arrival, tutor, shopping] };
        SceneObject steps = new("Steps") { Components = { runner }, Children = { new("Fade") { Components = { fade } }, new("Paid") { Components = { coins } } } };
        // Each state gets an object named after its type. The loop below finds them by that name,
        // so it has to run after this one.
        foreach (LevelStateBase state in new LevelStateBase[] { first, arrival, tutor, shopping, ok, purchase })
            steps.Children.Add(new SceneObject(state.GetType().Name) { Components = { state } });
        // Builds a message from the name of the scene and the state, such as one that ends in
        // "_ShoppingState".
        foreach (LevelStateBase counted in new LevelStateBase[] { shopping, purchase })
            steps.Find(counted.GetType().Name)!.Components.Add(new AnalyticEventOnStateStart { _sceneMessage = $"{scene.Name}_{counted.GetType().Name}" });
        if (AdsManager.MayOffer(AdTypeFlags.Rewarded))
            steps.Children.Add(OfferBeforeHome(scene, ok));
        scene.Children.Add(steps);
    }

    /// <summary>Asked when the family leaves with an almost empty purse.</summary>
    private static SceneObject OfferBeforeHome(SceneObject scene, ButtonOkState ok)
    {
        // Goes onto the canvas that Screen has added under the name "Screen"; without that object
        // Find would have nothing to return. The offer state is then linked to the state for going
        // home, and gets an object among the steps.
        SceneObject panel = Panels.RewardCoins.BuildTree();
        scene.Find("Screen")!.Children.Add(panel);
        ok._offer = new ShowCoinsRewardPanelState { _rewardCoinsPanel = panel.Get<RewardCoinsPanel>()! };
        return new SceneObject(nameof(ShowCoinsRewardPanelState)) { Components = { ok._offer } };
    }

    /// <summary>
    /// Adds the canvas to the scene itself and returns the cart panel, which the states need.
    /// </summary>
    private static UIProductCartPanel Screen(SceneObject scene)
    {
        SceneObject cart = Cart.Build(), rope = RopeButton.Template.BuildTree();
        // The rope comes from a shared template, so its place is set here on the built tree:
        // anchored to the upper right corner, 400 in from the side and 120 above the top edge.
        Area hanging = rope.Get<Area>()!;
        (hanging.AnchorMin, hanging.AnchorMax, hanging.Spot) = (Vector2.One, Vector2.One, new Vector2(-400, 120));
        SceneObject screen = new("Screen")
        {
            Components = { new Canvas() },
            Children =
            {
                cart, Coins.Counter(), ShoppingList.Build(), Ui.Button("Home", "button-home", Area.At(0, 1, 66, -66, 96, 102), new UIShopSceneButtonBackHome()), rope,
            },
        };

        // An offer that nobody pays would cheat a child.
        if (AdsManager.MayOffer(AdTypeFlags.Rewarded))
            screen.Children.Add(FewCoins.Build());
        scene.Children.Add(screen);
        return cart.Get<UIProductCartPanel>()!;
    }

    /// <summary>Coins jump out of the purse.</summary>
    private static Particles Paid() => new()
    {
        SortingLayer = "Effects", Order = 1, Pictures = Effects.Drawings("coin", "sparkle", "coin"), Burst = 10, PlayOnEnable = false, Life = (0.5f, 0.9f), Speed = (1.4f, 2.8f),
        Size = (0.32f, 0.5f), Start = new Vector2(0, 0.6f), From = new Vector2(0.6f, 0.3f), Direction = (90, 140), Force = new Vector2(0, -3), Drag = 1,
        ColorOverLife = new Gradient((0, Color.White), (0.7f, Color.White), (1, Color.White.Fade(0))),
    };
}
