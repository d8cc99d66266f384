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
    /// <summary>0 to 1 in, about 0 to 1 out.</summary>
    public static float At(this Ease ease, float share) => throw new NotImplementedException();
}
