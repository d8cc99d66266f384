/*
 * Builds a small scene for trying what the adventures have in common. The template's function puts
 * together camera, sky, two pirates, a dolphin and a screen whose buttons drive the results
 * window. The dolphin is a PaperPuppet made here, with its motions and a second skin.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>What all adventures share: the boys in their clothes, a swimming puppet, and the window at the end. The star adds points, the tick ends it.</summary>
internal static class AdventureGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/AdventureGallery", static () =>
    {
        // Built before the scene because both buttons call its GameLevelProgressManager: one adds
        // 10 points per tap, the other shows the results. The same window must then be put into
        // the tree below.
        SceneObject window = ResultsWindow.Build([10, 20, 30], 3);
        GameLevelProgressManager results = window.Get<GameLevelProgressManager>()!;
        SceneObject scene = new("AdventureGallery")
        {
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera { Size = 4 }, new CameraShake() } },
                new SceneObject("Sky") { Components = { new Sprite("adventures/sheet-sky") { Order = -20 } } },
                AdventureBoys.Pirate(CharacterType.Tavi, -1.5f, -2.5f), AdventureBoys.Pirate(CharacterType.Oskolan, 1.5f, -2.5f, -1),
                Dolphin(),
                new SceneObject("Screen")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        AdventureScreen.Purse(),
                        Ui.Button("Points", "button-star", Area.At(0, 0, 80, 80, 104, 110), () => results.AddPoints(10)),
                        Ui.Button("End", "button-yes", Area.At(1, 0, -80, 80, 104, 110), results.ShowResultsWindow),
                    },
                },
                window,
            },
        };
        // Takes the finished scene, so it comes after the tree is complete.
        AdventureScreen.LeadHome(scene);
        return scene;
    });

    /// <summary>
    /// Tracks and skin find the picture by the name "Body", so the child must keep that name.
    /// </summary>
    private static SceneObject Dolphin() => new("Dolphin", 0, 1)
    {
        Components =
        {
            new PaperPuppet
            {
                // Idle begins and ends at height 0, so its loop closes without a jump. Joy rises
                // to 0.5 at 0.35 seconds, tilts by 8 one way and then the other, and is back at
                // rest at 0.7.
                _first = "idle",
                _motions =
                [
                    new Motion("idle", 1.8f, new Track("Body") { Y = Curve.Resting((0, 0), (0.9f, 0.08f), (1.8f, 0)) }) { Loop = true },
                    new Motion("joy", 0.7f, new Track("Body") { Y = Curve.Resting((0, 0), (0.35f, 0.5f), (0.7f, 0)), Turn = Curve.Resting((0, 0), (0.2f, 8), (0.5f, -8), (0.7f, 0)) })
                    {
                        // Falls at 0.5 seconds, between the top of the leap at 0.35 and its end at
                        // 0.7, while the dolphin is coming down.
                        Events = [(0.5f, "splash")],
                    },
                ],
                _skins = [new PaperSkin("lilac", ("Body", "adventures/dolphin-lilac"))],
            },
        },
        Children = { new SceneObject("Body") { Components = { new Sprite("adventures/dolphin-sky") } } },
    };
}
