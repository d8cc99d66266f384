/*
 * Has logs matched to slots of a raft, one after the other. Begin ties each log's match to Lay,
 * which opens the slot of the same index and then either finishes the step or lets ShowPlaces
 * offer what can be opened next. The two arrays therefore have to run in parallel.
 */
using System.Numerics;
using Leaflock.Game.CrossingRiver;

namespace Leaflock.Game.Yard;

/// <summary>Three logs are laid into place. Each lies on those before it.</summary>
public sealed class LogsStep : YardStep
{
    internal YardLog[] _logs = [];

    /// <summary>In the order of the logs.</summary>
    internal RaftPartSlot[] _slots = [];

    public override void Begin()
    {
        base.Begin();
        for (int i = 0; i < _logs.Length; i++)
        {
            // All passes of a for loop share one i, so without this copy every log would call Lay
            // with the final count.
            int number = i;
            _logs[i].OnMatched += () => Lay(number);
        }

        ShowPlaces();
    }

    public override void ShowWay(List<Vector2> way)
    {
        // Gives -1 once all slots are open, so this may only be asked before the step is done, as
        // YardStory does.
        int next = Array.FindIndex(_slots, static slot => !slot.IsOpened);
        way.Add(_logs[next].Owner.Place);
        way.Add(_slots[next].Owner.Place);
    }

    private void Lay(int number)
    {
        RaftPartSlot slot = _slots[number];
        _logs[number].Owner.Active = false;
        slot.SetActiveCollider(false);
        slot.OpenPuzzle();
        Done++;
        slot.TargetSprite.Owner.PunchScale(new Vector3(0.06f, 0.16f, 0), 0.3f, 3);
        Play($"SFX_log_set_{number + 1}");
        Scatter("Splinters", slot.Owner.Place);
        if (Array.TrueForAll(_slots, static x => x.IsOpened))
            Finish();
        else
            ShowPlaces();
    }

    /// <summary>Only what can be laid has a place.</summary>
    private void ShowPlaces()
    {
        foreach (RaftPartSlot slot in _slots)
        {
            // Asked again after each log, since an opened slot must lose its collider and
            // animation.
            bool isNext = slot is { IsOpened: false, CanOpen: true };
            slot.SetActiveCollider(isNext);
            if (isNext)
                slot.TurnOnAnimation();
            else
                slot.TurnOffAnimation();
        }
    }
}
