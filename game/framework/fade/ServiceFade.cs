/*
 * Covers the screen by fading an element group or filling an image, and tells receivers when it
 * darkens and clears. A fade request gets the cover, finishes a running FadeJob, prepares the
 * parts, then starts a job or, without a duration, ends at once. A fill job and an immediate
 * change both finish in End, which for a target near 0 switches the cover off and tells receivers
 * before the callback runs. Where no cover can be had, WithoutCover still gives the notices and
 * the callback.
 */
namespace Leaflock.Game;

/// <summary>The cover over the whole screen while scenes change. It fades by its opacity or by filling up.</summary>
public class ServiceFade : AgentObject<ServiceFade>
{
    private const string TemplatePath = "FadeScreen";
    private static LinkedList<IFadeCallbackReceiver>? fade_receivers;
    internal static FadeJob? fadeJob;
    internal static FadeJobFillAmount? fadeJobFillAmount;

    private ElementGroup fade_group = null!;
    private SceneObject[] children = [];
    private Element background = null!;
    private Image? imageFillAmount;
    private Color default_color;

    private static ServiceFade? Cover => CheckUIAgent(TemplatePath, true) ? Instance : null;

    private static LinkedList<IFadeCallbackReceiver> Receivers => fade_receivers ??= [];

    public static Routine? FadeScreen(float target_alpha, float duration, Action? callback) =>
        FadeScreen(target_alpha, duration, callback, default);

    /// <summary>A colour of nothing but zeros means the cover's own.</summary>
    public static Routine? FadeScreen(float target_alpha, float duration, Action? callback, Color background_color)
    {
        if (Cover is not { } cover)
            return WithoutCover(target_alpha, callback);

        FinishJob();
        cover.PrepareAlpha(background_color);
        // A near-full target switches the cover on and announces darkness before the first step;
        // lower targets leave the object's active state as it is.
        if (target_alpha > 0.9f)
        {
            TellDark();
            cover.Owner.Active = true;
        }

        if (duration > 0)
            return (fadeJob = new FadeJob(cover.fade_group, target_alpha, duration, callback)).Start();

        cover.fade_group.Alpha = Math.Clamp(target_alpha, 0, 1);
        cover.End(target_alpha, callback);
        return null;
    }

    /// <summary>One picture fills the screen.</summary>
    public static Routine? FadeScreenFillAmount(float target, float duration, Action? callback, bool visible_loading_ui)
    {
        if (Cover is not { } cover)
            return WithoutCover(target, callback);

        FinishJob();
        cover.PrepareFill(target);
        if (duration > 0 && cover.imageFillAmount is { } image)
            return (fadeJobFillAmount = new FadeJobFillAmount(cover.fade_group, image, target, duration, callback, visible_loading_ui)).Start();

        if (cover.imageFillAmount is { } fill)
            fill.FillAmount = target;
        cover.End(target, callback);
        return null;
    }

    /// <summary>
    /// Beyond finishing a running job, it only writes the opacity: no notice, no switching of the
    /// cover, no clamping.
    /// </summary>
    public static void SetAlpha(float target_alpha)
    {
        if (Cover is not { } cover)
            return;

        FinishJob();
        cover.fade_group.Alpha = target_alpha;
    }

    public static void ShowLoadingUI() => SwitchLoadingUI(true);

    public static void HideLoadingUI() => SwitchLoadingUI(false);

    public static void SceneTransition(bool open, Action? callback, float fade_time) => FadeScreen(open ? 0 : 1, fade_time, callback);

    public static void AddReceiver(IFadeCallbackReceiver receiver)
    {
        if (!Receivers.Contains(receiver))
            Receivers.AddLast(receiver);
    }

    public static void RemoveReceiver(IFadeCallbackReceiver receiver) => Receivers.Remove(receiver);

