namespace Leaflock.Game;

/// <summary>Does nothing itself: others listen to it.</summary>
public sealed class UIButtonPlain : UIButtonBase
{
    public override void ButtonPressed() { }
}
