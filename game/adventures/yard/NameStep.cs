using System.Numerics;

namespace Leaflock.Game.Yard;

/// <summary>The name board is rubbed clean: a whale was under all that mud.</summary>
public sealed class NameStep : YardStep
{
    internal DrawingSprite _board = null!;

    /// <summary>With its mud. It stays on the raft.</summary>
    internal SceneObject _plank = null!;
    internal SceneObject _sponge = null!;
    internal MovingSound _rubbing = null!;
    private Vector2 _last;

    public override void Begin()
    {
        base.Begin();
        PopIn(_plank);
        _board.SetActive(true);
        _board.OnDrawing += Rub;
        _board.OnDrawed += Clean;
    }

    public override void End()
    {
        base.End();
        _board.SetActive(false);
    }

    /// <summary>There and back: one line would leave mud above and below it.</summary>
    public override void ShowWay(List<Vector2> way)
    {
        Vector2 board = _board.Owner.Place, above = new(1.5f, 0.3f), below = new(1.5f, -0.3f);
        way.AddRange([board - below, board + above, board + below, board - above]);
    }

    private void Rub()
    {
        if (Vector2.Distance(_sponge.Place, _last) > 0.02f)
            _rubbing.GoOn();
        _last = _sponge.Place;
    }

    private void Clean()
    {
        Play("SFX_Clear_Dirt");
        Finish();
    }
}