    public static void RemoveReceiver<T>()
    {
        // ToList copies the matches first, since removing from the list while walking it would
        // throw.
        foreach (IFadeCallbackReceiver receiver in Receivers.Where(static r => r is T).ToList())
            Receivers.Remove(receiver);
    }

    public static T? FindReceiver<T>() => Receivers.OfType<T>().FirstOrDefault();

    protected override void OnInitialized()
    {
        base.OnInitialized();
        // Only one cover may live: a second one destroys itself before it sets up its fields.
        if (Instance != this)
        {
            Owner.Destroy();
            return;
        }

        children = [.. Owner.Children];
        fade_group = Owner.Get<ElementGroup>()!;
        background = Owner.Get<Element>()!;
        // The fill image is looked for on the first child alone; without it, fades by filling jump
        // straight to their end.
        imageFillAmount = children.Length > 0 ? children[0].Get<Image>() : null;
        default_color = background.Tint;
        Owner.Active = false;
    }

    /// <summary>
    /// A target of 0.005 counts as gone; 0.05 does not, so the cover stays on and only the callback
    /// runs.
    /// </summary>
    internal static void End(ElementGroup group, float target, Action? callback)
    {
        if (target < 0.01f)
        {
            group.Owner.Active = false;
            TellVisible();
        }

        callback?.Invoke();
    }

    internal static void TellDark() => Tell(static r => r.OnScreenBeganToGetDark());

    internal static void TellVisible() => Tell(static r => r.OnScreenBecameFullyVisible());

    private static void Tell(Action<IFadeCallbackReceiver> call)
    {
        // A receiver may remove itself, or others.
        foreach (IFadeCallbackReceiver receiver in Receivers.ToArray())
        {
            // An earlier receiver in this round may have removed this one, which must then not be
            // called any more.
            if (!Receivers.Contains(receiver))
                continue;

            // One receiver's failure is logged here, so the others are still told.
            try
            {
                call(receiver);
            }
            catch (Exception error)
            {
                Utils.LogException(error, "ServiceFade");
            }
        }
    }

    private static Routine? WithoutCover(float target, Action? callback)
    {
        // These limits differ from those used with a cover: 0.95 announces darkness there but not
        // here, and 0.05 announces a clear screen only here.
        if (target > 0.99f)
            TellDark();
        else if (target < 0.1f)
            TellVisible();
        callback?.Invoke();
        return null;
    }

    private static void FinishJob()
    {
        if (fadeJob is not { } running)
            return;

        KelmoDebug.SceneLoader.Warning("ServieFade ► The current dimming operation is interrupted to start a new one.");
        // Emptied before Finish, so that a fade begun while Finish runs keeps its place in the
        // slot.
        fadeJob = null;
        running.Finish();
    }

    private static void SwitchLoadingUI(bool on)
    {
        foreach (SceneObject child in Instance?.children ?? [])
            child.Active = on;
    }

    /// <summary>
    /// Undoes PrepareFill, which switches the group and background off, and leaves the image full
    /// so that a later reveal by filling has something to sweep away.
    /// </summary>
    private void PrepareAlpha(Color color)
    {
        fade_group.Enabled = true;
        background.Enabled = true;
        if (imageFillAmount is not null)
        {
            imageFillAmount.FillAmount = 1;
            imageFillAmount.Owner.Active = false;
        }

        background.Tint = color.ToVector().LengthSquared() < 1e-10f ? default_color : color;
    }

    private void PrepareFill(float target)
    {
        Owner.Active = true;
        fade_group.Enabled = false;
        background.Enabled = false;
        if (target <= 0.9f)
            return;

        TellDark();
        if (imageFillAmount is null)
            return;
        imageFillAmount.Owner.Active = true;
        // Target 1 starts from an empty image, 0.95 from 0.05. Lower targets have returned above
        // and start from the present fill.
        imageFillAmount.FillAmount = 1 - target;
    }

    private void End(float target, Action? callback) => End(fade_group, target, callback);
}
