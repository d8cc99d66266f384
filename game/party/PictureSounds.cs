namespace Leaflock.Game;

/// <summary>An image that changes is heard: each of its pictures has a sound of its own.</summary>
public sealed class PictureSounds : Component
{
    internal Image _image = null!;
    internal List<(Picture Picture, string Sound)> _sounds = [];

    /// <summary>Whatever it shows when it appears is nothing new.</summary>
    internal bool _isQuietAtFirst;

    private Picture? _heard;

    protected override void OnDisabled() => _heard = null;

    protected override void OnLateFrame()
    {
        // It may stay there, invisible, when all is over.
        if (_image.Tint.A <= 0 || _image.Picture == _heard)
            return;

        bool isFirst = _heard is null;
        _heard = _image.Picture;
        if (isFirst && _isQuietAtFirst)
            return;

        foreach ((Picture picture, string sound) in _sounds)
            if (picture == _heard)
                AudioController.PlaySound(sound);
    }
}
