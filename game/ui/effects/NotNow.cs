namespace Leaflock.Game;

/// <summary>How something answers a tap that it can't heed yet: it shakes its head.</summary>
public static class NotNow
{
    private const string Sound = "SFX_click_2";

    /// <param name="before">What this gave the last time: quick taps would turn it away for ever.</param>
    public static Tween Say(SceneObject thing, Tween? before)
    {
        AudioController.PlaySound(Sound);
        return Shake(thing, before);
    }

    /// <summary>For what clicks by itself.</summary>
    public static Tween Shake(SceneObject thing, Tween? before)
    {
        before?.Kill(complete: true);
        return thing.PunchTurn(9, 0.4f, 5);
    }
}
