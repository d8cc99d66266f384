namespace Leaflock.Game;

/// <summary>Nobody can be carried about while the game is paused.</summary>
public sealed class PersonDragDisablerUponPause : Component
{
    private const string Reason = "PersonDragDisablerUponPause";

    internal LocPersonsHolder _personsHolder = null!;

    protected override void OnConfigure() => _personsHolder ??= Owner.Get<LocPersonsHolder>()!;

    protected override void OnEnabled() => PauseManager.OnPause += HandlePauseState;

    protected override void OnDisabled() => PauseManager.OnPause -= HandlePauseState;

    private void HandlePauseState(bool paused)
    {
        foreach (LocationPerson person in _personsHolder.GetAllNonStatic())
        {
            if (person.MouseDrag is not { } drag)
                continue;

            if (paused)
            {
                drag.AddBlocker(Owner, Reason);
                continue;
            }

            // Who was let go during the pause would hang in the air until the same finger comes back.
            drag.RemoveBlocker(Owner, Reason);
            if (drag.HasLostFinger)
                drag.SetEnableDisableDrag(false);
        }
    }
}
