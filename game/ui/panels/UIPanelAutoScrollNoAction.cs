/*
 * Counts the time without a touch while the panel is shown, and moves the content once that
 * exceeds _delay. The timer isn't reset by scrolling, so it goes on every frame until a finger or
 * the mouse is down. While the panel is away the timer stands still and keeps its value.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Scrolls the list of a shown panel by itself when nobody touches anything for a while.</summary>
public sealed class UIPanelAutoScrollNoAction : Component
{
    internal UIPanelBase _uIPanelBase = null!;
    internal InfiniteScrollContent _scrollContent = null!;
    internal InfiniteScroll _infiniteScroll = null!;
    internal float _delay = 3;
    internal float _speed = 70;
    internal float _speedHorizontal;
    private float _timer;

    protected override void OnConfigure()
    {
        _uIPanelBase ??= Owner.Get<UIPanelBase>()!;
        _scrollContent ??= Owner.GetBelow<InfiniteScrollContent>(alsoInactive: true)!;
        _infiniteScroll ??= Owner.GetBelow<InfiniteScroll>(alsoInactive: true)!;
    }

    protected override void OnFrame()
    {
        if (!_uIPanelBase.IsShown)
            return;

        Input input = Stage.Current.Input;
        if (input.MouseHeld || input.Touches.Count > 0)
            _timer = 0;
        else if (_timer > _delay)
            Scroll();
        else
            _timer += Clock.Delta;
    }

    private void Scroll()
    {
        // Speeds are per second: 70 over a frame of 0.02 seconds moves the content by 1.4.
        Vector2 place = _scrollContent.Owner.LocalPlace + new Vector2(_speedHorizontal, _speed) * Clock.Delta;
        _scrollContent.Owner.LocalPosition = new Vector3(place, 0);
        // The content was moved without a drag, so the list is given a direction and then told of
        // the move.
        _infiniteScroll.SetForceScrollDirPositive();
        _infiniteScroll.OnViewScroll();
    }
}
