/*
 * Handles clicks and visibility of buttons, the latter through the owner's Active flag, and pulses
 * a scene object's scale.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Buttons of panels.</summary>
public static class ButtonExtensions
{
    public static void Add(this Button button, Action action) => button.OnClick += action;

    /// <summary>
    /// Needs a delegate equal to the one added, so keep a lambda in a variable.
    /// </summary>
    public static void Remove(this Button button, Action action) => button.OnClick -= action;

    public static void Show(this Button button) => button.Owner.Active = true;

    public static void Hide(this Button button) => button.Owner.Active = false;

    /// <summary>It ducks and springs back: something has arrived.</summary>
    public static IEnumerator IePulse(this SceneObject button)
    {
        button.ScaleTo(0.9f, 0.2f);
        yield return Wait.Seconds(0.2f);
        // Not waited for: the routine ends while this tween still runs.
        button.ScaleTo(1, 0.3f).Eased(Ease.ElasticOut);
    }
}
