/*
 * Builds one screen with separate things to try: a title and a patch with a gradient, a frame with
 * sparks, a side panel and a pair of bars. In the last three a controlling component holds
 * references to objects that also stand in the tree, and both must be the same instances. The
 * Sparkle button starts the sparks through border.Animate, while the parts from Panel and Sharing
 * act through their own components.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Colours that run across a title and a picture, sparkles round a frame at each tap, a panel whose button calls for attention,
/// and two bars that share their width by how much of a dragged picture has left the screen.
/// </summary>
internal static class GlitterGallery
{
    private static readonly Gradient _sunset = new((0, Color.Hex("#ee6c5d")), (0.5f, Color.Hex("#f7b845")), (1, Color.Hex("#6fb554")));

    public static readonly Template<SceneObject> Template = new("Scenes/GlitterGallery", static () =>
    {
        SceneObject title = Ui.Text("Title", "Leaflock House", Area.At(0.5f, 1, 0, -90, 700, 110), 84, Color.White);
        title.Get<Label>()!.Outline = Ui.Ink;
        title.Components.Add(new TextGradient { GradientType = TextGradient.Type.Horizontal, gradient = _sunset });
        SceneObject patch = new("Patch") { Components = { Area.At(0.5f, 1, 0, -220, 300, 90), new Image(), new TextGradient { gradient = _sunset } } };

        // The area and both particle systems are used again below as components, so that the
        // sparks belong to the very rectangle that is drawn.
        ParticleFromRect border = new() { rectTransform = Area.At(0.5f, 0.5f, 0, -60, 320, 180), particle1 = Sparks(), particle2 = Sparks(), loops = 2 };
        SceneObject frame = new("Frame")
        {
            Components = { border.rectTransform, border, new Image { Tint = Ui.Ink.Fade(0.12f), CatchesTouches = false } },
            Children = { new("First spark") { Components = { border.particle1 } }, new("Second spark") { Components = { border.particle2 } } },
        };
        return new SceneObject("GlitterGallery")
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 4.6f } } },
                new("Canvas")
                {
                    Components = { new Canvas() },
                    Children = { title, patch, frame, Ui.Button("Sparkle", "button-star", Area.At(0.5f, 0.5f, 0, -60, 88, 93), border.Animate), Panel(), Sharing() },
                },
            },
        };
    });

    /// <summary>
    /// Makes a new system at each call, as the frame needs one for each of its two children. With
    /// PlayOnEnable off they wait for Animate instead of starting with the scene.
    /// </summary>
    private static Particles Sparks() => new()
    {
        PlayOnEnable = false, Loop = true, Rate = 40, Pictures = Effects.Drawings("sparkle"), Life = (0.3f, 0.6f), Speed = (5, 30), Size = (14, 34), ColorOverLife = Effects.FadeOut(Color.White),
    };

    /// <summary>Its button wobbles soon; in the game that takes half a minute.</summary>
    private static SceneObject Panel()
    {
        UIButtonPanelShow work = new();
        SceneObject button = Ui.Button("Games", "button-ball", Area.At(0.5f, 0.5f, 0, 0, 100, 106), work);
        SceneObject sparkles = new("Sparkles")
        {
            Components = { new Particles { Loop = true, Rate = 6, Pictures = Effects.Drawings("sparkle"), From = new Vector2(70, 70), Speed = (0, 4), Size = (20, 44), Life = (0.5f, 1), ColorOverLife = Effects.FadeOut(Color.White) } },
        };
        // Both positions count from the left edge of the screen, to which the panel is anchored.
        // The 180 between them is more than the panel's width of 150.
        UIPanelWithButton panel = new() { _button = work, _shownPos = new Vector2(90, 0), _hiddenPos = new Vector2(-90, 0), _autoShowOnStart = true };
        SceneObject made = Ui.Panel("Games panel", "lagoon", Area.At(0, 0.5f, 0, 0, 150, 160), panel, button, sparkles);
        // Added last, because it takes references to the button, the panel and the sparkles, which
        // have to exist by then.
        made.Components.Add(new PanelParticles { _objectToAnimate = button, _panelMiniGames = panel, _particlesToPlay = [sparkles], _fastDebug = true });
        return made;
    }

    private static SceneObject Sharing()
    {
        SceneObject picture = new("Picture to drag") { Components = { Area.At(1, 0, -260, 190, 300, 210), new Image("set-garden") } };
        picture.Components.Add(new DragNDropUI { _isActive = true });
        SceneObject gone = new("Gone") { Components = { Area.At(0.5f, 0, -150, 60, 300, 100), new Image { Tint = Color.Hex("#ee6c5d") } } };
        SceneObject seen = new("Seen") { Components = { Area.At(0.5f, 0, -150, 60, 300, 100), new Image { Tint = Color.Hex("#6fb554") } } };
        // Both bars are given the same rectangle of 300 by 100, so it is this component that makes
        // them differ in width.
        seen.Components.Add(new ImageVisibility { _image = picture.Get<Image>(), _buttonAdd = gone.Get<Area>()!, _mask = seen.Get<Area>()! });
        // The parent fills the screen, so that the anchors of the bars and the picture refer to
        // the edges of the whole screen.
        return new SceneObject("Sharing") { Components = { Area.Filling() }, Children = { gone, seen, picture } };
    }
}
