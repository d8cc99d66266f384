using System.Numerics;

namespace Leaflock.Game;

/// <summary>A picture with writing in one language.</summary>
public sealed class ImageLocalizedParamPair
{
    public Languages.Language language;
    public Picture? sprite;

    /// <summary>How large it is to be shown, in pixels of the interface.</summary>
    public Vector2 sizeDelta;
}
