using Leaflock.Game.Scripts.UI.LevelSelection;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>How a game learns which level was chosen on its map, and how it hands back what was won there.</summary>
public sealed class ExampleOfLevelSelect : Component
{
    internal LevelButtonsPanel _levelPanel = null!;
    internal LevelSaveScene targetScene;
    internal LevelBaseSO? _selectedLvl;

    protected override void OnFirstFrame() => _levelPanel.OnPlayableLevelSelected += Remember;

    protected override void OnDestroyed() => _levelPanel.OnPlayableLevelSelected -= Remember;

    public void SetLevelComplete()
    {
        if (LevelSaveManager.GetSelectedlevelData() is not { } level)
            return;

        (level.Completed, level.Stars, level.Gems) = (true, 2, 123);
        LevelSaveManager.SaveCurrentToWaitAnimatedOnMaplevelsData(targetScene, level);
    }

    private void Remember(LevelBaseSO level)
    {
        _selectedLvl = level;
        _levelPanel.OnPlayableLevelSelected -= Remember;
    }
}
