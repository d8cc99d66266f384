/*
 * Supplies the base offer with a fixed set of scene names, made from the Scenes values themselves
 * so that a renamed value keeps its entry.
 */
namespace Leaflock.Game;

/// <summary>Where the family lives and plays, the screen stays on while somebody only watches.</summary>
[InitializeSceneOffer]
public sealed class SleeplessSceneOffer : SleeplessSceneBaseOffer
{
    private static readonly HashSet<string> slepless_scenes =
    [
        .. new[]
        {
            Scenes.MainMenu, Scenes.RateMeScene, Scenes.Supermarket, Scenes.HouseInside, Scenes.OutDoors, Scenes.CutScene,
            Scenes.Sup_Bathroom, Scenes.Sup_Hall, Scenes.Sup_YelvaBedroom, Scenes.Sup_BedroomParents,
            Scenes.Sup_DraffRoom, Scenes.Sup_Hallway, Scenes.Sup_Kitchen, Scenes.Sup_QXRoom,
            Scenes.IslandWay, Scenes.ShipsFight, Scenes.Dolphins,
        }.Select(static scene => scene.ToString()),
    ];

    /// <summary>
    /// Hands out the shared set itself, so a caller that changed it would change it for everyone.
    /// </summary>
    public override ICollection<string> ScenesList() => slepless_scenes;
}
