/*
 * Moves its object along one axis at an even pace and, through the tween's completion, jumps back
 * to the start and sets off again without end.
 */
using System.Numerics;

namespace Leaflock.Game.MapPuzzle;

/// <summary>Slides along one line from its start to its end, and begins again.</summary>
public sealed class PralaxLineMover : Component
{
    internal MoveLine moveLine;
    internal SceneObject startPoint = null!, endPoint = null!;

    /// <summary>Units a second.</summary>
    internal float speed = 1;

    /// <summary>
    /// The numbers are used as indexes into a Vector3.
    /// </summary>
    public enum MoveLine { x = 0, y = 1, z = 2 }

    protected override void OnFirstFrame() => Move();

    public void Move()
    {
        // A distance of 10 at speed 2 takes 5 seconds. The first run begins wherever the object
        // stands.
        float seconds = Vector3.Distance(Owner.Position, endPoint.Position) / speed;
        Owner.Value(() => Owner.Position[(int)moveLine], Put, endPoint.Position[(int)moveLine], seconds).Eased(Ease.Linear).OnComplete(Return);
    }

    public void Return()
    {
        Put(startPoint.Position[(int)moveLine]);
        Move();
    }

    private void Put(float value)
    {
        Vector3 place = Owner.Position;
        place[(int)moveLine] = value;
        Owner.Position = place;
    }
}
