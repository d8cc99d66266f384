namespace Leaflock.Game;

/// <summary>Hides the way to a place in certain scenes until the family has been there once.</summary>
public sealed class InShopStreetButtonDisabler : Component
{
    internal MissionSO _missionSO = null!;
    internal UILocationButton _uILocationButton = null!;
    internal List<Scenes> _scenes = [];

    protected override void OnInitialized()
    {
        if (_scenes.Contains(SceneLoader.GetCurrentScene()) && !_missionSO.IsPassedOnce())
            _uILocationButton.Owner.Active = false;
    }
}
