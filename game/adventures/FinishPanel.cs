namespace Leaflock.Game;

/// <summary>A last panel that stays until it is answered.</summary>
public sealed class FinishPanel : DialoguePanel
{
    public static FinishPanel? instance { get; private set; }

    public void Show() => ShowPannel(true, true);

    protected override void OnFirstFrame()
    {
        instance = this;
        base.OnFirstFrame();
    }

    protected override void OnBlockerClick() => Log.Write("Blocker ignore");
}
