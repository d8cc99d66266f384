namespace Leaflock.Game.CustomProducts;

/// <summary>The ball flies against the board, through the net, and bounces back.</summary>
public sealed class ProductBasketball : ProductInMotion
{
    public const string IDLE = "BasketballIdle";

    /// <summary>On the time line of its flight.</summary>
    public const string HitCall = "hit";

    internal SceneObject _ball = null!;

    public event Action? OnHitBasketballShield;

    public override void Play()
    {
        BallOn();
        Set(START, true);
    }

    public void PlayClickableWishAnim()
    {
        BallOn();
        Set(CLICKABLE, true);
    }

    public void BallOn() => _ball.Active = true;

    public void BallOff() => _ball.Active = false;

    public void OnHitShield() => OnHitBasketballShield?.Invoke();

    public override void ResetToIdle()
    {
        Rest(IDLE, START, CLICKABLE);
        BallOff();
    }

    protected override void HandleCall(string call)
    {
        base.HandleCall(call);
        if (call == HitCall)
            OnHitShield();
    }
}
