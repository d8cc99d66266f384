/*
 * Plays one timed scene: both parents are put at their places and blocked, Mama speaks, they walk
 * in while the door opens and shuts, then Papa and Mama speak inside. The walking runs beside
 * IEProcess, which keeps step with it through waits alone, so the times in the fields have to fit
 * each other. Release frees the pair after the scene as well as on an abort; the camera's blocker
 * is lifted in EndMissionLogic.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Mama and Papa stand before their new house, walk in and marvel. Once for ever.</summary>
public sealed class MissionHouseIntro : MissionBase
{
    private const float OrthographicSize = 8;
    private const float DoorSeenThrough = 0.65f, DoorAtRest = 0.2f;
    private const string Reason = "Mission INTRO";

    internal SceneObject _papaPos = null!;
    internal SceneObject _mamaPos = null!;
    internal float _openDoorTime = 1;
    internal float _closeDoorTime = 1;

    /// <summary>Through the door: it opens in front of them and closes behind them.</summary>
    internal float _mamaWayTime = 1.5f;
    internal float _papaWayTime = 1.5f;
    internal float _cameraMoveTime = 2;
    internal SceneObject _mamaWayPoint = null!;
    internal SceneObject _papaWayPoint = null!;
    internal SceneObject _camStartPos = null!;
    internal CamParam _camPos = null!;
    private LocationPerson? _papa;
    private LocationPerson? _mama;
    private Routine? _iEProcess;

    private static HouseEntranceDoor? Door => HouseEntranceDoor.Instance.Alive();
    private static Base.CameraController? View => Base.CameraController.Instance.Alive();

    public override void AbortMission()
    {
        // Stopped first, so no later step opens the door or moves the pair again.
        Stop(_iEProcess);
        Door?.Close();
        Door?.SetAlpha(DoorAtRest);
        Release();
        EndMission();
        CommonInputServiceHandler.Instance?.Enable(true);
    }

    public override void ForceExecute() => CommonInputServiceHandler.Instance?.Enable(true);

    protected override bool CanBeStartedLogic(out string reason) => IsNotPassed(out reason);

    protected override void StartMissionLogic() => _iEProcess = Run(IEProcess());

    protected override void EndMissionLogic() => CameraObserve.Instance.Alive()?.RemoveBlocker(Owner);

    private IEnumerator IEProcess()
    {
        // The part of the longer way between opening and closing: ways of 5 and 6 seconds, with 1
        // each for opening and closing, leave 6 - 1 - 1 = 4.
        float moveTime = Math.Max(_mamaWayTime, _papaWayTime) - _openDoorTime - _closeDoorTime;
        (_papa, _mama) = (LocPersonsHolder.Get(CharacterType.Papa)!, LocPersonsHolder.Get(CharacterType.Mama)!);
        Take(_papa, _papaPos);
        Take(_mama, _mamaPos);
        _papa.Movement.RefreshRotation(_papaWayPoint.Place);
        CameraObserve.Instance.Alive()?.AddBlocker(Owner, Reason);
        Door?.SetAlpha(DoorSeenThrough);
        // Durations of 0 set the view at once; the glide comes with the second MoveTo.
        View?.MoveTo(_camStartPos, 0).Size(OrthographicSize, 0);
        _mama.Play(new AnimIntroReaction1());
        yield return _mama.IeTell("qx_mt_mom-1");
        yield return Wait.Seconds(0.5f);

        // Mama's place is read when Papa arrives, not now, so he turns to where she is by then.
        Enter(_papa, _papaWayPoint, _papaWayTime, () => _papa.Movement.RefreshRotation(_mama.Owner.Place));
        Enter(_mama, _mamaWayPoint, _mamaWayTime);
        yield return Wait.Seconds(_openDoorTime);

        Door?.Open();
        View?.MoveTo(_camPos.Owner, _cameraMoveTime).Size(OrthographicSize, _cameraMoveTime);
        yield return Wait.Seconds(0.5f);
        _papa.Play(new AnimWalkToTheHouse(true));
        _mama.Play(new AnimWalkToTheHouse(true));
        // The two half seconds around this wait make up for the 1 taken off. With ways of 5 and 6
        // seconds it runs 1 + 0.5 + 3 + 0.5 + 1 = 6, so the speech inside begins when the longer
        // way is done.
        yield return Wait.Seconds(moveTime - 1);

        Door?.Close();
        yield return Wait.Seconds(0.5f);
        Door?.SetAlpha(DoorAtRest);
        yield return Wait.Seconds(_closeDoorTime);

        _papa.Play(new AnimIntroReaction1());
        yield return _papa.IeTell("qx_mt_dad-1");
        _mama.Play(new AnimIntroReaction2());
        yield return Wait.Seconds(0.25f);
        yield return _mama.IeTell("qx_mt_mom-2");

        Release();
        EndMission();
    }

    private void Take(LocationPerson person, SceneObject place)
    {
        // Wish, drag and own walking all have to cease, or the person could leave the place set
        // here.
        person.TryAbortWish();
        person.AddBlocker(Owner, "MissionHouseIntro IEProcess");
        person.MouseDrag?.AddBlocker(Owner, Reason);
        person.Owner.Place = place.Place;
        person.SwitchWalker(false);
        person.Movement.StopMovement();
    }

    private static void Enter(LocationPerson person, SceneObject inside, float seconds, Action? arrived = null) => person.Movement.MoveTo(inside, seconds, () =>
    {
        // Ends on arrival the walk that IEProcess began with true.
        person.Play(new AnimWalkToTheHouse(false));
        arrived?.Invoke();
    });

    private void Release()
    {
        foreach (LocationPerson? person in (LocationPerson?[])[_papa, _mama])
        {
            // Null if the abort came before the routine chose them.
            if (!person.IsAlive())
                continue;

            person.Movement.StopMovement();
            // Repeated here for an abort on the way, before the arrival callback has played it.
            person.Play(new AnimWalkToTheHouse(false));
            person.MouseDrag?.RemoveBlocker(Owner);
            person.RemoveBlocker(Owner);
            person.SwitchWalker(true);
        }
    }
}
