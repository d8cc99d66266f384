/*
 * Puts two decorations one after the other into the same place and records the events, to check
 * that the newcomer drives out the old one and in which order this is told.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>Decorations and the places that hold them.</summary>
public sealed class DecorTests
{
    [Fact]
    public void A_new_decoration_takes_the_place_of_the_old_one()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        DecorPlace place = new();
        DecorItemGameObject old = new(), young = new();
        List<string> told = [];
        place.OnDecorDeleted += _ => told.Add("place loses one");
        place.OnDecorationPlacingFullyCompleted += (_, item, _) => told.Add($"{item.Owner.Name} has arrived");
        old.OnDeleted += _ => told.Add("old is gone");
        foreach ((string name, Component part, float x) in new (string, Component, float)[] { ("Place", place, 3), ("Old", old, 0), ("Young", young, 0) })
            game.Stage.Scene.Children.Add(new SceneObject(name, x) { Components = { part } });
        place.ShowHelper(show: true, immediate: true); // it has no marker

        place.PlaceDecoration(old, immediate: true);
        place.PlaceDecoration(old, immediate: true); // put down again, it stays
        place.PlaceDecoration(young, immediate: false);
        // Halfway the old one is gone and the place already holds the young one, though it arrives
        // only during the next run.
        game.Run(0.5f);
        Assert.True(old.IsDestroyed);
        Assert.Same(young, place.DecorItemGameObject);
        game.Run(0.6f);

        Assert.Equal(new Vector2(3, 0), young.Owner.Place);
        // Putting the same piece down twice tells of two arrivals but of no loss. The old one
        // reports its end before the place does, and the young one comes last.
        Assert.Equal(["Old has arrived", "Old has arrived", "old is gone", "place loses one", "Young has arrived"], told);
    }
}
