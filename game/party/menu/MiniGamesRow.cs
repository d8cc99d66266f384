using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lets the row of games go round as long as there are enough of them to fill the window; fewer stand in its middle.</summary>
public sealed class MiniGamesRow : Component
{
    internal ScrollList _list = null!;
    internal InfiniteScroll _endless = null!;
    internal InfiniteScrollContent _content = null!;
    private float _width;
    private bool _hasBegun;

    // In the same frame the games lay themselves out from the left.
    protected override void OnFirstFrame() => _hasBegun = true;

    protected override void OnLateFrame()
    {
        if (Width != _width)
            Align();
    }

    private float Width => Owner.Get<Area>()!.Bounds.Width;

    /// <summary>After a game has come or gone.</summary>
    public void Align()
    {
        if (!_hasBegun)
            return;

        _width = Width;
        _content.EditorAlign();
        int count = _content.RtChildren.Length;
        float all = count * _content.Pitch;
        bool goesRound = all - _content.Pitch >= _width;
        (_list.Endless, _endless.Enabled) = (goesRound, goesRound);
        _list.StopGliding();

        // What goes round is as wide as its window, or no game would ever leave it.
        _content.rectTransform.Size = new Vector2(goesRound ? _width : all, _content.rectTransform.Size.Y);
        _content.rectTransform.Spot = default;
        _content.EditorAlign();
        if (goesRound)
            ShowFirst();
    }

    /// <summary>The first game stands left of the middle, and the last one looks in beside it: there is more on both sides.</summary>
    private void ShowFirst()
    {
        float first = _content.Owner.Children[0].LocalPlace.X;
        _content.rectTransform.Spot = new Vector2(-_content.Pitch - first, 0);
        for (float left = -_content.Pitch; left - _content.Pitch / 2 > -_width / 2; left -= _content.Pitch)
        {
            _endless.SetForceScrollDirPositive();
            _endless.OnViewScroll();
        }
    }
}
