using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody hurries to where the player looks, and stays there a moment.</summary>
public sealed class WishComeInCenter : WishActivity
{
    private const float Speed = 1.5f;
    private const float Stay = 2;

    internal Camera? _camera;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        if ((_camera ?? Camera.Main) is { } camera)
            Movement.MoveToBySpeedByNavmesh(Movement.FindClosestPointOnNavMesh(camera.Owner.Place), Speed);
        yield return Wait.While(() => Movement.IsWalking);
        yield return Wait.Seconds(Stay);

        SetCompleteWish();
    }
}
