namespace Leaflock.Game;

/// <summary>A tap leads to another scene.</summary>
public sealed class GoToSceneButton : PointerClickBase
{
    internal Scenes target;

    /// <summary>Goes before the other one, for scenes without a number.</summary>
    internal string safeTarget = "";
    internal bool resetGameMode;

    public override void Click(Pointer eventData)
    {
        if (resetGameMode)
            Kelmo.AnalyticsManager.game_mode = 0;
        SceneLoader.GoTo(safeTarget is { Length: > 0 } name ? name : target.ToString());
    }
}
