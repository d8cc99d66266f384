/*
 * Builds the settings panel around a SettingsPanel that the caller owns: Build fills in its frame
 * and its curtain, then returns the tree that contains it. Three switches share one builder and
 * differ in picture, text, place and kind of sound. The language part shows the current flag and
 * an arrow, and both call the same sliding menu, which moves the row of flags through a clipped
 * window. A single HiddenInformation is shared by the version label and the panel behind it, so
 * that taps beside the label clear the count.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;
using static Leaflock.Game.Languages;

namespace Leaflock.Content;

/// <summary>The player's choices: three round switches, and the flags of the languages.</summary>
public static class SettingsMenu
{
    /// <summary>
    /// Used for the current flag and for those in the sliding row, so that they match in size. The
    /// window in LanguageMenu is measured for them.
    /// </summary>
    private const float FlagWidth = 116, FlagHeight = 86;

    public static SceneObject Build(SettingsPanel settings)
    {
        // Both must be set before the tree is made, since the tree takes them from the settings
        // object as its children and components.
        settings.pannel = Ui.Framed(Area.At(0.5f, 0.5f, 0, 0, 680, 500));
        settings.blocker = Ui.Curtain();
        // One instance for two places: on the version label, and in the panel's click handler,
        // which clears its count. With two instances the panel would clear a count that the label
        // doesn't use.
        HiddenInformation testers = new();
        return new SceneObject("Settings")
        {
            Components = { Area.Filling(), settings },
            Children =
            {
                settings.blocker,
                new("Panel")
                {
                    Components = { settings.pannel, new Image("ui/panel-lagoon"), Miss(testers) },
                    Children =
                    {
                        Ui.Localized("Title", "settings", Area.At(0.5f, 1, 0, -62, 480, 60), 42),
                        Switch("Sounds", "sounds", -180, AudioToggle.Toggles.FX),
                        Switch("Music", "music", 0, AudioToggle.Toggles.Music),
                        Switch("Voices", "voices", 180, AudioToggle.Toggles.Voice),
                        LanguageMenu(),
                        ParentLinks.Build(),
                        Version(testers),
                        Ui.Button("Close", "button-close", Area.At(1, 1, -14, -14, 84, 89), settings.TogglePannel),
                    },
                },
            },
        };
    }

    /// <summary>Its mark covers it with the crossed-out picture: switched on, the thing is off.</summary>
    private static SceneObject Switch(string name, string key, float x, AudioToggle.Toggles kind)
    {
        // The key gives three things at once: "music" leads to the picture button-music, to its
        // crossed-out twin button-music-off and to the text under the switch. A new switch needs
        // all three under one key.
        SceneObject off = Ui.Picture("Off", $"button-{key}-off", Area.Filling());
        return new SceneObject(name)
        {
            Components =
            {
                Area.At(0.5f, 0.5f, x, 60, 110, 117), new Image($"ui/button-{key}"), new Toggle { Mark = off },
                new AudioToggle { ToggleType = kind }, new ButtonClickSound(),
            },
            Children = { off, Ui.Localized("Label", key, Area.At(0.5f, 0, 0, -20, 146, 34), 24) },
        };
    }

    /// <summary>A child that hammers on the corner hits the version too, but not always.</summary>
    private static PointerClickHandler Miss(HiddenInformation testers) => new PointerClickHandler().OnClick(_ => testers.ClearCountClicks());

    /// <summary>Small, pale and in the corner: the way for testers.</summary>
    private static SceneObject Version(HiddenInformation testers)
    {
        SceneObject version = Ui.Text("Version", "v" + Device.State.Version, Area.At(1, 0, -64, 42, 48, 22), 16, Ui.Ink.Fade(0.45f));
        // The label has to take touches itself, or a tap on it would go to the panel behind, whose
        // handler clears the count.
        version.Get<Label>()!.CatchesTouches = true;
        version.Components.Add(testers);
        return version;
    }

    /// <summary>The flag of the player's language; a tap lets the others slide out beside it.</summary>
    private static SceneObject LanguageMenu()
    {
        SceneObject arrow = Ui.Picture("Sign", "sign-next", Area.At(0.5f, 0.5f, 0, 0, 56, 56));
        SlidingPanel menu = new Game.Linker.SlidingPanel
        {
            slide_direction = new Vector2(1, 0), sliderDeuration = 0.3f, Rotator = arrow.Get<Area>(),
        };
        // The same image is the button's face and a component of "Current" below, so the button
        // acts on the flag that is seen.
        Image flag = new() { KeepAspect = true };
        Button open = new() { Face = flag };
        open.OnClick += menu.ShowMenu;
        Button slide = new();
        slide.OnClick += menu.ShowMenu;

        // Seen only while a language comes from a server.
        Image coming = new() { KeepAspect = true, Fill = FillKind.Up, CatchesTouches = false, Enabled = false };
        SceneObject percent = Ui.Text("Percent", "", Area.Filling(), 26, Ui.Milk);
        percent.Get<Label>()!.Outline = Ui.Ink;

        SceneObject caption = Ui.Text("Caption", "", Area.At(0.5f, 0, 0, -8, 480, 34), 24);
        // The languages are written out here, in Slider and in
        // ProjectSettings.available_languages. A new one has to be added in all three, and its
        // flag picture as well.
        LangButton current = new() { lang_array = [Pictures.Get("ui/English"), Pictures.Get("ui/Russian")], language_text = caption.Get<Label>() };
        // The assignment also gives the return value: the button learns which object is the root
        // of the language part, although it sits inside that very tree. Across the drawer, 600
        // wide, the window begins at 264 and ends at 584, which leaves 16 at the right.
        return current.parentSettings = new SceneObject("Language")
        {
            Components = { Area.At(0.5f, 0, 0, 122, 600, 130) },
            Children =
            {
                Ui.Picture("Drawer", "plate", Area.At(0.5f, 0.5f, 0, 17, 600, 122)),
                new("Current")
                {
                    Components =
                    {
                        Area.At(0, 0.5f, 90, 17, FlagWidth, FlagHeight), flag, open, new ButtonClickSound(),
                        current, new LanguageBundleProgress { progress = coming, percent = percent.Get<Label>() },
                    },
                    Children = { new("Coming") { Components = { Area.Filling(), coming } }, percent },
                },
                new("Arrow")
                {
                    Components = { Area.At(0, 0.5f, 200, 17, 84, 90), new Image { Tint = Color.Clear }, slide, new ButtonClickSound() },
                    Children = { arrow },
                },
                new("Window")
                {
                    Components = { Area.At(0, 0.5f, 264, 17, 320, 110, new Vector2(0, 0.5f)), new Clip() },
                    Children = { Slider(menu) },
                },
                caption,
            },
        };
    }

    private static SceneObject Slider(SlidingPanel menu)
    {
        // This area is both a component of the flags' object and the content of the ScrollList, so
        // what is scrolled is the row itself. Two flags and the gap take 116 + 24 + 116 = 256,
        // less than the window's 320; a third would make it 396.
        Area list = Area.At(0, 0.5f, 0, 0, 300, 110, new Vector2(0, 0.5f));
        ToggleGroup group = new();
        SceneObject flags = new("Flags") { Components = { list, new Stack { Spacing = 24, FitsContent = true }, group } };
        foreach (Language lang in new[] { Language.English, Language.Russian })
            flags.Children.Add(Flag(lang, group));

        // It waits beyond the window's left edge and slides in by its own width.
        return new SceneObject("Slider")
        {
            Components =
            {
                Area.At(0, 0.5f, 0, 0, 320, 110, new Vector2(1, 0.5f)), menu,
                new ScrollList { Content = list, Horizontal = true, Vertical = false },
            },
            Children = { flags },
        };
    }

    /// <summary>
    /// The language's name in the enum is also the name of its object and of its picture:
    /// Language.English needs "ui/English". Renaming a member therefore means renaming the picture.
    /// The group comes from outside because all flags of a row must share it.
    /// </summary>
    private static SceneObject Flag(Language lang, ToggleGroup group)
    {
        SceneObject chosen = Ui.Picture("Chosen", "sign-yes", Area.At(1, 0, -12, 14, 56, 56));
        return new SceneObject(lang.ToString())
        {
            Components =
            {
                Area.At(0, 0.5f, 0, 0, FlagWidth, FlagHeight), new Image("ui/" + lang), new Toggle { Mark = chosen, Group = group },
                new LangToggle { lang = lang }, new ButtonClickSound(),
            },
            Children = { chosen },
        };
    }
}
