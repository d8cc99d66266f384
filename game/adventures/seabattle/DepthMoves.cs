using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>Movements that also lead towards the player or away.</summary>
internal static class DepthMoves
{
    public static Tween MoveInDepth(this SceneObject thing, Vector3 to, float seconds)
    {
        Vector3 from = thing.Position;
        float share = 0;
        return thing.Value(() => share, value => thing.Position = Vector3.Lerp(from, to, share = value), 1, seconds).Eased(Ease.Linear);
    }
}
