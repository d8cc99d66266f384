namespace Leaflock.Game;

/// <summary>Opens the game's own pause panel. Only testers see it.</summary>
public sealed class UIButtonPause : UIButtonBase
{
    internal UIPanelBase _panel = null!;

    protected override void OnFirstFrame()
    {
        Buffer.OnDebugEnabled += Appear;
        Owner.Active = Buffer.DebugEnabled;
    }

    protected override void OnDestroyed() => Buffer.OnDebugEnabled -= Appear;

    public override void ButtonPressed() => _panel.Show();

    private void Appear() => Owner.Active = true;
}
