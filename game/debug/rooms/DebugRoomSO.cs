using System.Numerics;

namespace Leaflock.Game;

/// <summary>The sets of furniture of a room, with a button for each.</summary>
public sealed class DebugRoomSO : Component
{
    internal RoomObject? _roomObject;
    internal List<RoomSetSO> _roomSetSOs = [];
    internal ITemplate<DebugRoomSOItem> _src_debugRoomSOItem = null!;
    internal SceneObject _parent = null!;

    /// <summary>Where people go through doors.</summary>
    internal List<Vector2> _keptFree = [];

    /// <summary>The one below which the tools lie, unless another was given.</summary>
    public RoomObject? RoomObject => _roomObject ??= Owner.GetAbove<RoomObject>();

    public RoomType RoomType => RoomObject?.RoomSetController?.RoomType ?? RoomType.None;

    protected override void OnFirstFrame()
    {
        foreach (RoomSetSO set in _roomSetSOs)
        {
            DebugRoomSOItem button = _src_debugRoomSOItem.Spawn(_parent);
            button.Owner.Active = true;
            button.Init(set);
        }
    }
}
