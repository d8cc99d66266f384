namespace Leaflock.Game;

/// <summary>Only names the room. A tester takes hold of the tools by it.</summary>
public sealed class DebugUnlockRoomButton : UIButtonBase
{
    public override void ButtonPressed() { }
}
