/*
 * Keeps one person selected, chosen by drag or, unless the config value is 2, also by click.
 * SetActiveCharacter deselects everybody before it selects the new one. The selection ends when
 * that person's OnWishSet is raised or, in variant 2, when a person with a showing marker is out
 * of sight. Drag and click handlers hang on the persons from OnEnabled to OnDisabled, the wish
 * handler only on the selected one.
 */
namespace Leaflock.Game;

/// <summary>One person at a time is the player's.</summary>
public sealed class ActiveCharacterController : Component
{
    private const int SelectByDragOnly = 2;

    internal DecorSelectionController? _decorSelectionController;
    internal LocPersonsHolder _locPersonsHolder = null!;
    private int _targetsClick;

    protected override void OnConfigure() => _locPersonsHolder ??= Owner.Get<LocPersonsHolder>()!;

    protected override void OnEnabled()
    {
        // Read before the loop that depends on it; a later change counts from the next switch-on.
        _targetsClick = GameRemoteConfig.GetValue(ConfigKey.AB_targets_click);
        foreach (LocationPerson person in _locPersonsHolder.GetAllNonStatic())
        {
            person.OnDragStarted += SetActiveCharacter;
            if (_targetsClick != SelectByDragOnly)
                person.OnClickAsButtonOnMe += SetActiveCharacter;
        }
    }

    protected override void OnFrame() => CheckStateTargetCharacters();

    protected override void OnDisabled()
    {
        foreach (LocationPerson person in _locPersonsHolder.GetAllNonStatic())
        {
            person.OnDragStarted -= SetActiveCharacter;
            // Removing a handler that was never added does nothing, so the variant needn't be
            // asked.
            person.OnClickAsButtonOnMe -= SetActiveCharacter;
            person.OnWishSet -= Character_OnWishSet;
        }
    }

    public void SetActiveCharacter(LocationPerson person)
    {
        // Leaves before anything is deselected, so whoever is selected stays so.
        if (!person.Owner.IsVisible())
            return;

        _decorSelectionController.Alive()?.DisableAllDecor();
        // Must precede the lines below: it switches off everybody's input, this person's too, and
        // drops the wish handler, so selecting the same person twice leaves just one.
        DeselectAllCharacters();
        person.Character.InputServiceHandler?.Enable(true);

        // Nobody is selected yet: the marker appears when the drag or the touch ends.
        person.Character.CharacterPointer?.TryEnablePointerIfPersonActiveSelected();
        person.Select();
        person.OnWishSet += Character_OnWishSet;
    }

    public void DeselectAllCharacters()
    {
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
        {
            person.OnWishSet -= Character_OnWishSet;
            Deselect(person);
        }
    }

    public void Deselect(LocationPerson person)
    {
        person.Character.InputServiceHandler?.Enable(false);
        person.Character.CharacterPointer?.DisablePointer();
        person.ActiveSelected = false;
    }

    /// <summary>Whether its marker shows.</summary>
    public bool IsCharacterSelectable(LocationPerson? person) =>
        person.IsAlive() && person.Owner.IsActive && person.Character?.CharacterPointer?.Pointer is { IsActive: true };

    /// <summary>In the variant with standing targets nobody stays selected out of sight.</summary>
    public void CheckStateTargetCharacters()
    {
        // Called each frame; other variants leave before GetAll, which throws without a registry.
        if (DragZonesShowABTest.Remote_AB_targets_click != SelectByDragOnly)
            return;

        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            if (IsCharacterSelectable(person) && !person.Owner.IsVisible())
                DeselectAllCharacters();
    }

    public void Character_OnWishSet(LocationPerson person, WishBase wish) => DeselectAllCharacters();
}
