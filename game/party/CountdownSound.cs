namespace Leaflock.Game;

/// <summary>Each picture of the countdown is heard when it appears, the last one louder.</summary>
public sealed class CountdownSound : Component
{
    internal Image _image = null!;

    /// <summary>One for each picture.</summary>
    internal List<(Picture Picture, string Sound)> _sounds = [];

    private Picture? _heard;

    protected override void OnDisabled() => _heard = null;

    protected override void OnLateFrame()
    {
        // It stays there, invisible, when the countdown is over.
        if (_image.Tint.A <= 0 || _image.Picture == _heard)
            return;

        _heard = _image.Picture;
        foreach ((Picture picture, string sound) in _sounds)
            if (picture == _heard)
                AudioController.PlaySound(sound);
    }
}
