/*
 * Plays the end of a finished mission's card as a coroutine: it shrinks, changes to its completed
 * look, bounces back and flies to the button of the global list. The steps are timed by waits that
 * match the tweens started before them.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

// Done: the card takes a bow and flies off to the list.
public sealed partial class UIMissionsPanelItem
{
    private const string SfxDone = "SFX_task_done";

    public IEnumerator IE_CompletedAnimation(Action? onCompleted)
    {
        _boosterButton?.Owner.ScaleTo(0, 0.2f);
        Owner.ScaleTo(0.9f, 0.2f);
        yield return Wait.Seconds(0.2f);

        // Called well before the flight, so the button panel has the 0.55 seconds of the bounce to
        // come in.
        UIGlobalMissionsButtonPanel.Instance.Alive()?.Come();
        _pfxCompleted?.Play();
        AudioController.PlaySound(SfxDone);
        // The button has had its 0.2 seconds to shrink by now, so it does not vanish at full size.
        InitDisableBoosterButton();
        Show(_imageBGcompleted, true);
        Show(_imageBGNext, false);
        Owner.ScaleTo(1, 0.5f).Eased(Ease.ElasticOut);
        yield return Wait.Seconds(0.55f);

        // Without a living button panel the flight is left out, but onCompleted still runs.
        if (UIGlobalMissionsButtonPanel.Instance.Alive() is { } list)
        {
            Owner.SetParent(list.PFXSpawnPoint);
            yield return IeLerpOverTime(list.ButtonTransform, 0.5f);
            list.PlayPulseAnimation();
            yield return Wait.Seconds(0.1f);
        }

        onCompleted?.Invoke();
    }

    /// <summary>To where something is at each moment, growing smaller on the way.</summary>
    public IEnumerator IeLerpOverTime(SceneObject to, float duration)
    {
        Owner.LocalScale = Vector3.One;
        Owner.ScaleTo(0.3f, 0.5f);
        Vector2 start = Owner.Place;
        // The share of time stays below 1, and a duration of 0 skips the loop before anything is
        // divided.
        for (float time = 0; time < duration; time += Clock.Delta)
        {
            Owner.Place = Vector2.Lerp(start, to.Place, time / duration);
            yield return Wait.EndOfFrame;
        }

        yield return Wait.EndOfFrame;
    }
}
