/*
 * Scales a button in and out for a mission and starts that mission on a tap. Init ties it to the
 * mission, whose start and end both hide it, and OnDisabled unties it. Each change of size goes
 * through ScaleTo, so one tween runs at a time.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Pops up in the room where a mission waits. A tap starts it.</summary>
public sealed class MissionStartButton : Component, IClickAsButtonOnMe
{
    private const float Seconds = 1;

    /// <summary>Flat as a picture.</summary>
    private static readonly Vector3 _shown = new(1, 1, 0);

    internal MissionBase? _mission;
    private Tween? _scaler;

    protected override void OnInitialized() => Hide();

    protected override void OnDisabled()
    {
        if (_mission is null)
            return;

        _mission.OnMissionStart -= Hide;
        _mission.OnMissionEnd -= Hide;
    }

    public void Init(MissionBase mission)
    {
        _mission = mission;
        mission.OnMissionStart += Hide;
        mission.OnMissionEnd += Hide;
    }

    public void Show() => ScaleTo(_shown).Eased(Ease.ElasticOut);

    public void Hide() => ScaleTo(Vector3.Zero);

    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        ButtonClickSound.Play();
        _mission?.StartMission();
        Hide();
    }

    private void Hide(MissionBase mission) => Hide();

    private Tween ScaleTo(Vector3 scale)
    {
        // Show and Hide write the same scale, so a tween left running would pull against the new
        // one.
        _scaler.KillIfValid();
        return _scaler = Owner.ScaleTo(scale, Seconds);
    }
}
