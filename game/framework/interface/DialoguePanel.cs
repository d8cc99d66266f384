/*
 * Opens and closes a panel by scaling it, together with a blocker object behind it. ShowPannel
 * records the wish, stops a running animation and then jumps or animates: opening links the view
 * and activates the objects before growing, closing undoes both once the shrinking has ended. With
 * contains_external_links set, the panel joins OrderedViewsManager, which can answer through
 * OnVisibilityChanged. The blocker must be assigned before OnInitialized, which puts the click
 * handler on it.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A panel that grows and shrinks, with a curtain behind it: a tap on the curtain closes it.</summary>
public class DialoguePanel : Component, IOrderedView
{
    internal Area pannel = null!;
    internal SceneObject blocker = null!;
    internal float anim_duration = 0.2f;

    /// <summary>Takes its turn among the ordered boxes.</summary>
    internal bool contains_external_links;

    /// <summary>Closes when a box covers it; else it only waits until the box has gone.</summary>
    internal bool disable_on_overlap_view = true;
    internal int order_of_view;
    /// <summary>
    /// Changes as soon as ShowPannel is called, while the objects go off only after the closing
    /// animation; a toggle midway therefore reverses it.
    /// </summary>
    private bool pannelVisible;
    private PointerClickHandler blocker_handler = null!;
    /// <summary>
    /// Real time after which taps on the curtain count: a call at 10.00 with a frame of 0.02 gives
    /// 10.22.
    /// </summary>
    private double timeAllowBlocker;
    private Routine? showRoutine;

    public event Action<bool>? OnVisibleChanged;

    public bool isVisible => pannelVisible;

    public void TogglePannel() => ShowPannel(!pannelVisible, true);

    public void OpenSettingsPannel() => TogglePannel();

    public virtual void ShowPannel(bool param, bool use_tween)
    {
        pannelVisible = param;

        // Taps on the curtain count only when the panel has come to rest.
        timeAllowBlocker = Clock.RealNow + anim_duration + Clock.RealDelta;
        if (IsDestroyed)
            return;

        // A closing animation left running would end in DeactivateView and hide a panel opened
        // again meanwhile.
        Stop(showRoutine);
        if (!use_tween)
        {
            NoTweenAction(param);
        }
        else if (param)
        {
            CreateLink();
            ActivatePanelObjects(true);
            TweenAnimation(true, null);
        }
        else
        {
            TweenAnimation(false, DeactivateView);
        }
    }

    public void ActivateView()
    {
        CreateLink();
        ActivatePanelObjects(true);
    }

    public void DeactivateView()
    {
        DestroyLink();
        ActivatePanelObjects(false);
    }

    public void CreateLink()
    {
        if (contains_external_links)
            this.AddView(order_of_view);
    }

    public void DestroyLink()
    {
        if (contains_external_links)
            this.RemoveView();
    }

    public void BlockerClick(Pointer data)
    {
        if (timeAllowBlocker < Clock.RealNow)
            OnBlockerClick();
    }

    public virtual void OnVisibilityChanged(bool visible)
    {
        // Switching only the objects keeps the link and isVisible, so the panel can return;
        // closing drops the link at its end, so it does not.
        if (!disable_on_overlap_view)
            ActivatePanelObjects(visible);
        else if (!visible)
            ShowPannel(false, true);
    }

    protected override void OnInitialized() =>
        blocker_handler = blocker.Get<PointerClickHandler>() ?? blocker.Add(new PointerClickHandler());

    protected override void OnEnabled() => blocker_handler.click += BlockerClick;

    protected override void OnFirstFrame() => ShowPannel(false, false);

    protected override void OnDisabled()
    {
        blocker_handler.click -= BlockerClick;
        DestroyLink();
    }

    protected virtual void OnBlockerClick() => ShowPannel(false, true);

    protected virtual void TweenAnimation(bool show, Action? complete)
    {
        if (IsDestroyed)
        {
            complete?.Invoke();
            return;
        }

        SceneObject body = pannel.Owner;
        // Starts from the present scale, so a reversal midway does not jump; unscaled time keeps
        // it running whatever the game's time scale.
        DoSmoothInstruction scaling = new DoSmoothInstruction(body.LocalScale, show ? Vector3.One : Vector3.Zero, anim_duration, scale => body.LocalScale = scale)
            .SetUnscaleTime(true);
        if (complete is not null)
            scaling.OnComplete(complete);
        showRoutine = Run(scaling);
    }

    protected virtual void NoTweenAction(bool show)
    {
        pannel.Owner.LocalScale = show ? Vector3.One : Vector3.Zero;
        if (show)
            ActivateView();
        else
            DeactivateView();
    }

    protected virtual void ActivatePanelObjects(bool param)
    {
        pannel.Owner.Active = param;
        blocker.Active = param;
        // Raised on every call, even if nothing changed; the hiding on the first frame raises it
        // with false.
        OnVisibleChanged?.Invoke(param);
    }
}
