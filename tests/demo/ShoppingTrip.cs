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
        house.Children.Add(new SceneObject("Story") { Components = { new SetsOut() } });
        return house;
    });

    private sealed class SetsOut : Component
    {
        protected internal override void OnFirstFrame()
        {
            ShoppingMissionsController shopping = Stage.Current.Find<ShoppingMissionsController>()!;
            shopping.Add(Resources.Asset<ShoppingMissionSO>("Shopping/MoonBed")!);
            shopping.StartUncompletedMissions();
        }
    }
}
