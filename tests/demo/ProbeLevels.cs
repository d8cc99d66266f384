using Leaflock.Content;
using Leaflock.Game.Scripts.UI.LevelSelection;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The coast road: the star wins the chosen level, which the map shows when it is opened again.</summary>
internal static class ProbeLevels
{
    public static readonly Template<SceneObject> Template = new("Scenes/ProbeLevels", static () =>
    {
        SceneObject scene = BeachRace.Scene.BuildTree();
        scene.Name = "ProbeLevels";
        ExampleOfLevelSelect example = scene.Add(new ExampleOfLevelSelect
        {
            _levelPanel = scene.Find("Map")!.Get<LevelButtonsPanel>()!, targetScene = LevelSaveScene.BeachRace,
        });
        scene.Find("Screen")!.Children.Add(Ui.Button("Win", "button-star", Area.At(1, 0, -80, 80, 104, 110), example.SetLevelComplete));
        return scene;
    });
}
