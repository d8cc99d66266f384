namespace Leaflock.Game.CustomProducts;

/// <summary>Furniture that moves for as long as somebody uses it.</summary>
public abstract class ProductInMotion : ProductAnimated
{
    public virtual void Play() => Set(START, true);

    public virtual void Stop() => Set(START, false);

    public abstract void ResetToIdle();
}
