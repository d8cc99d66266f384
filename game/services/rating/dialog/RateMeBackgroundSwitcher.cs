/*
 * Puts in the 4:3 picture, once at initialization, if the screen's width divided by its height is
 * close to 1.33.
 */
namespace Leaflock.Game;

/// <summary>Nearly square screens have a picture of their own.</summary>
public sealed class RateMeBackgroundSwitcher : Component
{
    private const float FourToThreeAspect = 1.33f;
    private const float FloatTolerance = 0.05f;

    internal Image _backImage = null!;
    internal Picture? _4X3Sprite;

    protected override void OnInitialized()
    {
        // A ratio of 1.30 is 0.03 away and passes; 1.25 doesn't.
        if (Math.Abs(Device.Screen.X / Device.Screen.Y - FourToThreeAspect) < FloatTolerance)
            _backImage.Picture = _4X3Sprite;
    }
}
