namespace Leaflock.Game;

/// <summary>The cross beside the stars. Others do its work.</summary>
public sealed class RateMeClose : UIButtonBase
{
    public override void ButtonPressed() { }
}
