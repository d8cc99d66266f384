/*
 * Moves a ScrollList through evenly spaced positions from 0 to 1 and then back to the start, while
 * enabled and holding enough items. OnInitialized counts the items, OnEnabled starts IeScroll, and
 * each Step replaces the tween in _move and advances _currentItem. OnFrame ends the tween under a
 * finger, while the routine runs on and looks again after its wait.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Pushes a list on by itself, item after item and round again, so that the player sees how much there is.</summary>
public sealed class AutoScrollShop : Component
{
    /// <summary>A shorter list has nowhere to go.</summary>
    private const int Least = 2;

    internal float _interval = 2;
    internal float _intervalLong = 5;
    internal float _intervalNormal = 2;
    internal float _animationDuration = 1;
    internal bool _isVerticalScroll;
    internal bool _resetOnEnable = true;
    private int _currentItem;
    private int _itemAmount;
    private ScrollList _scrollRect = null!;
    private Routine? _autoScroll;
    private Tween? _move;

    public event Action<int>? _onScroll;

    private static bool IsTouched => Stage.Current.Input.Touches.Count > 0;

    protected override void OnInitialized()
    {
        _scrollRect = Owner.Get<ScrollList>()!;
        _itemAmount = _scrollRect.Content.Owner.Children.Count - 1;
        SetPosition(0);
    }

    protected override void OnEnabled()
    {
        // Only the index goes back here; the list itself glides to the start with the first step,
        // which comes before any wait.
        if (_resetOnEnable)
            _currentItem = 0;
        if (_itemAmount >= Least)
            _autoScroll = Run(IeScroll());
    }

    /// <summary>A finger has the list: two hands at once would only tear at it.</summary>
    protected override void OnFrame()
    {
        if (IsTouched)
            _move.KillIfValid();
    }

    protected override void OnDisabled()
    {
        Stop(_autoScroll);
        _move.KillIfValid();
    }

    private IEnumerator IeScroll()
    {
        for (float wait = _interval; ; wait = _intervalNormal)
        {
            bool isTouched = IsTouched;
            if (isTouched)
                wait = _intervalLong;
            // Under a finger a vertical list skips the step and keeps its index; a horizontal one
            // still advances.
            if (!isTouched || !_isVerticalScroll)
                Step();
            yield return Wait.RealSeconds(wait);
        }
    }

    private void Step()
    {
        _move.KillIfValid();
        // Four items stop at 0, 1/3, 2/3 and 1. Least keeps the divisor at 1 or more.
        _move = Owner.Value(GetPosition, SetPosition, _currentItem / (float)(_itemAmount - 1), _animationDuration);
        _currentItem = (_currentItem + 1) % _itemAmount;
        _onScroll?.Invoke(_currentItem);
    }

    private float GetPosition() => _isVerticalScroll ? _scrollRect.Position.Y : _scrollRect.Position.X;

    private void SetPosition(float position) =>
        _scrollRect.Position = _isVerticalScroll ? new Vector2(_scrollRect.Position.X, position) : new Vector2(position, _scrollRect.Position.Y);
}
