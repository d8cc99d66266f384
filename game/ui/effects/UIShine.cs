/*
 * Passes the shine on to an Image, the one on its own object if none was set, and starts only
 * while it is active.
 */
namespace Leaflock.Game;

/// <summary>A shine on a picture of the interface.</summary>
public sealed class UIShine : ShineBase
{
    internal Image? _animImage;

    public override void StartShine()
    {
        if (this.IsActive())
            base.StartShine();
    }

    protected override void OnConfigure() => _animImage ??= Owner.Get<Image>();

    protected override void Show(Shine shine)
    {
        if (_animImage.IsAlive())
            _animImage.Shine = shine;
    }
}
