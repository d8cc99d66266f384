namespace Leaflock.Game;

/// <summary>Keeps a thing clear of the strip with every step of its drag.</summary>
public sealed class MouseDragClamp : BannerClamp
{
    internal MouseDrag? _mouseDrag;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _mouseDrag ??= Owner.Get<MouseDrag>();
    }

    protected override void OnEnabled()
    {
        if (_mouseDrag is not null)
            _mouseDrag.OnTouchDragUpdate += OnTouchDragUpdate;
    }

    protected override void OnDisabled()
    {
        if (_mouseDrag is not null)
            _mouseDrag.OnTouchDragUpdate -= OnTouchDragUpdate;
    }

    private void OnTouchDragUpdate(MouseDrag mouseDrag) => KeepClear();
}
