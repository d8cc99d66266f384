/*
 * Wins the two games that interrupt the raft's journey, so that a test can sail on. Each method
 * first waits for the scene's static instance, which need not be there yet when it is called.
 */
using Leaflock.Game;
using Leaflock.Game.Dolphins;
using Leaflock.Game.ShipsFight;

namespace Leaflock.Tests;

/// <summary>Plays what interrupts the journey, as a child who knows how.</summary>
internal static class GamesOnTheWay
{
    public static void Fight(GameRun run)
    {
        run.Until(static () => PlayerShip.instance is not null);
        PlayerShip heroes = PlayerShip.instance!;
        run.Until(() =>
        {
            // At most one ball is tapped each time the condition is asked, and only one that is
            // interactive and drawn larger than 0.2.
            if (Array.Find(heroes.enemie.cannonball, static ball => ball.isInteractive && ball._picture.LocalScale.X > 0.2f) is { } ball)
                run.Tap(ball.Owner.Name);
            return heroes.currentPoints >= heroes.pointsToWeen;
        }, 90);
    }

    public static void Feed(GameRun run)
    {
        run.Until(static () => DolphinsSceneController.instance is { } game && Array.TrueForAll(game.dolphins, static dolphin => dolphin.Owner.Active));
        run.Run(1);
        DolphinsSceneController feeding = DolphinsSceneController.instance!;
        foreach (Dolphin dolphin in feeding.dolphins)
            run.Drag(feeding.GetFoodContainer(dolphin.neededFood)!.Owner.Name, dolphin.Owner.Name);
    }
}
