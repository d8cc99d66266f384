using System.Numerics;

namespace Leaflock.Host;

/// <summary>A cloud of small pictures that fly out, turn, fade and go.</summary>
public sealed class Particles : Visual
{
    private Particle[] _particles = [];
    private Random? _dice;
    private Rect _around;
    private float _time;
    private float _due;
    private bool _isEmitting;
    private bool _isWatched;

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

    /// <summary>Of the picture's longer side.</summary>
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

    /// <summary>The ellipse's middle, seen from the object.</summary>
    public Vector2 Start { get; set; }

    public Curve? SizeOverLife { get; set; }
    public Gradient? ColorOverLife { get; set; }
    public Blend Blend { get; set; }

    /// <summary>Particles stay where they are when the object moves.</summary>
    public bool InWorldSpace { get; set; } = true;

    /// <summary>Goes on while the game is paused.</summary>
    public bool RealTime { get; set; }

    /// <summary>Whether it gives off particles or still has some.</summary>
    public bool IsGoing => _isEmitting || Count > 0;

    public int Count { get; private set; }

    /// <summary>Raised when the last particle is gone after a stop or the end of the duration.</summary>
    public event Action? OnStopped;

    public override Rect LocalBounds => _around;

    public override Rect Bounds => InWorldSpace ? _around : base.Bounds;

    /// <summary>From the beginning; what is still flying flies on.</summary>
    public void Play()
    {
        (_time, _due, _isEmitting, _isWatched) = (0, 0, true, true);
        Emit(Burst);
    }

    /// <summary>The last particles die by themselves unless they are cleared.</summary>
    public void Stop(bool clear = false)
    {
        _isEmitting = false;
        if (clear)
            Count = 0;
    }

    public void Emit(int count)
    {
        if (_particles.Length < Most)
            Array.Resize(ref _particles, Most);
        _isWatched |= count > 0;
        for (count = Math.Min(count, Most - Count); count > 0; count--)
            _particles[Count++] = Make();
        Measure();
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        if (PlayOnEnable)
            Play();
    }

    protected internal override void OnAnimate()
    {
        if (!_isWatched)
            return;

        float seconds = RealTime ? Clock.RealDelta : Clock.Delta;
        Move(seconds);
        if (_isEmitting)
            GiveOff(seconds);
        Measure();
        if (IsGoing)
            return;

        _isWatched = false;
        OnStopped?.Invoke();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Stop(clear: true);
        _isWatched = false;
    }

    protected internal override void Draw(DrawList list)
    {
        Matrix3x2 space = InWorldSpace ? Matrix3x2.Identity : Owner.Flat;
        for (int i = 0; i < Count; i++)
        {
            ref Particle particle = ref _particles[i];
            if (particle.Picture is not { } picture)
                continue;

            float share = particle.Age / particle.Life, size = SizeOf(particle);
            Matrix3x2 place = Matrix3x2.CreateScale(size / Math.Max(1e-3f, Math.Max(picture.Bounds.Width, picture.Bounds.Height)))
                * Matrix3x2.CreateRotation(float.DegreesToRadians(particle.Angle)) * Matrix3x2.CreateTranslation(particle.Place);
            list.Picture(picture, place * space, ColorOverLife is null ? Tint : Tint * ColorOverLife.At(share), Blend);
        }
    }

    private float SizeOf(in Particle particle) => SizeOverLife is null ? particle.Size : particle.Size * SizeOverLife.At(particle.Age / particle.Life);

    private void GiveOff(float seconds)
    {
        float before = _time;
        _time += seconds;
        _due += Rate * (Math.Min(_time, Loop ? _time : Duration) - before);
        int whole = (int)_due;
        _due -= whole;
        Emit(whole);
        if (_time < Duration)
            return;

        if (!Loop || Duration <= 0)
        {
            _isEmitting = false;
            return;
        }

        _time %= Duration;
        Emit(Burst);
    }

    private void Move(float seconds)
    {
        int kept = 0;
        for (int i = 0; i < Count; i++)
        {
            ref Particle particle = ref _particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
                continue;

            particle.Speed = (particle.Speed + Force * seconds) / (1 + Drag * seconds);
            particle.Place += particle.Speed * seconds;
            particle.Angle += particle.Spin * seconds;
            _particles[kept++] = particle;
        }

        Count = kept;
    }

    /// <summary>What cameras must see to see any of them.</summary>
    private void Measure()
    {
        if (Count == 0)
        {
            _around = InWorldSpace ? new Rect(Owner.Place, default) : default;
            return;
        }

        Vector2 min = _particles[0].Place, max = min;
        float largest = 0;
        for (int i = 0; i < Count; i++)
        {
            ref Particle particle = ref _particles[i];
            (min, max, largest) = (Vector2.Min(min, particle.Place), Vector2.Max(max, particle.Place), Math.Max(largest, SizeOf(particle)));
        }

        _around = Rect.Between(min, max).Grow(largest);
    }

    private Particle Make()
    {
        // Dice of its own: however many sparks fly, the game's next throw stays the same.
        _dice ??= new Random(Sorting.Creation);
        float around = Between((0, MathF.Tau)), outwards = MathF.Sqrt(Between((0, 1)));
        float direction = float.DegreesToRadians(Direction.Middle + Direction.Width * (Between((0, 1)) - 0.5f));
        Particle made = new()
        {
            Picture = Pictures.Length > 0 ? Pictures[_dice.Next(Pictures.Length)] : null,
            Place = Start + From * outwards * new Vector2(MathF.Cos(around), MathF.Sin(around)),
            Speed = Between(Speed) * new Vector2(MathF.Cos(direction), MathF.Sin(direction)),
            Angle = Between(Turn), Spin = Between(Spin), Size = Between(Size), Life = Math.Max(1e-3f, Between(Life)),
        };
        if (!InWorldSpace)
            return made;

        Matrix3x2 place = Owner.Flat;
        made.Place = Vector2.Transform(made.Place, place);
        made.Speed = Vector2.TransformNormal(made.Speed, place);
        made.Size *= new Vector2(place.M11, place.M12).Length();
        return made;
    }

    private float Between((float Min, float Max) range) => range.Min + (range.Max - range.Min) * _dice!.NextSingle();
}
