namespace Leaflock.Host;

public enum Ease
{
    Linear,
    SineIn, SineOut, SineInOut,
    QuadIn, QuadOut, QuadInOut,
    CubicIn, CubicOut, CubicInOut,
    QuartIn, QuartOut, QuartInOut,
    ExpoIn, ExpoOut, ExpoInOut,
    BackIn, BackOut, BackInOut,
    ElasticIn, ElasticOut, ElasticInOut,
    BounceIn, BounceOut, BounceInOut,
}

public static class EaseExtensions
{
    /// <summary>How far the "back" eases swing beyond their end: a tenth of the way.</summary>
    private const float BackSwing = 1.70158f;

    /// <summary>0 to 1 in, about 0 to 1 out.</summary>
    public static float At(this Ease ease, float share)
    {
        if (share <= 0)
            return 0;
        if (share >= 1)
            return 1;
        if (ease == Ease.Linear)
            return share;

        // After "linear" the list holds three forms of each shape, all derived from its "in" form.
        int shape = (ease - Ease.SineIn) / 3;
        return ((ease - Ease.SineIn) % 3) switch
        {
            0 => In(shape, share),
            1 => 1 - In(shape, 1 - share),
            _ => share < 0.5f ? In(shape, 2 * share) / 2 : 1 - In(shape, 2 - 2 * share) / 2,
        };
    }

    private static float In(int shape, float x) => shape switch
    {
        0 => 1 - MathF.Cos(x * MathF.PI / 2),
        1 => x * x,
        2 => x * x * x,
        3 => x * x * x * x,
        4 => x <= 0 ? 0 : MathF.Pow(2, 10 * (x - 1)),
        5 => x * x * ((BackSwing + 1) * x - BackSwing),
        6 => x is <= 0 or >= 1 ? x : -MathF.Pow(2, 10 * (x - 1)) * MathF.Sin((x - 1.075f) * MathF.Tau / 0.3f),
        _ => 1 - Bounce(1 - x),
    };

    /// <summary>Four hops, each half as long and a quarter as high as the one before.</summary>
    private static float Bounce(float x)
    {
        const float steepness = 7.5625f;
        float middle = x switch { < 1 / 2.75f => 0, < 2 / 2.75f => 1.5f, < 2.5f / 2.75f => 2.25f, _ => 2.625f } / 2.75f;
        float ground = x switch { < 1 / 2.75f => 0, < 2 / 2.75f => 0.75f, < 2.5f / 2.75f => 0.9375f, _ => 0.984375f };
        return steepness * (x - middle) * (x - middle) + ground;
    }
}
