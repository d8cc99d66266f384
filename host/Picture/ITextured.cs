using System.Numerics;

namespace Leaflock.Host;

/// <summary>A visual with a texture that can be moved over it without end.</summary>
public interface ITextured
{
    Picture? Texture { get; set; }

    /// <summary>1 is once past itself; y up.</summary>
    Vector2 TextureShift { get; set; }
}
