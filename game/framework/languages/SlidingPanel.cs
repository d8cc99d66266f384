/*
 * Slides a language list in and out and scrolls it to the current language. OnConfigure finds the
 * parts and Init sets the starting state on the first frame. After that each ShowMenu flips
 * sliderShown and starts the movements, whose end clears isMoving.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The list of languages, which slides out and shows the current one first.</summary>
public class SlidingPanel : Component
{
    internal bool default_hidden = true;
    internal Area Slider = null!;

    /// <summary>An arrow that turns over when the list is open.</summary>
    internal Area? Rotator;
    internal ScrollList? scroller;

    /// <summary>How far it slides, in its own widths and heights.</summary>
    internal Vector2 slide_direction;
    internal float sliderDeuration = 0.5f;
    private bool sliderShown;
    private bool isMoving;
    private LangToggle[] children = [];

    public void ShowMenu()
    {
        // A movement still under way is stopped first, so that two don't pull at the same panel;
        // the new one starts from where it stands.
        if (isMoving)
            StopAll();
        sliderShown = !sliderShown;
        if (sliderShown)
            ShowCurrentLanguage();

        isMoving = true;
        if (Rotator is not null)
            Run(new DoSmoothInstruction(Rotator.Owner.Angle, sliderShown ? 180 : 0, sliderDeuration, angle => Rotator.Owner.Angle = angle).OnComplete(OnStopMove));
        Run(new DoSmoothInstruction(Slider.Owner.LocalPosition, new Vector3(GetSlidingTarget(sliderShown, Slider), 0), sliderDeuration,
            place => Slider.Owner.LocalPosition = place).OnComplete(OnStopMove));
    }

    /// <summary>
    /// A panel of 200 by 300 with direction (0, -1) opens to (0, -300); hidden, it goes back to
    /// zero.
    /// </summary>
    public Vector2 GetSlidingTarget(bool show, Area t) => show ? t.Bounds.Size * slide_direction : default;

    /// <summary>
    /// The third of five entries has index 2 and gives 2 / 4 = 0.5. Fewer than two entries give 1,
    /// which avoids dividing by zero.
    /// </summary>
    public float GetScrollPos(int active_item) => children.Length < 2 ? 1 : active_item / (children.Length - 1f);

    /// <summary>0 is the first of the list, 1 the last.</summary>
    public void ScrollToActive(float pos)
    {
        // A vertical list counts the other way round: the first entry, 0, becomes Y = 1.
        if (scroller is { Vertical: true })
            scroller.Position = scroller.Position with { Y = 1 - pos };
        else if (scroller is not null)
            scroller.Position = scroller.Position with { X = pos };
    }

    public void OnStopMove() => isMoving = false;

    protected virtual void Init()
    {
        if (scroller is null)
            KelmoDebug.Localization.Warning("SlidingPanel have no ScrollRect in childrens");
        else
            children = [.. scroller.Content.Owner.GetAllBelow<LangToggle>()];

        if (Rotator is not null)
            Rotator.Owner.LocalTurn = default;
        isMoving = false;
        // A panel that starts open is left where it was placed, and the first ShowMenu closes it.
        sliderShown = !default_hidden;
        if (default_hidden)
            Slider.Owner.LocalPosition = new Vector3(GetSlidingTarget(false, Slider), 0);
    }

    protected override void OnConfigure()
    {
        Slider = Owner.Get<Area>()!;
        scroller ??= Owner.GetBelow<ScrollList>(alsoInactive: true);
    }

    protected override void OnFirstFrame() => Init();

    private void ShowCurrentLanguage()
    {
        // Without a scroller, or without a toggle for the current language, this is -1 and the
        // list isn't scrolled.
        int at = scroller is null ? -1 : Array.FindIndex(children, static toggle => toggle.lang == Languages.GetLanguage());
        if (at >= 0)
            NextFrameCall.Add(() => ScrollToActive(GetScrollPos(at)));
    }
}
