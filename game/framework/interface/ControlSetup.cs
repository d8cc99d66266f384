namespace Leaflock.Game;

internal static class ControlSetup
{
    /// <summary>It shrinks about its middle, and shows a press also during a pause.</summary>
    public static void Prepare(Area rectTransform, bool center_pivot)
    {
        if (rectTransform.Owner.Get<Animator>() is { } animator)
            animator.RealTime = true;
        if (center_pivot)
            RectTransformUtils.CenterPivot(rectTransform);
    }
}
