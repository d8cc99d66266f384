namespace Leaflock.Game;

/// <summary>Describes a row of the testers' missions panel.</summary>
public sealed class DebugSO
{
    /// <summary>Stands before each mission's name.</summary>
    internal string _mainText = "";
    internal ITemplate<DebugItem> _debugItem = null!;

    public string MainText => _mainText;
    public ITemplate<DebugItem> DebugItem => _debugItem;
}
