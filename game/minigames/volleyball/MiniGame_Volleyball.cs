namespace Leaflock.Game.Volleyball;

/// <summary>Volleyball at the lake. Whoever has 5 points first wins.</summary>
public sealed class MiniGame_Volleyball : RacketDuel
{
    public override void GameRestart(Action? onComplete)
    {
        onComplete?.Invoke();
        Player1.ResetPlayer();
        Player2.ResetPlayer();
    }
}
