/*
 * Builds a duel of two balls and hands its course to a state machine. Starting passes the settings
 * on, subscribes and only then sets the machine going; ending and aborting both take the
 * subscriptions away. The balls keep their own scores, and TapDuelPlay decides when there are
 * enough points.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The smallest duel: whoever taps his ball gets a point, and three are enough. The computer taps once a second.</summary>
internal sealed class TapDuel : MiniGameBase
{
    public static readonly Template<TapDuel> Template = new("Demo/TapDuel", static () =>
    {
        SceneObject one = Ball("Ball 1", -4, true), two = Ball("Ball 2", 4, false);
        MiniGameStateMachine machine = new() { _allStates = [new TapDuelCountdown(), new TapDuelPlay()] };
        SceneObject steps = new("Steps") { Components = { machine } };
        // The machine lists the states and its object carries the same instances as components,
        // which gives them the Owner whose parent TapDuelPlay searches for the balls.
        foreach (MiniGameStateBase state in machine._allStates)
            steps.Components.Add(state);
        return new SceneObject("TapDuel") { Components = { new TapDuel { _player1State = one, _player2State = two, _stateMachine = machine } }, Children = { one, two, steps } };
    });

    public static readonly Asset<MiniGameSO> Row = new("Demo/TapDuelRow", static () => new MiniGameSO { miniGameType = MiniGameType.Football, loadPath = Template.Path, buttonGO = GameTile.Of("volleyball") });

    /// <summary>
    /// Both resets raise OnScoreChange, so the shown score returns to 0 before onComplete is
    /// called. Nothing is awaited here; onComplete may be null.
    /// </summary>
    public override void GameRestart(Action? onComplete)
    {
        Player1.ResetPlayer();
        Player2.ResetPlayer();
        onComplete?.Invoke();
    }

    public override void AbortGame() => RemoveSubscriptions();

    protected override void GameStartLogic()
    {
        _stateMachine.InitializeGameSettings(MiniGameSettings);
        AddSubscriptions();
        _stateMachine.StartGame();
    }

    protected override void GameEndLogic() => RemoveSubscriptions();

    private static SceneObject Ball(string name, float x, bool isFirst) => new(name, x, -1)
    {
        Components = { new Sprite("beach-ball"), new CircleCollider { IsTrigger = true, Radius = 0.8f }, new InputListener(), new TapDuelPlayer { _isFirst = isFirst } },
    };
}
