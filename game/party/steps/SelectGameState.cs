/*
 * Shows the banner, has collected experience added first if there is any, then opens the menu and
 * completes once a game is chosen. OpenMenu runs directly or as the callback of AddExperience.
 * _subscription is true from the opening until a choice or disabling, and by it the menu's
 * callback knows whether the last game may still be aborted.
 */
namespace Leaflock.Game;

/// <summary>The menu of games comes up, and the last game goes behind it.</summary>
public sealed class SelectGameState : LoaderStateBase
{
    internal UIButtonSimple? _button;
    internal MiniGameLoader _miniGameLoader = null!;
    internal UIPanelMiniGames _uIPanelMiniGames = null!;
    internal MiniGameOverService _miniGameOverService = null!;
    private bool _subscription;

    protected override void OnFirstFrame() => _button?.Owner.Active = false;

    protected override void OnDisabled() => StopListening();

    protected override void StateStartedLogic()
    {
        BannerAdHandler.ShowBanner();
        if (_miniGameOverService.HaveCollectedExperience)
            _miniGameOverService.AddExperience(OpenMenu);
        else
            OpenMenu();
    }

    private void OpenMenu()
    {
        _miniGameOverService.RemoveSubscriptions();
        // Attached twice, HandleSelect would complete the step twice for one choice.
        if (!_subscription)
            _uIPanelMiniGames.OnMiniGameSelect += HandleSelect;
        _subscription = true;
        _uIPanelMiniGames.Show(() =>
        {
            // A quick finger may have chosen while the menu was coming.
            if (_subscription)
                _miniGameLoader.AbortCurrentGame();
        });
    }

    private void HandleSelect(UIMiniGameButton button)
    {
        StopListening();
        _uIPanelMiniGames.Hide();
        SetCompleteState();
    }

    private void StopListening()
    {
        _subscription = false;
        _uIPanelMiniGames.OnMiniGameSelect -= HandleSelect;
    }
}
