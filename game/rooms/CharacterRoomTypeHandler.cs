/*
 * Finds a character's room anew on each query: a raycast from its owner's position on the "Grid"
 * layer yields a GridArea, whose RoomType is the answer. Without an input handler or a hit it logs
 * and returns RoomType.None.
 */
using Leaflock.Game.Characters;

namespace Leaflock.Game;

/// <summary>A person is in the room on whose cells its feet stand.</summary>
public sealed class CharacterRoomTypeHandler : Component, IRoomTypeHandler
{
    public const string LayerName = "Grid";

    internal Character _character = null!;

    public RoomType RoomType => GetCurrentRoomType();

    protected override void OnConfigure() => _character ??= Owner.Get<Character>()!;

    public RoomType GetCurrentRoomType()
    {
        if (_character.InputServiceHandler is { } input && input.TryGetRaycastTop(out GridArea? grid, Owner.Position, LayerName))
            return grid!.RoomType;

        Log.Write("<color=red>Внимание! Похоже персонаж не стоит на сетке комнаты!</color>", this);
        return RoomType.None;
    }
}

/// <summary>Marks a floor.</summary>
public sealed class Floor : Component;
