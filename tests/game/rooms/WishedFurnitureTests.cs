using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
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
        Variant.Choose(ConfigKey.AB_console, "1"); // furnished rooms would bring some, wherever there is space
        game.Open("HouseInside");
        game.Run(1);
        List<ProductGO> pieces = [];
        foreach ((RoomType room, Thing[] looks) in RoomShapes.All)
            foreach (Thing look in looks)
            {
                List<ProductSO> fitting = RoomShapes.Fitting(look);
                Assert.All(fitting, product => Assert.NotEmpty(FreePlaces.Find(product, room)));
                pieces.Add(PutUp(fitting[0], FreePlaces.Find(fitting[0], room).First(), room));
                game.Run(0.1f); // until its circle is known
            }

        // Whoever is let go over one of them doesn't begin with its neighbour, and everybody gets through the doors.
        foreach (ProductGO piece in pieces.Where(static piece => !piece.Hangs))
        {
            string[] near = [.. WishDragController.Instance!.WishDragZones.Where(other => piece.WishDragZones.Any(own => own != other && Vector2.Distance(own.Owner.Place, other.Owner.Place) < 0.8f)).Select(static other => other.Owner.Parent!.Name)];
            Assert.True(near.Length == 0, $"{piece.Owner.Name} is too near to {string.Join(", ", near)}");
            Assert.DoesNotContain(piece.ProductGridPlacer!.ProductGrid!.Points, static point => GridAreas.Instance!._doorways.Exists(way => Vector2.Distance(way, point.Place) < 0.1f));
        }
    }

    /// <summary>As a finger would that ends there.</summary>
    private static ProductGO PutUp(ProductSO product, Vector2 finger, RoomType room)
    {
        ProductGO piece = product.CreateProductGOInstance()!;
        ProductParamSE record = product.ParseProductSE();
        piece.SetSO(product).Init(record);
        piece.Owner.Place = finger - new Vector2(piece.MainSprite!.CalculateRightCenterOffset().X, piece.ProductGridPlacer!.ProductGrid!.Owner.LocalPosition.Y);
        Assert.Contains(GridAreas.Instance!._grids, grid => grid.RoomType == room && piece.ProductGridPlacer.TryForcePlace(grid));
        RoomDecorController.Instance!.AddProductOnScene(record, piece);
        return piece;
    }
}
