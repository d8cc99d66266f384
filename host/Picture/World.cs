using System.Numerics;

namespace Leaflock.Host;

/// <summary>The visuals and cameras of a stage, in drawing order.</summary>
public sealed class World
{
    public Camera? MainCamera => throw new NotImplementedException();

    /// <summary>Compares what is drawn first: negative when <paramref name="a"/> lies behind <paramref name="b"/>.</summary>
    public int Compare(SceneObject a, SceneObject b) => throw new NotImplementedException();

    /// <summary>Draws one camera's view into a picture of its own: photos, mirrors, painting games.</summary>
    public PixelPicture Photograph(Camera camera, int width, int height) => throw new NotImplementedException();
}
