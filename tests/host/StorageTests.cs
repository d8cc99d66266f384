using System.Numerics;
using Leaflock.Host;
using Xunit;

namespace Leaflock.Tests;

/// <summary>What the player owns is still there after a restart, however the last one ended.</summary>
public sealed class StorageTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("leaflock-").FullName;

    private string File => Path.Combine(_folder, "preferences.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Preferences_keep_their_kinds_and_survive_a_restart()
    {
        PreferenceStore store = new(File);
        store.Set("Coins", 12);
        store.Set("Volume", 1f);
        store.Set("Name", "Мама \"A\"");
        store.WriteNow();

        PreferenceStore next = new(File);
        Assert.Equal(12, next.Get("Coins", 0));
        Assert.Equal(1f, next.Get("Volume", 0f));
        Assert.Equal(5, next.Get("Volume", 5)); // another kind
        Assert.Equal("Мама \"A\"", next.Get("Name", ""));
    }

    [Theory]
    [InlineData("old", "{\"numbers\": {\"Coi", null, 1)] // killed while writing beside
    [InlineData(null, "new", "old", 2)] // killed between the two renames
    [InlineData("{\"numb", null, "old", 1)] // a damaged disk
    [InlineData("", null, "old", 1)]
    [InlineData("{ \"fractions\": { \"Volume\": null } }", null, "old", 1)]
    [InlineData("{ \"texts\": { \"Name\": null } }", null, "old", 1)]
    [InlineData("[]", null, null, 0)] // nothing left to take
    public void A_kill_at_any_moment_costs_at_most_the_last_write(string? file, string? beside, string? backup, int coins)
    {
        Put(File, file);
        Put(File + ".new", beside);
        Put(File + ".backup", backup);

        PreferenceStore store = new(File);
        Assert.Equal(coins, store.Get("Coins", 0));

        store.Set("Other", 1);
        store.WriteNow();
        Assert.Equal(coins, new PreferenceStore(File).Get("Coins", 0));

        bool wasUnreadable = file is not (null or "old");
        Assert.Equal(wasUnreadable, System.IO.File.Exists(File + ".unreadable1"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_turns_away_leaves_nothing_unwritten(bool isPause)
    {
        Stage stage = new(new PreferenceStore(File));
        for (int coins = 1; coins < 10; coins++)
        {
            Prefs.SetInt("Coins", -coins);
            stage.Frame(0); // begins a write, which is still on its way
            Prefs.SetInt("Coins", coins);
            if (isPause)
                stage.SetPaused(true);
            else
                stage.SetFocus(false);
            Assert.Equal(coins, new PreferenceStore(File).Get("Coins", 0));

            stage.SetPaused(false);
            stage.SetFocus(true);
        }
    }

    [Fact]
    public void What_could_not_be_written_is_tried_again_by_itself_and_told_now_and_then()
    {
        int faults = 0, told = 0;
        Log.OnLine += Count;
        Stage stage = new(new PreferenceStore(File));
        stage.Preferences.OnStuck += () => told++;
        string inTheWay = File + ".new";
        Directory.CreateDirectory(inTheWay);

        Prefs.SetInt("Coins", 3);
        stage.SetPaused(true);
        Assert.Equal((1, 0), (faults, told)); // a moment's trouble is nobody's business
        Assert.True(SpinWait.SpinUntil(() => RestUntil(told > 1), TimeSpan.FromSeconds(10)));

        Directory.Delete(inTheWay);
        Directory.CreateDirectory(File + ".backup"); // no reason to lose the file as well
        Assert.True(SpinWait.SpinUntil(() => RestUntil(System.IO.File.Exists(File)), TimeSpan.FromSeconds(10)));
        Prefs.SetInt("Coins", 4);
        stage.SetFocus(false);

        Log.OnLine -= Count;
        Assert.Equal(4, new PreferenceStore(File).Get("Coins", 0));
        Assert.Equal((1, 2), (faults, told));

        void Count(LogLevel level, string text, object? about) => faults += level.IsFault() ? 1 : 0;

        bool RestUntil(bool isSo)
        {
            stage.Rest(1);
            return isSo;
        }
    }

    [Theory]
    [InlineData("../outside.txt", false)]
    [InlineData("/etc/outside.txt", false)]
    [InlineData("albums/../../outside.txt", false)]
    [InlineData("", false)]
    [InlineData("albums/one.txt", true)]
    public void Names_never_lead_out_of_the_folder(string name, bool allowed)
    {
        FileFolder files = new(Path.Combine(_folder, "data"));

        Assert.Equal(allowed, files.WriteText(name, "text"));
        Assert.Equal(allowed ? "text" : null, files.ReadText(name));
        Assert.False(System.IO.File.Exists(Path.Combine(_folder, "outside.txt")));
    }

    [Fact]
    public void Records_have_the_exact_text_that_saved_games_have()
    {
        Sofa sofa = new() { index = 3, _place = new Vector3(1.5f, -2, 0), kind = Kind.Soft, names = ["Диван"] };

        const string text = """{"index":3,"kind":1,"_place":{"x":1.5,"y":-2,"z":0},"names":["Диван"],"cover":{"colour":"red"},"pillows":null}""";
        Assert.Equal(text, Json.Write(sofa, indented: false));
        Assert.Equal(text, Json.Write(Json.Read<Sofa>(text), indented: false));
        Assert.StartsWith("{\n    \"index\": 3,\n", Json.Write(sofa));
    }

    [Fact]
    public void What_a_text_lacks_or_has_too_much_leaves_the_constructors_values()
    {
        Sofa sofa = Json.Read<Sofa>("""{ "unknown": [1], "kind": "soft", "cover": null, "names": [null, "Диван", 3], "pillows": [{ "colour": "blue" }, {}] }""");

        Assert.Equal(-1, sofa.index);
        Assert.Equal(Kind.Hard, sofa.kind);
        Assert.Equal("red", sofa.cover!.colour);
        Assert.Equal(["Диван"], sofa.names);
        Assert.Equal(["blue", "red"], sofa.pillows!.Select(static p => p.colour));
        Assert.Throws<FormatException>(static () => Json.Read<Sofa>("{\"index\": 3"));
        Assert.Throws<FormatException>(static () => Json.Read<Sofa>("null"));
    }

    private static void Put(string file, string? content)
    {
        if (content is not null)
            System.IO.File.WriteAllText(file, content switch
            {
                "old" => """{ "numbers": { "Coins": 1 } }""",
                "new" => """{ "numbers": { "Coins": 2 } }""",
                _ => content,
            });
    }

    private enum Kind { Hard, Soft }

    private abstract class Thing
    {
        public int index = -1;
    }

    private sealed class Sofa : Thing
    {
        public Kind kind;
        [Saved] internal Vector3 _place;
        public List<string> names = [];
        public Cover? cover = new();
        public Cover[]? pillows = null;
        [NonSerialized] public int forgotten = 7;
        internal int _running = 5;
    }

    private sealed class Cover
    {
        public string colour = "red";
    }
}
