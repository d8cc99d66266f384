/*
 * Joins a drag, a rag doll and a figure into one cycle. A drag's start stops a landing still under
 * way and switches the doll on; each move notes the sway; the end runs IeGetUp, which switches the
 * doll off and puts the owner on the floor at once. The figure below it glides after, and its
 * offset is back at zero when the landing is done.
 */
using System.Collections;
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Somebody dangles from the finger like a rag doll, falls to the floor when let go, and gets up again.</summary>
public sealed class TestRagdoll : Component
{
    private const float BlendTime = 1, PixelSize = 0.01f;

    internal MouseDrag _mouseDrag = null!;
    internal CharacterRagdollDrag ragdoll = null!;
    private Figure _figure = null!;
    private Animator _animator = null!;
    private CharacterAnimations _animations = null!;
    private Routine? _landing;
    private float _sway;

    protected override void OnConfigure()
    {
        _mouseDrag ??= Owner.Get<MouseDrag>()!;
        ragdoll ??= Owner.Get<CharacterRagdollDrag>()!;
        ragdoll.Enabled = false;
    }

    protected override void OnInitialized() =>
        (_figure, _animator, _animations) = (Owner.GetBelow<Figure>()!, Owner.Get<Animator>()!, Owner.Get<CharacterAnimations>()!);

    protected override void OnEnabled()
    {
        _mouseDrag.OnDragStart += HandleStart;
        _mouseDrag.OnTouchDragUpdate += HandleMove;
    }

    protected override void OnDisabled()
    {
        _mouseDrag.OnDragStart -= HandleStart;
        _mouseDrag.OnTouchDragUpdate -= HandleMove;
        _mouseDrag.OnDragEnd -= HandleEnd;
    }

    private void HandleStart(MouseDrag drag)
    {
        // A figure caught in mid-landing is away from its owner, so the owner goes to it and the
        // offset is cleared; nothing is seen to jump.
        Stop(_landing);
        (Owner.Place, _figure.Owner.LocalPlace) = (_figure.Owner.Place, default);
        ragdoll.Enabled = true;

        // After the rag doll: at the end of a drag that one stands up at once.
        _mouseDrag.OnDragEnd -= HandleEnd;
        _mouseDrag.OnDragEnd += HandleEnd;
    }

    private void HandleMove(MouseDrag drag) => _sway = _animator.GetFloat("Drag");

    private void HandleEnd(MouseDrag drag, Collider[] hits) => _landing = Run(IeGetUp());

    private IEnumerator IeGetUp()
    {
        // Taken before the owner moves, since the bones' places move with it.
        Vector2 feet = PlaceOf("root"), body = PlaceOf("spine"), held = Owner.Place;
        Hit? floor = Stage.Current.Physics.Ray(body, Vector2.Normalize(feet - body), layers: Layers.Mask("Ground"));
        ragdoll.Enabled = false;
        Owner.Place = floor?.Point ?? feet;

        for (float time = 0; time < BlendTime; time += Clock.Delta)
        {
            // Falls from 1 to about 0 with bounces: at 1 the figure is where it was held, at 0 on
            // its owner.
            float left = 1 - Ease.BounceOut.At(time / BlendTime);
            _figure.Owner.Place = Vector2.Lerp(Owner.Place, held, left);
            _animations.Play(new AnimDrag(_sway * left));
            yield return null;
        }

        _figure.Owner.LocalPlace = default;
        _animations.Play(new AnimDrag(false));
    }

    /// <summary>Figures count in pixels with y down.</summary>
    private Vector2 PlaceOf(string bone)
    {
        _figure.Rig!.TryBone(bone, out Matrix3x2 place);
        // A bone at (50, -200) becomes (0.5, 2) before the figure's own transform.
        return Vector2.Transform(new Vector2(place.M31, -place.M32) * PixelSize, _figure.Owner.Flat);
    }
}
