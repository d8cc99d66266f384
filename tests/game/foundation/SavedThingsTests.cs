/*
 * Checks what is written when the game saves and what comes back from it: numbered collections,
 * parameters stored with the name of their type, saving when the player turns away, and files with
 * binary data. Toys and the other small classes serve as data. Some inputs are torn or of a wrong
 * shape on purpose; they must lead to an empty start, a null or a refusal, as the case demands.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>What the game saves, and what it makes of a save that something has damaged.</summary>
public sealed class SavedThingsTests : IDisposable
{
    private readonly GameRun _run = new();

    public void Dispose()
    {
        // The list is static, so without this the actions of one test would still be there in the
        // next.
        CollectionsSaver.Collections = null;
        _run.Dispose();
    }

    [Fact]
    public void A_collection_is_saved_with_its_numbers_first()
    {
        Toys.Add(new Toy { name = "Мяч", places = [1, 2] });
        Toys.Save();

        // The index stands first although the base class declares it. Kind.Soft is written as its
        // number 1, and Cyrillic letters stay readable.
        Assert.Equal("""{"savableParams":[{"index":1,"name":"Мяч","kind":1,"places":[1,2]}]}""",
            Prefs.GetString("Toys").Replace("\n", "").Replace("  ", "").Replace(": ", ":"));
        Assert.Equal("Мяч", JsonData.Load<CollectionParamsSE<Toy>>("Toys").savableParams[0].name);
    }

    [Fact]
    public void Numbers_grow_with_the_highest_one()
    {
        int changes = 0;
        Toys.OnCollectionChanged += () => changes++;
        // Gives 1, 2 and 3. Without 2 the next is still 4, as the highest number counts and not
        // the gap. Once 4 is deleted the highest is 3, so 4 is given out again.
        for (int i = 0; i < 3; i++)
            Toys.Add(new Toy());
        Toys.Delete(2);
        Toys.Add(new Toy());
        Toys.Delete(4);
        Toys.AddOrUpdate(new Toy());
        Toys.AddOrUpdate(new Toy { index = 3, name = "new" });
        Toys.Delete(77);

        Assert.Equal([(1, "old"), (3, "new"), (4, "old")], Toys.GetParams().savableParams.Select(static x => (x.index, x.name)));
        // Three additions in the loop and six calls after it. Deleting 77 finds nothing but is
        // announced all the same.
        Assert.Equal(9, changes);

        // The message has to be announced before the call that causes it. A toy added this way
        // without a number keeps -1.
        _run.Expect("Внимание необходимо было задать индекс вручную!");
        Assert.Equal(-1, Toys.AddNoIncrementIndex(new Toy()).savableParams[^1].index);
    }

    [Theory]
    [InlineData("", null)]
    [InlineData("{\"savableParams\": [{\"index\": 1", "{\"savableParams\": [{\"index\": 1")]
    [InlineData("[]", "[]")]
    [InlineData("{\"savableParams\": null}", null)]
    public void A_damaged_save_begins_anew_and_is_kept_beside(string saved, string? kept)
    {
        Prefs.SetString("Toys", saved);

        Assert.Empty(Toys.GetParams().savableParams);
        Toys.Add(new Toy());
        Toys.Save();
        // Only text that can't be read as a collection is set aside. For an empty save, or one
        // whose list is null, nothing is kept, and reading the missing entry gives an empty
        // string.
        Assert.Equal(kept ?? "", Prefs.GetString("Toys.unreadable1"));
    }

    [Fact]
    public void Each_kind_of_parameter_is_kept_once_and_strange_ones_are_left_alone()
    {
        const string strange = """{"Key":"System.Diagnostics.Process","Value":"{}"}""";
        List<string> all = [strange, "{torn"];
        JsonData.AddOrUpdateCustomParam(all, new Colour { value = 1 });
        JsonData.AddOrUpdateCustomParam(all, new Toy { name = "bear" });
        JsonData.AddOrUpdateCustomParam(all, new Colour { value = 2 });

        Assert.Equal([strange, "{torn"], all[..2]);
        // The two strange entries, one Colour and one Toy: the second Colour has taken the place
        // of the first.
        Assert.Equal(4, all.Count);
        Assert.Equal(2, JsonData.TryGetCustomParam<Colour>(all).value);
        Assert.Equal("bear", JsonData.TryGetCustomParam<Toy>(all).name);
        // A type that isn't a known parameter is not created, even though its name is a real one.
        Assert.Null(JsonData.DeserializeObjectWithType(strange));
    }

    [Fact]
    public void A_parameter_saved_in_an_earlier_game_is_known_by_its_name()
    {
        object? read = JsonData.DeserializeObjectWithType("""{"Key":"Leaflock.Game.MissionInstalFromPanelProdCustomParamSE","Value":"{\"count\":2}"}""");

        Assert.Equal(2, Assert.IsType<MissionInstalFromPanelProdCustomParamSE>(read).count);
    }

    [Fact]
    public void Everything_is_saved_when_the_player_turns_away_and_one_failure_stops_nobody()
    {
        int saves = 0;
        // The failing action comes first, so the count grows only if the saver carries on after
        // it.
        CollectionsSaver.Collections = [static () => throw new InvalidOperationException("full"), () => saves++];
        _run.Open("MainMenu");
        // One failure for each of the four saves: pausing, losing the focus and two obscured
        // screens. Coming back saves nothing.
        for (int i = 0; i < 4; i++)
            _run.Expect("CollectionsSaver");

        _run.Stage.SetPaused(true);
        _run.Stage.SetPaused(false);
        Assert.Equal(1, saves);
        _run.Stage.SetFocus(false);
        _run.Stage.SetFocus(true);
        Assert.Equal(2, saves);
        SceneLoaderBase.ScreenObscured();
        SceneLoaderBase.ScreenObscured();
        Assert.Equal(4, saves);
        Assert.Equal(1, AppLauchCounter.GetAppLauchCount);
    }

    [Fact]
    public void Album_files_come_back_and_only_lie_in_their_folder()
    {
        string file = Device.Files.Root + "/album.dat";
        Directory.CreateDirectory(Device.Files.Root);
        Album album = new() { photos = [new Photo { name = "Мама", pixels = [1, 2, 3] }, new Photo()] };
        // Gives the next write an old file to replace.
        IOHelper.WriteBinary(new byte[100], file);
        IOHelper.WriteBinary(IOHelper.CompressDeflate(album), file);

        Assert.True(IOHelper.TryReadBinary(file, out byte[]? bytes));
        Album read = IOHelper.DecompressDeflate<Album>(bytes!);
        Assert.Equal(["Мама", ""], read.photos.Select(static x => x.name));
        Assert.Equal([1, 2, 3], read.photos[0].pixels!);
        Assert.Null(read.photos[1].pixels);
        // The data knows what it was made from, so asking for another type fails instead of giving
        // an empty photo.
        Assert.Throws<InvalidCastException>(() => IOHelper.DecompressDeflate<Photo>(bytes!));
        // Without its last two bytes the album must be refused as a whole, not returned in part.
        Assert.False(IOHelper.TryFromBinary(IOHelper.ToBinary(album)[..^2], out Album? torn));
        Assert.Null(torn);

        FileNotFoundException missing = Assert.Throws<FileNotFoundException>(() => IOHelper.ReadBytes("a/b/c.dat"));
        // The folder is in the message, the bare file name in FileName.
        Assert.Equal(("File not found (a/b)!", "c.dat"), (missing.Message, missing.FileName));
        // A missing folder only gives false, while a name that leads out of the data folder is
        // also reported.
        Assert.False(IOHelper.TryWriteBinary(new byte[1], "missing/c.dat"));
        _run.Expect("is no name of a file in the data folder");
        Assert.False(IOHelper.TryWriteBinary(new byte[1], "../outside.dat"));
    }

    private abstract class Toys : CollectionAbstract<Toy>;

    [CollectionKey("Toys")]
    private sealed class Toy : CollectionParamSE
    {
        public string name = "old";
        public Kind kind = Kind.Soft;
        public List<int> places = [];
    }

    private enum Kind { Hard, Soft }

    private sealed class Colour
    {
        public int value;
    }

    private sealed class Album
    {
        public List<Photo> photos = [];
    }

    private sealed class Photo
    {
        public string name = "";
        public byte[]? pixels;
    }
}
