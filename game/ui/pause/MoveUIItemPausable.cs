namespace Leaflock.Game;

/// <summary>An element that follows the finger stands still during the pause.</summary>
public sealed class MoveUIItemPausable : PausableSwitch
{
    private MoveUIItem _moveUIItem = null!;

    protected override bool IsOn
    {
        get => _moveUIItem.IsDragEnable;
        set
        {
            if (value)
                _moveUIItem.StartMove();
            else
                _moveUIItem.StopMove();
        }
    }

    protected override void OnInitialized() => _moveUIItem = Owner.Get<MoveUIItem>()!;
}
