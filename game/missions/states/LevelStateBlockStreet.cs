namespace Leaflock.Game;

/// <summary>The way out of the house waits for a mission.</summary>
public sealed class LevelStateBlockStreet : LevelStateAwaitMission
{
    internal ChangeLocationPanel? _changeLocationPanel;
    internal FingerMakeClick? _fingerMakeClick;
}
