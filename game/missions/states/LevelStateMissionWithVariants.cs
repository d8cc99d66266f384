namespace Leaflock.Game;

/// <summary>A step that lets the player choose how to do its mission, once that has begun.</summary>
public abstract class LevelStateMissionWithVariants : LevelStateMissionInPanel
{
    internal MissionBase? _missionVariantBase;

    protected override void HandleMissionMade(MissionBase mission)
    {
        base.HandleMissionMade(mission);
        mission.OnMissionStart += OfferVariants;
    }

    protected override void StopListening()
    {
        base.StopListening();
        if (_missionVariantBase is not null)
            _missionVariantBase.OnMissionEnd -= HandleVariantEnd;
        if (UIMissionVariationsPanel.Instance.Alive() is { } choice)
            choice.OnMissionSelected -= StartVariant;
    }

    private void OfferVariants(MissionBase mission)
    {
        mission.OnMissionStart -= OfferVariants;
        if (_missionSO!.Variants.Count == 0 || UIMissionVariationsPanel.Instance.Alive() is not { } choice)
            return;

        choice.AddMissionsVariations(_missionSO.Variants);
        choice.OnMissionSelected += StartVariant;
    }

    private void StartVariant(MissionVariationButton button)
    {
        UIMissionVariationsPanel.Instance!.OnMissionSelected -= StartVariant;
        MissionSO variant = button.MissionSO!;
        Log.Write($"OnMissionSelected : {button.Owner.Name} lvl name : {variant.Name}", this);
        _missionVariantBase = variant.Instantiate(Owner);
        _missionVariantBase.OnMissionEnd += HandleVariantEnd;
        _missionVariantBase.StartMission();
    }

    private void HandleVariantEnd(MissionBase mission)
    {
        // The mission itself goes on for ever now. Unless it counts as done, the next game would ask for it again.
        if (!_missionSO!.IsPassedOnce())
            _missionSO.SetPassed();
        HandleMissionEnd(mission);
    }
}
