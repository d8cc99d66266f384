/*
 * Adds the settling to a match: once the base has dealt with the result, the piece takes its new
 * drawing order and the slot's place and scale, gliding or at once. OnPuzzleMatched waits until it
 * has arrived, so it comes after OnMatch.
 */
namespace Leaflock.Game.Oru_Tessal.Mechanics;

/// <summary>Settles into the slot to which it was dragged.</summary>
public sealed class Puzzle : MatchItem
{
    internal Sprite _spriteRenderer = null!;
    internal int _sortingOrderAfterSet = 1;

    /// <summary>From then on it moves along with the slot.</summary>
    internal bool _changeParrent;

    /// <summary>Glides there.</summary>
    internal bool _softSetting = true;

    public event Action? OnPuzzleMatched;

    public override void HandleMatchResult(MatchSlot? matchSlot)
    {
        base.HandleMatchResult(matchSlot);
        // The base has seen to a miss, the way back included.
        if (matchSlot is null)
            return;

        SceneObject slot = matchSlot.Owner;
        _spriteRenderer.Order = _sortingOrderAfterSet;
        GetDragAndDropCollider.IsActive = false;
        if (_changeParrent)
            Owner.SetParent(slot);
        if (_softSetting)
        {
            Owner.ScaleTo(slot.LocalScale, _timeOfMovingBack);
            // Takes as long as a return after a miss. Scaling runs beside it, and only the move
            // reports the end.
            Owner.MoveTo(slot.Place, _timeOfMovingBack).OnComplete(() => OnPuzzleMatched?.Invoke());
            return;
        }

        Owner.Position = slot.Position;
        Owner.LocalScale = slot.LocalScale;
        OnPuzzleMatched?.Invoke();
    }

    protected override void OnConfigure() => _spriteRenderer ??= Owner.GetBelow<Sprite>(alsoInactive: true)!;
}
