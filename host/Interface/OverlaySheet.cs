namespace Leaflock.Host;

/// <summary>The controls that lie directly in the window or in one scrolled content, in the order in which they were asked for.</summary>
internal sealed class OverlaySheet(SceneObject owner)
{
    private readonly List<OverlayPiece> _pieces = [];
    private int _used;

    public SceneObject Owner { get; } = owner;

    /// <summary>The control that stood at this turn in the last frame, or a new one where it was of another kind.</summary>
    public T Next<T>(Rect at) where T : OverlayPiece, new()
    {
        int turn = _used++;
        if (turn < _pieces.Count && _pieces[turn] is not T)
        {
            for (int i = turn; i < _pieces.Count; i++)
                _pieces[i].Owner.Destroy();
            _pieces.RemoveRange(turn, _pieces.Count - turn);
        }

        if (turn == _pieces.Count)
        {
            T made = new();
            Owner.Children.Add(new SceneObject(typeof(T).Name) { Components = { made } });
            _pieces.Add(made);
        }

        _pieces[turn].Owner.Active = true;
        _pieces[turn].Lie(at);
        return (T)_pieces[turn];
    }

    /// <summary>Hides what wasn't asked for. False when nothing was.</summary>
    public bool Finish()
    {
        for (int i = 0; i < _pieces.Count; i++)
            if (i >= _used)
                _pieces[i].Owner.Active = false;
            else if (_pieces[i] is OverlayScroll scroll)
                scroll.Sheet.Finish();

        bool wasUsed = _used > 0;
        _used = 0;
        return wasUsed;
    }
}
