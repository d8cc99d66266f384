/*
 * Each frame looks up the record with _fingerId in the common input service and moves there, or
 * shrinks to nothing when there is no such record.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Follows one finger and hides while it is up.</summary>
public sealed class TestFingerItem : Component
{
    internal int _fingerId;

    protected override void OnFrame()
    {
        FingerData? finger = CommonInputServiceHandler.Instance?.InputService.FingerDatas.FirstOrDefault(x => x.fingerId == _fingerId);
        Owner.LocalScale = finger is null ? Vector3.Zero : Vector3.One;
        if (finger is not null)
            Owner.Place = finger.worldPos;
    }
}
