namespace Leaflock.Game;

/// <summary>The button below the stars. Others do its work.</summary>
public sealed class RateMeConfirm : UIButtonBase
{
    public override void ButtonPressed() { }
}
