using System.Numerics;

namespace Leaflock.Game;

// Where the buttons lie: beside the chosen piece, or together above or below it.
public sealed partial class ProductSelectionService
{
    private const float Step = 0.25f, Farthest = 8, PointerRadius = 0.45f;

    private static readonly Vector2[] _around = [.. Enumerable.Range(0, 8).Select(static i => new Vector2(MathF.Sin(i * MathF.Tau / 8), MathF.Cos(i * MathF.Tau / 8)))];

    private float ButtonRadius => _buttonRadius * Owner.LocalScale.X;

    /// <summary>At the edge of the picture, or where something lies over them, they go to the nearest place that is free for both.</summary>
    private void PlaceButtons(bool hasTurn)
    {
        Vector2 bin = _deleteButton.Place, turn = _decorUI.Place, middle = (bin + turn) / 2;
        if (IsFree(bin) && (!hasTurn || IsFree(turn)))
            return;

        // One above the other only where a high window leaves no more. If all is full, they wait beside the piece.
        if (!hasTurn)
            TryPlace(middle, default);
        else if (!TryPlace(middle, new Vector2(ButtonRadius, 0)))
            TryPlace(middle, new Vector2(0, -ButtonRadius));
    }

    private bool TryPlace(Vector2 middle, Vector2 half)
    {
        for (float far = 0; far <= Farthest; far += Step)
            foreach (Vector2 way in _around)
            {
                Vector2 place = middle + far * Owner.LocalScale.X * way;
                if (!IsFree(place - half) || !IsFree(place + half))
                    continue;

                (_deleteButton.Place, _decorUI.Place) = (place - half, place + half);
                return true;
            }

        return false;
    }

    /// <summary>A button there is seen as a whole, and whoever taps the piece again doesn't meet it.</summary>
    private bool IsFree(Vector2 place)
    {
        if (Camera.Main is not { } camera || _currentSelectedProduct!.Owner.Get<Collider>() is not { } piece)
            return true;

        float radius = ButtonRadius, pointerRadius = PointerRadius * Owner.LocalScale.X;
        return camera.View.Grow(-radius).Contains(place)
            && Vector2.Distance(piece.Closest(place), place) >= radius
            && Vector2.Distance(_pointer.Place + new Vector2(0, pointerRadius), place) >= radius + pointerRadius
            && !Stage.Current.Input.IsOverInterface(camera.ToScreen(place))
            && !Array.Exists(_around, way => Stage.Current.Input.IsOverInterface(camera.ToScreen(place + radius * way)));
    }
}
