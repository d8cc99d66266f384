/*
 * Opens a box once, either by a tap while its mission is busy or by the mission's own call, and
 * then has a TapMission check whether closed ones remain.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A box that opens in a puff once its mission runs.</summary>
internal sealed class TapBox : Component, IInitPreloadObj, IClickAsButtonOnMe
{
    private MissionBase? _mission;

    public bool IsOpen { get; private set; }

    public void InitSO(MissionSO missionConfig) { }

    public void InitMissionBase(MissionBase missionBase) => _mission = missionBase;

    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        if (_mission is { Busy: true })
            Open();
    }

    public void Hop() => Owner.JumpTo(Owner.Place, 0.4f, 1, 0.4f);

    public void Open()
    {
        if (IsOpen)
            return;

        // Set before Check, which looks for boxes that aren't open: set later, the last box would
        // find itself still closed and the mission wouldn't end.
        IsOpen = true;
        ParticlePlayer.Instance?.PlayUnpackingBoxParticle(Owner.Position + Vector3.UnitY * 0.4f);
        AudioController.PlaySound("SFX_Clear_Dirt");
        Owner.ScaleTo(0, 0.3f).OnComplete(() => Owner.Active = false);
        (_mission as TapMission)?.Check(this);
    }
}
