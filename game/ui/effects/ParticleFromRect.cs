using System.Numerics;

namespace Leaflock.Game;

/// <summary>Two trails of particles run round the edge of a rectangle, opposite each other.</summary>
public sealed class ParticleFromRect : Component
{
    internal Area rectTransform = null!;
    internal Particles particle1 = null!;
    internal Particles particle2 = null!;

    /// <summary>Seconds for a lap.</summary>
    internal float duration = 2;
    internal int loops = 1;

    public void Animate()
    {
        if (!rectTransform.IsAlive())
            return;

        Rect area = rectTransform.Bounds;
        Vector2 bottomLeft = At(area.Min.X, area.Min.Y), topLeft = At(area.Min.X, area.Max.Y);
        Vector2 topRight = At(area.Max.X, area.Max.Y), bottomRight = At(area.Max.X, area.Min.Y);
        Send(particle1, bottomLeft, [topLeft, topRight, bottomRight, bottomLeft]);
        Send(particle2, topRight, [bottomRight, bottomLeft, topLeft, topRight]);
    }

    private Vector2 At(float x, float y) => rectTransform.Owner.ToWorld(new Vector2(x, y));

    private void Send(Particles particle, Vector2 start, Vector2[] way)
    {
        if (!particle.IsAlive())
            return;

        // Whoever asks again during a lap gets a new one, not two at once.
        particle.Owner.KillTweens();
        particle.Owner.Place = start;
        particle.Play();
        particle.Owner.MoveAlong(way, duration, curved: false).Eased(Ease.Linear).Loops(loops).OnComplete(() => particle.Stop());
    }
}
