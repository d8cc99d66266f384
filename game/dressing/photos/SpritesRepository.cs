namespace Leaflock.Game.PhotoMakerCamera;

public enum CollectionType { PhotoAlbum, Invitation, Cake, Characters }

/// <summary>Albums of pictures on the device.</summary>
public static class SpritesRepository
{
    /// <summary>None when there is no such album.</summary>
    public static Picture? GetFromRepository(CollectionType collection, string name) => null;
}
