/*
 * Switches between an open and a closed object as MouseDrag events arrive. Each drag step asks
 * Trash whether the piece is near enough; a change flips the lid with a hop, and opening also
 * sounds. Letting go while the lid is open starts a timer that shuts it.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The bin opens its lid for what comes near enough, and shuts it over what it has got.</summary>
public sealed class TrashLid : Component
{
    private const string SFX_LID = "SFX_bin_lid";
    private const float Swing = 0.35f;
    /// <summary>
    /// Just under the 0.5 seconds in which Trash shrinks a piece, so about a tenth of its size is
    /// left when the lid shuts.
    /// </summary>
    private const float Gulp = 0.45f;

    internal Trash _trash = null!;
    internal SceneObject _closed = null!;
    internal SceneObject _open = null!;
    private Tween? _hop;
    private Tween? _gulp;

    private bool IsOpen => _open.Active;

    protected override void OnConfigure() => _trash ??= Owner.GetAbove<Trash>()!;

    protected override void OnInitialized() => Show(false);

    protected override void OnEnabled()
    {
        MouseDrag.OnSTouchDrag += HandleDrag;
        MouseDrag.OnSTouchUp += HandleUp;
    }

    protected override void OnDisabled()
    {
        MouseDrag.OnSTouchDrag -= HandleDrag;
        MouseDrag.OnSTouchUp -= HandleUp;
    }

    private void HandleDrag(MouseDrag drag)
    {
        bool isNear = _trash.IsNear(drag);
        // Hop and sound come only when nearness changes, and not while the shutting timer runs.
        if (isNear == IsOpen || _gulp is { IsGoing: true })
            return;

        Show(isNear);
        Hop(isNear ? 0.12f : 0.06f);
        if (isNear)
            AudioController.PlaySound(SFX_LID);
    }

    private void HandleUp(MouseDrag drag, Collider[] hits)
    {
        if (!IsOpen)
            return;

        // Not before it has fallen in.
        _gulp = Owner.After(Gulp, () =>
        {
            Show(false);
            Hop(-0.14f);
        });
    }

    private void Show(bool isOpen) => (_open.Active, _closed.Active) = (isOpen, !isOpen);

    private void Hop(float strength)
    {
        _hop.KillIfValid(complete: true);
        // Width changes half as much as height, the other way: 0.12 stretches the bin upwards,
        // -0.14 squashes it.
        _hop = Owner.PunchScale(new Vector3(-strength / 2, strength, 0), Swing, 3).CacheTween(Owner);
    }
}
