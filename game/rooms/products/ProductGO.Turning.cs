using System.Numerics;

namespace Leaflock.Game;

// A piece can stand the other way round than its kind does.
public partial class ProductGO
{
    private const float TurnTime = 0.25f;
    private const float RefuseTime = 0.4f;
    private Tween? _turning;

    internal bool Hangs => _productSO?.RoomGridType.Any(static type => type.IsWall()) == true;

    /// <summary>Puts itself where it fits, or stays as it was when there is no room.</summary>
    public bool TryTurnRound()
    {
        LetPeopleGo();
        TurnRound();
        ProductSelectionService.Instance?.FollowTurn(this);
        if (_productGridPlacer is { Grid: not null } placer && !placer.TryPlaceNearby())
        {
            TurnRound();
            ShowRefusal();
            return false;
        }

        _productParamSE.AddOrUpdateCustomParam(new ProductTurnCustomParamSE
        {
            isTurnedRound = !_productParamSE.TryGetCustomParam<ProductTurnCustomParamSE>().isTurnedRound,
        });
        Owner.Get<ProductOnItsWay>()?.SettleAnew();
        ShowTurn();
        return true;
    }

    private void TurnRound()
    {
        Owner.LocalTurn = Owner.LocalTurn with { Y = (Owner.LocalTurn.Y + 180) % 360 };
        _productGridPlacer?.Mirror();
    }

    /// <summary>Its picture only follows: people and cells need it as it will be.</summary>
    private void ShowTurn()
    {
        if (_mainSprite?.Owner is not { } picture || picture == Owner)
            return;

        _turning.KillIfValid(complete: true);
        picture.LocalTurn = new Vector3(0, 180, 0);
        _turning = picture.TurnTo(Vector3.Zero, TurnTime).CacheTween(Owner);
    }

    private void ShowRefusal()
    {
        if (_mainSprite?.Owner is not { } picture || picture == Owner)
            return;

        _turning.KillIfValid(complete: true);
        _turning = picture.PunchPlace(new Vector2(0.12f, 0), RefuseTime, 4).CacheTween(Owner);
    }
}
