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
    [InlineData(1920, 1080, 12, 4)]
    [InlineData(2560, 1080, 13.5f, 1)]
    public void Whoever_pushes_the_view_to_a_room_sees_what_it_lacks_and_it_stays(int width, int height, float zoom, int rooms)
    {
        using GameRun game = new();
        game.Stage.Device.Screen = new Vector2(width, height);
        game.Open("HouseInside");
        game.Run(7);
        LocPersonsHolder.GetAll().ToList().ForEach(static person => person.Owner.Active = false); // the finger is to get hold of the house
        Camera.Main!.Size = zoom;
        int changes = 0;
        PanelsShowController.OnShowPanel += Count;
        List<RoomType> seen = [.. RoomShapes.All.Keys.Where(room =>
        {
            Push(game, game.Find($"Middle of {room}").Place);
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

    /// <summary>Until it is in the middle, or the view goes no farther.</summary>
    private static void Push(GameRun game, Vector2 place)
    {
        Vector2 middle = game.Stage.Device.Screen / 2, most = middle * 0.6f;
        for (int i = 0; i < 12; i++)
        {
            Vector2 way = Vector2.Clamp(middle - Camera.Main!.ToScreen(place), -most, most);
            game.Drag(middle - way / 2, middle + way / 2, 0.6f);
        }
    }
}
