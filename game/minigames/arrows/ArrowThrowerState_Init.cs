/*
 * Sets the neutral background and every score to 0, then completes within the same call, so the
 * sequence doesn't wait here.
 */
namespace Leaflock.Game.ArrowWheel;

/// <summary>A calm ground, and nobody has a point.</summary>
public sealed class ArrowThrowerState_Init : MiniGameStateBase
{
    internal ArrowThrowerPlayer[] players = [];

    protected override void StateStartedLogic()
    {
        MiniGameBGService.Instance!.SetBGStatus(BGStatus.neutral, showGrayPanel: true);
        foreach (ArrowThrowerPlayer player in players)
            player.ResetPlayer();
        SetCompleteState();
    }
}
