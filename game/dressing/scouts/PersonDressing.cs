using System.Collections;

namespace Leaflock.Game;

/// <summary>A boy who dresses as a scout and ties his necktie.</summary>
public sealed partial class PersonDressing : PersonBase
{
    private const int Body = 0, Hands = 1;
    private const float Pride = 1.3f;
    private const string Pause = "Stop";

    /// <summary>Worn until it is tied.</summary>
    internal ClothElement _tieClotchElement = null!;
    internal string _tieAnimationNameTemp = "TieTying_";

    /// <summary>What he still has to change.</summary>
    internal List<ClothTypes> _personClotchTypes = [];

    /// <summary>For whoever chose none.</summary>
    internal ClothElement _tempTie = null!;

    /// <summary>When the tie is tied.</summary>
    internal string _proudAnimation = "joy-cheer+mood-happy", _tiedSound = "SFX_task_done";
    internal Particles? _tieShine;
    private ClothElement? _tieElement;
    private int _tieIndex;
    private bool _tieStatus;

    /// <summary>Of the strips: a quick hand is ahead of his.</summary>
    private int _pulls;

    private bool IsTying => _tieElement is not null && !_tieStatus;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _skeletonAnimation.OnEvent += HandleCall;
        _skeletonAnimation.OnEnded += HandleEnd;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _skeletonAnimation.OnEvent -= HandleCall;
        _skeletonAnimation.OnEnded -= HandleEnd;
    }

    public void Equip(DressingUp.Character character, ClothTypes type)
    {
        if (character != GetCharacterKey)
            return;

        if (type == ClothTypes.tie && !_tieStatus && _appereanceCharacter!.GetSkinName(ClothTypes.tie) != _tieClotchElement.GetSkins[0].skinName)
            EquipTie();
        if (_personClotchTypes.Remove(type) && _personClotchTypes.TrueForAll(static left => left == ClothTypes.tie))
            ScoutDressing.TellReady(character);
    }

    /// <summary>The chosen tie hangs down loosely, and he takes hold of its ends.</summary>
    public void EquipTie()
    {
        _appereanceCharacter!.SaveAppereance();
        _tieElement = _appereanceCharacter.GetClothElement(ClothTypes.tie)!;
        string skin = _tieElement.GetSkins[0].skinName;
        _tieIndex = skin[^1] - '0';
        _appereanceCharacter.SetClothElement(_tieClotchElement, dress: true);

        // Whoever leaves before it is tied owns it all the same.
        _appereanceCharacter.Remember(_tieElement);
        _skeletonAnimation.Play(Hands, _tieAnimationNameTemp + _tieIndex);
        _skeletonAnimation.SetSpeed(Hands, 0);
    }

    public void BeginTie()
    {
        _personClotchTypes = [ClothTypes.tie];
        if (_tieElement is null)
            _appereanceCharacter!.SetClothElement(_tempTie, dress: true);
    }

    /// <summary>On to the next pause of his hands.</summary>
    public void NextStepTying()
    {
        _pulls++;
        _skeletonAnimation.SetSpeed(Hands, 1);
    }

    private void HandleCall(string call)
    {
        if (call == Pause && IsTying && --_pulls <= 0)
            _skeletonAnimation.SetSpeed(Hands, 0);
    }

    private void HandleEnd(int track, string motion)
    {
        if (track != Hands || !IsTying)
            return;

        _skeletonAnimation.Clear(Hands);
        _tieStatus = true;
        _appereanceCharacter!.SetClothElement(_tieElement!, dress: true);
        Run(IeShowTie());
    }

    /// <summary>The knot is worth a look before the camera goes on.</summary>
    private IEnumerator IeShowTie()
    {
        AudioController.PlaySound(_tiedSound);
        _tieShine?.Play();
        _skeletonAnimation.Play(Body, _proudAnimation);
        _skeletonAnimation.Queue(Body, _character._idleAnimation, loop: true);
        yield return Wait.Seconds(Pride);
        ScoutDressing.TellReady(GetCharacterKey);
    }
}
