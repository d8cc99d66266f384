/*
 * Shows its button when the debug mode is announced, and on a press of Skip stops each voice found
 * on the stage.
 */
namespace Leaflock.Game;

/// <summary>A button over every scene that ends what is being said.</summary>
public sealed class CanvasDefugSkipVoice : Component
{
    private const string TemplatePath = "CanvasDefugSkipVoice";

    internal SceneObject _button = null!;

    /// <summary>Once, before the first scene.</summary>
    public static void Init() => Resources.Template<CanvasDefugSkipVoice>(TemplatePath)!.Spawn(Stage.Current.Kept);

    protected override void OnEnabled() => Buffer.OnDebugEnabled += Appear;

    protected override void OnFrame()
    {
        // The event here only shows the button; hiding it, also at the start, is left to this
        // check in each frame.
        if (!Buffer.DebugEnabled)
            _button.Active = false;
    }

    protected override void OnDisabled() => Buffer.OnDebugEnabled -= Appear;

    public void Skip()
    {
        foreach (Voice voice in Stage.Current.FindAll<Voice>())
            voice.Stop();
    }

    private void Appear() => _button.Active = true;
}
