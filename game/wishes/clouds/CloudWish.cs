namespace Leaflock.Game;

/// <summary>The thought cloud over a person. Not built yet: nobody wants anything.</summary>
public class CloudWish : BlockerMonoBase
{
    /// <summary>Somebody has given up a piece of furniture that went away.</summary>
    public static event Action? OnResetProductCloud;

    public bool IsHaveMission => false;

    public void HideCloud() { }

    protected static void TellReset() => OnResetProductCloud?.Invoke();
}
