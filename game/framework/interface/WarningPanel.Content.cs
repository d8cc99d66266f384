/*
 * Fills a box that Show has opened, through setters that return the box so that calls can be
 * chained. Each part is switched on when it is first asked for, and handlers are added to those
 * already there. Closing goes through HideMessage, which the accept, cancel and fade handlers
 * carry unless told otherwise. Progress is either endless, driven by a routine and flagged in
 * endless_process_enabled, or a fixed share set by SetProgress, which ends the endless one first.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>What a box can hold. On a stand-by box without a picture, all of this does nothing.</summary>
public partial class WarningPanel
{
    private const float FaintAlpha = 0.25f;

    public WarningPanel SetTitle(string message) => SetText(tigle_text, message);

    public WarningPanel SetMessage(string message) => SetText(warning_text, message);

    public WarningPanel OnAccept(Action? on_accept, bool close_on_accept = true)
    {
        if (is_empty_prefab)
            return this;

        accept_button.Owner.Active = true;
        // The caller's action is added before HideMessage, so it runs while the box is still open.
        // Further calls add actions and don't replace earlier ones.
        accept_button.OnClick += on_accept;
        if (close_on_accept)
            accept_button.OnClick += HideMessage;
        return this;
    }

    public WarningPanel OnCancel(Action? on_cancel, bool cloase_on_cancel = true)
    {
        if (is_empty_prefab)
            return this;

        cancel_button.Owner.Active = true;
        cancel_button.OnClick += on_cancel;
        if (cloase_on_cancel)
        {
            // Taking HideMessage out and adding it again keeps it there once and behind every
            // action added so far.
            cancel_button.OnClick -= HideMessage;
            cancel_button.OnClick += HideMessage;
        }

        return this;
    }

    public WarningPanel OnFadeClick(Action? on_fade_click, bool close_on_click = true)
    {
        if (is_empty_prefab)
            return this;

        // Closing is decided anew by each call: after ShowPleaseWait, OnFadeClick(null, false)
        // makes a tap beside the box do nothing.
        click_on_fade -= HideMessage;
        click_on_fade += on_fade_click;
        if (close_on_click)
            click_on_fade += HideMessage;
        return this;
    }

    /// <summary>Without a label there is no toggle.</summary>
    public WarningPanel SetToggle(string? toggle_message, Action<bool>? on_toggle = null, bool def_value = false)
    {
        if (is_empty_prefab)
            return this;

        toggle.Owner.Active = !string.IsNullOrEmpty(toggle_message);
        if (string.IsNullOrEmpty(toggle_message))
            return this;

        toggle_text.Text = toggle_message;
        // The old listener goes before the value is set, and the new one is remembered in
        // _onToggle so that the next call can remove it. The silent set keeps the starting value
        // from looking like the player's choice.
        toggle.OnChanged -= _onToggle;
        toggle.Set(def_value, silently: true);
        toggle.OnChanged += _onToggle = on_toggle;
        return this;
    }

    public bool TryGetToggleValue(out bool value)
    {
        // On a stand-by box the value is false and so is the result, which tells it apart from a
        // toggle that is off.
        value = !is_empty_prefab && toggle.IsOn;
        return !is_empty_prefab;
    }

    /// <summary>A tap on the picture counts as accepting.</summary>
    public WarningPanel SetImage(Picture? sprite, bool isBlinking = false)
    {
        if (is_empty_prefab)
            return this;

        image.Owner.Active = true;
        image.Picture = sprite;
        // The handler is added only once, so a second picture doesn't make one tap accept twice.
        if (image.Owner.Get<PointerClickHandler>() is null)
            image.Owner.Add(new PointerClickHandler()).OnClick(_ => AcceptByPicture());
        if (isBlinking)
            Run(Blink());
        return this;
    }

    public WarningPanel SetEndlessProgress(bool with_rotation = false)
    {
        if (is_empty_prefab || endless_process_enabled || process_indicator is null)
            return this;

        process_indicator.Owner.Active = true;
        if (with_rotation)
            process_indicator.Owner.Add(new EndlessRotation());
        // OnVisibilityChanged reads this flag too, and starts the filling again when a covered box
        // comes back.
        endless_process_enabled = true;
        Run(new EndlessIndicatorAction(process_indicator));
        return this;
    }

    /// <param name="percent">0 to 1.</param>
    public WarningPanel SetProgress(float percent)
    {
        if (is_empty_prefab || process_indicator is null)
            return this;

        try
        {
            // A running endless indicator would overwrite FillAmount on its next step.
            StopEndlessProgress();
            process_indicator.Owner.Active = true;
            process_indicator.FillAmount = percent;
        }
        catch (Exception error)
        {
            // A download mustn't end because its sign can't be shown.
            Utils.LogException(error, "Warning Panel progress");
        }

        return this;
    }

    public WarningPanel HideProgressIndicator()
    {
        if (is_empty_prefab || process_indicator is null)
            return this;

        StopEndlessProgress();
        process_indicator.Owner.Active = false;
        return this;
    }

    private WarningPanel SetText(Label label, string text)
    {
        if (is_empty_prefab)
            return this;

        label.Owner.Active = true;
        label.Text = text;
        return this;
    }

    private void AcceptByPicture()
    {
        // A closing box stays for another half second, and a tap on its picture must not accept in
        // that time.
        if (!disposed)
            accept_button.Click();
    }

    private void StopEndlessProgress()
    {
        if (!endless_process_enabled)
            return;

        // With the flag down, a box that is uncovered later doesn't start the endless filling
        // again.
        endless_process_enabled = false;
        process_indicator!.Owner.Get<EndlessRotation>()?.Destroy();
        StopAll();
    }

    private DoSmoothInstruction Blink()
    {
        // A fully opaque picture fades to 0.25 first; any other alpha, such as 0.4, goes up to 1
        // first.
        float start = image.Tint.A, target = start == 1 ? FaintAlpha : 1;
        return new DoSmoothInstruction(start, target, 1, alpha => image.Tint = image.Tint.Fade(alpha)).SetUnscaleTime(true).SetLoop(-1, true);
    }

    /// <summary>Fills and empties a ring for ever. At each end it is mirrored, so that it seems to run on.</summary>
    private sealed class EndlessIndicatorAction(Image fillImage) : IEnumerator
    {
        public object? Current => null;

        public bool MoveNext()
        {
            // A wave of two seconds between 0 and 1: at 0 s it gives 1 - |0 - 1| = 0, at 0.5 s
            // 0.5, at 1 s 1, and at 1.5 s 0.5 again.
            float fill = 1 - Math.Abs((float)(Stage.Current.Clock.RealNow % 2) - 1);
            fillImage.FillAmount = fill;
            if (fill is < 0.01f or > 0.99f)
                fillImage.Owner.LocalScale = new Vector3(-fillImage.Owner.LocalScale.X, 1, 1);
            // It never finishes by itself; StopEndlessProgress ends it through StopAll.
            return true;
        }

        public void Reset() { }
    }
}
