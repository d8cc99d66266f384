/*
 * Sweeps an image's fill to a target, one step per MoveNext, while CoroutineHandler runs it as an
 * enumerator. ServiceFade must put the job into its static slot before calling Start, because
 * Start reads that slot. After the sweep the job may show the loading interface, holds a covered
 * screen, then empties the slot and hands over to ServiceFade.End.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>One fade by a picture that fills the screen: half the time it fills, half the time it stays.</summary>
public sealed class FadeJobFillAmount : IEnumerator
{
    // However slow the machine, the sweep is seen.
    private const float LargestStep = 0.02f;

    private readonly float fill_amount;
    private readonly ElementGroup target;
    private readonly Image image;
    private readonly float duration;
    private readonly float multiplier;
    private Action? callback;
    private Routine? job;
    private float time;
    private bool visible_loading_ui;

    public FadeJobFillAmount(ElementGroup target, Image image, float fill_amount, float duration, Action? callback, bool visible_loading_ui)
    {
        this.target = target;
        this.image = image;
        this.fill_amount = Math.Clamp(fill_amount, 0, 1);
        this.duration = duration;
        this.callback = callback;
        this.visible_loading_ui = visible_loading_ui;
        // A reveal needs this: PrepareFill switches the image on only for targets above 0.9.
        image.Owner.Active = true;
        multiplier = Utils.CalcMultiplier(image.FillAmount, this.fill_amount, duration * 0.5f);
    }

    public object? Current => null;

    public Routine? Start()
    {
        job = CoroutineHandler.Start(this);
        // An empty slot here means the job already ran to its end inside Start, so no routine is
        // left to wait for.
        if (ServiceFade.fadeJobFillAmount is null)
            job = null;
        return job;
    }

    public bool MoveNext()
    {
        float frame = Stage.Current.Clock.RealDelta;
        if (multiplier > 0 && image.FillAmount != fill_amount)
        {
            // The cap makes a full sweep take about 50 steps or more (1 / 0.02), even if that
            // outlasts half the duration.
            image.FillAmount = Utils.MoveTowards(image.FillAmount, fill_amount, Math.Min(frame * multiplier, LargestStep));
            return true;
        }

        if (visible_loading_ui && fill_amount > 0.5f)
        {
            visible_loading_ui = false;
            ServiceFade.ShowLoadingUI();
        }

        // Time counts only from here, after the sweep; a reveal to 0 skips the hold.
        if (fill_amount > 0 && time < duration * 0.5f)
        {
            time += frame;
            return true;
        }

        if (ServiceFade.fadeJobFillAmount == this)
            ServiceFade.fadeJobFillAmount = null;
        job = null;
        Action? done = callback;
        callback = null;
        ServiceFade.End(target, fill_amount, done);
        return false;
    }

    public void Reset() { }
}
