/*
 * Follows one step from Init on: the colour comes from the step's events, the text from its start
 * test, asked again in each frame. Init subscribes and OnDestroyed unsubscribes, so Init belongs
 * to a row once.
 */
namespace Leaflock.Game;

/// <summary>One step of the scene: green while it is under way, grey when it is behind.</summary>
public sealed class UIDebugPanelPageStatesItem : Component
{
    internal LevelStateBase? _levelStateBase;
    internal Label _textName = null!;
    internal Label _textState = null!;
    internal Image _imageBG = null!;
    internal Color _colActive = Color.Hex("#9ffa7e");
    internal Color _colCompleted = new(0.5f, 0.5f, 0.5f);

    public void Init(LevelStateBase levelStateBase, int number)
    {
        _levelStateBase = levelStateBase;
        _textName.Text = number + "_" + levelStateBase.Owner.Name;
        levelStateBase.OnStateStarted += ShowActive;
        levelStateBase.OnStateCompleted += ShowCompleted;
        // A step already under way raised its start event before this row listened, so the colour
        // is set here.
        if (levelStateBase.IsActiveNow)
            ShowActive(levelStateBase);
    }

    internal void ShowCompleted(LevelStateBase state) => _imageBG.Tint = _colCompleted;

    protected override void OnFrame()
    {
        string reason = "";
        _levelStateBase?.CanBeStared(out reason);
        _textState.Text = reason;
    }

    protected override void OnDestroyed()
    {
        if (_levelStateBase is null)
            return;

        // Otherwise the step would keep hold of the row and go on calling it after its end.
        _levelStateBase.OnStateStarted -= ShowActive;
        _levelStateBase.OnStateCompleted -= ShowCompleted;
    }

    private void ShowActive(LevelStateBase state) => _imageBG.Tint = _colActive;
}
