using System.Numerics;

namespace Leaflock.Game;

/// <summary>A frame that is as tall as its list, as far as the screen allows. Around an empty list it shows what belongs there.</summary>
public sealed class UIListFrame : Component
{
    /// <summary>Share of the way that the lower edge goes in a second, e-fold.</summary>
    private const float Speed = 12;

    internal Area _list = null!;
    internal SceneObject? _emptySign;

    /// <summary>Frame above and below the list, in pixels of the interface.</summary>
    internal float _border;
    internal float _leastHeight;

    /// <summary>Free room at the lower edge of the screen.</summary>
    internal float _margin;
    private Area _area = null!;

    protected override void OnInitialized()
    {
        _area = Owner.Get<Area>()!;
        SetHeight(FindHeight());
    }

    protected override void OnLateFrame()
    {
        float height = FindHeight(), now = _area.Size.Y;
        if (Math.Abs(height - now) < 1)
            SetHeight(height);
        else
            SetHeight(now + (height - now) * Math.Min(1, Speed * Clock.Delta));
        if (_emptySign is not null)
            _emptySign.Active = _list.Bounds.Height < _border;
    }

    /// <summary>It hangs from the upper edge of what holds it.</summary>
    private float FindHeight()
    {
        float room = Owner.Parent!.Get<Area>()!.Bounds.Height + _area.Spot.Y - _margin;
        return Math.Min(room, Math.Max(_leastHeight, _list.Bounds.Height + _border));
    }

    private void SetHeight(float height)
    {
        if (_area.Size.Y != height)
            _area.Size = new Vector2(_area.Size.X, height);
    }
}
