namespace Leaflock.Game;

/// <summary>Clears away what the last game has left on the screen.</summary>
public sealed class LoaderState_HideOldGame : LoaderStateBase
{
    internal MiniGameOverService _miniGameOverService = null!;
    internal MiniGameLoader _miniGameLoader = null!;

    protected override void StateStartedLogic()
    {
        // A game that goes on under the menu mustn't put its winner over it.
        _miniGameLoader.LeaveCurrentGame();
        _miniGameOverService.Close();
        MiniGameBGService.Instance!.HideAll();
        UIMiniGameService.Instance!.HidePlayer1();
        UIMiniGameService.Instance.HidePlayer2();
        UIMiniGameService.Instance.AbortCountdown();
        PanelCoinsSystem.Instance.Alive()?.Hide();
        UIMiniGameWinPanel.Instance?.Hide();
        SetCompleteState();
    }
}
