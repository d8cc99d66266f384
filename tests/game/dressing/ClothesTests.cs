/*
 * Checks how garments are worn, stored and loaded again, how bought ones stay unlocked, how a
 * badge follows the way a figure faces, and which of two brothers a switcher shows. The
 * constructor opens the main menu, then the gallery, and lets 0.2 seconds pass so that Tavi can be
 * found. Results are read from the preferences and from the skins and parts of the rig.
 */
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class ClothesTests : IDisposable
{
    private readonly GameRun _run = new();

    public ClothesTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(AdventureGallery.Template);
        _run.Run(0.2f);
    }

    private AppereanceCharacter Tavi => _run.Find<AppereanceCharacter>("Tavi");

    public void Dispose() => _run.Dispose();

    [Fact]
    public void What_was_saved_is_worn_the_next_time_and_nothing_else()
    {
        Assert.Equal(["hat-captain", "body-vest", "boots-brown", "gloves-honey", "weapon-sword"], Tavi.characterSkeleton.Rig.Skins);
        int told = 0;
        void Count(Character who, ClothTypes type) => told += who == Character.Tavi && type == ClothTypes.hat ? 1 : 0;
        ScoutDressing.OnEquip += Count;

        Tavi.SetClothElement(new ClothElement([new ClothSkin("hat-paper")], ClothTypes.hat), dress: true);
        // The gloves go through the same call with dress: false. Count adds for Tavi's hat alone,
        // so told stays at 1 whatever the gloves report.
        Tavi.SetClothElement(new ClothElement([new ClothSkin("gloves-honey")], ClothTypes.gloves), dress: false);
        ScoutDressing.OnEquip -= Count;
        Assert.Equal(1, told);
        Assert.Contains("hat-paper", Tavi.characterSkeleton.Rig.Skins);

        Tavi.SaveAppereance();
        // With this key gone, the next opening has to leave the boots out and not fall back to the
        // boots-brown worn at first: four slots remain of five.
        Prefs.Delete("Tavipiratesboots");
        Assert.Equal("body-vest|", Prefs.GetString("Tavipiratesbody"));

        _run.Player.Open(AdventureGallery.Template);
        _run.Run(0.2f);
        Assert.Equal([ClothTypes.hat, ClothTypes.body, ClothTypes.gloves, ClothTypes.weapon], Tavi.curSetup.Select(static slot => slot.ClothElement.GetClothType));

        Tavi.tematic = Tematics.empty;
        Assert.Same(Tavi.curSetup, Tavi.LoadSetupFromPrefs());
    }

    [Fact]
    public void Bought_is_bought_for_ever()
    {
        ClothElementData hat = new() { index = 12, isPaid = true }, boots = new() { index = 2, isPaid = true }, free = new() { index = 3 };

        hat.Locking(false);
        hat.Locking(false);
        free.Locking(false);

        // Unlocking index 12 twice leaves one entry, and the free garment leaves none, as it
        // counts as unlocked without being stored.
        Assert.Equal("|12", Prefs.GetString(ClothElementData.PREFS_UNLOCKED_KEY));
        Assert.Equal([false, true, false], [hat.IsLocked, boots.IsLocked, free.IsLocked]);

        hat.Locking(true);
        Assert.True(hat.IsLocked);
    }

    [Theory]
    [InlineData("Oskolan", "badge-fish", null)]
    [InlineData("Tavi", null, null)]
    public void Only_one_wears_a_badge_and_it_keeps_its_right_way_round(string who, string? toTheRight, string? toTheLeft)
    {
        var actor = _run.Find<Game.Oru_Tessal.Character>(who);
        Rig rig = actor.Owner.Get<FigurePuppet>()!.Rig;

        actor.Flip(1);
        Assert.Equal(toTheRight, rig.Part("N_0"));
        actor.Flip(-1);
        Assert.Equal(toTheLeft, rig.Part("N_0"));
        Assert.Equal(who == "Oskolan", rig.Part("N_1") is not null);
    }

    [Theory]
    [InlineData(Character.Osk, true, Character.Osk)]
    [InlineData(Character.Osk, false, Character.Tavi)]
    [InlineData(Character.Tavi, true, Character.Tavi)]
    [InlineData(Character.Tavi, false, Character.Osk)]
    [InlineData(Character.Draff, true, Character.Tavi)] // as it was
    public void The_hero_and_his_brother_change_places(Character hero, bool isHero, Character shown)
    {
        GameDataSave.SaveCurCharacterKey(hero);

        // Adding the component is enough, no frame has to run. True shows the saved hero and false
        // his brother, but Draff with true gives Tavi.
        Tavi.Owner.Add(new BirthdayKidSwitcher { _birthdayKid = isHero });

        Assert.Equal(shown, Tavi.GetCharacterKey);
        Assert.Equal(shown == Character.Osk ? "Oskolan" : "Tavi", Tavi.characterSkeleton.Rig.Person);
    }
}
