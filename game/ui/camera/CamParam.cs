using System.Numerics;

namespace Leaflock.Game;

/// <summary>A station of the camera: its own place, a size, and a picture of what is to be seen from there.</summary>
public sealed class CamParam : Component
{
    internal float _ortoSize;
    internal Sprite? _areaSprite;

    public float OrtoSize => _ortoSize;
    public Sprite? FitToSprite => _areaSprite;

    protected override void OnConfigure() => _areaSprite ??= Owner.Get<Sprite>();

    protected override void OnInitialized()
    {
        if (_areaSprite is not null)
            _areaSprite.Enabled = false;
    }

    /// <summary>Takes over the view that is on the screen.</summary>
    public void EditorTryFill()
    {
        if (Camera.Main is not { } camera)
            return;

        Owner.Position = camera.Owner.Position;
        _ortoSize = camera.Size;
    }

    public void EditorSetCamera()
    {
        if (Camera.Main is not { } camera)
            return;

        camera.Owner.Position = Owner.Position;
        camera.Size = _ortoSize;
    }
}
