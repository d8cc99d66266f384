using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house of a family that has set out to buy a bed.</summary>
internal static class ShoppingTrip
{
    public static readonly Template<SceneObject> Template = new("Scenes/ShoppingTrip", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        SetsOut first = new();
        house.GetBelow<InitState>()!._levelStateBases.Insert(0, first);
        house.Children.Add(new SceneObject("Story") { Components = { first } });
        return house;
    });

    private sealed class SetsOut : LevelStateBase
    {
        private static ShoppingMissionSO Bed => Resources.Asset<ShoppingMissionSO>("Shopping/MoonBed")!;

        public override bool CanBeStared(out string reason) => Bed.IsMissionCanBeStarted(out reason);

        public override void EndStateLogic() { }

        protected override void StateStartedLogic()
        {
            ShoppingMissionsController shopping = Stage.Current.Find<ShoppingMissionsController>()!;
            shopping.Add(Bed);
            shopping.StartUncompletedMissions();
            SetCompleteState();
        }
    }
}
