namespace Leaflock.Game.Scripts.Other.PhotoCamera;

/// <summary>A photo, fresh from the camera.</summary>
public sealed class PhotoData(PixelPicture texture2D, Picture sprite)
{
    public PixelPicture texture2D = texture2D;
    public Picture sprite = sprite;
}
