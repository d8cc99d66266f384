/*
 * Adds a hop and a noisy opening to Dirt. PlayTutorial lets the picture hop in an endless sequence
 * beside the base's hint, and RemoveDirt ends that sequence before the base clears the box away.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A box from the old flat. It hops when it wants to be tapped, and opens with a bang and a rain of confetti.</summary>
public sealed class MovingBox : Dirt
{
    private const float HopHeight = 0.45f;
    private const float HopTime = 0.35f;
    private const float HopRest = 1.1f;
    private const float SquashTime = 0.1f;
    private static readonly Vector3 _squashed = new(1.1f, 0.85f, 1);

    internal Particles? _confetti;
    internal SoundChoice? _sound;
    private Sequence? _hops;

    public override void PlayTutorial()
    {
        base.PlayTutorial();
        // A second hint must not stack another endless sequence on the same picture.
        if (_hops.IsActiveTween())
            return;

        SceneObject picture = _dirt.Owner;
        _hops = new Sequence(picture).Then(picture.JumpTo(default, HopHeight, 1, HopTime, local: true)).Then(Squash(picture)).Wait(HopRest);
        _hops.Loops(-1);
    }

    public override void RemoveDirt()
    {
        // The base checks this too, but only after confetti and sound would have played again.
        if (Done)
            return;

        _hops.KillIfValid();
        // The hop may have been cut off in mid-air.
        _dirt.Owner.LocalPlace = default;
        Squash(_dirt.Owner);
        _confetti?.Play();
        RoomSounds.Instance.Play(_sound);
        base.RemoveDirt();
    }

    private static Tween Squash(SceneObject picture)
    {
        // Starts from full size, so a squash cut short doesn't become the new resting shape.
        picture.LocalScale = Vector3.One;
        return picture.ScaleTo(_squashed, SquashTime).Loops(2, LoopKind.BackAndForth);
    }
}
