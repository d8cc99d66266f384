using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// The family's own house, with a star at the left edge that leads to the question how the player likes it. The shipped
/// game has none.
/// </summary>
internal static class StarHouse
{
    private static readonly string[] _colours = ["honey", "berry", "lagoon"];

    /// <summary>Every other time it is done, the family asks by itself.</summary>
    public static readonly Asset<MissionSO> Mission = new("Missions/RateMe", static () => new MissionSO
    {
        name = "RateMe", _indexIdSO = 60,
        _missionBase = new Template<MissionBase>("Missions/RateMe/Work", static () => new SceneObject("RateMe")
        {
            Components = { new RateMeMission { _products = [Products.Of(Thing.BathWhite), Products.Of(Thing.FridgeMint), Products.Of(Thing.BedMoon)] } },
        }),
    });

    /// <summary>From now on the star is there whenever the house opens, also after the way back.</summary>
    public static void Begin(Action<SceneObject> put) => Stage.Current.OnSceneOpened += scene =>
    {
        if (scene == nameof(Scenes.HouseInside))
            put(Stage.Current.Find("Screen")!);
    };

    /// <summary>Slides in by itself.</summary>
    public static void PutPanel(SceneObject screen)
    {
        SceneObject star = Star(out Button button, out SceneObject sparks);
        screen.Children.Add(Frame(star, sparks, new UIRateMePanel
        {
            _enableDebugShow = true, _button = button, _buttonSprites = Pictures(), _particles = [sparks], _secondsForButtonShow = 20,
        }));
    }

    /// <summary>The same star as one of the pop-ups of free play.</summary>
    public static void PutPopUp(SceneObject screen)
    {
        SceneObject star = Star(out Button button, out SceneObject sparks);
        RateMeClickablePopup popUp = new() { Button = button, _sprites = Pictures(), _particles = [sparks], DelayInMinutes = 3, SecondsForPopupShow = 20 };
        screen.Children.Add(Frame(star, sparks, popUp));

        ClickablePopupManager manager = Stage.Current.Find<ClickablePopupManager>()!;
        (manager._enableDebugShow, manager._popUps) = (true, [popUp]);
        manager.Launch();
    }

    private static SceneObject Frame(SceneObject star, SceneObject sparks, UIPanelBase panel)
    {
        (panel._shownPos, panel._hiddenPos) = (new Vector2(82, -70), new Vector2(-90, -70));
        return new SceneObject("Rating star") { Components = { Area.At(0, 0.5f, 0, 0, 130, 130), panel, new UIPanelSound() }, Children = { sparks, star } };
    }

    private static SceneObject Star(out Button button, out SceneObject sparks)
    {
        button = new Button();
        sparks = new SceneObject("Sparks")
        {
            Active = false, LocalScale = new Vector3(100),
            Components =
            {
                new Area(),
                new Particles { Pictures = Effects.Drawings("sparkle", "star"), Loop = true, Rate = 5, Life = (0.7f, 1.2f), Speed = (0.3f, 0.7f), Size = (0.14f, 0.28f), From = new Vector2(1.1f) },
            },
        };
        return new SceneObject("Star") { Components = { Area.At(0.5f, 0.5f, 0, 0, 130, 130), new Image(), button, new ButtonClickSound() } };
    }

    private static List<Picture> Pictures() => [.. _colours.Select(static colour => Host.Pictures.Get("ui/rate-star_" + colour)!)];
}
