/*
 * Builds the coast road as a scene template: a camera, the painted beach, Tavi bobbing in his
 * kart, and two canvases. The canvas in the world carries the level buttons, for which
 * LevelButtonsPanel gets the template, the settings and the places from CoastLevels; the one on
 * the screen holds the way back to the house. Kart borrows Tavi from AdventureBoys and changes his
 * pose before the scene gets him.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.UI.LevelSelection;
using Leaflock.Host;
using Swipe = Leaflock.Game.Scripts.Beach.Race.Swipe;

namespace Leaflock.Content;

/// <summary>A coast road with ten levels, and a kart that waits beside it. There is no race yet, so no button leads here.</summary>
public static class BeachRace
{
    private const string Sitting = "sit+mood-happy";

    public static readonly Template<SceneObject> Scene = new("Scenes/BeachRace", static () =>
    {
        // Made ahead of the scene because it is used twice: as a child of the map and as the
        // panel's pivot.
        SceneObject buttons = new("Levels") { Components = { Area.Filling() } };
        return new SceneObject("BeachRace")
        {
            Components = { new AwakeSceneAnalytics(), new SwitchBackToScene { target_scene = Scenes.HouseInside }, new Swipe(), new LevelSaveManager() },
            Children =
            {
                new SceneObject("Camera")
                {
                    LocalPosition = new Vector3(0, 0, -10),
                    Components = { new Camera { Size = 4, Background = Color.Hex("#f9d9a0"), Narrowest = AdventureScreen.Narrowest } },
                },
                HighWindow.Around("beach-race", 1, -11), Lively.Picture("beach-race", 0, 0, 1, -10, 1), Kart(),
                new SceneObject("Map")
                {
                    Components =
                    {
                        new Canvas { InWorld = true, Reference = new Vector2(2000, 1000) },
                        new LevelButtonsPanel { _sceneLevelsSettingsSO = CoastLevels.Map, _buttonTemplate = CoastLevels.Button, _panelPivot = buttons, _places = CoastLevels.Places },
                    },
                    Children = { buttons },
                },
                new SceneObject("Screen")
                {
                    Components = { new Canvas { Order = 5 } },
                    Children = { Ui.Button("Back", "button-back", Area.At(0, 1, 66, -66, 98, 104), static () => SceneLoader.GoTo(Scenes.HouseInside)) },
                },
            },
        };
    });

    /// <summary>Tavi sits in it and can't wait.</summary>
    private static SceneObject Kart()
    {
        const float hop = 0.5f;
        // Look and Actor set him up with the standing Idle, so the first motion and the
        // character's idle are both replaced below.
        SceneObject tavi = AdventureBoys.Actor(CharacterType.Tavi, 0, -0.12f, 0.775f, 1);
        tavi.Get<FigurePuppet>()!._first = Sitting;
        tavi.Get<Game.Oru_Tessal.Character>()!._idleAnimation = Sitting;
        // The negative width mirrors Tavi together with the kart, and his 0.775 comes out as 0.62
        // (0.775 * 0.8).
        SceneObject kart = new("Kart", -0.5f, 0.24f)
        {
            LocalScale = new Vector3(-0.8f, 0.8f, 1),
            Children = { new SceneObject("Body") { Children = { tavi, Lively.Picture("beach-kart", 0, 0, 1, 2, 1) } } },
        };
        // Up 0.03 by 0.25 seconds and back to 0 at 0.5: both ends are equal, so the hop can repeat
        // without a jerk.
        return Lively.Move(kart, hop, new Track("Body") { Y = Curve.Resting((0, 0), (hop / 2, 0.03f), (hop, 0)) });
    }
}
