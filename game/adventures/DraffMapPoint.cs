namespace Leaflock.Game.MinigamesMap;

/// <summary>A stop that shows a photo of what was done there.</summary>
public sealed class DraffMapPoint : MainPoint
{
    internal Sprite _themePhotoRenderer = null!;

    /// <summary>The end of the way shows its photo as soon as it is reached.</summary>
    internal bool _isLast;

    public override Tween? ShowTick(float time)
    {
        TickAtOnce();
        if (time > 0)
            return new Sequence(Owner).Then(_themePhotoRenderer.FadeTo(1, time / 2));

        _themePhotoRenderer.Tint = _themePhotoRenderer.Tint.Fade(1);
        return null;
    }

    public override Tween? ShowGlow(float time)
    {
        if (_isLast)
            _themePhotoRenderer.FadeTo(1, time);
        return base.ShowGlow(time);
    }
}
