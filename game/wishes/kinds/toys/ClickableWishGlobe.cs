using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>The world spins.</summary>
public sealed class ClickableWishGlobe : ClickableSpin
{
    internal ProductGlobe _globe = null!;

    protected override void Play() => _globe.Play();

    protected override void ResetToIdle() => _globe.ResetToIdle();
}
