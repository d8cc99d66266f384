using System.Collections;

namespace Leaflock.Game;

/// <summary>A part of a person that may be left over from a motion, by its name in the rig.</summary>
public sealed record SlotToDisable(string SlotName);

/// <summary>Empties a person's hands when it is sent back to standing.</summary>
public sealed class SkeletonSlotsDisabler : Component
{
    internal Figure _skeleton = null!;
    internal List<SlotToDisable> _slotsToDisable = [];
    private readonly List<string> _slots = [];
    private bool _isWaitingForUpdate;

    protected override void OnConfigure() => _skeleton ??= Owner.GetBelow<Figure>(alsoInactive: true)!;

    protected override void OnFirstFrame()
    {
        foreach (SlotToDisable slot in _slotsToDisable)
            if (_skeleton.Rig?.Data.HasSlot(slot.SlotName) == true)
                _slots.Add(slot.SlotName);
    }

    protected override void OnLateFrame()
    {
        if (!_isWaitingForUpdate)
            return;

        _isWaitingForUpdate = false;
        Clear();
        Run(IeClearAgain());
    }

    protected override void OnDisabled() => _isWaitingForUpdate = false;

    /// <summary>Takes effect once the person has moved into its new pose.</summary>
    public void DisableSlots() => _isWaitingForUpdate = true;

    private IEnumerator IeClearAgain()
    {
        yield return Wait.EndOfFrame;
        yield return Wait.EndOfFrame;
        Clear();
    }

    private void Clear()
    {
        foreach (string slot in _slots)
            _skeleton.Rig?.SetPart(slot, null);
    }
}
