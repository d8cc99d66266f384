namespace Leaflock.Host;

/// <summary>Brings the code after an <c>await</c> back to the game thread, early in the next frame.</summary>
internal sealed class FrameContext(Stage stage) : SynchronizationContext
{
    public override void Post(SendOrPostCallback call, object? state) => stage.NextFrame(() => call(state));

    public override SynchronizationContext CreateCopy() => this;
}

/// <summary>Puts a context in place for as long as the game's code runs.</summary>
internal readonly ref struct ContextUse
{
    private readonly SynchronizationContext? _before = SynchronizationContext.Current;

    public ContextUse(SynchronizationContext context) => SynchronizationContext.SetSynchronizationContext(context);

    public void Dispose() => SynchronizationContext.SetSynchronizationContext(_before);
}
