namespace Leaflock.Game;

/// <summary>The variant in which a tap on a cloud moves the view to what it thinks of. Not built yet: the view stays.</summary>
public sealed class CloudClickMoveCameraABTest : BlockerMonoBase;
