namespace Leaflock.Game;

/// <summary>Counts a step that sends the player shopping, with how much of it is done.</summary>
public sealed class AnalyticEventOnStateStart_ShopMis : AnalyticEventOnStateStartBase
{
    private const string SetEnding = "RoomSetSO";

    internal string _customString = "";
    internal RoomSetSO _roomSetSO = null!;

    internal override void Author(string scene)
    {
        base.Author(scene);
        _customString = _roomSetSO.Name.Replace(SetEnding, "");
    }

    protected override void HandleStateStarted(LevelStateBase state)
    {
        IReadOnlyList<ShoppingMissionSO> missions = _roomSetSO.ShoppingMissionSOs;
        SendAnalytics($"{GetBaseStringName()}_{_customString}_compl_{missions.Count(static mission => mission.IsCompleted())}/{missions.Count}");
    }
}
