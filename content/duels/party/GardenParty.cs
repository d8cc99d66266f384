using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.AB_Console.MiniGolf;
using Leaflock.Game.Base;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The garden party: a lawn under bunting, on which all duels are played.</summary>
internal static class GardenParty
{
    /// <summary>What is always seen; the garden reaches farther, for windows of any shape.</summary>
    private static readonly Vector2 _lawn = new(22.4f, 14);

    /// <summary>As at the upper edge of each garden: on nobody's turn, the first and the second player's.</summary>
    private static readonly Color _sky = Color.Hex("#83cced"), _warmSky = Color.Hex("#fdbb9f"), _coolSky = Color.Hex("#7abde9");

    public static readonly Template<SceneObject> Scene = new("Scenes/MiniGameBase", static () => Build(nameof(Scenes.MiniGameBase), new MiniGameLoader(), PartySteps.Join));

    /// <summary>The same lawn for the game console, which has golf only.</summary>
    public static readonly Template<SceneObject> ConsoleScene = new("Scenes/GolfMiniGame", static () =>
        Build(nameof(Scenes.GolfMiniGame), new GameLoader { _miniGameSO = DuelList.All.Value.GetGamePerType(MiniGameType.MiniGolf) }, PartySteps.JoinConsole));

    /// <summary>In the end everybody goes home. The games are drawn as they are chosen: all at once are more than the graphics card keeps.</summary>
    public static IReadOnlyList<ITemplate<object>> Next() => Resources.Template<SceneObject>($"Scenes/{Game.Buffer.LastGameScene}") is { } home ? [home] : [];

    /// <param name="join">Adds the steps from the choice of an opponent to the winner's panel; the last part is the pause button.</param>
    private static SceneObject Build(string name, MiniGameLoader loader, Action<SceneObject, MiniGameLoader, SceneObject> join)
    {
        SceneObject camera = new("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera { Size = _lawn.Y / 2, Background = _sky }, new CameraController() } };
        SceneObject view = new("View") { Components = { new Sprite { Size = _lawn }, new CamParam { _ortoSize = _lawn.Y / 2 } } };
        SceneObject garden = Garden(), screen = DuelScreen.Build(), pause = PauseMenu.Build();
        (loader._cameraController, loader._camparam) = (camera.Get<CameraController>()!, view.Get<CamParam>()!);
        (loader._uiGameService, loader._bgService) = (screen.Get<UIMiniGameService>()!, garden.Get<MiniGameBGService>()!);
        (loader._collection, loader._gameSettings) = (DuelList.All.Value, new MiniGameSettings { firstPlayerIsHuman = true });
        SceneObject scene = new(name)
        {
            Components =
            {
                new AwakeSceneAnalytics { _miniGameCall = true }, new SwitchBackToScene { target_scene = Game.Buffer.LastGameScene },
                new ResetMusicHouseInside { audioClipsName = ["Q&X Cafe Music 3"] },
            },
            Children = { camera, view, garden, SceneParts.Touches(), Sounds(), screen, pause, SceneParts.Rewards(), Effects.Player(), Purse() },
        };
        join(scene, loader, pause.Find("Pause")!);

        // Before a game and after it to what goes on; else home.
        SceneObject?[] ways =
        [
            scene.GetBelow<UIChoiceOfOpponentPanel>(alsoInactive: true)?._ButtonPlay.Owner, scene.GetBelow<UIMiniGameWinPanel>(alsoInactive: true)?._buttonGotoNextScene.Owner,
            scene.GetBelow<UIButtonGoToLastGameScene>(alsoInactive: true)?.Owner,
        ];
        scene.Components.Add(new HomewardHand { _ways = [.. ways.OfType<SceneObject>()] });
        return scene;
    }

    /// <summary>Three times the same garden, of which one is seen.</summary>
    private static SceneObject Garden()
    {
        SceneObject neutral = DuelPicture.Ground("duel-garden", 0), first = DuelPicture.Ground("duel-garden-one", 1), second = DuelPicture.Ground("duel-garden-two", 2);
        SceneObject[] lawns = [DuelPicture.Below("duel-garden", 0), DuelPicture.Below("duel-garden-one", 1), DuelPicture.Below("duel-garden-two", 2)];
        SceneObject clearing = new("duel-clearing", 0, -1) { LocalScale = new Vector3(1.06f), Active = false, Components = { new Sprite("duel-clearing") { SortingLayer = "Ground", Order = 3 } } };
        return new SceneObject("Garden")
        {
            Components =
            {
                new MiniGameBGService
                {
                    _bgGrey = neutral.Get<Sprite>()!, _bgPlayer1Red = first.Get<Sprite>()!, _bgPlayer2Blue = second.Get<Sprite>()!, _bgGreyPanel = clearing.Get<Sprite>()!,
                },
                new GardenBeyond
                {
                    _gardens =
                    [
                        (neutral.Get<Sprite>()!, _sky, lawns[0].Get<Sprite>()!), (first.Get<Sprite>()!, _warmSky, lawns[1].Get<Sprite>()!), (second.Get<Sprite>()!, _coolSky, lawns[2].Get<Sprite>()!),
                    ],
                },
            },
            Children = { neutral, first, second, clearing, DuelSurroundings.High("Beyond", [DuelPicture.Behind("duel-sky", 0), .. lawns]) },
        };
    }

    /// <summary>The counter comes when the full bar pays.</summary>
    private static SceneObject Purse()
    {
        SceneObject counter = Coins.Counter();
        counter.Get<PanelCoinsSystem>()!._autoShowOnStart = false;
        return new SceneObject("Purse") { Components = { new Canvas(), new CoinsController() }, Children = { counter } };
    }

    private static SceneObject Sounds() => new("Sounds")
    {
        Components =
        {
            new MiniGameSoundProvider
            {
                CardSelect = Sound("card_turn"), CardSelectOk = Sound("card_pair"), CardSelectFail = Sound("card_no_pair"), HendsHit = Sound("hands_hit"),
                WinLineGame = new SoundData { Name = "SFX_win_line", AllowMultiple = false }, // asked for at each stone of the line
                BallHit = Sound("ball_hit"), BallHitAout = Sound("ball_out"), CoinGet = Sound("bonus_coin"), BonusUse = Sound("bonus_use"),
            },
        },
    };

    private static SoundData Sound(string name) => new() { Name = "SFX_" + name };
}
