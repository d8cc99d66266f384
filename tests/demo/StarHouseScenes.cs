using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Go straight on to the house with its star: the rating leads back only to scenes that the game knows.</summary>
internal static class StarHouseScenes
{
    public static IEnumerable<Resource> All => [Way("StarHouse", StarHouse.PutPanel), Way("PopUpHouse", StarHouse.PutPopUp)];

    private static Template<SceneObject> Way(string name, Action<SceneObject> put) =>
        new("Scenes/" + name, () => new SceneObject(name) { Components = { new Camera(), new GoesOn { Put = put } } });

    private sealed class GoesOn : Component
    {
        internal required Action<SceneObject> Put { get; init; }

        protected internal override void OnFirstFrame()
        {
            StarHouse.Begin(Put);
            SceneLoader.SwitchToScene(Scenes.HouseInside, 0);
        }
    }
}
