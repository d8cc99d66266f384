namespace Leaflock.Host;

/// <summary>Draws a list beside the window: photos, mirrors, painting games. The window has one.</summary>
public interface IPhotographer
{
    /// <summary>What a list for it draws with. Never answers "not yet": a photo can't be taken again.</summary>
    IAtlas Atlas { get; }

    /// <summary>Fills the picture's pixels and applies them.</summary>
    void Photograph(DrawList list, PixelPicture into);
}
