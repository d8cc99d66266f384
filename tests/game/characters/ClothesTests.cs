/*
 * Checks what people wear by reading the skins of their skeletons, in order, after clothes were
 * equipped, loaded from preferences or given by a preset. Each test opens the main menu in its own
 * GameRun, spawns somebody and lets a few frames pass before it looks. Outfits are kept in
 * preferences under a key for the person, such as PapaDefault, which is how they reach the next
 * run.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Characters;
using Leaflock.Host;

namespace Leaflock.Tests.Characters;

public sealed class ClothesTests
{
    [Fact]
    public void Clothes_and_their_colours_survive_a_restart()
    {
        // Shared by both runs, so it is the only thing that carries the outfit over the restart.
        PreferenceStore store = new();
        string saved;
        using (GameRun game = new(preferences: store))
        {
            game.Open("MainMenu");
            AddRedShirt();
            CharacterSkinController papa = Dressed();
            game.Run(0.1f);
            // Equip writes the preference at once; the text is read on the next line, with no
            // frame between.
            papa.Equip(Resources.Asset<ClothesParams>("Test/RedShirt")!);
            saved = Prefs.GetString("PapaDefault");
        }

        using (GameRun game = new(preferences: store))
        {
            game.Open("MainMenu");
            AddRedShirt();
            CharacterSkinController papa = Dressed();
            game.Run(0.1f);

            // The shirt comes back on top of the trousers, although nothing is equipped in this
            // run.
            Assert.Equal(["trousers", "shirt"], papa.SkeletonComponent!.Skins);
            Assert.Contains(papa.SkeletonComponent.Parts.ToArray(), static part => part.Colours["cloth"] == "#ff0000");
            // Loading must leave the saved text exactly as it was, or each start would alter it.
            Assert.Equal(saved, Prefs.GetString("PapaDefault"));
        }
    }

    [Fact]
    public void Clothes_saved_as_skins_alone_are_still_worn()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        // Written before the spawn, because the outfit is read when the person starts. These
        // entries carry only a skin name and no address of a clothes asset.
        Prefs.SetString("MamaDefault", """{ "clothParams": [{ "itemSkin": "jumper", "itemType": 3, "legacy": true }, { "itemSkin": "jeans", "itemType": 12, "legacy": true }] }""");
        CharacterSkinController mama = People.Mama.Spawn().Character.CharacterSkinController;
        game.Run(0.1f);

        Assert.Equal(["jumper", "jeans"], mama.SkeletonComponent!.Skins);
    }

    [Fact]
    public void One_of_a_kind_is_worn_and_the_obligatory_stays()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        CharacterSkinController mama = People.Mama.Spawn().Character.CharacterSkinController;
        game.Run(0.1f);
        mama.Equip("jumper", ItemType.Dress, SuitCathegory.Default);
        Assert.Equal(["bare-legs", "jumper"], mama.SkeletonComponent!.Skins);

        // Being obligatory is what keeps the jeans on: SetMeNaked then removes the jumper and the
        // bare legs and leaves this one skin.
        mama.Equip(new ClothParams("jeans", ItemType.Outfits, SuitCathegory.Default) { legacy = true, obligatoryType = ObligatoryType.Obligatory });
        mama.SetMeNaked();
        Assert.Equal(["jeans"], mama.SkeletonComponent.Skins);
    }

    [Fact]
    public void A_preset_makes_people_in_its_clothes_and_then_in_their_own()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        Template<Game.Characters.Player> template = new("Test/Guest", static () => new SceneObject("Guest")
        {
            Components = { new Figure { Rig = new Rig(People.Rig, "Tavi") }, new CharacterSkinController(), new Game.Characters.Player() },
        });
        // Registers the template only if the address is still free, so that it is not added twice.
        if (Resources.Template<object>("Test/Guest") is null)
            Resources.Add(template);
        // The preset brings the jeans and the look brings the shirt; the expected order, jeans
        // then shirt, shows that the preset's clothes go on first.
        CharacterParamsSO preset = new() { _assetAddress = "Test/Guest", _defaultClothes = [Resources.Asset<ClothesParams>("Clothes/jeans")!] };
        RandomCharParam look = new() { clothParams = [new ClothParams("shirt", ItemType.Dress, SuitCathegory.Default) { legacy = true }] };
        Character guest = preset.GetCharacterInstanceFullyEquipped<Character>(look);
        game.Run(0.1f);

        Assert.Equal(["jeans", "shirt"], guest.CharacterSkinController.SkeletonComponent!.Skins);
    }

    [Fact]
    public void Everybody_can_be_made_for_a_room_and_for_a_panel()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        foreach (CharacterParamsSO preset in Resources.Asset<CharacterParamsHolderSO>("Configs/CharacterParamsHolderSO")!.CharacterParamsSOs)
        {
            // The same preset has to yield a person for a room and one for a panel, both of its
            // own type and both wearing something.
            Character[] people = [preset.GetCharacterInstance<Character>(), preset.GetCharacterUIInstance<Character>()];
            game.Run(0.1f);

            Assert.All(people, person => Assert.Equal(preset.CharacterType, person.CharacterType));
            Assert.All(people, person => Assert.NotEmpty(person.CharacterSkinController.SkeletonComponent!.Skins));
        }
    }

    private static CharacterSkinController Dressed() => People.Papa.Spawn().Character.CharacterSkinController;

    private static void AddRedShirt()
    {
        // Called once in each run; the check keeps a second call from registering the same
        // addresses again.
        if (Resources.Asset<ClothesParams>("Test/RedShirt") is not null)
            return;

        // The name shirt/cloth joins the skin and the colour slot of the material at Test/Red, and
        // stands at the same index as its address. The clothes also hold their own address, so a
        // saved outfit can find them again.
        Resources.Add(
            new Asset<SkinMaterial>("Test/Red", static () => new SkinMaterial("shirt", "cloth", "#ff0000")),
            new Asset<ClothesParams>("Test/RedShirt", static () => new ClothesParams
            {
                _itemSkin = "shirt", _itemType = ItemType.Dress, _loadType = LoadType.Resources, _clothesParamsSOAddress = "Test/RedShirt",
                _defaultMaterialNames = ["shirt/cloth"], _assetNewMaterialAdress = ["Test/Red"],
            }));
    }
}
