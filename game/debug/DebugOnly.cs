namespace Leaflock.Game;

/// <summary>Where testers' tools will stand. They aren't even built until the debug mode is on, so players pay nothing for them.</summary>
public sealed class DebugOnly : Component
{
    internal Func<SceneObject> _tools = null!;

    protected override void OnFirstFrame()
    {
        if (Buffer.DebugEnabled)
            Build();
        else
            Buffer.OnDebugEnabled += Build;
    }

    protected override void OnDestroyed() => Buffer.OnDebugEnabled -= Build;

    private void Build()
    {
        Buffer.OnDebugEnabled -= Build;
        Owner.Children.Add(_tools());
    }
}
