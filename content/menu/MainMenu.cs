using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The house on a sunny morning, the family before it, and one big button.</summary>
public static class MainMenu
{
    public static readonly Template<SceneObject> Scene = new("Scenes/MainMenu", static () =>
    {
        MainMenuSkip skip = new();

        // It makes room for the question before leaving, and comes back after it.
        SettingsPanel settings = new() { contains_external_links = true, disable_on_overlap_view = false };
        settings.OnSettingsShown += static shown => Stage.Current.Find<GameAnalyticsManager>()?.OnSettingsPanel(shown);
        SceneObject open = Ui.Button("Settings button", "button-settings", Area.At(1, 1, -74, -74, 104, 110), out Button gear, settings.TogglePannel);
        open.Components.Add(new SettingsButtonAnalytic { _button = gear, _customText = "Settings" });
        return new SceneObject("MainMenu")
        {
            Components = { new AwakeSceneAnalytics(), skip, new Game.Linker.QuitMenu { picture = Pictures.Get("ui/way-out") } },
            Children =
            {
                new("Camera") { Components = { new Camera() } },
                Picture("Sky", -12, Layer("Sunrise", "menu-far")),
                MenuWind.Clouds(-11),
                Picture("Land", -10, Layer("House", "menu-middle"), Layer("Meadow", "menu-near"), MenuWind.Twig(isLeft: true), MenuWind.Twig(isLeft: false)),
                new("Menu")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        Family(),
                        Ui.Picture("Title", "title", Area.At(0.5f, 1, 0, -122, 576, 266)),
                        Start(skip),
                        open,
                        SettingsMenu.Build(settings),
                    },
                },
            },
        };
    });

    /// <summary>In a game with a strip at the lower edge the big button stands above it.</summary>
    private static SceneObject Start(MainMenuSkip skip)
    {
        SceneObject start = new("Start")
        {
            Components = { Area.Filling() },
            Children =
            {
                Ui.Button("Play", "button-play", Area.At(0.5f, 0, 0, 128, 190, 196), skip.LaunchNextScene),
                NetworkCover.Over(Area.At(0.5f, 0, 0, 128, 190, 196), isForDownloads: true),
            },
        };
        if (AdsManager.MayOffer(AdTypeFlags.Small))
            start.Components.Add(new BannerSafeAreaContainer());
        return start;
    }

    /// <summary>In a narrow window they stand closer, and everybody is in the picture.</summary>
    private static SceneObject Family() => new("Family")
    {
        Components = { Area.At(0.5f, 0, 0, 0, 980, 340, new Vector2(0.5f, 0)).Fitting(beside: 0) },
        Children =
        {
            Person(CharacterType.Papa, -345, 112, 226),
            Person(CharacterType.Mama, 330, 112, 215),
            Person(CharacterType.Tavi, -232, 84, 180),
            Person(CharacterType.Oskolan, 215, 84, 162),
            Person(CharacterType.Welma, -430, 66, 139),
            Person(CharacterType.Brann, 425, 66, 120),
        },
    };

    /// <summary>Waves to whoever comes, and to whoever taps it.</summary>
    private static SceneObject Person(CharacterType who, float x, float y, float height)
    {
        string name = who.ToString();
        Rig rig = new(People.Rig, name) { Mirrored = x > 0 };
        rig.Play(0, PersonMotions.Idle, loop: true);
        rig.Seek(0, Math.Abs(x) / 100); // nobody sways in step
        rig.Play(1, "hello", loop: false);
        Button touch = new();
        touch.OnClick += () =>
        {
            rig.Play(1, "hello", loop: false);
            MotionSounds.Greet(who);
        };
        return new SceneObject(name)
        {
            Components = { Area.At(0.5f, 0, x, y, 0, 0) },
            Children =
            {
                new("Figure") { Components = { Area.At(0.5f, 0.5f, 0, 0, 110, height, new Vector2(0.5f, 0)), new FigureElement { Rig = rig }, touch } },
            },
        };
    }

    private static SceneObject Picture(string name, int order, params SceneObject[] layers)
    {
        SceneObject picture = new(name) { Components = { new Canvas { Order = order, CatchesTouches = false } } };
        foreach (SceneObject layer in layers)
            picture.Children.Add(layer);
        return picture;
    }

    private static SceneObject Layer(string name, string picture) =>
        new(name) { Components = { Area.Filling(), new Image("ui/" + picture) { Covers = true } } };
}
