namespace Leaflock.Host.Window;

/// <summary>For pictures that are kept: waits for each drawing until it is there, and as fine as it should be.</summary>
internal sealed class PatientAtlas(Atlas atlas) : IAtlas
{
    public AtlasCell? Find(Picture picture, float pixelsPerUnit)
    {
        AtlasCell? cell = atlas.Find(picture, pixelsPerUnit);

        // A coarser one may have been on its way already; the right one is asked for only after it.
        for (int tries = 0; tries < 3 && atlas.Await(picture); tries++)
            cell = atlas.Find(picture, pixelsPerUnit);
        return cell;
    }
}
