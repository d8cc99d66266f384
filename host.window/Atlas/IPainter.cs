namespace Leaflock.Host.Window;

/// <summary>Draws one kind of picture. Several threads ask at once.</summary>
internal interface IPainter
{
    /// <summary>Whether the pixels depend on the scale; letters already know their size.</summary>
    bool Scales { get; }

    /// <summary>Pictures with equal keys share their pixels.</summary>
    object KeyOf(Picture picture);

    /// <summary>None when there is nothing to see.</summary>
    Raster? Paint(Picture picture, float pixelsPerUnit);
}
