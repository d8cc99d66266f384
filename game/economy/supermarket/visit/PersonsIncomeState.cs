/*
 * Plays the family's arrival once and remembers it under CompletedKey. OnInitialized shows the
 * first view; StateStartedLogic locks the shelves, camera and people, opens the doors and sends
 * people in through Invite and LetIn. If Tavi walks in, the end of his walk completes the state;
 * otherwise IeWaitForAll does so after the last walk. EndStateLogic takes the locks away and saves
 * the key. On later visits only the entrance is put into its default state.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>The family's first visit: the doors slide open, everybody walks in, and the view goes ahead.</summary>
public sealed class PersonsIncomeState : LevelStateBase
{
    public const string CompletedKey = "PersonsIncomeStateCompletedKey";
    private const float BoysDelay = 2.5f;
    private const float ParentsDelay = 2.7f;
    private const float Pace = 2.2f;
    private const string Reason = "PurchasedState";

    internal Base.CameraController _cameraController = null!;
    internal ShoppingPersonCameraFollow _cameraFollow = null!;
    internal List<IncomePositionData> _incomePositionData = [];

    /// <summary>Before the doors, inside, and among the goods.</summary>
    internal List<CutSceneCameraData> _cameraData = [];

    /// <summary>The cart's wheels, as long as they come in.</summary>
    internal SoundChoice? _rolling;
    private readonly Queue<CutSceneCameraData> _cameraDataQueue = [];
    /// <summary>
    /// A null entry counts as a finished walk.
    /// </summary>
    private readonly List<Tween?> _walks = [];
    /// <summary>
    /// Set when Tavi sets out. IeWaitForAll reads it and gives way, so that only one of the two
    /// coroutines completes the state.
    /// </summary>
    private bool _isGuided;
    private bool _isCompleted;
    private bool _isRolling;

    public override bool CanBeStared(out string reason)
    {
        reason = "everytime true";
        return true;
    }

    protected override void OnInitialized()
    {
        // On a later visit the queue stays empty and the camera's following is not blocked.
        _isCompleted = Prefs.Has(CompletedKey);
        if (_isCompleted)
            return;

        _cameraFollow.AddBlocker(Owner, Reason);
        foreach (CutSceneCameraData view in _cameraData)
            _cameraDataQueue.Enqueue(view);
        ShowNextView();
    }

    protected override void StateStartedLogic()
    {
        if (_isCompleted)
        {
            SupermarketEntrance.Instance!.SwitchToDefaultState();
            SetCompleteState();
            return;
        }

        CameraObserve.Instance!.AddBlocker(Owner, Reason);
        foreach (Shelf shelf in ShelvesController.Instance!.AllShelves)
            shelf.AddBlocker(Owner, Reason);
        SupermarketEntrance.Instance!.Open();
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            Invite(person);
        Run(IeWaitForAll());
    }

    protected override void OnDisabled() => StopRolling();

    public override void EndStateLogic()
    {
        foreach (Shelf shelf in ShelvesController.Instance!.AllShelves)
            shelf.RemoveBlocker(Owner);
        // True on later visits, which opened no doors and blocked nobody, and on a second call
        // after the first has finished.
        if (_isCompleted)
            return;

        SupermarketEntrance.Instance!.Close();
        _cameraFollow.StartFollow(Owner);
        CameraObserve.Instance!.RemoveBlocker(Owner);
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.RemoveBlocker(Owner);
        StopRolling();
        _isCompleted = true;
        // Saved only at the end, so an arrival broken off halfway is played again on the next
        // visit.
        Prefs.SetInt(CompletedKey, 1);
    }

    private void Invite(LocationPerson person)
    {
        // Blocked before the way is looked up: someone without a way stays in place, but is held
        // until EndStateLogic like the others.
        person.AddBlocker(Owner, "PersonsIncomeState");
        if (_incomePositionData.Find(way => way.CharacterType == person.Character.CharacterType) is not { } way)
            return;

        person.Owner.Place = way.StartPos.Place;
        person.Movement.RefreshRotation(way.EndPos.Place);
        bool isGrownUp = person.Character.CharacterType is CharacterType.Mama or CharacterType.Papa;
        // Mama and Papa set out after 2.7 s, everybody else after 2.5 s.
        this.Wait(isGrownUp ? ParentsDelay : BoysDelay, () => LetIn(person, way));
    }

    private void LetIn(LocationPerson person, IncomePositionData way)
    {
        Tween? walk = person.Movement.MoveToBySpeed(way.EndPos, Pace);
        _walks.Add(walk);
        // Several people come in, but the sound is begun only with the first.
        if (!_isRolling)
            RoomSounds.Instance.Begin(_rolling);
        _isRolling = true;
        if (person.Character.CharacterType == CharacterType.Tavi)
            Run(WaitUntilTaviFinishHisMove(walk));
    }

    /// <summary>He runs ahead to the toys, and the view with him.</summary>
    private IEnumerator WaitUntilTaviFinishHisMove(Tween? walk)
    {
        _isGuided = true;
        ShowNextView();
        yield return Wait.While(() => walk is { IsGoing: true });
        ShowNextView();
        SetCompleteState();
    }

    /// <summary>Without him it is over when the last one has come in.</summary>
    private IEnumerator IeWaitForAll()
    {
        yield return Wait.RealSeconds(ParentsDelay);
        // Tavi's start at 2.5 s is past by now. The extra frame lets the parents' LetIn, due at
        // the same 2.7 s, add their walks before _walks is checked.
        yield return null;
        if (_isGuided)
            yield break;

        ShowNextView();
        yield return Wait.While(() => _walks.Exists(static walk => walk is { IsGoing: true }));
        ShowNextView();
        SetCompleteState();
    }

    private void StopRolling()
    {
        // Ends only what was begun, so EndStateLogic and OnDisabled may both call this.
        if (_isRolling)
            RoomSounds.Instance.End(_rolling);
        _isRolling = false;
    }

    private void ShowNextView()
    {
        // With three views, OnInitialized shows the first, the start of the walk the second and
        // its end the third. An empty queue leaves the camera as it is.
        if (_cameraDataQueue.TryDequeue(out CutSceneCameraData? view))
            _cameraController.SetCameraToCamParam(view);
    }
}
