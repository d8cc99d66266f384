/*
 * Gives each piece of furniture a fixed number and a name, and code elsewhere relies on both.
 * ThingUses looks up what can be done with a piece by its enum value, so the large gaps between
 * the hundreds do no harm. The name is data too: ThingMaker calls the root object of a piece by
 * it, and ToArt turns it into the form used for drawings, so renaming a member changes both
 * results even though its number stays. No member is 0, so a default value stands for no piece of
 * furniture.
 */
namespace Leaflock.Content;

/// <summary>
/// Every piece of furniture by its name. The numbers are in the players' saved games: none is ever changed or used again.
/// A room's begin with its own hundred.
/// </summary>
public enum Thing
{
    // Bathroom
    BathWhite = 101,
    BathBerry = 102,
    ShowerCabin = 103,
    Washbasin = 104,
    ToothCorner = 105,
    Toilet = 106,
    TowelRail = 107,
    StepMirror = 108,
    BathBin = 109,
    BathDuck = 110,
    BathPlant = 111,

    // Kitchen
    FridgeMint = 201,
    Sink = 202,
    Stove = 203,
    TableOak = 204,
    TableMint = 205,
    TableCoral = 206,
    ChairOak = 207,
    ChairMint = 208,
    HighChair = 209,
    WallCupboard = 210,
    CoffeeBar = 211,
    FruitStand = 212,
    JuiceBar = 213,
    PopcornCart = 214,
    KitchenBin = 215,
    Kettle = 216,
    IceCreamFridge = 217,
    PlayStove = 218,
    FridgeSky = 219,
    KitchenWindow = 220,

    // Living room
    SofaLagoon = 301,
    SofaBerry = 302,
    SofaLeaf = 303,
    ArmchairCoral = 304,
    ArmchairHoney = 305,
    ArmchairLilac = 306,
    TvWood = 307,
    /// <summary>
    /// Shares one ThingUse with TvWood in Televisions, so both are set up by the same method, and a
    /// change there reaches both.
    /// </summary>
    TvMilk = 308,
    RugSun = 309,
    LampHoney = 310,
    PoufBerry = 311,
    SofaBed = 312,
    LowShelf = 313,
    ToyBox = 314,
    Palm = 315,
    FlowerTable = 316,
    StarMat = 317,
    CuddleBall = 318,
    RollingBall = 319,

    // Hallway
    CoatWardrobe = 401,
    BigMirror = 402,
    ShoeBench = 403,
    ShoeChest = 404,
    HatFrog = 405,
    SeaPicture = 406,
    SunPicture = 407,

    // Hobby room
    WashingMachine = 501,
    ComputerDesk = 502,
    Bookcase = 503,
    CraftCupboard = 504,
    Globe = 505,
    PlanetLine = 506,
    DeskChair = 507,
    HobbyWindow = 508,

    // The parents' room
    BigBedSky = 601,
    BigBedBerry = 602,
    NightstandWood = 603,
    WardrobeSky = 604,
    DressingTable = 605,
    RugHeart = 606,
    ParentsWindow = 607,

    // The little ones' room
    CotMint = 701,
    CotLilac = 702,
    LittleBed = 703,
    MoonLamp = 704,
    DrawerClown = 705,
    BigBear = 706,
    HopFrog = 707,
    RoomSlide = 708,
    RoomSwing = 709,
    LittleWindow = 710,

    // The boys' room
    BedMoon = 801,
    BedRocket = 802,
    NightstandRed = 803,
    WardrobeRocket = 804,
    PedalCar = 805,
    RaceCar = 806,
    FireEngine = 807,
    TrafficLight = 808,
    PaperPlane = 809,
    ShelfPlane = 810,
    RugRoad = 811,
    BoysWindow = 812,

    // Roof
    Weathercock = 901,
    BirdHouse = 902,

    // Garden
    Swing = 1001,
    Trampoline = 1002,
    BasketHoop = 1003,
    SpringPlane = 1004,
    SwingSofa = 1005,
    TubeSlide = 1006,
    Slide = 1007,
    BigPool = 1008,
    PaddlingPool = 1009,
    Sunbed = 1010,
    CocktailBed = 1011,
    Parasol = 1012,
    Barbecue = 1013,
    FlowerBed = 1014,
    BerryBush = 1015,
    AppleTree = 1016,
    OldTree = 1017,
    GardenBench = 1018,
    GardenLamp = 1019,

    // Game consoles
    ConsoleGolf = 900001,
    ConsoleIsland = 900002,
}

/// <summary>
/// Walks through the member's name letter by letter. A capital becomes small and gets a hyphen
/// before it, except at the very start: TvWood gives "t", "v", "-w", "ood", so "tv-wood". Each
/// capital counts by itself, so a name with TV in it would give "t-v". A value without a member
/// prints as its number and passes through unchanged.
/// </summary>
public static class ThingExtensions
{
    /// <summary>"SofaLagoon" is drawn in "sofa-lagoon".</summary>
    public static string ToArt(this Thing thing) =>
        string.Concat(thing.ToString().Select(static (letter, at) => char.IsUpper(letter) ? (at > 0 ? "-" : "") + char.ToLowerInvariant(letter) : letter.ToString()));
}
