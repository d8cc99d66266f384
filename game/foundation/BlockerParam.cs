namespace Leaflock.Game;

/// <summary>Who forbids a component to act, and why.</summary>
public sealed class BlockerParam(SceneObject? goBlocker, string reason)
{
    public SceneObject? goBlocker = goBlocker;

    /// <summary>For whoever looks for the cause; never compared.</summary>
    public string reason = reason;
}
