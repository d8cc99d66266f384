/*
 * Guards the numbers behind Thing and the products made from the catalogue. The first test pins
 * runs of numbers to names, without needing a game. The second starts a GameRun, follows each row
 * of Catalogue.Rows to its product, then to the product's record and its visible forms, and
 * gathers what fails.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class CatalogueTests
{
    /// <summary>Players own furniture under these numbers.</summary>
    [Theory]
    [InlineData(101, "BathWhite BathBerry ShowerCabin Washbasin ToothCorner Toilet TowelRail StepMirror BathBin BathDuck BathPlant")]
    [InlineData(201, "FridgeMint Sink Stove TableOak TableMint TableCoral ChairOak ChairMint HighChair WallCupboard CoffeeBar FruitStand JuiceBar PopcornCart KitchenBin Kettle IceCreamFridge PlayStove FridgeSky KitchenWindow")]
    [InlineData(301, "SofaLagoon SofaBerry SofaLeaf ArmchairCoral ArmchairHoney ArmchairLilac TvWood TvMilk RugSun LampHoney PoufBerry SofaBed LowShelf ToyBox Palm FlowerTable StarMat CuddleBall RollingBall")]
    [InlineData(401, "CoatWardrobe BigMirror ShoeBench ShoeChest HatFrog SeaPicture SunPicture")]
    [InlineData(501, "WashingMachine ComputerDesk Bookcase CraftCupboard Globe PlanetLine DeskChair HobbyWindow")]
    [InlineData(601, "BigBedSky BigBedBerry NightstandWood WardrobeSky DressingTable RugHeart ParentsWindow")]
    [InlineData(701, "CotMint CotLilac LittleBed MoonLamp DrawerClown BigBear HopFrog RoomSlide RoomSwing LittleWindow")]
    [InlineData(801, "BedMoon BedRocket NightstandRed WardrobeRocket PedalCar RaceCar FireEngine TrafficLight PaperPlane ShelfPlane RugRoad BoysWindow")]
    [InlineData(901, "Weathercock BirdHouse")]
    [InlineData(1001, "Swing Trampoline BasketHoop SpringPlane SwingSofa TubeSlide Slide BigPool PaddlingPool Sunbed CocktailBed Parasol Barbecue FlowerBed BerryBush AppleTree OldTree GardenBench GardenLamp")]
    [InlineData(900001, "ConsoleGolf ConsoleIsland")]
    public void Everything_keeps_its_number(int first, string names)
    {
        // The names form an unbroken run from the first number: with 101, BathWhite must be 101
        // and BathBerry 102. A thing put in between shifts those after it and fails here, and a
        // renamed or removed one makes Enum.Parse throw. A new thing is only held to its number
        // once it is added to a row.
        Thing[] things = [.. names.Split(' ').Select(static name => Enum.Parse<Thing>(name))];
        Assert.Equal(Enumerable.Range(first, things.Length), things.Select(static thing => (int)thing));
    }

    [Fact]
    public void Each_line_of_the_catalogue_becomes_a_product_that_finds_all_its_forms()
    {
        using GameRun run = new();
        // Looks from the enum's side, since the loop below sees only things that have a row.
        List<string> faults = [.. Enum.GetValues<Thing>().Except(Catalogue.Rows.Select(static row => row.Thing)).Select(static thing => $"{thing} isn't in the catalogue")];
        foreach (CatalogueRow row in Catalogue.Rows)
        {
            ProductSO product = Products.Of(row.Thing);
            // A round trip: the record made from a product must load that same product again, and
            // the name must be the enum's own.
            if (product.ParseProductSE().GetLoadProductSO() != product || product.Name != row.Thing.ToString())
                faults.Add($"{row.Thing}: its records don't find it");
            // A missing form gives null on the left side, which differs from the product and so
            // counts as a fault as well. Both paths must also lead to templates of the right kind.
            if (product.ProductGO?.Model.ProductSO != product || product.ProductUIGO?.Model.ProductSO != product || product.SrcInCloud is null
                || Resources.Template<ProductGO>(product._pathGOShop) is null || Resources.Template<ProductUIGO>(product._pathUIGODecor) is null)
                faults.Add($"{row.Thing} lacks a form");
        }

        Assert.Equal([], faults);
    }
}
