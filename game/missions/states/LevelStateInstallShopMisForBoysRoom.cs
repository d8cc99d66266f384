namespace Leaflock.Game;

/// <summary>The boys' first bed is put up, and the family stands and watches. Once for ever.</summary>
public sealed class LevelStateInstallShopMisForBoysRoom : InstallFromPanelState
{
    public const string StatePassedKey = "InstallShopMisForBoysRoom";
    private const string Reason = "Block for install mission for panel";

    /// <summary>Would bring somebody into an empty view.</summary>
    internal CharacterMoveInCameraControl? _cameraControl;

    /// <summary>One for each person, in the order of the family.</summary>
    internal List<SceneObject> _fixedPersonPosition = [];

    public static bool IsPassed => Prefs.Has(StatePassedKey);

    public override bool CanBeStared(out string reason)
    {
        reason = "Already passed";
        return !(MissionsController.Instance.IsAlive() && IsPassed) && HasOpen("passed", out reason);
    }

    protected override void StateStartedLogic()
    {
        AwakeSceneAnalytics.SendAnalyticMessageOnlyOnFirstLaunch("GameLoopEnter");
        LocPersonsHolder.Instance.Alive()?.PreventPositionUpdate();
        _cameraControl?.AddBlocker(Owner, Reason);
        Watch();
        MissionsController.Instance.Alive()?.LaunchInstallShopMission();

        List<LocationPerson> family = LocPersonsHolder.GetAll();
        for (int i = 0; i < family.Count; i++)
            Hold(family[i], i < _fixedPersonPosition.Count ? _fixedPersonPosition[i] : null);
    }

    public override void EndStateLogic()
    {
        Prefs.SetInt(StatePassedKey, 1);
        _cameraControl?.RemoveBlocker(Owner);
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            person.RemoveBlocker(Owner, "Unblock for install mission for panel");
    }

    private void Hold(LocationPerson person, SceneObject? place)
    {
        // Whoever sits or bathes would be carried off together with that.
        person.TryAbortWish();
        person.AddBlocker(Owner, Reason);
        if (place is not null)
            person.Owner.Place = place.Place;
        person.Movement.StopMovement();
    }
}
