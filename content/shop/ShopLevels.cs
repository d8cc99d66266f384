/*
 * Turns the catalogue into the levels of the shop, one template for each department of ShopPlan.
 * Arrange deals the goods out to the platforms; Build makes shelves, view and border from that and
 * fills the rest of both rows with decoration. Config tells which level belongs to a room, and
 * PicturesOfNext yields the drawings for the level to come. All and Config take their paths from
 * PathOf, which keeps them in step.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What stands in the shop, a row for each room: everything of that room that has a price.</summary>
internal static class ShopLevels
{
    private const string FirstRoom = nameof(RoomType.Hall);
    private const float ViewSize = 6.4f;

    /// <summary>In the middle of the first view, on either side of the aisle.</summary>
    private const int FirstSeen = 2;

    public static IEnumerable<Resource> All => ShopPlan.Departments.Select(static room => new Template<SupermarketLevel>(PathOf(room.Shop.ToString()), () => Build(room.Sells)));

    /// <summary>
    /// Holds two entries beyond the departments: None leads to the hall, and the roof to the
    /// outdoor shop, which sells its goods too.
    /// </summary>
    public static SupermarketLevelsConfig Config => new()
    {
        Configs =
        [
            .. ShopPlan.Departments.Select(static room => Entry(room.Shop, room.Shop.ToString())),
            Entry(RoomType.None, FirstRoom), Entry(RoomType.Roof, nameof(RoomType.Outdoors)),
        ],
    };

    /// <summary>Asked anew at each opening: of the room to which the player is on the way.</summary>
    public static IEnumerable<Picture> PicturesOfNext()
    {
        // This is an iterator, so the setting is read when the sequence is enumerated and not when
        // ShopVisit hands it to the factory.
        RoomType next = (RoomType)Prefs.GetInt(SupermarketLevelFactory.KeyForLoadSupermarketType);
        // Roof finds Outdoors through Sells. Without a match FirstOrDefault gives a tuple whose
        // Sells is null, and the first department steps in.
        RoomType[] sells = ShopPlan.Departments.FirstOrDefault(room => room.Shop == next || room.Sells.Contains(next)).Sells ?? ShopPlan.Departments[0].Sells;
        foreach (CatalogueRow row in ShopPlan.GoodsOf(sells))
            yield return Pictures.Get(row.Art)!;
        foreach (string art in ShopPlan.Plants.Append(ShopPlan.BackRow[0].Art))
            yield return Pictures.Get(art)!;
    }

    /// <summary>Tall things stand in the back row, and in each row the cheapest is seen first.</summary>
    public static IEnumerable<(CatalogueRow Row, PlanPiece Platform)> Arrange(params RoomType[] rooms)
    {
        CatalogueRow[] goods = [.. ShopPlan.GoodsOf(rooms).OrderByDescending(ProductPictures.HeightOnPlatform)];
        // Rounds down, so the front row takes the odd piece: 7 goods give 3 behind and 4 in front.
        // ShopPlan sizes its rows by that larger half.
        int behind = goods.Length / 2;
        return [.. Fill(goods[..behind], ShopPlan.BackRow), .. Fill(goods[behind..], ShopPlan.FrontRow)];
    }

    private static IEnumerable<(CatalogueRow Row, PlanPiece Platform)> Fill(CatalogueRow[] goods, PlanPiece[] platforms)
    {
        // The cheapest piece gets the platform at this index and dearer ones move outwards: 5
        // goods give 2, then platforms 2, 1, 3, 0, 4. With 3 goods it is 1, the centre of the
        // short row.
        int middle = Math.Min(FirstSeen, (goods.Length - 1) / 2);
        return goods.OrderBy(static row => row.Price).Zip(platforms[..goods.Length].OrderBy(platform => Math.Abs(Array.IndexOf(platforms, platform) - middle)));
    }

    private static SceneObject Build(RoomType[] sells)
    {
        (CatalogueRow Row, PlanPiece Platform)[] goods = [.. Arrange(sells)];

        // A short row is seen whole.
        Vector2 first = HousePlan.ToWorld(Math.Min(ShopPlan.FirstView, 4 + EndOf(goods, isBack: false) / 2), ShopPlan.AisleMiddle);
        // Stands at the place worked out above: a front row that ends at 14.5 gives 4 + 14.5 / 2 =
        // 11.25, while one that ends at 18.75 is held at 12.
        CamParam view = new() { _ortoSize = ViewSize };
        Sprite border = new() { Enabled = false };
        SceneObject level = new("Goods")
        {
            Components = { new SupermarketLevel { Border = border, InitCamParam = view }, new HintEffectControllerABTest(), new ShelfHand() },
            Children = { new("View", first.X, first.Y) { Components = { view } }, Border(border, goods.Select(static one => one.Platform.Pivot)) },
        };
        foreach ((CatalogueRow row, PlanPiece platform) in goods)
            level.Children.Add(ShopShelf.Build(row, platform));
        string[] sold = [.. goods.Select(static one => one.Row.Art)];
        // Decoration starts where the goods of that row end. After needs the list of sold drawings
        // to swap a plant that is for sale here.
        foreach (bool isBack in new[] { true, false })
            foreach (PlanPiece piece in ShopPlan.After(EndOf(goods, isBack), isBack, sold))
                level.Children.Add(HouseInside.Piece(piece));
        return level;
    }

    /// <summary>
    /// Max throws on an empty row, so a department needs at least two goods, one for each row.
    /// </summary>
    private static float EndOf((CatalogueRow, PlanPiece Platform)[] goods, bool isBack) =>
        goods.Where(one => ShopPlan.BackRow.Contains(one.Platform) == isBack).Max(static one => one.Platform.X + one.Platform.Wide);

    /// <summary>Lets every shelf come to the middle of the view.</summary>
    private static SceneObject Border(Sprite border, IEnumerable<Vector2> shelves)
    {
        // The smallest box around the pivots of the platforms; its size, not its corners, goes to
        // BorderRoundView.
        Vector2 min = shelves.Aggregate(Vector2.Min), max = shelves.Aggregate(Vector2.Max), middle = (min + max) / 2;
        return new SceneObject("Border", middle.X, middle.Y) { Components = { border, new BorderRoundView { _border = border, _middles = max - min } } };
    }

    private static SupermarketLevelConfig Entry(RoomType room, string level) => new() { RoomType = room, PrefabPath = PathOf(level) };

    private static string PathOf(string room) => $"Shop/{room}";
}
