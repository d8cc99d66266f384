/*
 * Plays the picking of a chest: Play makes it hop and open, and isPicked bars a second pick until
 * ResetAnimation returns it to its idle state and resting place.
 */
using System.Numerics;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>A chest hops up, opens, and drops back empty.</summary>
public sealed class PickAnimation : Animation
{
    internal float verticalOffset = 1;
    internal float timeToUp = 0.3f, timeToDown = 0.3f;
    internal Ease easeUp = Ease.QuadOut, easeDown = Ease.QuadIn;
    internal Puppet? skeleton;
    internal string idleAnimation = "", transigionAnimation = "", pickedAnimation = "";
    internal bool isPicked;
    private Vector2 localPos;

    public event Action? OnPickUp;
    public event Action? OnAnimationReset;

    public override void Play()
    {
        if (isPicked)
            return;

        isPicked = true;
        OnPickUp?.Invoke();
        effect?.Play();
        skeleton?.Play(0, transigionAnimation);
        skeleton?.Queue(0, pickedAnimation, loop: true);
        // The drop starts when the rise is complete, and Finish when the drop is: from a height of
        // 2 the chest goes to 3 and back, in 0.6 seconds with the default times.
        target.MoveYTo(localPos.Y + verticalOffset, timeToUp, local: true).Eased(easeUp).OnComplete(() =>
            target.MoveYTo(localPos.Y, timeToDown, local: true).Eased(easeDown).OnComplete(Finish));
    }

    public override void ResetAnimation()
    {
        isPicked = false;
        skeleton?.Play(0, idleAnimation, loop: true, fade: 0);
        effect?.Stop(clear: true);
        // Has to come before the place is restored, or a hop under way would carry the chest off
        // again.
        target.KillTweens();
        target.LocalPlace = localPos;
        OnAnimationReset?.Invoke();
    }

    // Noted when it is created: it is reset before its first frame.
    protected override void OnInitialized() => localPos = target.LocalPlace;
}
