/*
 * Notices by itself when its owner travels, by comparing the owner's place with the one kept from
 * the late frame before. The first change starts the rocking loop, the exhaust and the arrival
 * sound; the first frame without a change, while the rocking still goes, ends them with a nod.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The packed car: it rocks and puffs as long as it drives, and nods when it stops.</summary>
public sealed class FamilyCar : Component
{
    private const float Rock = 0.04f, RockTime = 0.12f, Nod = -3;

    private readonly SoundChoice _arrival = new("SFX_car_arrives");

    internal SceneObject _body = null!;
    internal Particles _exhaust = null!;
    /// <summary>
    /// Set again on enabling, so that a move made while disabled doesn't count as driving.
    /// </summary>
    private Vector2 _lastPlace;
    private Tween? _rocking;

    protected override void OnEnabled() => _lastPlace = Owner.Place;

    protected override void OnLateFrame()
    {
        bool moves = Owner.Place != _lastPlace;
        _lastPlace = Owner.Place;
        // _rocking is never set back to null, so Drive runs once for each component.
        if (moves && _rocking is null)
            Drive();
        else if (!moves && _rocking is { IsGoing: true })
            Halt();
    }

    private void Drive()
    {
        _rocking = _body.MoveYTo(Rock, RockTime, local: true).Loops(-1, LoopKind.BackAndForth).Eased(Ease.SineInOut);
        _exhaust.Play();
        RoomSounds.Instance.Play(_arrival);
    }

    private void Halt()
    {
        _rocking.KillIfValid();
        _exhaust.Stop();
        // The killed loop can leave the body anywhere between 0 and 0.04, so it is also brought
        // back to height 0.
        new Sequence(_body).Then(_body.TurnTo(Nod, 0.15f)).Then(_body.TurnTo(0, 0.35f).Eased(Ease.BackOut)).With(_body.MoveYTo(0, 0.2f, local: true));
    }
}
