namespace Leaflock.Game;

/// <summary>Shows or hides the tools of all rooms. It stays so from one game to the next.</summary>
public sealed class DebugButtonAllDebug : UIButtonBase
{
    private const string Key = "DEBUGMODE";

    internal bool _debugEnabled = true;
    internal List<DebugRoomRoot> _gameObjects = [];

    protected override void OnFirstFrame()
    {
        if (!Buffer.DebugEnabled)
            Owner.Active = false;

        _debugEnabled = Prefs.GetInt(Key) == 1;
        _gameObjects = Stage.Current.FindAll<DebugRoomRoot>(alsoInactive: true);
        ShowRooms();
    }

    public override void ButtonPressed()
    {
        _debugEnabled = !_debugEnabled;
        Prefs.SetInt(Key, _debugEnabled ? 1 : 0);
        ShowRooms();
    }

    private void ShowRooms()
    {
        foreach (DebugRoomRoot room in _gameObjects)
            if (room.IsAlive())
                room.Owner.Active = _debugEnabled;
    }
}
