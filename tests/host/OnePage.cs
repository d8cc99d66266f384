using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>An atlas that has every picture at once.</summary>
internal sealed class OnePage : IAtlas
{
    public AtlasCell? Find(Picture picture, float pixelsPerUnit) => new AtlasCell(0, new Rect(0, 0, 1, 1), picture.Bounds);
}
