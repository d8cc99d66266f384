/*
 * Builds a beach with buttons that refit the camera, a button for a notch, a star and two
 * balloons. The template makes the fitting components first and gives the same instances to the
 * tree and to the handlers, so that a tap acts on what is on show. Three buttons go through Fit to
 * one CameraFitSprite, and the fourth calls the CameraVerticalStretchingAdapter on the same
 * camera. ToggleNotch writes to the static Device state, so its effect isn't confined to this
 * tree.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.ToolIC;
using Leaflock.Host;
using SafeAreaAlignment = Leaflock.Game.UI.SafeAreaAlignment;

namespace Leaflock.Demo;

/// <summary>
/// A beach that fits the window in four ways, one for each button. The button above lets a notch come and go, which pushes it
/// aside; a tapped star is lit; a tapped balloon goes behind the other one.
/// </summary>
internal static class FittingGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/FittingGallery", static () =>
    {
        Sprite beach = new("adventures/beach-race") { Order = -5 };
        CameraFitSprite fit = new() { m_Sprite = beach, _alignCameraPosition = true };
        CameraVerticalStretchingAdapter width = new() { _standartCameraSize = 5 };
        SafeAreaAlignment aside = new();
        SceneObject notch = Ui.Button("Notch", "button-up", Area.At(1, 1, -80, -80, 104, 110), () => ToggleNotch(aside));
        notch.Components.Add(aside);
        return new SceneObject("FittingGallery")
        {
            Children =
            {
                new SceneObject("Camera") { Components = { new Camera { Background = Ui.Ink }, width, fit } }, SceneParts.Touches(),
                new SceneObject("Beach", 0, 0.5f) { Components = { beach } },
                Balloon(1, -0.4f, 0.1f), Balloon(3, 0.4f, 0.2f),
                new SceneObject("Screen")
                {
                    Components = { new Canvas(), new CanvasAdapter() },
                    Children =
                    {
                        Fit("Full", "button-house", -195, fit, CameraFitSprite.FitType.Full), Fit("Horizontal", "button-next", -65, fit, CameraFitSprite.FitType.Horizontal),
                        Fit("Vertical", "button-up", 65, fit, CameraFitSprite.FitType.Vertical), Ui.Button("Width", "button-camera", Area.At(0.5f, 0, 195, 80, 104, 110), width.SetCameraSize),
                        notch, Star(),
                    },
                },
            },
        };
    });

    private static SceneObject Fit(string name, string picture, float x, CameraFitSprite fit, CameraFitSprite.FitType type) => Ui.Button(name, picture, Area.At(0.5f, 0, x, 80, 104, 110), () =>
    {
        // The type is set first, because FitSprite is given only the sprite and has to find the
        // type in the field.
        fit.m_FitType = type;
        fit.FitSprite(fit.m_Sprite);
    });

    private static void ToggleNotch(SafeAreaAlignment aside)
    {
        // A safe area as large as the screen counts as free, any other size as a notch. On a
        // screen of 1280 by 720 the first tap makes it 1190 by 660, the next one 1280 by 720
        // again.
        bool isFree = Device.SafeArea.Size == Device.Screen;
        Device.State.SafeArea = new Rect(default, Device.Screen - (isFree ? new Vector2(90, 60) : default));
        aside.RefreshPosition();
    }

    private static SceneObject Star()
    {
        SceneObject lit = Ui.Picture("Lit", "star-lit", Area.Filling());
        lit.Active = false;
        Star star = new() { _onImage = lit };
        SceneObject made = Ui.Picture("Star", "star-empty", Area.At(0, 1, 80, -80, 110, 110));
        made.Components.Add(star);
        made.Children.Add(lit);
        made.Get<Image>()!.CatchesTouches = true;
        Button button = new();
        // The lit picture holds the state: each tap asks for the opposite of what it shows. It
        // starts inactive, so the first tap lights the star.
        button.OnClick += () => star.SetActive(!lit.Active);
        made.Components.Add(button);
        return made;
    }

    private static SceneObject Balloon(int number, float x, float depth)
    {
        SceneObject balloon = new("Balloon " + number)
        {
            LocalPosition = new Vector3(x, 0, depth),
            Components = { new SortingGroup(), new LayersAutoSorter { _sortInUpdate = true }, new CircleCollider { Radius = 0.6f, IsTrigger = true } },
            Children = { new SceneObject("Picture") { Components = { new Sprite("adventures/balloon-" + number) } } },
        };
        InputListener touch = new();
        // A smaller z is farther back. Balloon 3 starts at 0.2, in front of balloon 1 at 0.1, and
        // a tap takes it to 0 and so behind. After two taps it is at -0.2, and balloon 1 then
        // needs two as well to get behind it.
        touch.OnClickAsButtonOnMe += _ => balloon.Position -= new Vector3(0, 0, 0.2f);
        balloon.Components.Add(touch);
        return balloon;
    }
}
