namespace Leaflock.Game;

/// <summary>Keeps a thing clear of the strip whenever its drag component asks.</summary>
public sealed class DragClamp : BannerClamp
{
    public void ClampDragRelativeToBanner() => KeepClear();
}
