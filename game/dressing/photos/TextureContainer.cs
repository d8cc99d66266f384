namespace Leaflock.Game.PhotoMakerCamera;

/// <summary>One picture of an album, as it lies in the file.</summary>
public sealed class TextureContainer
{
    public TextureContainer(PixelPicture texture, string name)
        : this(PictureFile.WritePng(texture), name) { }

    internal TextureContainer(byte[] png, string name) => (TextureBinary, this.name) = (png, name);

    /// <summary>A PNG.</summary>
    public byte[] TextureBinary { get; }

    /// <summary>Others may have the same one.</summary>
    public string name { get; }
}
