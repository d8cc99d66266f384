namespace Leaflock.Game.PhotoMakerCamera;

public enum CollectionType { PhotoAlbum, Invitation, Cake, Characters }

/// <summary>Albums of pictures on the device. Not built yet: there are none.</summary>
public static class SpritesRepository
{
    /// <summary>None when there is no such album.</summary>
    public static Picture? GetFromRepository(CollectionType collection, string name) => null;
}
