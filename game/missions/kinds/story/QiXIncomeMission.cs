using System.Collections;

namespace Leaflock.Game;

/// <summary>The two boys burst through the front door, and find themselves in their new room. Once for ever.</summary>
public sealed class QiXIncomeMission : MissionBase
{
    private const float DoorSeenThrough = 0.65f, DoorAtRest = 0.2f;
    private const float RunSpeed = 1.8f;
    private const int TaviOrder = 15, OskolanOrder = 16;

    /// <summary>However long the boys are held up, the story goes on.</summary>
    private const float LongestRun = 10;

    internal CameraZoom? _cameraZoom;
    internal List<MissionSO> _missionsShouldBePassed = [];
    internal List<Particles> _particles = [];
    internal SceneObject _startPosTavi = null!;
    internal SceneObject _startPosOskolan = null!;
    internal SceneObject _endPosTavi = null!;
    internal SceneObject _endPosOskolan = null!;
    internal SceneObject _endPosTaviRoom = null!;
    internal SceneObject _endPosOskolanRoom = null!;
    internal SceneObject _endPosPapaRoom = null!;
    internal CamParam _camParam = null!;
    internal CamParam _camParam3 = null!;
    private Routine? _ieProcess;
    private LocationPerson? _tavi;
    private LocationPerson? _oskolan;

    private static Base.CameraController? View => Base.CameraController.Instance.Alive();
    private static CameraZoom? Zoom => Stage.Current.Find<CameraZoom>();

    public override void AbortMission()
    {
        Stop(_ieProcess);
        Busy = false;
        _tavi.Alive()?.Enable();
        _oskolan.Alive()?.Enable();
        Release();
    }

    public override void ForceExecute()
    {
        CameraObserve.Instance.Alive()?.RemoveBlocker(Owner);
        PlaceBoys(_startPosTavi, _startPosOskolan);
        SortBoys();
    }

    protected override bool CanBeStartedLogic(out string reason)
    {
        int open = _missionsShouldBePassed.Count(static mission => !mission.IsPassedOnce());
        bool isPassed = MissionSO?.IsPassedOnce() == true;
        reason = isPassed ? "Been Passed" : open > 0 ? $"Not passed yet: {open}" : "OK";
        return !isPassed && open == 0;
    }

    protected override void StartMissionLogic() => _ieProcess = Run(IeProcess());

    protected override void EndMissionLogic() => Release();

    private IEnumerator IeProcess()
    {
        CameraObserve.Instance.Alive()?.AddBlocker(Owner, Owner.Name);
        WishController.Instance.Alive()?.AddBlocker(Owner, Owner.Name);
        Zoom?.AddBlocker(Owner, Owner.Name);
        LocationPerson? papa = LocPersonsHolder.Get(CharacterType.Papa);
        HouseEntranceDoor.Instance.Alive()?.SetAlpha(DoorSeenThrough);
        _tavi = Hide(CharacterType.Tavi);
        _oskolan = Hide(CharacterType.Oskolan);
        papa?.CurrentWish?.SetAbortWish(papa);
        PlaceBoys(_startPosTavi, _startPosOskolan);
        UIProductCollectionPanel.Instance.Alive()?.Hide();
        View?.MoveTo(_camParam.Owner, 1).Size(_camParam.OrtoSize, 1);
        yield return Wait.Seconds(1);

        _tavi.Enable();
        _oskolan.Enable();
        _particles.ForEach(static burst => burst.Play());
        View?.MoveTo(_camParam.Owner, 1);
        yield return Wait.Seconds(0.5f);

        foreach (IncomeMissionDoor door in HouseEntranceDoor.Instance.Alive()?.Doors ?? [])
            door.Open();
        _tavi.Movement.MoveToBySpeed(_endPosTavi, RunSpeed);
        _oskolan.Movement.MoveToBySpeed(_endPosOskolan, RunSpeed);
        View?.MoveTo(_camParam.Owner, 1);
        for (float left = LongestRun; left > 0 && _tavi.Movement.IsWalking; left -= Clock.Delta)
            yield return null;

        Rejoice(_tavi, "qx_mt_tavi-12");
        Rejoice(_oskolan, "qx_mt_osko-1");
        yield return Wait.Seconds(1);
        FakeFade.Instance.DoFade(() => MoveIn(papa), 1);
        EndMission();
    }

    private LocationPerson Hide(CharacterType who)
    {
        LocationPerson boy = LocPersonsHolder.Get(who)!;
        boy.CurrentWish?.SetAbortWish(boy);
        boy.Disable();
        boy.AddBlocker(Owner, Owner.Name);
        if (boy.Movement.NavMeshAgent is { } walker)
            walker.Enabled = false; // there is no floor before the door
        return boy;
    }

    private static void Rejoice(LocationPerson boy, string line)
    {
        boy.Character.Voice?.Talk(line);
        boy.Play(new AnimJoy());
    }

    /// <summary>When nothing can be seen. The game may have gone elsewhere meanwhile.</summary>
    private void MoveIn(LocationPerson? papa)
    {
        if (!_tavi.IsAlive() || !_oskolan.IsAlive() || !_camParam3.IsAlive())
            return;

        View?.MoveTo(_camParam3.Owner, 0).Size(_camParam3.OrtoSize, 0);
        PlaceBoys(_endPosTaviRoom, _endPosOskolanRoom);
        if (papa.IsAlive())
            Put(papa, _endPosPapaRoom);
    }

    private void PlaceBoys(SceneObject tavi, SceneObject oskolan)
    {
        Put(_tavi ?? LocPersonsHolder.Get(CharacterType.Tavi), tavi);
        Put(_oskolan ?? LocPersonsHolder.Get(CharacterType.Oskolan), oskolan);
    }

    private static void Put(LocationPerson? person, SceneObject place)
    {
        if (!person.IsAlive())
            return;

        person.TryAbortWish();
        person.Movement.StopMovement();
        person.Owner.Place = place.Place;
    }

    private void Release()
    {
        Zoom?.RemoveBlocker(Owner);
        CameraObserve.Instance.Alive()?.RemoveBlocker(Owner);
        WishController.Instance.Alive()?.RemoveBlocker(Owner);
        HouseEntranceDoor.Instance.Alive()?.SetAlpha(DoorAtRest);
        foreach (LocationPerson? boy in (LocationPerson?[])[_tavi, _oskolan])
        {
            boy.Alive()?.RemoveBlocker(Owner);
            boy.Alive()?.SwitchWalker(true);
        }

        SortBoys();
    }

    private void SortBoys()
    {
        _tavi.Alive()?.Character.SetSortingOrder(TaviOrder);
        _oskolan.Alive()?.Character.SetSortingOrder(OskolanOrder);
    }
}
