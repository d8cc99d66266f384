using Leaflock.Game.Oru_Tessal;

namespace Leaflock.Game.Yard;

/// <summary>A log on the grass. In the hand it is as large as on the raft.</summary>
public sealed class YardLog : MatchItem
{
    private const float Growing = 0.15f;
    private const int Lift = 40;

    internal float _looseSize = 0.6f;
    internal Sprite _picture = null!;

    public override void HandleMatchResult(bool matchResult)
    {
        _picture.Order -= Lift;
        base.HandleMatchResult(matchResult);
        if (!matchResult)
            AudioController.PlaySound("SFX_shift_1");
    }

    public override void MoveBack()
    {
        base.MoveBack();
        Owner.ScaleTo(_looseSize, _timeOfMovingBack);
    }

    protected override void OnDragStart()
    {
        // Also the way home, which it may still be on.
        Owner.KillTweens();
        base.OnDragStart();
        _picture.Order += Lift;
        Owner.ScaleTo(1, Growing);
        AudioController.PlaySound("SFX_piece_pick");
    }
}
