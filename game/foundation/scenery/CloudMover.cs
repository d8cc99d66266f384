using System.Numerics;

namespace Leaflock.Game;

/// <summary>A cloud that comes nearer through a deep sky, and begins again far away.</summary>
public sealed class CloudMover : Component
{
    private const float Growing = 12;

    internal SceneObject startPoint = null!, targetPoint = null!;

    /// <summary>Units a second.</summary>
    internal float speed = 1;

    /// <summary>Grows out of nothing whenever it begins again.</summary>
    internal bool scaleOnStart;
    private Vector3 startScale;

    protected override void OnFirstFrame()
    {
        startScale = Owner.LocalScale;
        Move();
    }

    public void Move()
    {
        float seconds = Vector3.Distance(Owner.Position, targetPoint.Position) / speed;
        Owner.Value(() => Owner.Position.Z, Put, targetPoint.Position.Z, seconds).Eased(Ease.Linear).OnComplete(Return);
    }

    public void Return()
    {
        if (scaleOnStart)
        {
            Owner.LocalScale = Vector3.Zero;
            Owner.ScaleTo(startScale, Growing);
        }

        Put(startPoint.Position.Z);
        Move();
    }

    private void Put(float depth) => Owner.Position = Owner.Position with { Z = depth };
}
