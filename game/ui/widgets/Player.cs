using System.Numerics;

namespace Leaflock.Game;

/// <summary>Moves a body by the arrow keys. For trying things out.</summary>
public sealed class Player : Component
{
    private const float Pace = 100;

    internal SceneObject t = null!;
    internal Body rgd = null!;
    internal float speed;

    protected override void OnConfigure()
    {
        t ??= Owner;
        rgd ??= Owner.Get<Body>()!;
    }

    protected override void OnFrame()
    {
        rgd.Velocity = Direction() * Pace * Clock.Delta;
        rgd.Spin = 0;
        t.LocalTurn = default;
    }

    private static Vector2 Direction()
    {
        Input input = Stage.Current.Input;
        if (input.Held(Key.Down) || input.Held(Key.S))
            return -Vector2.UnitY;
        if (input.Held(Key.Up) || input.Held(Key.W))
            return Vector2.UnitY;
        if (input.Held(Key.Left) || input.Held(Key.A))
            return -Vector2.UnitX;
        return input.Held(Key.Right) || input.Held(Key.D) ? Vector2.UnitX : default;
    }
}
