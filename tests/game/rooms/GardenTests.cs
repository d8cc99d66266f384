/*
 * Drags garden things to the lawn or the porch and checks whether they stay at the goal or are
 * back home. Wishes and people are cleared away first, so that the finger alone decides where a
 * piece ends.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

public sealed class GardenTests
{
    private static readonly Vector2 _lawn = HousePlan.ToWorld(8, 15), _porch = HousePlan.ToWorld(12.5f, 0.5f, GardenPlan.RoofHeight);

    /// <summary>
    /// The swing stays though its goal is the lawn, the spring plane because its goal is the porch;
    /// the bird house may go to either.
    /// </summary>
    [Theory]
    [InlineData("Slide", false, true)] // what was bought follows the finger at once
    [InlineData("Swing", false, false)] // what has always been there stays
    [InlineData("SpringPlane", true, false)]
    [InlineData("BirdHouse", true, true)]
    [InlineData("BirdHouse", false, true)]
    public void Only_what_is_made_for_it_stands_on_the_porch(string thing, bool toPorch, bool moves)
    {
        using GameRun game = new();
        game.Open("MainMenu");
        game.Player.Open(FurnishedGarden.Template);
        game.Stage.Find<WishController>()!.Destroy();
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.Owner.Active = false;
        game.Run(0.5f);

        SceneObject piece = game.Stage.FindAll<ProductGO>().Single(product => product.Owner.Name == thing).Owner;
        Vector2 home = piece.Place, goal = toPorch ? _porch : _lawn, from = game.Player.PlaceOf(piece);
        // The finger may hold the piece beside its origin, so it travels the screen distance from
        // home to goal instead of ending on the goal itself.
        Vector2 to = from + Camera.Main!.ToScreen(goal) - Camera.Main.ToScreen(home);
        if (thing == "BirdHouse")
            game.Player.Carry(from, to); // only after the finger has rested on it, as in the house
        else
            game.Player.Hold(from, to);
        game.Player.LetGo(to);
        game.Run(1);

        Assert.Equal(0, Vector2.Distance(moves ? goal : home, piece.Place), 0.5f);
    }
}
