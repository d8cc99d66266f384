using System.Numerics;

namespace Leaflock.Game.Pallumera;

// The chain of bodies.
public sealed partial class Rope2D
{
    /// <summary>As many bodies as the way to the end is long. Without an end there is no rope.</summary>
    public void SpawnPoints()
    {
        if (!HasEnd)
            return;

        _isInitialized = true;
        Vector3 span = _useLocalSpace ? LocalSpan() : WorldSpan();
        float distance = span.Length();
        int segments = (int)MathF.Floor(distance * _segmentsPerUnit);
        if (segments <= 0)
        {
            _pointsRigidbodies = [];
            Tie(_endJoint!, _startRigidbody, distance);
            return;
        }

        // Shorter than the span: the springs keep it taut.
        float link = distance / (segments + 1);
        _pointsRigidbodies = new Body[Math.Max(segments, 2) - 1];
        Body? previous = _startRigidbody;
        for (int i = 0; i < _pointsRigidbodies.Length; i++)
            previous = _pointsRigidbodies[i] = SpawnPoint((i + 1) * span / (segments + 1), previous, link);
        Tie(_endJoint!, previous, link);
    }

    private Body SpawnPoint(Vector3 place, Body? previous, float link)
    {
        Body body = new() { Mass = 2 * link * _renderer!.Width * m_segmentWeightMultiplier, Drag = _drag, SpinDrag = _angularDrag };
        Spring joint = new();
        Tie(joint, previous, link);
        Owner.Children.Add(new SceneObject("RopePart") { Layer = Owner.Layer, LocalPosition = place, Components = { body, joint } });
        return body;
    }

    private void Tie(Spring joint, Body? to, float length)
    {
        (joint.Other, joint.Length, joint.Frequency, joint.Damping) = (to, length, 2 * _ropeStrength, _damping);

        // Without a body to hang from, it hangs where it begins.
        joint.Target = Owner.Place;
        joint.Enabled = true;
    }

    private Vector3 LocalSpan()
    {
        SceneObject end = _endRigidbody!.Owner, tied = _endJoint!.Owner;
        float scale = Owner.LocalScale.Y;
        return end.LocalPosition * scale + new Vector3(_endJoint.Anchor * tied.LocalScale.Y, 0);
    }

    private Vector3 WorldSpan() => _endJoint!.Owner.ToWorld(new Vector3(_endJoint.Anchor, 0)) - Owner.Position;
}
