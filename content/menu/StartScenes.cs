using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.PebbleCottage;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The scenes before the house: the boot scene, the warm-up and the family's old flat.</summary>
public static class StartScenes
{
    /// <summary>Only there so that something is open while the services start.</summary>
    public static readonly Template<SceneObject> InitScene = new("Scenes/InitScene", static () => new SceneObject("InitScene")
    {
        Children =
        {
            new("Camera") { Components = { new Camera { Background = Color.Hex("#f9e3b9") } } },
            ExternalServices.Template.BuildTree(),
        },
    });

    public static readonly Template<SceneObject> InitCharacters = new("Scenes/InitCharacters", static () =>
    {
        Image filling = new("ui/bar-loading-fill") { Fill = FillKind.Right, FillAmount = 0 };
        Vector2 place = new(0, 3);
        SceneObject text = Ui.Text("Text", "Loading", Area.At(0.5f, 0, 0, 24, 400, 36), 26, Ui.Milk);
        text.Get<Label>()!.Outline = Ui.Ink;
        text.Components.Add(new InitCharactersUIText());
        UIProgressbar bar = new() { _mainImage = filling, _shownPos = place, _hiddenPos = place };
        return new SceneObject("InitCharacters")
        {
            Components = { new InitCharacters { _uIProgressbar = bar, _otherSkeletons = [People.Skeleton] } },
            Children =
            {
                new("Camera") { Components = { new Camera() } },
                new("Canvas")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        new("Picture") { Components = { Area.Filling(), new Image("ui/loading") { Covers = true } } },
                        new("Bar")
                        {
                            Components = { Area.At(0.5f, 0, 0, 74, 614, 61), new Image("ui/bar-loading") },
                            Children = { new("Filling") { Components = { Area.At(0.5f, 0.5f, 0, 3, 600, 40), filling, bar } } },
                        },
                        text,
                    },
                },
            },
        };
    });

    public static readonly Template<SceneObject> CutScene = new("Scenes/CutScene", static () =>
    {
        SceneObject skip = Ui.Button("Skip", "button-skip", Area.At(1, 0, -100, 100, 140, 145), static () => SceneLoader.SwitchToScene(Scenes.HouseInside));
        skip.Components.Add(new Pulsing { _strength = 0.08f });
        return new SceneObject("CutScene")
        {
            Components = { new SwitchBackToScene { target_scene = Scenes.MainMenu } },
            Children =
            {
                new("Camera") { Components = { new Camera() } },
                new("Picture")
                {
                    // By the window's width alone, so that the family stays where it stands in the drawing.
                    Components = { new Canvas { Order = -10, Match = 0, CatchesTouches = false } },
                    Children =
                    {
                        new("Old flat") { Components = { Area.Filling(), new Image("ui/old-flat") { Covers = true } } },
                        Person("Brann", "lie", -170, 8),
                        Person("Mama", "cheeks-in-hands", -262, -74),
                        Person("Welma", "dance-2", -75, -210),
                        Person("Papa", "wonder", 230, -255),
                        Person("Oskolan", "joy-cheer", 60, -300),
                        Person("Tavi", "joy-jump", -190, -215),
                    },
                },
                new("Canvas") { Components = { new Canvas() }, Children = { skip } },
            },
        };
    });

    private static SceneObject Person(string name, string motion, float x, float y)
    {
        Rig rig = new(People.Rig, name) { Mirrored = x > 0 };
        rig.Play(0, motion, loop: true);
        return new SceneObject(name)
        {
            LocalScale = new Vector3(0.86f),
            Components = { Area.At(0.5f, 0.5f, x, y, 0, 0), new FigureElement { Rig = rig, CatchesTouches = false } },
        };
    }
}
