/*
 * Ends tweens that are still going and ties a tween to an object through BelongsTo.
 */
namespace Leaflock.Game;

/// <summary>Ends tweens, and lets them end with an object.</summary>
public static class TweenExtensions
{
    /// <summary>
    /// Null and finished tweens are passed over, so a caller may keep a stale reference and end it
    /// again.
    /// </summary>
    public static void KillIfValid(this Tween? tween, bool complete = false)
    {
        if (tween.IsActiveTween())
            tween!.Kill(complete);
    }

    public static bool IsActiveTween(this Tween? tween) => tween is { IsGoing: true };

    public static T CacheTween<T>(this T tween, Component component) where T : Tween => tween.CacheTween(component.Owner);

    /// <summary>
    /// Hands back the same tween in its own type T, so the call can stand in a chain.
    /// </summary>
    public static T CacheTween<T>(this T tween, SceneObject gameObject) where T : Tween
    {
        tween.BelongsTo(gameObject);
        return tween;
    }
}
