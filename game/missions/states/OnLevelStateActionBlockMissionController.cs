/*
 * Puts a blocker on the missions controller when the step starts and takes it off when the step
 * completes. Both calls pass the same owner and name, so the name must not change in between. It
 * listens only while enabled.
 */
namespace Leaflock.Game;

/// <summary>Beside a step: while it lasts, the family is offered no missions.</summary>
public sealed class OnLevelStateActionBlockMissionController : Component
{
    internal LevelStateBase _levelStateBase = null!;
    internal MissionsController? _missionsController;

    protected override void OnConfigure() => _levelStateBase ??= Owner.Get<LevelStateBase>()!;

    protected override void OnEnabled()
    {
        // Without a controller in the stage this stays null, and blocking does nothing.
        _missionsController ??= Stage.Current.Find<MissionsController>();
        _levelStateBase.OnStateStarted += Block;
        _levelStateBase.OnStateCompleted += Unblock;
    }

    protected override void OnDisabled()
    {
        _levelStateBase.OnStateStarted -= Block;
        _levelStateBase.OnStateCompleted -= Unblock;
    }

    private void Block(LevelStateBase state) => _missionsController?.AddBlocker(Owner, Owner.Name);

    private void Unblock(LevelStateBase state) => _missionsController?.RemoveBlocker(Owner, Owner.Name);
}
