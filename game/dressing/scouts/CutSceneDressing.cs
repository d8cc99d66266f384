using System.Collections;
using System.Numerics;
using Leaflock.Game.DressingUpScene;
using Leaflock.Game.IslandWay.Utility;
using Leaflock.Game.MinigamesMap;

namespace Leaflock.Game.DressingUp;

/// <summary>The family comes to the scouts' camp: a ticket opens the gate, the boys run into the tent, and later come out of it as scouts.</summary>
public sealed partial class CutSceneDressing : Component
{
    private const float Zooming = 0.5f, Vanishing = 0.15f, KidScale = 0.6f;

    internal MovePosition[] _beginMovePosition = [], _endMovePosition = [], _kidsBeforeDressingPosition = [], _afterDressingPosition = [];
    internal PersonDressing[] _kidsList = [];
    internal PersonBase[] _characterList = [];

    /// <summary>There while the children dress.</summary>
    internal SceneObject _dressingInterface = null!;

    /// <summary>Waits for them until then.</summary>
    internal SceneObject _clothes = null!;

    /// <summary>Of the first child. The others land two units to the left of one another.</summary>
    internal SceneObject _dressingKidJumpPosition = null!, _afterDressingKidJumpPosition = null!;
    internal Camera _camera = null!;
    internal SceneObject _cameraPositionTransform = null!, _cameraDressingPositionTransform = null!, _cardCameraPosition = null!;
    internal float _cameraCardSize;
    internal Oru_Tessal.Character _otherPerson = null!;
    internal SceneObject _otherPersonTransformPosition = null!;
    internal ProgressMap _progressMap = null!;
    internal Particles? _particle;
    internal TicketTask _ticketTask = null!;
    internal int _kidsCount;
    internal string _beginAudio = "qx_hb_71", _completeAudio = "qx_hb_72";
    private Vector2 _beginCameraPosition;
    private float _beginCameraSize;

    /// <summary>A child has arrived in the tent.</summary>
    public static event Action? OnAddKid;

    /// <summary>All ties are tied.</summary>
    public static event Action? OnComplete;

    internal static void TellArrived() => OnAddKid?.Invoke();

    internal static void TellComplete() => OnComplete?.Invoke();

    protected override void OnEnabled()
    {
        OnAddKid += AddKid;
        OnComplete += Complete;
        _ticketTask.OnComplete += EndTicketTask;
    }

    protected override void OnFirstFrame()
    {
        Run(BeginMove());
        AudioController.PlaySound(_beginAudio, StreamGroup.VOICE);
        (_beginCameraPosition, _beginCameraSize) = (_camera.Owner.Place, _camera.Size);
        _otherPerson.Walk(_otherPersonTransformPosition.Place);
    }

    protected override void OnDisabled()
    {
        OnAddKid -= AddKid;
        OnComplete -= Complete;
        _ticketTask.OnComplete -= EndTicketTask;
    }

    public IEnumerator BeginMove()
    {
        float run = 0;
        foreach (PersonBase person in _characterList)
        {
            yield return Wait.Seconds(Dice.Range(0.15f, 0.25f));
            run = Send(person, GetPosition(_beginMovePosition, person.GetCharacterKey), run);
        }

        yield return Wait.Seconds(run + 0.1f);
        BeginCard();
    }

    public void BeginCard()
    {
        CameraController.AskSize(_cameraCardSize, Zooming);
        CameraController.AskMove(_cardCameraPosition.Place, Zooming, () =>
        {
            foreach (PersonDressing kid in _kidsList)
                kid.GetCharacter.Scale(0, Vanishing, 1);
            _ticketTask.ShowCard();
        }, linear: true);
    }

    public void EndTicketTask()
    {
        CameraController.AskSize(_beginCameraSize, Zooming);
        CameraController.AskMove(_beginCameraPosition, Zooming, () => Run(EndMove()), linear: true);
        foreach (PersonDressing kid in _kidsList)
            kid.GetCharacter.Scale(KidScale, Vanishing, 1);
    }

    /// <summary>The place of somebody's first entry; the middle of the world means none.</summary>
    public static Vector2 GetPosition(MovePosition[] list, Character character) =>
        Array.Find(list, entry => entry.GetCharacterKey == character)?.GetPosition.Place ?? default;

    private static bool IsNone(Vector2 place) => place.LengthSquared() < 1e-10f;

    /// <summary>The boys run, everybody else walks. Gives how long the last one runs.</summary>
    private static float Send(PersonBase person, Vector2 to, float run)
    {
        if (IsNone(to))
            return run;
        if (person.GetCharacterKey is Character.Tavi or Character.Osk)
            return person.GetCharacter.Run(to);

        person.GetCharacter.Walk(to);
        return run;
    }
}
