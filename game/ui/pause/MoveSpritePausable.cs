namespace Leaflock.Game;

/// <summary>A thing that follows the finger stands still during the pause.</summary>
public sealed class MoveSpritePausable : PausableSwitch
{
    private MoveSprite _moveSprite = null!;

    protected override bool IsOn { get => _moveSprite.IsMove; set => _moveSprite.SetEnableDisableDrag(value); }

    protected override void OnInitialized() => _moveSprite = Owner.Get<MoveSprite>()!;
}
