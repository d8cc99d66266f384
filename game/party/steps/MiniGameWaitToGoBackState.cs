/*
 * Shows the decor and a back button, and on a click tidies up and jumps to _stateToJump. Without a
 * button it shows the decor and leaves it at that.
 */
namespace Leaflock.Game;

/// <summary>As long as somebody plays, a button leads back to the choice of games.</summary>
public sealed class MiniGameWaitToGoBackState : LoaderStateBase
{
    internal UIButtonSimple? _buttonGoBack;
    internal LoaderStateBase _stateToJump = null!;
    private bool _subscriptionBack;

    public override void EndStateLogic()
    {
        _subscriptionBack = false;
        if (_buttonGoBack is not { } button)
            return;

        button.OnClick -= GoBack;
        button.Owner.Active = false;
    }

    protected override void OnDisabled()
    {
        if (_buttonGoBack is { } button)
            button.OnClick -= GoBack;
        _subscriptionBack = false;
    }

    protected override void StateStartedLogic()
    {
        UIMiniGameService.Instance!.ShowDecor();
        if (_buttonGoBack is not { } button)
            return;

        button.Owner.Active = true;
        if (!_subscriptionBack)
            button.OnClick += GoBack;
        _subscriptionBack = true;
    }

    private void GoBack()
    {
        if (SceneLoader.GetCurrentScene() == Scenes.MiniGameBase)
            GameAnalyticsManager.SetEmptyMinigame();
        // Takes the handler off and hides the button before the jump. Should the jump end this
        // state as well, a second run changes nothing.
        EndStateLogic();
        _gameLoaderStateMachine.JumpToState(_stateToJump);
    }
}
