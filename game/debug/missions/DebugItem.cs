namespace Leaflock.Game;

/// <summary>A row of the testers' missions panel.</summary>
public abstract class DebugItem : Component
{
    internal DebugSO? _debugSO;

    public DebugSO? DebugSO => _debugSO;

    public void Init(DebugSO debugSO) => _debugSO = debugSO;
}
