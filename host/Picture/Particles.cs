using System.Numerics;

namespace Leaflock.Host;

/// <summary>A cloud of small pictures that fly out, turn, fade and go.</summary>
public sealed class Particles : Visual
{
    /// <summary>One is drawn by chance for each particle.</summary>
    public Picture[] Pictures { get; set; } = [];

    /// <summary>Seconds during which it gives off particles; it starts again when it loops.</summary>
    public float Duration { get; set; } = 1;

    public bool Loop { get; set; }
    public bool PlayOnEnable { get; set; } = true;

    /// <summary>Particles a second, besides the burst at the beginning.</summary>
    public float Rate { get; set; }

    public int Burst { get; set; }
    public int Most { get; set; } = 100;
    public (float Min, float Max) Life { get; set; } = (0.6f, 1);
    public (float Min, float Max) Speed { get; set; } = (1, 2);
    public (float Min, float Max) Size { get; set; } = (0.2f, 0.4f);

    /// <summary>Degrees, and degrees a second.</summary>
    public (float Min, float Max) Turn { get; set; } = (0, 360);
    public (float Min, float Max) Spin { get; set; }

    /// <summary>Middle and width of the direction in degrees, 90 is up.</summary>
    public (float Middle, float Width) Direction { get; set; } = (90, 360);

    public Vector2 Force { get; set; }
    public float Drag { get; set; }

    /// <summary>Half the size of the ellipse from which they start.</summary>
    public Vector2 From { get; set; }

    public Curve? SizeOverLife { get; set; }
    public Gradient? ColorOverLife { get; set; }
    public Blend Blend { get; set; }

    /// <summary>Particles stay where they are when the object moves.</summary>
    public bool InWorldSpace { get; set; } = true;

    /// <summary>Goes on while the game is paused.</summary>
    public bool RealTime { get; set; }

    /// <summary>Whether it gives off particles or still has some.</summary>
    public bool IsGoing => throw new NotImplementedException();

    public int Count => throw new NotImplementedException();

    /// <summary>Raised when the last particle is gone after a stop or the end of the duration.</summary>
    public event Action? OnStopped;

    public override Rect LocalBounds => throw new NotImplementedException();

    public void Play() => throw new NotImplementedException();

    /// <summary>The last particles die by themselves unless they are cleared.</summary>
    public void Stop(bool clear = false) => OnStopped?.Invoke();

    public void Emit(int count) => throw new NotImplementedException();

    protected internal override void Draw(DrawList list) => throw new NotImplementedException();
}
