/*
 * Checks how people get from one place to another: by finding a way over the house floor, or in a
 * straight line within a given time. Handlers are attached before a move starts, then the game
 * runs and the tests compare events, place and animation input. The main menu has no floor, which
 * serves both the walk that cannot begin and the straight moves; the other tests use the house.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Characters;

public sealed class WalkTests
{
    [Theory]
    [InlineData(CharacterType.Mama, 10.5f, 7)] // into the kitchen, round the low wall
    [InlineData(CharacterType.Papa, 2.5f, 16)] // the bathroom
    [InlineData(CharacterType.Tavi, 36, 7)] // through the hallway into the hobby room
    [InlineData(CharacterType.Oskolan, 5, 31)] // the little ones' room
    public void Everybody_walks_round_walls_and_furniture(CharacterType who, float x, float y)
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(0.2f);
        LocationPerson person = LocPersonsHolder.Get(who)!;
        person.Busy = true; // or a wish might send it elsewhere
        CharacterMovement movement = person.Character.CharacterMovement;
        int arrivals = 0, lost = 0;
        movement.OnMovementCompleted += () => arrivals++;
        movement.MoveToBySpeedByNavmesh(HousePlan.ToWorld(x, y));
        // The condition doubles as a probe: each time it is asked, it counts a place more than
        // 0.05 away from the floor. A walk through a wall or a table therefore shows up in lost
        // even if it arrives.
        game.Until(() =>
        {
            lost += game.Stage.Floor.Nearest(person.Owner.Place, 0.05f, out _) ? 0 : 1;
            return !movement.IsWalking;
        }, 60);

        // Exactly one arrival, and never off the floor.
        Assert.Equal((1, 0), (arrivals, lost));
        Assert.True(Vector2.Distance(HousePlan.ToWorld(x, y), person.Owner.Place) < 0.05f);
    }

    [Fact]
    public void A_walk_that_cannot_begin_leaves_nobody_waiting()
    {
        using GameRun game = new();
        game.Open("MainMenu"); // no floor here
        CharacterMovement movement = People.Mama.Spawn().Character.CharacterMovement;
        int stops = 0;
        movement.OnMovementStopped += () => stops++;
        movement.MoveToBySpeedByNavmesh(new Vector2(3, 0));

        // No frame has run since the call, so the stop must be reported from within it; whoever
        // waits for the event would otherwise wait forever.
        Assert.Equal((false, 1), (movement.IsWalking, stops));
    }

    [Fact]
    public void A_stopped_walk_never_arrives()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(0.2f);
        CharacterMovement movement = LocPersonsHolder.Get(CharacterType.Mama)!.Character.CharacterMovement;
        bool arrived = false;
        movement.OnMovementCompleted += () => arrived = true;
        movement.MoveToBySpeedByNavmesh(HousePlan.ToWorld(20, 16));
        game.Run(0.5f);
        movement.StopMovement();
        // Taken right after the stop and compared exactly a second later, so even a small glide
        // onwards fails.
        Vector2 place = movement.Owner.Place;
        game.Run(1);

        Assert.Equal((place, false), (movement.Owner.Place, arrived));
    }

    [Fact]
    public void What_somebody_begins_right_after_arriving_is_seen_although_a_pause_comes_between()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(0.2f);
        CharacterMovement movement = LocPersonsHolder.Get(CharacterType.Mama)!.Character.CharacterMovement;
        CharacterAnimations animations = movement.Character.CharacterAnimations;
        movement.MoveToBySpeedByNavmesh(movement.Owner.Place + new Vector2(-1.5f, 0));
        // Aims at the short time after arrival in which the walking input is still fading, between
        // 0.4 and 0.1. The check on the next line makes sure that the moment was not missed.
        game.Until(() => !movement.IsWalking && animations.MovementInput < 0.4f);
        Assert.True(animations.MovementInput > 0.1f);

        animations.Play(new AnimRandomDanceSingle());
        // A frame of zero length, as in a pause. The dance asked for just before must survive it
        // and be playing once time moves again.
        game.Stage.Frame(0);
        game.Run(0.2f);
        Assert.NotEqual(PersonGraph.Movement, movement.Owner.Get<Animator>()!.Graph!.State);
    }

    [Fact]
    public void Who_was_switched_off_on_the_way_stands_afterwards()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(0.2f);
        CharacterMovement movement = LocPersonsHolder.Get(CharacterType.Mama)!.Character.CharacterMovement;
        movement.MoveToBySpeedByNavmesh(HousePlan.ToWorld(20, 16));
        game.Run(0.5f);
        // Switched off in mid-walk. Two seconds after the return the walk may not have resumed,
        // and the input must have faded to 0 so that the legs are still.
        movement.Owner.Active = false;
        game.Run(0.1f);
        movement.Owner.Active = true;
        game.Run(2);

        Assert.False(movement.IsWalking);
        Assert.Equal(0, movement.Character.CharacterAnimations.MovementInput, 0.01f);
    }

    [Fact]
    public void Straight_moves_take_their_time_and_turn_the_person()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        CharacterMovement movement = People.Mama.Spawn().Character.CharacterMovement;
        CharacterAnimator animations = (CharacterAnimator)movement.Character.CharacterAnimations;
        bool isDone = false;
        // The move is given 2 seconds. After 1 it is under way, with the person turned by 180
        // degrees to face left and the steps sped up to 1.5.
        movement.MoveTo(new Vector2(-4, 0), 2, () => isDone = true);
        game.Run(1);
        Assert.Equal((1.5f, 180, false), (animations.Animator.GetFloat("MovementSpeedMultiplyer"), movement.Owner.LocalTurn.Y, isDone));

        // Brings the total to 2.1 seconds, just past the end: the speed is back at 1, the place is
        // exact and the callback has run.
        game.Run(1.1f);
        Assert.Equal((1, new Vector2(-4, 0), true), (animations.Animator.GetFloat("MovementSpeedMultiplyer"), movement.Owner.Place, isDone));
    }
}
