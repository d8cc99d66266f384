using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Lists what lies under the pointer. A press of the mouse's other button leaves a mark that is looked at instead, the next
/// one takes it away.
/// </summary>
public sealed class TestCast : Component
{
    private readonly List<Collider> _hits = [];
    private SceneObject? _target;

    /// <summary>Topmost first, each with its depth.</summary>
    internal List<(SceneObject Thing, float Z)> Found { get; } = [];

    protected override void OnFrame()
    {
        if (Camera.Main is not { } camera)
            return;

        if (Clicks.Began(Clicks.Secondary, out _))
            Toggle();
        if (Clicks.IsHeld(Clicks.Secondary, out Vector2 place) && _target.Alive() is { } held)
            held.Place = place;

        Stage.Current.Physics.At(_target.Alive()?.Place ?? camera.ToWorld(Stage.Current.Input.MousePlace), _hits);
        Found.Clear();
        foreach (Collider hit in _hits)
            Found.Add((hit.Owner, hit.Owner.Position.Z));
    }

    private void Toggle()
    {
        if (_target.IsAlive())
        {
            _target.Destroy();
            return;
        }

        _target = new SceneObject("target") { Components = { new Sprite("adventures/aim-ring") { Order = 50 } } };
        Stage.Current.Scene.Children.Add(_target);
    }
}
