namespace Leaflock.Game;

/// <summary>Begins the game without tweens.</summary>
public static class TweenEngineInit
{
    // The host's tweens always log a failing call and go on, so there is no mode to choose.
    public static void Init()
    {
        foreach (SceneObject scene in Stage.Current.Scenes)
            KillBelow(scene);
        KillBelow(Stage.Current.Kept);
    }

    private static void KillBelow(SceneObject x)
    {
        x.KillTweens();
        foreach (SceneObject child in x.Children)
            KillBelow(child);
    }
}
