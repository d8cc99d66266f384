using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// The sets of furniture, in the order in which the player works towards them. Never list what is one of several colours to
/// choose from: the set would need them all.
/// </summary>
internal static class RoomSets
{
    /// <summary>Pale enough that furniture of any colour stands out before it.</summary>
    private const float Strength = 0.42f;

    // Their numbers are in the players' saved games: none is ever changed or used again.
    public static readonly Asset<RoomSetSO>[] Sets =
    [
        Set(1, RoomType.QXRoom, "boys", "#7cc6e8", Thing.BedMoon, Thing.BedRocket, Thing.NightstandRed, Thing.WardrobeRocket, Thing.RugRoad),
        Set(2, RoomType.Hall, "hall", "#35a7b5", Thing.RugSun, Thing.LampHoney, Thing.ToyBox, Thing.PoufBerry, Thing.Palm),
        Set(3, RoomType.Kitchen, "kitchen", "#8fd6b4", Thing.FridgeMint, Thing.Sink, Thing.Stove, Thing.ChairOak, Thing.HighChair, Thing.WallCupboard),
        Set(4, RoomType.Bathroom, "bathroom", "#7cc6e8", Thing.BathWhite, Thing.ShowerCabin, Thing.Washbasin, Thing.ToothCorner, Thing.Toilet, Thing.TowelRail),
        Set(5, RoomType.BedroomParents, "parents", "#d9527a", Thing.BigBedSky, Thing.NightstandWood, Thing.WardrobeSky, Thing.DressingTable, Thing.RugHeart),
        Set(6, RoomType.YelvaBedroom, "little", "#a78bd4", Thing.CotMint, Thing.LittleBed, Thing.MoonLamp, Thing.DrawerClown, Thing.BigBear),
        Set(7, RoomType.DraffRoom, "hobby", "#f7b845", Thing.WashingMachine, Thing.ComputerDesk, Thing.Bookcase, Thing.CraftCupboard, Thing.Globe),
        Set(8, RoomType.Hallway, "hallway", "#f79a5b", Thing.CoatWardrobe, Thing.BigMirror, Thing.ShoeBench, Thing.ShoeChest),
        Set(9, RoomType.Outdoors, "garden", "#6fb554", Thing.Swing, Thing.BasketHoop, Thing.Sunbed, Thing.Barbecue, Thing.GardenBench),
    ];

    public static readonly Asset<RoomSetSequenceSO> Sequence = new("RoomSets/Sequence", static () => new RoomSetSequenceSO { _roomSetSOs = [.. Values] });

    public static Resource[] All => [.. Sets, Sequence];

    public static IEnumerable<RoomSetSO> Values => Sets.Select(static set => set.Value);

    public static bool Have(Thing thing) => Values.Any(set => set.Products.Contains(Products.Of(thing)));

    /// <summary>The first one of a room.</summary>
    public static RoomSetSO Of(RoomType room) => Values.First(set => set.RoomType == room);

    /// <summary>The rooms of a scene. Each is named like its type: saved games know it by that.</summary>
    public static SceneObject Rooms(params RoomType[] rooms)
    {
        SceneObject all = new("Rooms") { Components = { new RoomSetsController { _roomSetSequenceSO = Sequence } } };
        foreach (RoomType room in rooms)
        {
            RoomSetController sets = new() { _roomType = room, _roomSetSOs = [.. Values.Where(set => set.RoomType == room)] };
            SceneObject made = new(room.ToString()) { Components = { new RoomObject { _unlockedDefault = room != RoomType.QXRoom }, sets } };
            if (room == RoomType.QXRoom)
                ClosedRoom.Close(made);
            all.Children.Add(made);
        }

        return all;
    }

    private static Asset<RoomSetSO> Set(int id, RoomType room, string picture, string color, params Thing[] things) => new($"RoomSets/{id}", () => new RoomSetSO
    {
        name = $"{room}{id}",
        PackImageSprite = Pictures.Get($"set-{picture}"),
        _indexIdSO = id,
        _indexOfSetPriority = id,
        _roomType = room,
        _roomSetUIGO = new Template<RoomSetUIGO>($"RoomSets/{id}/Button", () => SetButtons.Make(picture)),
        _productSOs = [.. things.Select(static thing => Products.Of(thing).Value)],
        _color = Color.Mix(Color.White, Color.Hex(color), Strength),
        _shoppingMissionSOs = room == RoomType.QXRoom ? [MoonBed.Mission] : [],
        _missionSOs = [.. FirstChoices.All.Where(_ => room == RoomType.Hall).Select(static mission => mission.Value)],
        _tilemaps = PaintedWalls.FirstLook(room),
    });
}
