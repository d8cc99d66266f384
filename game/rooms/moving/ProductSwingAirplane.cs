namespace Leaflock.Game.CustomProducts;

/// <summary>A plane on a spring rocks; whoever sits in it shows no legs.</summary>
public sealed class ProductSwingAirplane : ProductInMotion
{
    public const string IDLE = "SwingAirplaneIdle";

    internal SceneObject _spriteMask = null!;

    public void PlayClickableWishAnim() => Set(CLICKABLE, true);

    public void SpriteMaskOn() => _spriteMask.Active = true;

    public void SpriteMaskOff() => _spriteMask.Active = false;

    public override void ResetToIdle() => Rest(IDLE, START, CLICKABLE);
}
