using System.Numerics;

namespace Leaflock.Game;

/// <summary>The inside of the tent. It opens out of the tent's door, and stays behind the boys however near the camera comes.</summary>
public sealed class TentRoom : Component
{
    private const float Opening = 0.45f, Wide = 4, Near = 0.65f, FarSize = 1.08f, Corner = 13;

    /// <summary>Open as long as this is there.</summary>
    internal SceneObject _dressingInterface = null!;
    internal SceneObject _door = null!;
    internal Sprite _picture = null!;

    /// <summary>Where a high window shows more of it.</summary>
    internal Sprite[] _around = [];

    /// <summary>A round one. It cuts while the tent opens or closes.</summary>
    internal SpriteMask _mask = null!;

    /// <summary>In the picture, when the camera is nearest: as large, and so far from its middle.</summary>
    internal float _nearSize = 1.25f;
    internal Vector2 _nearPlace = new(1.4f, 0.9f);
    private float _open;

    protected override void OnLateFrame()
    {
        float step = Clock.Delta / Opening;
        _open = Math.Clamp(_open + (_dressingInterface.IsActive ? step : -step), 0, 1);
        Show(_picture);
        foreach (Sprite picture in _around)
            Show(picture);
        if (!_picture.Enabled || Camera.Main is not { } camera)
            return;

        // Far behind them, it hardly grows when the camera goes near.
        float unit = camera.Size / Wide, near = Math.Clamp((Wide - camera.Size) / (Wide - Near), 0, 1);
        Vector2 eye = camera.Owner.Place;
        float size = unit * float.Lerp(FarSize, _nearSize, near);
        Vector2 spare = Vector2.Max(default, (size * _picture.LocalBounds.Size - camera.View.Size) / 2);
        _picture.Owner.Place = eye + Vector2.Clamp(unit * Vector2.Lerp(Owner.Place - eye, _nearPlace, near), -spare, spare);
        _picture.Owner.LocalScale = new Vector3(size);
        _mask.Enabled = _open < 1;
        _mask.Owner.Place = _door.Place;
        _mask.Owner.LocalScale = new Vector3(Corner * _open * _open);
    }

    private void Show(Sprite picture) => (picture.Enabled, picture.Masking) = (_open > 0, _open < 1 ? MaskUse.Inside : MaskUse.None);
}
