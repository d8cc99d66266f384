namespace Leaflock.Game;

public enum WarningType { NoFreePlace = 0 }

/// <summary>What a warning says.</summary>
public class UIWarningMessageBase : Component
{
    internal WarningType _warningType;

    public WarningType WarningType => _warningType;
}

public sealed class UIWarningMessageNoFreePlace : UIWarningMessageBase;
