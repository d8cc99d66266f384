using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.AB_Console;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The house with a console in every place where one may come to stand. Whoever then opens HouseInside finds two furnished rooms there.</summary>
internal static class ConsoleGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/ConsoleGallery", static () =>
    {
        SceneObject house = HouseInside.Scene.BuildTree();
        SceneObject[] consoles = [.. ConsolePlaces.All.SelectMany(static room => room.Value, static (_, spot) => HouseInside.Piece(FurniturePlan.Stand(Thing.ConsoleIsland, spot.X, spot.Y)))];
        foreach (SceneObject console in consoles)
            console.Get<ConsoleFinger>()!.stateFinger = StateFinger.None;
        AfterStory.Furnish(house);
        PlayRooms.Furnish(house, consoles);
        Complete(RoomType.Hall, RoomType.Kitchen);
        return house;
    });

    /// <summary>Before the house is opened: these rooms have all that they want.</summary>
    public static void Complete(params RoomType[] rooms)
    {
        Variant.Choose(ConfigKey.AB_console, "2");
        foreach (RoomType room in rooms)
        {
            DataUIGOSilhouetteContainer ticks = new();
            foreach (Thing look in RoomShapes.All[room])
                ticks.CreateNewSilhouette((int)look, true);
            JsonData.Save($"DataUIGOSilhouette_{room}", ticks);
        }
    }
}
