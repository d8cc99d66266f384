using System.Numerics;

namespace Leaflock.Game;

/// <summary>Steps through the levels of quality. The chosen one counts when the menu goes, and again as soon as a later game has the menu.</summary>
public class QualitySettingsMenu : Component
{
    private const string settingLevelPref = "QualitySettingsLevel";

    internal Label levelName = null!;
    internal Area fillProgress = null!;
    internal PointerClickHandler increaseLevel = null!;
    internal PointerClickHandler decreaseLevel = null!;
    private int levelCount;

    public int targetLevel { get; set; }

    private static Quality Platform => Stage.Current.Quality;

    protected override void OnInitialized()
    {
        levelCount = Quality.Names.Count - 1;

        // An older or newer game may have had other levels.
        int stored = Math.Clamp(Prefs.GetInt(settingLevelPref, Platform.Level), 0, levelCount);
        if (stored != Platform.Level)
            Platform.Use(stored, paintsAnew: false);
        increaseLevel.OnClick(_ => IncreaseLevel());
        decreaseLevel.OnClick(_ => DecreseLevel());
    }

    protected override void OnEnabled() => SetLevel(Platform.Level);

    protected override void OnDisabled() => Platform.Use(targetLevel, paintsAnew: true);

    public void SetLevel(int level)
    {
        targetLevel = level;
        fillProgress.AnchorMax = new Vector2(levelCount > 0 ? (float)level / levelCount : 0, 1);
        levelName.Text = GetLevelName(level);
        Prefs.SetInt(settingLevelPref, level);
    }

    public void IncreaseLevel()
    {
        if (targetLevel < levelCount)
            SetLevel(targetLevel + 1);
    }

    public void DecreseLevel()
    {
        if (targetLevel > 0)
            SetLevel(targetLevel - 1);
    }

    public virtual string GetLevelName(int level) => Quality.Names[level];
}
