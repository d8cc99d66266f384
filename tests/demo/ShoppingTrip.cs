using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Leads into the house of a family that has set out to buy a bed.</summary>
internal static class ShoppingTrip
{
    /// <summary>Who has got so far in the story has so many coins.</summary>
    private const int Earned = 12;

    public static readonly Template<SceneObject> Template = new("Scenes/ShoppingTrip", static () =>
    {
        LevelStateControllerBase runner = new();
        SetsOut first = new();
        return new SceneObject("ShoppingTrip") { Components = { runner, first, new RoomInitializer { _levelStateController = runner, _allStates = [first] } } };
    });

    private sealed class SetsOut : LevelStateBase
    {
        public override bool CanBeStared(out string reason)
        {
            reason = "";
            return true;
        }

        public override void EndStateLogic() { }

        protected override void StateStartedLogic()
        {
            if (CoinsDataStore.LoadCoins() == 0)
                CoinsDataStore.AddCoins(Earned);
            AfterStory.ForgetBed();
            SceneLoader.SwitchToScene(Scenes.HouseInside);
        }
    }
}
