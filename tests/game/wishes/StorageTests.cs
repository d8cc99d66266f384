using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Doors, drawers and lamps of the bedrooms.</summary>
public sealed class StorageTests : IDisposable
{
    private readonly GameRun _game = new();

    public StorageTests() => _game.Open("MainMenu");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_door_shows_its_positions_one_after_the_other_and_can_be_thrown_shut()
    {
        CommodeDoorAnimation door = Door();
        List<string> seen = [Shown(door)];
        Assert.Equal(0.6f, door.StartAnimation(true), 0.001f);
        Watch();
        Assert.True(door.IsOpen);
        door.StartAnimation(false);
        Watch();
        Assert.False(door.IsOpen);
        Assert.Equal(["0", "0", "1", "2", "2", "1", "0"], seen);

        door.StartAnimation(true);
        _game.Run(0.3f);
        door.BreakAnimation();
        _game.Run(1);
        Assert.Equal("0", Shown(door));

        void Watch()
        {
            for (int i = 0; i < 3; i++)
            {
                _game.Run(0.1f);
                seen.Add(Shown(door));
                _game.Run(0.1f);
            }

            _game.Run(0.1f);
        }
    }

    private static string Shown(CommodeDoorAnimation door) =>
        string.Concat(door._animatedElenets.Where(static element => element.go.Active).Select(static element => element.go.Name));

    private CommodeDoorAnimation Door()
    {
        SceneObject thing = new("Wardrobe");
        CommodeDoorAnimation door = new()
        {
            _animatedElenets = [.. Enumerable.Range(0, 3).Select(i =>
            {
                SceneObject frame = new($"{i}");
                thing.Children.Add(frame);
                return new CommodeDoorAnimation.AnimatedElement { go = frame, animTime = 0.2f };
            })],
        };
        thing.Add(door);
        _game.Stage.Scene.Children.Add(thing);
        _game.Run(0.1f);
        return door;
    }
}
