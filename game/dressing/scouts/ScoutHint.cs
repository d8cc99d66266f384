using Leaflock.Game.DressingUpScene;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>When nobody touches anything for a while, a hand points at what a boy still needs to be a scout, or calls the other boy.</summary>
public sealed class ScoutHint : Component
{
    private const float Patience = 6;

    internal ScoutDressing _dressing = null!;
    internal DressingUpSceneController _room = null!;
    private FingerTutorial? _hand;
    private float _idle;

    private CharactersChanger Carousel => _dressing._characterChanger;

    protected override void OnFrame()
    {
        if (Stage.Current.Input.Touches.Count > 0 || _dressing._tieStatus || _dressing._characterList.Count == 0 || !DressingUpBase.IsTutorialCompleteBefore)
        {
            _idle = 0;
            End();
            return;
        }

        _idle += Clock.Delta;
        if (_idle < Patience || _hand is not null || WhatNext() is not { } target)
            return;

        _hand = new FingerTutorial(new Tap(target).SetLoops(-1));
        _hand.Play();
    }

    protected override void OnDisabled() => End();

    private void End()
    {
        _hand?.Stop();
        _hand = null;
    }

    /// <summary>None while the green button calls by itself.</summary>
    private SceneObject? WhatNext()
    {
        DressingUp.Character key = Carousel.GetCurrentCharacter.GetCharacterKey;
        if (!_dressing._characterList.Contains(key))
            return Carousel.IsInteractible ? Carousel.Owner : null;

        ClothTypes needed = _dressing._personDressingList.Find(person => person.GetCharacterKey == key)!._personClotchTypes.Find(static type => type != ClothTypes.tie);
        return _room.currentType == needed
            ? _room._clothElementButtons.Find(button => button.Owner.IsActive && button != _room.curButton)?.Owner
            : Array.Find(_room._clothTypeButtons, button => button.GetClothType == needed)?.Owner;
    }
}
