/*
 * Chooses what the tap hint points at while the boys are dressed, until the tying begins. OnFrame
 * watches how many clothes are missing, so that progress puts the hint off, and FindNext picks the
 * target from the state of ScoutDressing and the room, or null for none.
 */
using Leaflock.Game.DressingUpScene;

namespace Leaflock.Game;

/// <summary>Points at what a boy still needs to be a scout, then at the other boy, and at the button that leads on.</summary>
public sealed class ScoutHint : TapHint
{
    internal ScoutDressing _dressing = null!;
    internal DressingUpSceneController _room = null!;
    internal SceneObject _nextStep = null!;
    private int _missing;

    private protected override bool IsNeeded => !_dressing._tyingStatus && DressingUpBase.IsTutorialCompleteBefore;

    private CharactersChanger Carousel => _dressing._characterChanger;

    protected override void OnFrame()
    {
        int missing = 0;
        foreach (PersonDressing person in _dressing._personDressingList)
            missing += person._personClotchTypes.Count;
        // Any change starts the wait anew. As _missing begins at 0, so does the first frame in
        // which something is missing.
        if (missing != _missing)
            Timer.Restart();
        _missing = missing;
        base.OnFrame();
    }

    private protected override SceneObject? FindNext()
    {
        if (_nextStep.IsReachable())
            return _nextStep;
        if (_dressing._characterList.Count == 0 || _dressing._tieStatus)
            return null;

        DressingUp.Character key = Carousel.GetCurrentCharacter.GetCharacterKey;
        // The boy in front is ready but another isn't, so it points at the carousel, or at the
        // apply button while the carousel is locked.
        if (!_dressing._characterList.Contains(key))
            return Carousel.IsInteractible ? Carousel.Owner : _room.applyButton.Owner;

        // Ties are passed over, because PersonDressing.Equip reports a boy ready when only a tie
        // is left.
        ClothTypes needed = _dressing._personDressingList.Find(person => person.GetCharacterKey == key)!._personClotchTypes.Find(static type => type != ClothTypes.tie);
        // In the right panel it points at the first active garment that isn't the current one;
        // otherwise at the button that belongs to the needed type.
        return _room.currentType == needed
            ? _room._clothElementButtons.Find(button => button.Owner.IsActive && button != _room.curButton)?.Owner
            : Array.Find(_room._clothTypeButtons, button => button.GetClothType == needed)?.Owner;
    }
}
