/*
 * Checks the English and Russian texts, first as tables and then as they appear on screen. The
 * table test reads both JSON files and compares keys, contents and letters. The layout test starts
 * a GameRun for each language, looks at the menu, its settings and the warning boxes while they
 * are shown, then hangs each template under a canvas and asks its labels whether they are clipped.
 * Faults are gathered and reported together at the end.
 */
using Leaflock.Game;
using Leaflock.Host;
using static Leaflock.Game.Languages;

namespace Leaflock.Tests;

public sealed class LanguageTests
{
    private static readonly Language[] Spoken = [Language.English, Language.Russian];

    /// <summary>
    /// Kept as functions because a box belongs to the current run: each is shown anew for each
    /// language, after that language has been set.
    /// </summary>
    private static readonly Func<WarningPanel>[] Boxes =
    [
        static () => WarningPanel.Show(LocalizationManager.GetString("quit_dialogue")),
        static () => WarningPanel.Show(LocalizationManager.GetString("not_saved")),
        WarningPanel.ShowUpdateApplication,
        static () => WarningPanel.ShowWarningTryLater(),
        static () => WarningPanel.ShowPleaseWait(),
    ];

    [Fact]
    public void Every_text_exists_in_both_languages_in_letters_that_the_font_has()
    {
        Dictionary<string, string> english = Read("english"), russian = Read("russian");
        // Compares the keys in both directions, so a text missing from either table is named.
        List<string> faults = [.. Lacking(english.Keys, russian.Keys)];
        faults.AddRange(english.Concat(russian).Where(static text => text.Value.Length == 0).Select(static text => $"{text.Key} is empty"));
        // Goes through the texts letter by letter and asks the font once for each different one.
        faults.AddRange(english.Concat(russian).SelectMany(static text => text.Value).Distinct()
            .Where(static letter => !Font.Has(letter)).Select(static letter => $"the font lacks {letter}"));

        Assert.NotEmpty(english);
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Fact]
    public void No_text_of_any_scene_or_template_leaves_its_place()
    {
        List<string> faults = [];
        foreach (Language lang in Spoken)
        {
            using GameRun run = new();
            // Set before the menu is opened, so that its texts are first read in this language.
            run.Stage.Preferences.Set(settings_lang_pref, (int)lang);
            run.Open("MainMenu");
            run.Tap("Settings button");
            faults.AddRange(ShownClipped(run));
            foreach (Func<WarningPanel> show in Boxes)
            {
                // The box gets a tenth of a second before its labels are read, and is hidden again
                // so that it isn't read along with the next one.
                WarningPanel box = show();
                run.Run(0.1f);
                faults.AddRange(ShownClipped(run));
                box.HideMessage();
            }

            // ToList takes a copy first, because Clipped builds trees and runs the stage while
            // this loop is under way.
            foreach (Resource resource in Resources.All.Where(static r => r.Built is SceneObject or Component).ToList())
                faults.AddRange(Clipped(run, resource).Select(text => $"{resource.Path} in {lang}: {text}"));
        }

        // A label that stays on screen behind several boxes is reported each time, hence Distinct.
        Assert.True(faults.Count == 0, string.Join("\n", faults.Distinct()));
    }

    [Fact]
    public void A_gap_in_a_table_costs_no_text()
    {
        // The null entry must be skipped without losing the one after it. "play" is then found in
        // the table, while "stop" isn't and returns the fallback handed in.
        const string file = """{ "data": [null, { "key": "play", "text": "Play!" }] }""";
        Assert.True(LocalizationText.TryParse(file, TextFormat.JsonSingleRoot, out LocalizationText? table, ""));
        Assert.Equal(("Play!", "Stop!"), (table!["play", null], table["stop", "Stop!"]));
    }

    private static IEnumerable<string> ShownClipped(GameRun run) =>
        run.Stage.FindAll<Label>().Where(static label => label.IsRunning && label.IsClipped).Select(static label => $"\"{label.Text}\" is cut off");

    /// <summary>Looks at bare trees: what is hidden at first is read as well.</summary>
    private static IEnumerable<string> Clipped(GameRun run, Resource resource)
    {
        // Resources whose template isn't a SceneObject are passed over, as is the InitScene.
        if (resource.Path == "Scenes/InitScene" || Resources.Template<SceneObject>(resource.Path) is not { } template)
            yield break;

        SceneObject canvas = new("Check") { Components = { new Canvas() } };
        run.Stage.Scene.Children.Add(canvas);
        SceneObject tree = template.BuildTree();
        // Switched off before it joins the stage, so the tree is only looked at and doesn't come
        // to life. That is why the texts are refreshed by hand below and inactive ones are asked
        // for too.
        tree.Active = false;
        canvas.Children.Add(tree);
        foreach (LanguageTextKey text in tree.GetAllBelow<LanguageTextKey>(alsoInactive: true))
        {
            text.Refresh(default);
            Label label = text.Owner.Get<Label>()!;
            // A key without a text leaves LocalizationText.empty in the label. That is asked
            // first, as clipping says nothing about a missing text.
            if (label.Text == LocalizationText.empty)
                yield return $"there is no text {text.text_key}";
            else if (label.IsClipped)
                yield return $"\"{label.Text}\" is cut off";
        }

        // Reached only when the caller reads the sequence to its end, as AddRange does. Stopping
        // early would leave the canvas in the stage for the next resource.
        canvas.Destroy();
        run.Run(0.02f);
    }

    private static IEnumerable<string> Lacking(IEnumerable<string> english, IEnumerable<string> russian) =>
        english.Except(russian).Select(name => $"{name} is missing in Russian")
            .Concat(russian.Except(english).Select(name => $"{name} is missing in English"));

    /// <summary>
    /// A key that occurs twice in a file makes ToDictionary throw, so that fails the test as well.
    /// </summary>
    private static Dictionary<string, string> Read(string language) =>
        Json.Read<LocalizationText>(ContentFiles.ReadText($"texts/LanguageText/Text{language}.json")).data!
            .ToDictionary(static pair => pair.key, static pair => pair.text);
}
