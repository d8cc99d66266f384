using Leaflock.Game.Scripts.Other.PhotoCamera;

namespace Leaflock.Game.PhotoMakerCamera;

/// <summary>Takes a picture of what its camera sees. The camera itself may be switched off: then the window never shows it.</summary>
public sealed class PhotoCamera : Component
{
    /// <summary>In pixels.</summary>
    internal int _width = 512, _height = 512;
    private Camera _photoCamera = null!;

    public PhotoData MakePhoto()
    {
        PixelPicture photo = Stage.Current.World.Photograph(_photoCamera, _width, _height);
        return new PhotoData(photo, photo);
    }

    protected override void OnInitialized() => _photoCamera = Owner.Get<Camera>()!;
}
