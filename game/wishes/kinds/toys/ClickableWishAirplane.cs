using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>The plane on its stand flies a round.</summary>
public sealed class ClickableWishAirplane : ClickableSpin
{
    internal ProductAirplane _airplane = null!;

    protected override void Play() => _airplane.Play(shadow: true);

    protected override void ResetToIdle() => _airplane.ResetToIdle();
}
