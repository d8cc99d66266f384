namespace Leaflock.Game.TicTacToe;

/// <summary>Keeps a disc on each end of a line, which is cut off straight by itself.</summary>
public sealed class LineEnds : Component
{
    internal Line _line = null!;
    internal SceneObject _first = null!;
    internal SceneObject _last = null!;

    protected override void OnLateFrame()
    {
        if (_line.Points.Count == 0)
            return;

        _first.Place = _line.Points[0];
        _last.Place = _line.Points[^1];
    }
}
