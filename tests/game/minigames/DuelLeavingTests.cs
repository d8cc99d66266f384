/*
 * Checks that duels don't pile up components and that frames without input allocate nothing.
 * DuelMatch starts each duel, and beginning another one on the same match is what leaves the old
 * one.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>Whoever leaves a duel leaves nothing behind, at whatever moment it is.</summary>
public sealed class DuelLeavingTests
{
    public static TheoryData<MiniGameType> Games => [MiniGameType.RockPaperScissors, MiniGameType.ArrowThrower];

    [Theory]
    [MemberData(nameof(Games))]
    public void Twenty_games_left_in_all_phases(MiniGameType type)
    {
        using DuelMatch match = new(type, 1);
        // Inactive components count too, so something merely switched off but never removed is
        // found as well.
        int things = Count(match);
        for (int i = 0; i < 20; i++)
        {
            // Waits from 0 up to 7.6 seconds, so that the duel is left at a different moment each
            // time.
            match.Game.Run(0.4f * i);
            match.Touch(new Vector2(84, 100), new Vector2(220, 100));
            match.Begin(type, i % 2);
            match.Game.Run(0.05f);
            Assert.Equal(things, Count(match));
        }
    }

    [Theory]
    [MemberData(nameof(Games))]
    public void Waiting_for_a_finger_leaves_no_garbage(MiniGameType type)
    {
        using DuelMatch match = new(type, null);

        // Both are in the middle of play, and the countdown has faded away.
        match.Game.Run(7.85f);
        // Counts this thread only, where the frames run; a single small object fails the test.
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 30; i++)
            match.Game.Stage.Frame(1 / 60.0);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private static int Count(DuelMatch match) => match.Game.Stage.Scenes.Sum(static scene => scene.GetAllBelow<Component>(alsoInactive: true).Count);
}
