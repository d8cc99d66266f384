using System.Numerics;

namespace Leaflock.Game;

/// <summary>A job's card in the list of all that is to be done: a tap on it leads the eye to where the job waits.</summary>
public sealed class ShowsJobSite : Component
{
    private const float WayTime = 0.9f;

    private UIMissionsPanelItemBase _card = null!;

    protected override void OnConfigure() => _card = Owner.Get<UIMissionsPanelItemBase>()!;

    protected override void OnEnabled() => _card.OnMissionSelected += Show;

    protected override void OnDisabled() => _card.OnMissionSelected -= Show;

    private static void Show(UIMissionsPanelItemBase card, MissionSO? job)
    {
        // The same card also lies over the house while its job is the story's.
        if (job is null || UIGlobalMissionsPanel.Instance.Alive() is not { IsShown: true } list)
            return;

        list.Hide();
        Vector2 site = new(job.DragZonePosition.X, job.DragZonePosition.Y);
        Base.CameraController.Instance.Alive()?.MoveTo(CameraObserve.Instance.Alive()?.GetClampCameraPosition(site) ?? site, WayTime, ease: Ease.SineInOut);
    }
}
