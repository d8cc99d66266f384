namespace Leaflock.Host;

/// <summary>The fingers that the game hears of: not those on an interface for which it has stepped back, nor on the tools over it.</summary>
internal sealed class SeenTouches
{
    private readonly List<Touch> _seen = [];
    private readonly List<int> _taken = [];

    public IReadOnlyList<Touch> All => _seen;

    public void Step(List<Touch> all, bool isForGame, Overlay? overlay)
    {
        _seen.Clear();
        foreach (Touch touch in all)
        {
            if (isForGame && touch.Phase == TouchPhase.Began)
            {
                _taken.Remove(touch.Finger);
                if (!touch.IsWheel && overlay?.Catches(touch.Place) == true)
                    _taken.Add(touch.Finger);
            }

            if (_taken.Contains(touch.Finger))
                continue;

            if (isForGame)
            {
                _seen.Add(touch);
                continue;
            }

            // Whoever followed this finger has to hear that it is gone, and doesn't get it back halfway.
            _taken.Add(touch.Finger);
            if (touch.Phase != TouchPhase.Began)
                _seen.Add(touch.IsOver ? touch : touch with { Phase = TouchPhase.Canceled, Moved = default });
        }
    }
}
