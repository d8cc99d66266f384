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
            if (paused)
                person.MouseDrag?.AddBlocker(Owner, Reason);
            else
                person.MouseDrag?.RemoveBlocker(Owner, Reason);
        }
    }
}
