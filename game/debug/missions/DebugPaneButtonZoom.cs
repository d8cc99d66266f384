using System.Numerics;

namespace Leaflock.Game;

/// <summary>Makes the missions panel large, and small again. The next game shows it as it was left.</summary>
public sealed class DebugPaneButtonZoom : UIButtonBase
{
    public const string ZoomStateDef = "ZoomStateDef";

    internal Area _target = null!;
    internal Vector3 _defScale = Vector3.One;
    internal Vector3 _defPos;
    internal Vector3 _zoomScale = Vector3.One;
    internal Vector3 _zoomPos;

    private static bool IsZoomed => Prefs.GetInt(ZoomStateDef) != 0;

    protected override void OnFirstFrame() => Set(IsZoomed);

    public override void ButtonPressed() => Set(!IsZoomed);

    /// <summary>For authors: the present place becomes the small one.</summary>
    public void StoreDef() => (_defScale, _defPos) = (_target.Owner.LocalScale, new Vector3(_target.Spot, 0));

    /// <summary>For authors: the present place becomes the large one.</summary>
    public void StoreZoom() => (_zoomScale, _zoomPos) = (_target.Owner.LocalScale, new Vector3(_target.Spot, 0));

    private void Set(bool zoomed)
    {
        Vector3 place = zoomed ? _zoomPos : _defPos;
        _target.Owner.LocalScale = zoomed ? _zoomScale : _defScale;
        _target.Spot = new Vector2(place.X, place.Y);
        Prefs.SetInt(ZoomStateDef, zoomed ? 1 : 0);
    }
}
