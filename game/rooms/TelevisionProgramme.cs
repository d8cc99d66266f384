namespace Leaflock.Game;

/// <summary>
/// What is on. The screen is lit as long as its light flickers, and while somebody watches; every few seconds something else
/// is shown.
/// </summary>
public sealed class TelevisionProgramme : Component
{
    private const float LongestBlink = 0.4f, PictureTime = 5;

    internal WishBase _wish = null!;
    internal Sprite _flicker = null!;

    /// <summary>Shown in place of the dark screen.</summary>
    internal Sprite _screen = null!;
    internal SceneObject _darkScreen = null!;
    internal Picture[] _pictures = [];
    private int _picture;
    private float _dark = float.MaxValue;
    private float _shown;

    private bool IsOn => _screen.Owner.Active;

    protected override void OnFrame()
    {
        // Between two flickers it is dark for a moment.
        _dark = _flicker.Enabled || IsOn && _wish.IsInUseNow ? 0 : _dark + Clock.Delta;
        if (_dark < LongestBlink != IsOn)
            Switch(!IsOn);
        if (IsOn && (_shown += Clock.Delta) > PictureTime)
            ShowNext();
    }

    private void Switch(bool on)
    {
        if (on)
            ShowNext();
        _screen.Owner.Active = on;
        _darkScreen.Active = !on;
    }

    private void ShowNext()
    {
        _shown = 0;
        if (IsOn)
            Owner.Get<ThingSounds>()?.Call("play");
        _picture = (_picture + 1) % _pictures.Length;
        _screen.Picture = _pictures[_picture];
    }
}
