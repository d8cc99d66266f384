using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>A new house has room for all that its rooms ask for.</summary>
public sealed class WishedFurnitureTests
{
    /// <summary>All together, and each other piece that would do as well.</summary>
    [Fact]
    public void Whatever_a_room_asks_for_finds_a_place_there_where_it_is_seen()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(1);
        foreach ((RoomType room, Thing[] looks) in RoomShapes.All)
            foreach (Thing look in looks)
            {
                List<ProductSO> fitting = RoomShapes.Fitting(look);
                Assert.All(fitting, product => Assert.NotEmpty(FreePlaces.Find(product, room)));
                PutUp(fitting[0], FreePlaces.Find(fitting[0], room).First(), room);
            }
    }

    /// <summary>As a finger would that ends there.</summary>
    private static void PutUp(ProductSO product, Vector2 finger, RoomType room)
    {
        ProductGO piece = product.CreateProductGOInstance()!;
        ProductParamSE record = product.ParseProductSE();
        piece.SetSO(product).Init(record);
        piece.Owner.Place = finger - new Vector2(piece.MainSprite!.CalculateRightCenterOffset().X, piece.ProductGridPlacer!.ProductGrid!.Owner.LocalPosition.Y);
        Assert.Contains(GridAreas.Instance!._grids, grid => grid.RoomType == room && piece.ProductGridPlacer.TryForcePlace(grid));
        RoomDecorController.Instance!.AddProductOnScene(record, piece);
    }
}
