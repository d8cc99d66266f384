/*
 * Brings up a table of panels in four window shapes and fails with the names of the shown buttons
 * that stick out of the picture. The theory walks through _panels for one window size and builds a
 * new GameRun for each entry, so no panel is left over from the entry before. Open writes the
 * saved values and loads the entry's scene, the entry's own action shows the panel, and after four
 * seconds IsShown picks the buttons to be judged and IsWithin judges them. Faults are gathered
 * over the whole table, so one failure lists them together.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests;

/// <summary>Whatever the window's shape, a panel lies in the picture with all its buttons: nothing else closes some of them.</summary>
public sealed class PanelPlacesTests
{
    /// <summary>Rounding, and the shadow of a button's picture.</summary>
    private const float Slack = 4;

    /// <summary>
    /// Name only labels the faults. Show runs when the scene has already run for three seconds, so
    /// it can find things by name. An empty action means that the scene itself is measured as it
    /// stands.
    /// </summary>
    private static readonly (string Name, string Scene, Action<GameRun> Show)[] _panels =
    [
        ("Settings", "MainMenu", static game => game.Tap("Settings button")),
        ("Message", "MainMenu", static game => game.Player.Press(Key.Escape)),
        ("Daily gift", "HouseInside", static game => game.Find<UIDailyRewardPanel>("Daily gift").Show()),
        ("Jobs", "HouseInside", static game => game.Tap("Open to do")),
        ("Shopping", "HouseInside", static game =>
        {
            // The order counts: first the mission, then the list of jobs, then a second for it to
            // come up before a button is tapped.
            ShoppingMissionBufferController.Instance.AddMission(MoonBed.Mission);
            game.Tap("Open to do");
            game.Run(1);
            game.Tap("Button_[ShoppingMissions]");
        }),
        ("Choice of shop", "HouseInside", static game => game.Find<SupermarketPanel>("Screen").Show()),
        ("Finish now", "HouseInside", static game =>
        {
            game.Bring("Mama", "ArmchairCoral");
            game.Run(4);
            // This tap goes to a place, not to a name: the canvas of the timer in the person's
            // cloud. If Mama has no timer after the four seconds, the entry throws instead of
            // adding a fault.
            game.Tap(game.Player.PlaceOf(game.Person("Mama").Owner.Get<CharacterCloudHolder>()!._wishCharacterTimer!._canvasTrans));
        }),
        ("Furniture", "HouseInside", static game => UIProductCollectionPanel.Instance!.Show()),
        ("Collected", "HouseInside", static game => game.Find<UIPackCollectedPanel>("Screen").Show()),
        ("Games", "HouseInside", static game => game.Tap("Open games")),
        ("Pause", "HouseInside", static game => game.Tap("Pause")),
        ("Garden", "OutDoors", static _ => { }),
        ("Jobs of the garden", "OutDoors", static game => game.Tap("Open to do")),
        ("Cart", "Supermarket_Base", static game => game.Tap("FireEngine")),
        ("Few coins", "Supermarket_Base", static _ => UIAdsPanel.Instance!.ShowPanel()),
        ("Reward", "Supermarket_Base", static game => game.Find<RewardCoinsPanel>("Screen").Show()),
        ("Games of the party", "MiniGameBase", static _ => { }),
        ("Opponent", "MiniGameBase", static game => game.Stage.Find<UIChoiceOfOpponentPanel>()!.Show()),
        ("Winner", "MiniGameBase", static game => game.Stage.Find<UIMiniGameWinPanel>()!.Show()),
        ("Question", "RateMeScene", static _ => { }),
        ("Question over a scene", "HouseInside", static _ => RateMeModule.ShowDialogue(true)),
        ("Results", "WaterGun", static game => game.Stage.Find<GameLevelProgressManager>()!.ShowResultsWindow()),
        ("Photos", "RaftYard", static game => game.Stage.Find<Game.Yard.PhotoBoard>(alsoInactive: true)!.Show(new PixelPicture(512, 512))),
        ("Clothes", "PiratesCabin", static _ => { }),
        ("Tent", "ScoutCamp", static _ => { }),
        ("Scenes for testers", "MainMenu", static game => Tester(game, "Scenes")),
        ("Variants for testers", "MainMenu", static game => Tester(game, "AB test")),
    ];

    [Theory]
    [InlineData(800, 1280)]
    [InlineData(600, 1280)]
    [InlineData(1024, 768)]
    [InlineData(2560, 1080)]
    public void All_panels_lie_in_the_picture_with_their_buttons(int wide, int high)
    {
        List<string> faults = [];
        foreach ((string name, string scene, Action<GameRun> show) in _panels)
        {
            using GameRun game = new();
            // The shape is set before the first scene opens, so the scenes and panels start out in
            // this window and are not resized later.
            game.Stage.Device.Screen = new Vector2(wide, high);
            Open(game, scene);
            show(game);
            // Long enough for a panel to arrive. A button measured on its way in would be taken
            // for a fault.
            game.Run(4);
            // A corner and a size, hence twice the slack in the size: a window of 800 by 1280
            // gives a rectangle from (-4, -4) to (804, 1284).
            Rect window = new(-new Vector2(Slack), game.Stage.Device.Screen + new Vector2(2 * Slack));
            faults.AddRange(game.Stage.FindAll<Control>().Where(IsShown).Where(button => !IsWithin(button.Owner, window)).Select(button => $"{name}: {button.Owner.Name}"));
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    private static void Open(GameRun game, string scene)
    {
        // The menu is opened first and the values are written between the two openings, so the
        // wanted scene finds the jobs, coins, product and shop type when it loads. Written after
        // the second opening, they would come too late for whatever is read at loading.
        game.Open("MainMenu");
        AfterStory.LeaveJobs();
        CoinsDataStore.AddCoins(40);
        ProductCollection.Add(Products.Of(Thing.FireEngine).Value.ParseProductSE());
        Prefs.SetInt(PersonsIncomeState.CompletedKey, 1);
        Prefs.SetInt(SupermarketLevelFactory.KeyForLoadSupermarketType, (int)RoomType.QXRoom);
        if (scene == "Supermarket_Base")
            Variant.Choose(LocalMediation.FormatsName, "15"); // offers coins only then
        game.Open(scene);
        game.Run(3);
    }

    /// <summary>
    /// Both entries that use this name MainMenu as their scene, but are measured in HouseInside:
    /// the switches are set from the menu, and the button is tapped when the house has been open
    /// for a second.
    /// </summary>
    private static void Tester(GameRun game, string button)
    {
        HiddenInformation.ShowWindow("MainMenu");
        game.Run(0.3f);
        SceneDebugger.Instance!.IsActive = ABTestDebugger.Instance!.IsActive = true;
        game.Open("HouseInside");
        game.Run(1);
        game.Tap(button);
    }

    /// <summary>
    /// A button counts if it lies under a canvas that isn't in the world, is wider than one pixel
    /// and, where a panel is above it, that panel is shown and away from its hidden place. Without
    /// a panel above it the first two are enough. The width leaves out buttons that are scaled to
    /// nothing.
    /// </summary>
    private static bool IsShown(Control button) =>
        button.Owner.GetAbove<Canvas>() is { InWorld: false } && button.Owner.Get<Area>()!.ScreenBounds.Width > 1
        && (button.Owner.GetAbove<UIPanelBase>() is not { } panel || panel.IsShown && panel.PanelObj.Spot != panel.HiddenPos);

    /// <summary>What lies in a list may be pushed along it, but not be cut off at its sides.</summary>
    private static bool IsWithin(SceneObject button, Rect window)
    {
        Rect place = button.Get<Area>()!.ScreenBounds;
        // A button that carries the list itself is no item of it and is measured against the
        // window like the others.
        if (button.GetAbove<ScrollList>() is { } list && list.Owner != button)
        {
            // Only the direction across the list is compared, and with the list, not with the
            // window. In an upright list that reaches from X 100 to 500, an item from 97 to 503
            // passes and one that begins at 95 doesn't, however far down either lies.
            Rect open = list.Owner.Get<Area>()!.ScreenBounds;
            return list.Horizontal
                ? place.Min.Y >= open.Min.Y - Slack && place.Max.Y <= open.Max.Y + Slack
                : place.Min.X >= open.Min.X - Slack && place.Max.X <= open.Max.X + Slack;
        }

        // Two opposite corners are enough, since both rectangles have upright sides.
        return window.Contains(place.Min) && window.Contains(place.Max);
    }
}
