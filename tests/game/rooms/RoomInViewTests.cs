using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>In a wide window the view stops long before the middle of the outer rooms; they ask for their furniture all the same.</summary>
public sealed class RoomInViewTests
{
    /// <param name="rooms">From far away, outer rooms are never nearer than their neighbour.</param>
    [Theory]
    [InlineData(800, 1280, 7, 8)]
    [InlineData(1024, 768, 8.5f, 8)]
    [InlineData(1366, 768, 7, 8)]
    [InlineData(1920, 1080, 4, 8)]
    [InlineData(1920, 1080, 7, 8)]
    [InlineData(2560, 1080, 7, 8)]
    [InlineData(800, 1280, 12, 8)]
    [InlineData(1920, 1080, 12, 6)]
    [InlineData(2560, 1080, 12, 4)]
    [InlineData(2560, 1080, 13.5f, 1)]
    public void Whoever_looks_at_a_room_sees_what_it_lacks_and_it_stays(int width, int height, float zoom, int rooms)
    {
        using GameRun game = new();
        game.Stage.Device.Screen = new Vector2(width, height);
        game.Open("HouseInside");
        game.Run(7);
        int changes = 0;
        PanelsShowController.OnShowPanel += Count;
        List<RoomType> seen = [.. RoomShapes.All.Keys.Where(room =>
        {
            Camera.Main!.Size = zoom;
            Camera.Main.Owner.Place = game.Find($"Middle of {room}").Place; // from where it goes back to its edge
            game.Run(2);
            changes = 0;
            game.Run(2);
            Assert.Equal(0, changes);
            return game.Find<UIPanelBase>($"Furniture {room}").IsShown;
        })];
        PanelsShowController.OnShowPanel -= Count;
        Assert.Equal(rooms, seen.Count);

        void Count(RoomType room) => changes++;
    }
}
