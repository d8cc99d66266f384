namespace Leaflock.Game;

/// <summary>Finishes an activity for nothing. Only testers see it.</summary>
public sealed class DebugUIWishTimerButton : ButtonWishControlBase
{
    public override void ButtonPressed() => Finish(Wish);

    protected override void OnInitialized()
    {
        base.OnInitialized();
        if (!Buffer.DebugEnabled)
            Owner.Active = false;
    }
}
