namespace Leaflock.Game;

/// <summary>Marks the place of the album.</summary>
public sealed class PhotoAlbum : Component;
