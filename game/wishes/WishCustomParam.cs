namespace Leaflock.Game;

/// <summary>Whether the player or nobody caused it.</summary>
public enum WishStartType { Regular, SilentAuto }

public enum WishExecutionType { WithPerson, Auto }

/// <summary>How a wish was started.</summary>
public sealed class WishCustomParam(WishStartType wishStartType, WishExecutionType wishExecutionType)
{
    public WishStartType wishStartType = wishStartType;
    public WishExecutionType WishExecutionType = wishExecutionType;
}
