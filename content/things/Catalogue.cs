/*
 * Lists the furniture as rows and finds a row by its thing. A row's footing, type and room decide
 * where the piece can go: one hung with On gets the wall layer and just the wall it names, a
 * carpet such as StarMat the floor layer, and the rest the object layer. Rooms without a surface
 * of their own, such as DraffRoom, fall back to the bedroom surface. A row without a last value is
 * for virtual coins, so a price of 0 alone doesn't make a piece unlocked by default; that has to
 * be written out, as for the sofas in three colours.
 */
using static Leaflock.Content.Footing;
using static Leaflock.Game.FurnitureType;
using static Leaflock.Game.RoomGridType;
using static Leaflock.Game.UsableType;
using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>
/// All furniture there is, a line for each piece. Only this table names it: what stands in a room, its icon, what the shop
/// shows and what people think of are made from its line when first asked for.
/// </summary>
public static class Catalogue
{
    // The number of cells runs along its wall and into the room; prices are coins, and what stands there from the start costs none.
    public static readonly CatalogueRow[] Rows =
    [
        // Bathroom
        new(Thing.BathWhite,      RoomType.Bathroom,       Left(4, 2),              Bath,       0),
        new(Thing.BathBerry,      RoomType.Bathroom,       Left(4, 2),              Bath,       40),
        new(Thing.ShowerCabin,    RoomType.Bathroom,       Right(2, 2),             Shower,     0),
        new(Thing.Washbasin,      RoomType.Bathroom,       Left(2, 1),              Washbasin,  0),
        new(Thing.ToothCorner,    RoomType.Bathroom,       Left(1, 1),              Washbasin,  12),
        new(Thing.Toilet,         RoomType.Bathroom,       Right(1, 2),             Toilet,     0),
        new(Thing.TowelRail,      RoomType.Bathroom,       On(WallBathroomLeft, 1), Towel,      0),
        new(Thing.StepMirror,     RoomType.Bathroom,       On(WallBathroomLeft, 1), Mirror,     10),
        new(Thing.BathBin,        RoomType.Bathroom,       Left(1, 1),              Decor,      6),
        new(Thing.BathDuck,       RoomType.Bathroom,       Left(1, 1),              Toy,        5),
        new(Thing.BathPlant,      RoomType.Bathroom,       Left(1, 1),              Plant,      8),

        // Kitchen
        new(Thing.FridgeMint,     RoomType.Kitchen,        Right(2, 2),             Fridge,     0),
        new(Thing.Sink,           RoomType.Kitchen,        Right(3, 2),             Sink,       0),
        new(Thing.Stove,          RoomType.Kitchen,        Right(2, 2),             Stove,      0),
        new(Thing.TableOak,       RoomType.Kitchen,        Right(3, 2),             Table,      0, UnlockedByDefault),
        new(Thing.TableMint,      RoomType.Kitchen,        Right(3, 2),             Table,      0, UnlockedByDefault),
        new(Thing.TableCoral,     RoomType.Kitchen,        Right(3, 2),             Table,      0, UnlockedByDefault),
        new(Thing.ChairOak,       RoomType.Kitchen,        Right(1, 1),             Chair,      0),
        new(Thing.ChairMint,      RoomType.Kitchen,        Right(1, 1),             Chair,      6),
        new(Thing.HighChair,      RoomType.Kitchen,        Right(1, 1),             Chair,      12),
        new(Thing.WallCupboard,   RoomType.Kitchen,        On(WallKitchen, 2),      Cupboard,   14),
        new(Thing.CoffeeBar,      RoomType.Kitchen,        Right(2, 1),             Cupboard,   20),
        new(Thing.FruitStand,     RoomType.Kitchen,        Right(1, 1),             Table,      10),
        new(Thing.JuiceBar,       RoomType.Kitchen,        Left(2, 1),              Table,      15),
        new(Thing.PopcornCart,    RoomType.Kitchen,        Right(1, 1),             Table,      18),
        new(Thing.KitchenBin,     RoomType.Kitchen,        Right(1, 1),             Decor,      6),
        new(Thing.Kettle,         RoomType.Kitchen,        Right(1, 1),             Toy,        8),
        new(Thing.IceCreamFridge, RoomType.Kitchen,        Right(1, 1),             Fridge,     24),
        new(Thing.PlayStove,      RoomType.Kitchen,        Right(1, 1),             Stove,      16),
        new(Thing.FridgeSky,      RoomType.Kitchen,        Right(2, 2),             Fridge,     35),
        new(Thing.KitchenWindow,  RoomType.Kitchen,        On(WallKitchen, 2),      Window,     0),

        // Living room
        new(Thing.SofaLagoon,     RoomType.Hall,           Right(4, 2),             Sofa,       0, UnlockedByDefault),
        new(Thing.SofaBerry,      RoomType.Hall,           Right(4, 2),             Sofa,       0, UnlockedByDefault),
        new(Thing.SofaLeaf,       RoomType.Hall,           Right(4, 2),             Sofa,       0, UnlockedByDefault),
        new(Thing.ArmchairCoral,  RoomType.Hall,           Right(2, 2),             Armchair,   0, UnlockedByDefault),
        new(Thing.ArmchairHoney,  RoomType.Hall,           Right(2, 2),             Armchair,   0, UnlockedByDefault),
        new(Thing.ArmchairLilac,  RoomType.Hall,           Right(2, 2),             Armchair,   0, UnlockedByDefault),
        new(Thing.TvWood,         RoomType.Hall,           Left(3, 1),              TV,         0, UnlockedByDefault),
        new(Thing.TvMilk,         RoomType.Hall,           Left(3, 1),              TV,         0, UnlockedByDefault),
        new(Thing.RugSun,         RoomType.Hall,           Right(4, 3),             Carpet,     0),
        new(Thing.LampHoney,      RoomType.Hall,           Right(1, 1),             Lamp,       0),
        new(Thing.PoufBerry,      RoomType.Hall,           Right(1, 1),             Armchair,   8),
        new(Thing.SofaBed,        RoomType.Hall,           Right(4, 2),             Sofa,       40),
        new(Thing.LowShelf,       RoomType.Hall,           Left(2, 1),              Bookcase,   16),
        new(Thing.ToyBox,         RoomType.Hall,           Right(2, 1),             Toy,        0),
        new(Thing.Palm,           RoomType.Hall,           Right(1, 1),             Plant,      8),
        new(Thing.FlowerTable,    RoomType.Hall,           Right(2, 1),             Plant,      18),
        new(Thing.StarMat,        RoomType.Hall,           Right(2, 2),             Carpet,     10),
        new(Thing.CuddleBall,     RoomType.Hall,           Right(1, 1),             Toy,        6),
        new(Thing.RollingBall,    RoomType.Hall,           Right(1, 1),             Toy,        6),

        // Hallway
        new(Thing.CoatWardrobe,   RoomType.Hallway,        Right(3, 1),             FurnitureType.Wardrobe, 0),
        new(Thing.BigMirror,      RoomType.Hallway,        Right(1, 1),             Mirror,     0),
        new(Thing.ShoeBench,      RoomType.Hallway,        Right(2, 1),             Chair,      10),
        new(Thing.ShoeChest,      RoomType.Hallway,        Right(2, 1),             Nightstand, 14),
        new(Thing.HatFrog,        RoomType.Hallway,        Right(1, 1),             Decor,      5),
        new(Thing.SeaPicture,     RoomType.Hallway,        On(WallRoomInner, 2),    Picture,    6),

        // Hobby room
        new(Thing.WashingMachine, RoomType.DraffRoom,      Right(2, 2),             Decor,      0),
        new(Thing.ComputerDesk,   RoomType.DraffRoom,      Right(3, 2),             Table,      30),
        new(Thing.Bookcase,       RoomType.DraffRoom,      Right(2, 1),             Bookcase,   0),
        new(Thing.CraftCupboard,  RoomType.DraffRoom,      Right(2, 1), FurnitureType.Wardrobe, 18),
        new(Thing.Globe,          RoomType.DraffRoom,      Right(1, 1),             Toy,        10),
        new(Thing.PlanetLine,     RoomType.DraffRoom,      On(WallRoomInner, 2),    Decor,      16),
        new(Thing.DeskChair,      RoomType.DraffRoom,      Right(1, 1),             Chair,      8),
        new(Thing.HobbyWindow,    RoomType.DraffRoom,      On(WallRoomInner, 2),    Window,     0),

        // The parents' room
        new(Thing.BigBedSky,      RoomType.BedroomParents, Left(4, 4),              Bed,        0),
        new(Thing.BigBedBerry,    RoomType.BedroomParents, Left(4, 4),              Bed,        45),
        new(Thing.NightstandWood, RoomType.BedroomParents, Left(1, 1),              Nightstand, 0),
        new(Thing.WardrobeSky,    RoomType.BedroomParents, Left(3, 1),             FurnitureType.Wardrobe, 24),
        new(Thing.DressingTable,  RoomType.BedroomParents, Left(2, 1),              Mirror,     22),
        new(Thing.RugHeart,       RoomType.BedroomParents, Left(4, 3),              Carpet,     12),
        new(Thing.SunPicture,     RoomType.BedroomParents, On(WallRoomOuter, 2),    Picture,    6),
        new(Thing.ParentsWindow,  RoomType.BedroomParents, On(WallRoomOuter, 2),    Window,     0),

        // The little ones' room
        new(Thing.CotMint,        RoomType.YelvaBedroom,   Left(2, 3),              Bed,        0),
        new(Thing.CotLilac,       RoomType.YelvaBedroom,   Left(2, 3),              Bed,        25),
        new(Thing.LittleBed,      RoomType.YelvaBedroom,   Left(2, 3),              Bed,        20),
        new(Thing.MoonLamp,       RoomType.YelvaBedroom,   Left(1, 1),              Lamp,       8),
        new(Thing.DrawerClown,    RoomType.YelvaBedroom,   Left(2, 1),              Nightstand, 12),
        new(Thing.BigBear,        RoomType.YelvaBedroom,   Left(2, 2),              Toy,        24),
        new(Thing.HopFrog,        RoomType.YelvaBedroom,   Left(1, 1),              Toy,        5),
        new(Thing.RoomSlide,      RoomType.YelvaBedroom,   Left(3, 2),              Toy,        28),
        new(Thing.RoomSwing,      RoomType.YelvaBedroom,   Left(2, 2),              Toy,        26),
        new(Thing.LittleWindow,   RoomType.YelvaBedroom,   On(WallRoomOuter, 2),    Window,     0),

        // The boys' room
        new(Thing.BedMoon,        RoomType.QXRoom,         Right(2, 4),             Bed,        10),
        new(Thing.BedRocket,      RoomType.QXRoom,         Right(2, 4),             Bed,        10),
        new(Thing.NightstandRed,  RoomType.QXRoom,         Right(1, 1),             Nightstand, 8),
        new(Thing.WardrobeRocket, RoomType.QXRoom,         Right(3, 1),             FurnitureType.Wardrobe, 18),
        new(Thing.PedalCar,       RoomType.QXRoom,         Right(2, 2),             Toy,        30),
        new(Thing.RaceCar,        RoomType.QXRoom,         Right(1, 1),             Toy,        8),
        new(Thing.FireEngine,     RoomType.QXRoom,         Right(1, 1),             Toy,        6),
        new(Thing.TrafficLight,   RoomType.QXRoom,         Right(1, 1),             Toy,        10),
        new(Thing.PaperPlane,     RoomType.QXRoom,         Right(1, 1),             Toy,        10),
        new(Thing.ShelfPlane,     RoomType.QXRoom,         Right(1, 1),             Toy,        8),
        new(Thing.RugRoad,        RoomType.QXRoom,         Right(4, 3),             Carpet,     10),
        new(Thing.BoysWindow,     RoomType.QXRoom,         On(WallQX, 2),           Window,     0),

        // Roof
        new(Thing.Weathercock,    RoomType.Roof,           Right(1, 1),             Decor,      12),
        new(Thing.BirdHouse,      RoomType.Roof,           Right(1, 1),             Decor,      8),

        // Garden
        new(Thing.Swing,          RoomType.Outdoors,       Right(3, 2),             Toy,        0),
        new(Thing.Trampoline,     RoomType.Outdoors,       Right(4, 4),             Toy,        45),
        new(Thing.BasketHoop,     RoomType.Outdoors,       Right(2, 1),             Toy,        20),
        new(Thing.SpringPlane,    RoomType.Outdoors,       Right(2, 1),             Toy,        18),
        new(Thing.SwingSofa,      RoomType.Outdoors,       Right(4, 2),             Sofa,       38),
        new(Thing.TubeSlide,      RoomType.Outdoors,       Right(4, 2),             Toy,        50),
        new(Thing.Slide,          RoomType.Outdoors,       Right(4, 2),             Toy,        30),
        new(Thing.BigPool,        RoomType.Outdoors,       Right(8, 6),             Decor,      0),
        new(Thing.PaddlingPool,   RoomType.Outdoors,       Right(4, 4),             Decor,      48),
        new(Thing.Sunbed,         RoomType.Outdoors,       Right(2, 4),             Bed,        16),
        new(Thing.CocktailBed,    RoomType.Outdoors,       Right(2, 4),             Bed,        20),
        new(Thing.Parasol,        RoomType.Outdoors,       Right(1, 1),             Decor,      12),
        new(Thing.Barbecue,       RoomType.Outdoors,       Right(2, 1),             Stove,      26),
        new(Thing.FlowerBed,      RoomType.Outdoors,       Right(3, 1),             Plant,      0),
        new(Thing.BerryBush,      RoomType.Outdoors,       Right(2, 1),             Plant,      0),
        new(Thing.AppleTree,      RoomType.Outdoors,       Right(2, 2),             Plant,      0),
        new(Thing.OldTree,        RoomType.Outdoors,       Right(2, 2),             Plant,      0),
        new(Thing.GardenBench,    RoomType.Outdoors,       Right(3, 1),             Chair,      14),
        new(Thing.GardenLamp,     RoomType.Outdoors,       Right(1, 1),             Lamp,       8),

        // Game consoles
        new(Thing.ConsoleGolf,    RoomType.Hall,           Right(2, 1),             TV,         0),
        new(Thing.ConsoleIsland,  RoomType.Hall,           Right(2, 1),             TV,         0),
    ];

    /// <summary>
    /// Has to stay below the rows: static fields are set in the order they are written, and above
    /// them it would be built from null. Two rows with the same thing make ToDictionary throw while
    /// the class is being initialised, so one doubled line stops all use of the catalogue and not
    /// just that piece. The index is built once; a row replaced in the array later would not be
    /// found through it.
    /// </summary>
    private static readonly Dictionary<Thing, CatalogueRow> _byThing = Rows.ToDictionary(static row => row.Thing);

    /// <summary>
    /// Looks the row up in the index without searching the table: Thing.Palm gives the row with
    /// price 8 and type Plant. A thing without a row throws KeyNotFoundException, so a new value of
    /// Thing needs its line in the table before anything asks for it here.
    /// </summary>
    public static CatalogueRow Of(Thing thing) => _byThing[thing];
}
