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
            Person(CharacterType.Mama, 342, 112, 215),
            Person(CharacterType.Tavi, -232, 84, 180, "ball-game"),
            Swing(198, 90),
            Person(CharacterType.Welma, -430, 66, 139),
            Person(CharacterType.Brann, 434, 66, 120),
        },
    };

    /// <summary>As in the garden, but narrower. Picture and rider turn about the bar.</summary>
    private static SceneObject Swing(float x, float y)
    {
        const float Bar = 197, Feet = 18 - Bar, Push = 2;
        SceneObject rider = Person(CharacterType.Oskolan, 0, Feet, 162, "swing");
        FigureElement figure = rider.GetBelow<FigureElement>()!;
        figure.Rig!.Mirrored = true;
        figure.RealTime = false; // in step with the seat, also after a frame that took long
        SceneObject hanging = new("Hanging")
        {
            Components = { Area.At(0.5f, 0, 0, Bar, 0, 0) }, Children = { SwingPart("seat", -Bar), rider, SwingPart("rope", -Bar) },
        };
        return new SceneObject("Swing")
        {
            Components = { Area.At(0.5f, 0, x, y, 0, 0) },
            Children = { SwingPart("frame", 0), Lively.Move(hanging, Push, new Track("") { Turn = Lively.Sway(-9, Push) }), SwingPart("front", 0) },
        };
    }

    private static SceneObject SwingPart(string name, float y)
    {
        Image image = new("menu-swing-" + name) { CatchesTouches = false };
        Rect drawn = image.Picture!.Bounds;
        Vector2 size = drawn.Size * 100;
        return new SceneObject(name) { Components = { Area.At(0.5f, 0, 0, y, size.X, size.Y, -drawn.Min / drawn.Size), image } };
    }

    /// <summary>Waves to whoever comes, and to whoever taps it.</summary>
    private static SceneObject Person(CharacterType who, float x, float y, float height, string motion = PersonMotions.Idle)
    {
        Rig rig = new(People.Rig, who.ToString()) { Mirrored = x > 0 };
        rig.Play(0, motion, loop: true);
        rig.Seek(0, Math.Abs(x) / 100); // nobody sways in step
        rig.Play(1, "hello", loop: false);
        Button touch = new();
        touch.OnClick += () =>
        {
            rig.Play(1, "hello", loop: false);
            MotionSounds.Greet(who);
        };
        return new SceneObject(who.ToString())
        {
            Components = { Area.At(0.5f, 0, x, y, 0, 0) },
            Children =
            {
                new("Figure")
                {
                    Components =
                    {
                        Area.At(0.5f, 0.5f, 0, 0, 110, height, new Vector2(0.5f, 0)), new FigureElement { Rig = rig }, touch, new HandsFree { _rig = rig },
                    },
                },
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

    /// <summary>After a wave both hands are back at the ball or the ropes.</summary>
    private sealed class HandsFree : Component
    {
        internal Rig _rig = null!;

        protected override void OnFrame()
        {
            if (_rig.Playing(1) is not null && _rig.Ended(1))
                _rig.Clear(1);
        }
    }
}
