using System.Collections;

namespace Leaflock.Game.TrickGestureSpace;

/// <summary>A blue glow that goes from point to point and shows the figure.</summary>
public sealed class TrickGestureRawEffect : Component
{
    private const float Turning = 0.5f, Between = 0.1f;

    private static readonly Color _blue = new(0, 0, 1);
    private PointsController pointsController = null!;

    protected override void OnEnabled()
    {
        pointsController = Owner.GetBelow<PointsController>(alsoInactive: true)!;
        Run(IeWave());
    }

    private IEnumerator IeWave()
    {
        while (true)
        {
            foreach (Point point in pointsController.GetAllPoints())
            {
                if (!Waits(point))
                    continue;

                yield return point.mainSprite.ColorTo(_blue, Turning);
                if (Waits(point))
                    yield return point.mainSprite.ColorTo(Color.White, Turning);
                yield return Wait.Seconds(Between);
            }

            yield return null;
        }
    }

    /// <summary>One that has been reached keeps its own colour while it goes.</summary>
    private static bool Waits(Point point) => point.IsAlive() && point.Owner.IsActive && !point.IsReached;
}
