/*
 * Keeps the list of boys who aren't ready and decides what follows when it is empty. TellEquip
 * reaches each PersonDressing through Equip; a boy who has what he needs calls TellReady, which
 * takes him off _characterList. What an empty list leads to depends on _tieStatus and
 * _tyingStatus: the next button, nothing, or the end of the dressing through
 * CutSceneDressing.TellComplete. The static events let other classes report without a reference,
 * and they are heard only while this component is enabled.
 */
using Leaflock.Game.DressingUpScene;
using Leaflock.Game.IslandWay.Utility;

namespace Leaflock.Game;

/// <summary>The scouts' dressing room: first their clothes, then their neckties, and at last each tie is tied.</summary>
public sealed partial class ScoutDressing : Component
{
    internal SceneObject _cameraPositionTransform = null!, _taviTyingPositionTransform = null!, _oskTyingPositionTransform = null!;
    internal DressingUpSceneController _dressingUpSceneController = null!;
    internal CharactersChanger _characterChanger = null!;
    internal SceneObject? _balanceCounter;

    /// <summary>Who isn't ready yet.</summary>
    internal List<DressingUp.Character> _characterList = [];
    internal List<PersonDressing> _personDressingList = [];
    /// <summary>
    /// Both false while clothes are changed, _tieStatus alone while ties are chosen, both true
    /// while they are tied.
    /// </summary>
    internal bool _tieStatus, _tyingStatus;

    /// <summary>Where they stand, and how, while the camera is so near.</summary>
    internal SceneObject _tyingPoint = null!;
    internal CharactersChanger.Standing _tyingFront, _tyingWaiting;

    /// <summary>Who changed what.</summary>
    public static event Action<DressingUp.Character, ClothTypes>? OnEquip;

    public static event Action<DressingUp.Character>? OnRemoveCharacterFromList;

    /// <summary>A strip was pulled to its end.</summary>
    public static event Action? OnTyingCharacter;

    public event Action? OnChangeAction;

    internal static void TellEquip(DressingUp.Character character, ClothTypes type) => OnEquip?.Invoke(character, type);

    internal static void TellReady(DressingUp.Character character) => OnRemoveCharacterFromList?.Invoke(character);

    internal static void TellPulled() => OnTyingCharacter?.Invoke();

    protected override void OnEnabled()
    {
        // Enabling puts everybody on the list again, but leaves the two phase flags as they were.
        MakeCharacterList();
        OnEquip += Equip;
        OnRemoveCharacterFromList += RemoveCharacterFromList;
        OnTyingCharacter += TyingCharacter;
    }

    protected override void OnDisabled()
    {
        OnEquip -= Equip;
        OnRemoveCharacterFromList -= RemoveCharacterFromList;
        OnTyingCharacter -= TyingCharacter;
    }

    /// <summary>
    /// Makes a new list of keys, so taking a boy off it doesn't take him out of the carousel.
    /// </summary>
    public void MakeCharacterList() => _characterList = [.. _characterChanger.GetAllCharacters.Select(static one => one.GetCharacterKey)];

    public void Equip(DressingUp.Character character, ClothTypes type)
    {
        // What they wear by chance at the beginning isn't the player's choice.
        if (!_dressingUpSceneController.IsPlayersTurn)
            return;

        // Each boy gets the call, and PersonDressing.Equip drops it when the key isn't his.
        foreach (PersonDressing person in _personDressingList)
            person.Equip(character, type);
    }

    /// <summary>He is ready. After the last one it goes on.</summary>
    public void RemoveCharacterFromList(DressingUp.Character character)
    {
        // A second report of the same boy ends here, so it can't change the boy or show the button
        // twice.
        if (!_characterList.Remove(character))
            return;

        // With two boys, the first tied knot leaves one on the list, so the other comes forward
        // with a new panel. The second leaves none and falls through to TellComplete.
        if (_tyingStatus && _characterList.Count > 0)
        {
            _dressingUpSceneController.StopRoutines();
            _characterChanger.ChangeCharacter();
            // Only after ChangeCharacter, because it looks up who is current to choose the place.
            MoveTyingCamera();
            TyingPanel.TellBegin();
        }

        if (_characterList.Count > 0)
            return;

        // While ties are only being chosen, neither branch runs: BeginTies has already arranged
        // for the next button.
        if (!_tieStatus)
            NextStepButton.TellShow(ShowOther);
        else if (_tyingStatus)
            DressingUp.CutSceneDressing.TellComplete();
    }

    /// <summary>
    /// The pull goes to the boy in front, and to nobody if no PersonDressing has his key.
    /// </summary>
    public void TyingCharacter() =>
        _personDressingList.Find(person => person.GetCharacterKey == _characterChanger.GetCurrentCharacter.GetCharacterKey)?.NextStepTying();

    public void MoveTyingCamera()
    {
        // Anybody but Tavi gets Osk's place.
        bool isTavi = _characterChanger.GetCurrentCharacter.GetCharacterKey == DressingUp.Character.Tavi;
        CameraController.AskMove((isTavi ? _taviTyingPositionTransform : _oskTyingPositionTransform).LocalPlace, ZoomTime, linear: true);
    }

    /// <summary>For a button.</summary>
    public void ChangeCharacter() => OnChangeAction?.Invoke();
}
