using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>
/// Knows which monster a finger means. What is far away is small, but not for small fingers: each has at least a hand's
/// breadth of the picture for itself.
/// </summary>
public sealed class SeaFingers : Component
{
    /// <summary>The part of a monster that is surely hit.</summary>
    private const float Sure = 0.6f;

    internal Camera _camera = null!;
    internal Monster[] _monsters = [];

    /// <summary>Half the least width, in parts of the picture's height.</summary>
    internal float _reach = 0.0875f;

    protected override void OnFrame()
    {
        Input input = Stage.Current.Input;
        for (int i = 0; i < input.Touches.Count; i++)
        {
            Touch touch = input.Touches[i];
            if (touch.Phase == TouchPhase.Began && !input.IsOverInterface(touch.Place))
                At(touch.Place)?.Touch(touch.Place);
        }
    }

    public Monster? At(Vector2 screen)
    {
        Monster? nearest = null;
        float shortest = 1;
        foreach (Monster monster in _monsters)
        {
            if (!monster.Owner.IsActive || !monster.IsSeen)
                continue;

            Rect body = OnScreen(monster);
            float least = _reach * Stage.Current.Device.Screen.Y * _camera.Part.Height;
            Vector2 away = Vector2.Abs(screen - body.Center) / Vector2.Max(body.Size / 2, new Vector2(least));
            float distance = Math.Max(away.X, away.Y);
            if (distance > shortest)
                continue;

            (nearest, shortest) = (monster, distance);
        }

        return nearest;
    }

    /// <summary>The finger's own place, or the nearest one on the monster that it just misses.</summary>
    public Vector2 Aim(Vector2 screen)
    {
        if (At(screen) is not { } monster)
            return screen;

        Rect body = OnScreen(monster);
        Vector2 half = body.Size / 2 * Sure;
        return Vector2.Clamp(screen, body.Center - half, body.Center + half);
    }

    internal Rect OnScreen(Monster monster)
    {
        Vector3 foot = monster.Owner.Position;
        float scale = Math.Abs(monster.Owner.WorldScale.Y);
        Vector2 from = _camera.ToScreen(foot + new Vector3(monster._outline.Min * scale, 0)), to = _camera.ToScreen(foot + new Vector3(monster._outline.Max * scale, 0));
        return new Rect(from, to - from);
    }
}
