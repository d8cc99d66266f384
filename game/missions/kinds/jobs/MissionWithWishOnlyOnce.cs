using System.Numerics;

namespace Leaflock.Game;

/// <summary>A job that waits in the room until somebody does it, once for ever. It needn't be started.</summary>
public sealed class MissionWithWishOnlyOnce : PreloadedWishMission, ILocationPersonHolder
{
    private static readonly Vector3 _praisePlace = new(0, 1, 0);

    /// <summary>Who did it, or is at it.</summary>
    public LocationPerson? LocationPerson => _character;

    public WishBase? WishBase => _wishBase;

    public override bool CanLoadNotActivePreload(out string reason)
    {
        if (MissionSO?.IsPassedOnce() == true)
            return base.CanLoadNotActivePreload(out reason);

        reason = Owner.Name + " :: not Passed";
        return true;
    }

    public override void AbortMission()
    {
        if (_wishBase is not null)
            _wishBase.OnStarted -= HandleStarted;
    }

    public override void ForceExecute()
    {
        if (_wishBase is not null)
            _wishBase.OnCompleted -= HandleCompleted;
        Unregister();
        _wishBase?.ForceExecute();
        EndMission();
    }

    protected override void OnFirstFrame()
    {
        if (_wishBase is null || _wishDragZone is null)
            return;

        Register();
        _wishDragZone.Owner.Active = true;
        _wishBase.OnStarted += HandleStarted;
        _wishBase.OnCompleted += HandleCompleted;
    }

    protected override void StartMissionLogic() { }

    protected override void EndMissionLogic()
    {
        Pay(_wishDragZone?.Owner);
        _wishDragZone.Alive()?.HideDragZone();
        Unregister();
    }

    /// <summary>Listened to until it is done: the first one may give up, and another finish it.</summary>
    private void HandleStarted(WishBase wish) => _character = wish.LocationPerson;

    private void HandleCompleted(WishBase wish)
    {
        AbortMission();
        wish.OnCompleted -= HandleCompleted;
        if (wish.WishCustomParam is { wishStartType: WishStartType.Regular })
            ParticlePlayer.Instance.Alive()?.PlayWellDoneParticle(_wishDragZone!.Owner.Position + _praisePlace);
        Unregister();
        EndMission();
    }
}
