/*
 * Runs a timed show in which Mama clears a list of Dirt without the player. InitPreloads takes the
 * list from the preload, and StartMissionLogic runs IeLogic, which moves the camera, steps Mama
 * through the items and ends the mission. ForceExecute cuts the show short and removes everything
 * at once.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Mama hurries from one thing to the next and clears the whole room while everybody watches.</summary>
public sealed class MissionClearRoom : MissionBase
{
    private const float ViewSize = 17;
    private const float ViewTime = 1;
    private const float StepTime = 0.2f;

    internal List<Dirt> _dirts = [];
    internal float _delay = 0.25f;
    internal SceneObject _cameraPosition = null!;
    private Routine? _process;

    public override void InitPreloads(List<SceneObject>? preloads)
    {
        base.InitPreloads(preloads);
        // Without a preload, or with none of this type, the list set before stays.
        _dirts = preloads.FindLast<MissionClearRoomPreload>()?.Dirts ?? _dirts;
    }

    public override void AbortMission() { }

    public override void ForceExecute()
    {
        // Else it would end a second time.
        Stop(_process);
        // A routine still held means that IeLogic took Mama's walker away, and nobody else would
        // now give it back.
        if (_process is not null)
            LocPersonsHolder.Get(CharacterType.Mama)?.SwitchWalker(true);
        // Items cleared before the interruption ignore the second call.
        foreach (Dirt dirt in _dirts)
            dirt.RemoveDirt();
        EndMission();
    }

    protected override bool CanBeStartedLogic(out string reason) => IsNotPassed(out reason);

    protected override void StartMissionLogic() => _process = Run(IeLogic());

    protected override void EndMissionLogic() => _process = null;

    private IEnumerator IeLogic()
    {
        LocationPerson mama = LocPersonsHolder.Get(CharacterType.Mama)!;
        mama.SwitchWalker(false);
        Base.CameraController.Instance.Alive()?.MoveTo(_cameraPosition, ViewTime).Size(ViewSize, ViewTime);
        yield return Wait.Seconds(ViewTime);

        foreach (Dirt dirt in _dirts)
        {
            mama.Play(new AnimWishBookcase(true));
            mama.Owner.MoveTo(dirt.Owner.Place, StepTime).CacheTween(this);
            yield return Wait.Seconds(StepTime);
            dirt.RemoveDirt();
            // With the default delay an item takes 0.2 + 0.25 = 0.45 s, so ten take 4.5 s after
            // the camera's one second.
            yield return Wait.Seconds(_delay);
        }

        mama.SwitchWalker(true);
        EndMission();
    }
}
