/*
 * Describes two scenes as templates. The first holds a camera and a BootScene component that is
 * given the template of the external services. The second shows a picture with a loading bar and a
 * text, while its InitCharacters component gets the bar and the skeleton of the people. The bar's
 * component and its filling sit on the same object, inside the bar's frame.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The scenes before the house: the boot scene and the warm-up.</summary>
public static class StartScenes
{
    /// <summary>Only there so that something is open while the services start.</summary>
    public static readonly Template<SceneObject> InitScene = new("Scenes/InitScene", static () => new SceneObject("InitScene")
    {
        Components = { new BootScene { _services = ExternalServices.Template } },
        Children = { new("Camera") { Components = { new Camera { Background = Color.Hex("#f9e3b9") } } } },
    });

    public static readonly Template<SceneObject> InitCharacters = new("Scenes/InitCharacters", static () =>
    {
        // Starts at zero, so the bar is empty until something raises FillAmount.
        Image filling = new("ui/bar-loading-fill") { Fill = FillKind.Right, FillAmount = 0 };
        // Shown and hidden are the same place, so moving between them changes nothing and the
        // filling stays in its frame. It repeats the 0 and 3 of the filling's own area below:
        // change them together.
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
}
