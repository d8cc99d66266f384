/*
 * Takes the beach race scene and adds three buttons that record a win for the selected level
 * without a race. The result is stored as waiting to be shown on the map, and the map then resets
 * its buttons.
 */
using Leaflock.Content;
using Leaflock.Game.Scripts.UI.LevelSelection;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The coast road, with a race that is won at once: choose a level, then press the number of stars.</summary>
internal static class CoastGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/CoastGallery", static () =>
    {
        SceneObject scene = BeachRace.Scene.BuildTree();
        scene.Name = "CoastGallery";
        LevelButtonsPanel map = scene.Find("Map")!.Get<LevelButtonsPanel>()!;
        for (int i = 1; i <= 3; i++)
        {
            // A for loop has one variable for all rounds, so without this copy every button would
            // award 4 stars.
            int stars = i;
            scene.Find("Screen")!.Children.Add(Ui.Button($"Win {stars}", "button-star", Area.At(1, 0, -320 + 80 * i, 50, 70, 74), () => Win(map, stars)));
        }

        return scene;
    });

    private static void Win(LevelButtonsPanel map, int stars)
    {
        if (LevelSaveManager.GetSelectedlevelData() is not { } level)
            return;

        (level.Completed, level.Stars) = (true, stars);
        // Must come before the reset, so that the result is stored when the buttons are set up
        // again.
        LevelSaveManager.SaveCurrentToWaitAnimatedOnMaplevelsData(LevelSaveScene.BeachRace, level);
        map.ResetButtons();
    }
}
