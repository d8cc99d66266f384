namespace Leaflock.Game;

/// <summary>A button that is there only while the debug mode is on.</summary>
public abstract class UIButtonDebug : UIButtonBase
{
    protected override void OnFirstFrame()
    {
        Appear();

        // Afterwards: switched off just now, it still has to hear when the mode comes on.
        Buffer.OnDebugEnabled += Appear;
    }

    protected override void OnDisabled() => Buffer.OnDebugEnabled -= Appear;

    /// <summary>One that never appeared isn't disabled any more.</summary>
    protected override void OnDestroyed() => Buffer.OnDebugEnabled -= Appear;

    private void Appear() => Owner.Active = Buffer.DebugEnabled;
}
