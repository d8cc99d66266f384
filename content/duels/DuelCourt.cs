using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the games with a net have in common.</summary>
internal static class DuelCourt
{
    /// <summary>Whoever has so many wins: small children don't stay for longer.</summary>
    public const int Points = 5;

    /// <summary>A player's side of the screen, up to a little before the net and farther than any window sees.</summary>
    /// <param name="side">-1 on the left, 1 on the right.</param>
    public static PingPongDragZone Zone(string name, int side, RacketPlayer player)
    {
        const float fromNet = 1, width = 20;
        PingPongDragZone zone = new() { _player = player };
        _ = new SceneObject(name, (fromNet + width / 2) * side)
        {
            Components = { new BoxCollider { IsTrigger = true, Size = new Vector2(width, 40) }, new InputListener(), zone },
        };
        return zone;
    }
}
