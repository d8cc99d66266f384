using Leaflock.Game.PhotoMakerCamera;

namespace Leaflock.Game.Yard;

/// <summary>The photos of all rafts that were ever built, as far as there is room for them.</summary>
public static class RaftAlbum
{
    /// <summary>Each new photo writes the whole album; it also must not fill the disk.</summary>
    public const int Most = 12;

    private const CollectionType Album = CollectionType.PhotoAlbum;

    public static void Keep(PixelPicture photo)
    {
        while (SpritesRepository.GetTextureCount(Album) >= Most && SpritesRepository.RemoveAt(Album, 0)) { }
        SpritesRepository.AddToRepository(Album, photo, "Raft");
    }

    /// <summary>The newest first.</summary>
    public static PixelPicture[] Newest(int count) => [.. SpritesRepository.GetFromRepository(Album).Reverse().Take(count)];
}
