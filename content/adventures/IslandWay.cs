/*
 * Puts the whole raft journey together as one scene template. The order of building matters: lanes
 * come first, then the raft that stands in them, then the run that directs the game, then spawner,
 * coin, guests, progress bar and results, each of which takes something made before it. The
 * components that govern the game finally sit together on one object named "Journey", while purse,
 * bar and buttons share a canvas.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.TaviOsko.Pirates.IslandWay;
using Leaflock.Host;
using PlayerMovement = Leaflock.Game.TaviOsko.Pirates.IslandWay.PlayerMovement;

namespace Leaflock.Content;

/// <summary>The boys' journey by raft, down a river with logs, shells and surprises.</summary>
public static class IslandWay
{
    private const float Seconds = 40, Nearest = 20, Farthest = 26;

    /// <summary>Of 40 points. Who never steers bumps into eight logs at most, and has one star left.</summary>
    private static readonly int[] _stars = [4, 20, 30];

    public static readonly Template<SceneObject> Scene = new("Scenes/IslandWay", static () =>
    {
        Camera camera = new() { Size = IslandPlaces.CameraSize, Background = Color.Hex("#8fd3ee"), Narrowest = AdventureScreen.Narrowest };
        CameraShake shake = new() { Strength = 0.25f };
        SceneObject scene = new("IslandWay")
        {
            Components = { new AwakeSceneAnalytics() },
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { camera, shake } },
                IslandScenery.Build(out BackgroundMover[] layers, out ParalaxPlan[] waves),
            },
        };
        // This also adds the lanes' starting points to the scene, so the scene must exist already.
        // Raft, spawner and guests all share this one array.
        MoveLine[] lanes = IslandPlaces.Lanes(scene);
        SceneObject up = Ui.Button("Up", "button-up", Area.At(1, 0, -80, 250, 120, 127), out Button upwards);
        SceneObject down = Ui.Button("Down", "button-down", Area.At(1, 0, -80, 110, 120, 127), out Button downwards);
        SceneObject raft = IslandRaft.Build(lanes, shake, upwards, downwards), purse = AdventureScreen.Purse();
        scene.Children.Add(raft);

        // The cost of a hit belongs together with the star limits: eight hits cost 8 * 4 = 32,
        // which leaves 8 of 40 points, above the first limit of 4 and below the second of 20.
        // Change one and the other needs a new look.
        IslandWayContainer run = new()
        {
            PlayerMovement = raft.Get<PlayerMovement>()!, LevelTimer = Timer(raft), hitCost = 4, additionalPoints = 10,
            playerCharacters = [.. raft.GetAllBelow<ReactionCharacter>()],
            _seaSound = Sounds.Get("NonLanguage/SFX_sea_loop"), _hitSound = Sounds.Get("NonLanguage/SFX_raft_hit"), _chestSound = Sounds.Get("NonLanguage/SFX_chest_open"),
        };
        // Set after the run is created, because it takes the very `PlayerMovement` the run holds.
        // Layers and waves are handed over here as well, so the view has the scenery and the raft
        // in one hand.
        run.PlayerView = new PlayerView
        {
            hitAnimation = raft.Get<PlayerHitAnimation>()!, onjectsMovers = layers, paralaxPlans = waves, hitBox = raft.Get<BoxCollider>()!, playerMovement = run.PlayerMovement, stopDelay = 3,
        };
        run.itemsSpawner = Spawner(scene, lanes);
        // The pool must be filled before this line. Each chest in it needs a
        // `BalanceInteractionItem` on the same object, as the list takes one from every chest.
        run.balanceItems = [.. run.itemsSpawner.specialItemsPool.Select(static chest => chest.Owner.Get<BalanceInteractionItem>()!)];
        run.bonusCoin = Coin(scene, purse);
        EventsGenerator events = IslandGuests.Build(scene, run, lanes, camera, shake);
        // The bar reads the event points while it is being built, so the guests must have been
        // made by now.
        SceneObject progress = IslandProgress.Build(run.LevelTimer, events);
        run._uiComponents = [purse, up, down, progress];
        SceneObject results = ResultsWindow.Build(_stars, 3, run.ShowProgressMap);
        run.levelProgressManager = results.Get<GameLevelProgressManager>()!;
        FingerMakeClickLocal finger = new() { _abortOnClick = true };
        LaneHint hint = new() { _raft = run.PlayerMovement, _river = run.itemsSpawner, _finger = finger };
        scene.Children.Add(new SceneObject("Journey") { Components = { run.PlayerView, run.itemsSpawner, run, events, run.LevelTimer, run.bonusCoin, finger, hint } });
        scene.Children.Add(new SceneObject("Screen") { Components = { new Canvas() }, Children = { purse, progress, up, down } });
        scene.Children.Add(results);
        AdventureScreen.LeadHome(scene);
        return scene;
    });

    /// <summary>
    /// The boys are found by the names of their objects, so these must stay "Tavi" and "Oskolan".
    /// Each sound named here also has an entry in `_speakers` under the same key, which tells who
    /// says it; a new line needs both.
    /// </summary>
    private static LevelTimer Timer(SceneObject raft)
    {
        Game.Oru_Tessal.Character tavi = raft.Find("Tavi")!.Get<Game.Oru_Tessal.Character>()!, oskolan = raft.Find("Oskolan")!.Get<Game.Oru_Tessal.Character>()!;
        return new LevelTimer
        {
            levelTime = Seconds, introSound = "island_intro", continueSounds = ["island_go-1", "island_go-2"],
            _speakers = new() { ["island_intro"] = tavi, ["island_go-1"] = tavi, ["island_go-2"] = oskolan },
        };
    }

    private static ItemsSpawner Spawner(SceneObject scene, MoveLine[] lanes)
    {
        SceneObject end = new("River's end", IslandPlaces.Vanish), river = new("River") { Children = { end } };
        scene.Children.Add(river);
        // Logs follow each other at 20 to 26 units. A shell keeps 9 units from its neighbours, 18
        // for both sides together, and so fits even into the narrowest gap. Raising that distance
        // to 10 or more would leave no room there.
        return new ItemsSpawner
        {
            lines = lanes, hidePoint = end, minDistBetweenObstacles = Nearest, maxDistBetweenObstacles = Farthest,

            // A shell lies clear of the logs before and behind it, and there are few.
            minDistBetweenSpecialItems = 55, maxDistBetweenSpecialItems = 75, specialItemChance = 0.008f, minDistToObstaclesForSpecialItem = 9,
            obstaclesPool = IslandItems.Obstacles(river), specialItemsPool = IslandItems.Chests(river),
        };
    }

    private static BonusCoin Coin(SceneObject scene, SceneObject purse)
    {
        // The coin hangs in a parent that carries the world's scale, so its own scale stays
        // untouched. The purse is searched directly, which works although it joins the scene only
        // later.
        SceneObject coin = new("Bonus coin") { Components = { new Sprite("ui/coin") { SortingLayer = "Coins" } } };
        scene.Children.Add(new SceneObject("Coin") { LocalScale = new Vector3(IslandPlaces.Scale), Children = { coin } });
        return new BonusCoin { holder = coin, balanceCounter = purse.Find("Coin")!.Get<Area>()!, showTime = 1.2f };
    }
}
