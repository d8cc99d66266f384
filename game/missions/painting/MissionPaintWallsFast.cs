using System.Collections;

namespace Leaflock.Game;

/// <summary>Several rooms get their new paint, one after the other.</summary>
public sealed class MissionPaintWallsFast : MissionBase
{
    private const float StartDelay = 0.5f;
    private const float EffectTime = 2;
    private const int EffectOrder = 100;

    internal float _particleTime = 1;
    internal float _timeToShowButtons = 3;

    /// <summary>Only read: their tiles, their rooms and their effects.</summary>
    internal MissionPaintWalls[] _missionsPaintWalls = [];

    public override void InitPreloads(List<SceneObject>? preloads)
    {
        base.InitPreloads(preloads);
        this.LayOldLook(preloads);
    }

    public override void AbortMission() => StopAll();

    public override void ForceExecute()
    {
        StopAll();

        // The mission counts as done from now on: all rooms are, even if the game ends before the show does.
        foreach (MissionPaintWalls job in _missionsPaintWalls)
            job.roomType.FindTiles()?.Set(job.Tilemaps);
        Run(IePaintProcess());
        EndMission();
    }

    public void OnSelected() => Run(IePaintProcess());

    public void PlayPFX() { }

    public void HideButtons() { }

    protected override bool CanBeStartedLogic(out string reason) => IsNotPassed(out reason);

    protected override void StartMissionLogic() => Run(IeMissionProcess());

    protected override void EndMissionLogic() { }

    private IEnumerator IeMissionProcess()
    {
        yield return Wait.Seconds(StartDelay);
        if (MissionSO is not { Variants.Count: > 0 })
            Run(IePaintProcess());
    }

    private IEnumerator IePaintProcess()
    {
        Wait pause = Wait.Seconds(_particleTime);
        yield return pause;

        foreach (MissionPaintWalls job in _missionsPaintWalls)
        {
            ShowEffects(job);
            yield return pause;
            Log.Write("IePaintProcess() : " + job.roomType, this);
            job.roomType.FindTiles()?.SetAnimated(job.Tilemaps, null);
            yield return pause;
        }

        yield return pause;
        if (!IsCompleteMission)
            EndMission();
    }

    /// <summary>Each is seen once, before everything else.</summary>
    private void ShowEffects(MissionPaintWalls job)
    {
        foreach (Particles? effect in job.PFXsOnClear)
        {
            if (!effect.IsAlive())
                continue;

            // The job itself never comes to life.
            SceneObject shown = effect.Owner;
            shown.SetParent(Owner);
            (shown.Get<SortingGroup>() ?? shown.Add(new SortingGroup())).Order = EffectOrder;
            effect.Play();
            this.Wait(EffectTime, shown.Destroy);
        }
    }
}
