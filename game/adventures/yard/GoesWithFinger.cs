using System.Numerics;

namespace Leaflock.Game.Yard;

/// <summary>Comes to wherever the finger presses and goes along with it, without leaving its place too far.</summary>
public sealed class GoesWithFinger : Component
{
    /// <summary>Half the size of the area around its first place.</summary>
    internal Vector2 _reach;
    private Vector2 _home;

    protected override void OnInitialized() => _home = Owner.Place;

    protected override void OnFrame()
    {
        if (Stage.Current.Input.MouseHeld && Camera.Main is { } camera)
            Owner.Place = Vector2.Clamp(camera.ToWorld(Stage.Current.Input.MousePlace), _home - _reach, _home + _reach);
    }
}
