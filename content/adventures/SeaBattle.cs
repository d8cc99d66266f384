/*
 * Sets up the sea battle: the boat with its cannon, three lanes, rows of rocks and monsters, and
 * the windows around them. The helper classes build the parts, and GameViewGenerator receives them
 * with the timings and runs the battle. Boat and monsters have to be finished before it, since the
 * rifle needs its targets and the list of friends is read from the boat. The results window comes
 * last, because it and the battle refer to each other.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Game.MinigamesMap;
using Leaflock.Game.SeaBattle;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Socks with button eyes rise between rocks, and the boys' cannon throws fruit at them.</summary>
public static class SeaBattle
{
    /// <summary>
    /// Lane is the gap between neighbouring lanes; the other three are distances given to
    /// SeaView.OnWater, from the farthest mark at 42 to the nearest at 4.
    /// </summary>
    private const float Lane = 3, FirstSeen = 42, Gone = 4, AtBoat = 12;
    private const int Rows = 8, Worth = 1;

    private static readonly int[] _stars = [20, 50, 130];

    public static readonly Template<SceneObject> Scene = new("Scenes/SeaBattle", static () =>
    {
        SceneObject boat = new("Boat"), start = Mark("Haze", FirstSeen), end = Mark("Behind the boat", Gone), check = Mark("Before the boat", AtBoat);
        // The second argument of Range is a count: -1, 0 and 1 give the lanes 1 to 3 at -3, 0 and
        // 3.
        SceneObject[] lanes = [.. Enumerable.Range(-1, 3).Select(static i => new SceneObject($"Lane {i + 2}", i * Lane))];
        Monster[] monsters = SeaMonsters.Build();
        ParalaxStone[] rocks = SeaRocks.Build();
        // Targets are the free monsters and those sitting in rocks, so both arrays must be
        // complete before this call.
        Rifle rifle = SeaBoat.Build(boat, [.. monsters, .. rocks.OfType<MonsterObstacle>().Select(static rock => rock.monster)], out Sprite haze);
        // busyPoints needs one entry for each lane, three here, and has to grow with the lanes.
        ObstaclesLine[] rows = [.. Enumerable.Range(1, Rows).Select(static i => new ObstaclesLine { holder = new SceneObject($"Row {i}"), busyPoints = new bool[3] })];
        SceneObject island = Island(), purse = AdventureScreen.Purse(), map = StageMap.Pirates(4), hint = Hint(), pearl = Pearl();
        SeaBoat.PutOnBoard(map);
        boat.Children.Add(map);
        AmazeSoundPlayer cheers = AdventureBoys.Cheers();
        cheers.playCooldown = 10; // somebody is hit every few seconds
        // By these numbers a row travels for 20 and a new one comes every 5, so about 20 / 5 = 4
        // are under way, half of the eight built. The shells are the same objects as in monsters,
        // picked out by type.
        GameViewGenerator battle = new()
        {
            obstaclesLines = rows, points = lanes, allObstacles = rocks, allMonsters = monsters, shells = [.. monsters.OfType<MonsterShell>()],
            obstacleLinesSpawnPoint = start, obstacleLinesMovePoint = end, obstacleLinesMoveTime = 20, startLinesNumber = 3, summonObstacleLineCooldown = 5,
            minShowCooldown = 1, maxShowCooldown = 3, levelTime = 60, checkPoint = check, checkDistance = 0.1f, playerTransform = boat, changePositionTime = 1,
            playerRifle = rifle, piratesIsland = island, fader = haze, _seaSound = Sounds.Get("NonLanguage/SFX_sea_loop"),
            hinter = hint.Get<Area>()!, _hintSound = Sounds.Get("NonLanguage/SFX_hint_loop"), hintSound = "sea_hint", _missSound = new SoundChoice("SFX_cloud_tap"),
            pearl = pearl.Get<Area>()!, goldCounter = purse.Find("Coin")!.Get<Area>()!, _uiComponents = [purse], _pearlSound = Sounds.Get("NonLanguage/SFX_Pickup_Coin"),
            amazer = cheers, map = map.Get<ProgressMap>()!, nextScene = Scenes.HouseInside, _friends = [.. boat.GetAllBelow<ReactionCharacter>()],
        };
        // The window needs a method of the battle and the battle needs the window's manager, so
        // the manager is set afterwards. As a method is passed, the house button shows the map
        // instead of leading home.
        SceneObject results = ResultsWindow.Build(_stars, Worth, battle.ShowProgressMap);
        battle.levelProgressManager = results.Get<GameLevelProgressManager>()!;
        SceneObject scene = new("SeaBattle")
        {
            Components = { new AwakeSceneAnalytics() },
            Children =
            {
                boat, island, SeaView.Water(), start, end, check,
                new SceneObject("Screen") { Components = { new Canvas { CatchesTouches = false } }, Children = { purse, pearl, hint } },
                results,
            },
        };
        // Concat is given Component because rocks, monsters and fruits share no nearer type here.
        // Nothing is gathered until the loop below copies it all into an array.
        IEnumerable<SceneObject> things = rocks.Concat<Component>(monsters).Concat(rifle.fruits).Select(static thing => thing.Owner);
        foreach (SceneObject added in (SceneObject[])[.. lanes, .. rows.Select(static row => row.holder), .. things])
            scene.Children.Add(added);
        scene.Children.Add(new SceneObject("Battle") { Components = { cheers, battle } });
        AdventureScreen.LeadHome(scene);
        return scene;
    });

    private static SceneObject Mark(string name, float away) => new(name) { LocalPosition = SeaView.OnWater(away) };

    /// <summary>It hangs far below its own place, which rises above the horizon during the battle.</summary>
    private static SceneObject Island() => new("Pirates' island")
    {
        LocalPosition = new Vector3(0, 12.3f, 66), Children = { Lively.Picture("pirate-island", 0, -7.1f, 2.9f, -27, 1) },
    };

    private static SceneObject Hint() => new("Hint") { Active = false, Components = { Area.At(0.5f, 0.5f, 0, 0, 0, 0) }, Children = { Hand.Tapping() } };

    private static SceneObject Pearl()
    {
        // Made with the coin's picture, which the next line replaces by the pearl; the size of 110
        // stays.
        SceneObject pearl = Ui.Picture("Pearl", "coin", Area.At(0.5f, 0.5f, 0, 0, 110, 110));
        pearl.Get<Image>()!.Picture = Pictures.Get("adventures/pearl");
        pearl.Active = false;
        return pearl;
    }
}
