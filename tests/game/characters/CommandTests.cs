/*
 * Plays animation commands on freshly spawned people and reads the result from the animator: its
 * graph state, its parameters or the events it raises. Parameters are mostly checked straight
 * after Play, whereas graph states and events need frames to run first.
 */
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Characters;

public sealed class CommandTests
{
    [Fact]
    public void Every_command_can_be_seen()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        List<string> unseen = [];
        // Names are collected instead of failing at the first, so one run lists each command that
        // leaves the person in the Movement state. AnimWalkToTheHouse is played too, but may stay
        // in that state.
        foreach (Type command in Gallery.Commands.Where(static type => type != typeof(AnimMovementImmediate)))
        {
            LocationPerson person = People.Oskolan.Spawn();
            person.Character.CharacterAnimations.Play(Gallery.Make(command));
            game.Run(0.1f);
            if (Graph(person).State == PersonGraph.Movement && command != typeof(AnimWalkToTheHouse))
                unseen.Add(command.Name);
            // Each command gets a new person, so no loop left by the one before can pass for its
            // effect.
            person.Owner.Destroy();
        }

        Assert.Empty(unseen);
    }

    [Fact]
    public void Commands_end_one_another_as_they_promise()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        CharacterAnimator person = (CharacterAnimator)People.Mama.Spawn().Character.CharacterAnimations;

        // AnimJoy ends the loop of lying down, yet leaves the one begun by AnimBabyBedCrapped
        // running: whether a loop gives way depends on the command that started it.
        person.Play(new AnimWishLie(true));
        person.Play(new AnimJoy());
        Assert.False(person.Animator.GetBool("ActionLoop"));

        person.Play(new AnimBabyBedCrapped());
        person.Play(new AnimJoy());
        Assert.True(person.Animator.GetBool("ActionLoop"));

        person.Play(new AnimRandomDanceLoop());
        // Five seconds give a dance chooser that is still alive time to overwrite the index.
        person.Play(new AnimWishSitSofa(true));
        game.Run(5);
        Assert.Equal(18, person.Animator.GetInt("ActionLoopIndex")); // nobody goes on choosing dances

        person.ResetToIdleImmediate();
        game.Run(0.1f);
        Assert.Equal(PersonGraph.Movement, person.Animator.Graph!.State);
    }

    /// <summary>
    /// The index is held within 3 to 6: 9 becomes 6, -1 becomes 3, and 4 passes unchanged.
    /// </summary>
    [Theory]
    [InlineData(9, 6)]
    [InlineData(-1, 3)]
    [InlineData(4, 4)]
    public void A_dance_is_one_of_the_four(int asked, int danced)
    {
        using GameRun game = new();
        game.Open("MainMenu");
        CharacterAnimator person = (CharacterAnimator)People.Mama.Spawn().Character.CharacterAnimations;
        person.Play(new AnimDanceLoop(true, asked));

        Assert.Equal(danced, person.Animator.GetInt("ActionLoopIndex"));
    }

    [Fact]
    public void Activities_hear_the_calls_of_a_motion()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        CharacterAnimations person = People.Papa.Spawn().Character.CharacterAnimations;
        List<AnimEventType> heard = [];
        // Subscribed before Play so that no early event is missed. The whole list is compared, so
        // a repeated or swapped event within the 2.5 seconds fails too.
        person.OnAnimationEvent += heard.Add;
        person.Play(new AnimWishBarbecue(true));
        game.Run(2.5f);

        Assert.Equal([AnimEventType.BarbecuePlus, AnimEventType.BarbecueMinus], heard);
    }

    private static PersonGraph Graph(LocationPerson person) => (PersonGraph)person.Owner.Get<Animator>()!.Graph!;
}
