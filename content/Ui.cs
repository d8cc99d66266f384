using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The pieces from which the game's interfaces are put together. Sizes are pixels at 1280 × 800.</summary>
public static class Ui
{
    public static readonly Color Ink = Color.Hex("#4a3358");
    public static readonly Color Milk = Color.Hex("#fffaf0");

    /// <summary>An element with a picture of content/art/ui.</summary>
    public static SceneObject Picture(string name, string picture, Area area) =>
        new(name) { Components = { area, new Image("ui/" + picture) { CatchesTouches = false } } };

    /// <summary>A round button with its pressed look.</summary>
    public static SceneObject Button(string name, string picture, Area area, Action click) => Button(name, picture, area, out _, click);

    public static SceneObject Button(string name, string picture, Area area, out Button button, Action? click = null)
    {
        Image face = new("ui/" + picture) { KeepAspect = true };
        button = new Button { Face = face, PressedPicture = Pictures.Get($"ui/{picture}-pressed") };
        if (click is not null)
            button.OnClick += click;

        // The sound first: what the press does may hide the button.
        return new SceneObject(name) { Components = { area, face, new ButtonClickSound(), button } };
    }

    public static SceneObject Text(string name, string text, Area area, float size = 30, Color? color = null) => new(name)
    {
        Components =
        {
            area,
            new Label { Text = text, FontSize = size, SmallestSize = Math.Min(size, 18), Tint = color ?? Ink, CatchesTouches = false },
        },
    };

    /// <summary>Dims what lies behind a panel and keeps touches from it.</summary>
    public static SceneObject Curtain() => new("Curtain") { Components = { Area.Filling(), new Image { Tint = Ink.Fade(0.45f) } } };

    /// <summary>For what has a frame: in narrow and in low windows it gets smaller, and its buttons stay in the picture.</summary>
    public static Area Framed(Area area) => area.Fitting(beside: 88, above: 60);

    /// <summary>A frame of one of the house's colours, to be filled and to slide in.</summary>
    public static SceneObject Panel(string name, string color, Area area, UIPanelBase panel, params SceneObject[] children)
    {
        SceneObject made = new(name) { Components = { Framed(area), new Image("ui/panel-" + color), panel, new UIPanelSound() } };
        foreach (SceneObject child in children)
            made.Children.Add(child);
        return made;
    }

    /// <summary>A button whose work is a component of its own.</summary>
    public static SceneObject Button(string name, string picture, Area area, UIButtonBase work)
    {
        SceneObject button = Button(name, picture, area, out _);
        button.Components.Add(work);
        return button;
    }

    /// <summary>A text of the tables, always in the player's language.</summary>
    public static SceneObject Localized(string name, string key, Area area, float size = 30, Color? color = null)
    {
        SceneObject text = Text(name, "", area, size, color);
        text.Components.Add(new Game.Linker.LanguageTextKey { text_key = key });
        return text;
    }
}
