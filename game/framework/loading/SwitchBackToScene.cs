namespace Leaflock.Game;

/// <summary>Escape leads back to a fixed scene.</summary>
public sealed class SwitchBackToScene : Component
{
    internal string sceneName = "";
    internal Scenes target_scene;

    protected override void OnEnabled() => KeyListener.AddKey(Key.Escape, ProcessKey);

    protected override void OnDisabled() => KeyListener.OnKeyPressed -= ProcessKey;

    public void Action()
    {
        // The way there takes game time, and a hint may have stopped it.
        PauseManager.SetPause(false);
        Clock.Scale = 1;
        AdditiveLoader.Instance!.LoadScene(sceneName == "" ? target_scene.ToString() : sceneName);
    }

    private void ProcessKey(Key key)
    {
        if (key == Key.Escape)
            Action();
    }
}
