/*
 * Spawns a particle effect at the piece's position whenever the ProductGridPlacer on the same
 * object raises OnFullyPlaced. It listens only while enabled, and without a placer or a template
 * nothing is shown.
 */
namespace Leaflock.Game;

/// <summary>A little dust or sparkle where a piece has just been put down.</summary>
public sealed class ProductPlaceParticle : Component
{
    private const float LifeTime = 3;

    internal ITemplate<Particles>? _srcParticle;
    private ProductGridPlacer? _productGridPlacer;

    protected override void OnInitialized() => _productGridPlacer = Owner.Get<ProductGridPlacer>();

    protected override void OnEnabled()
    {
        if (_productGridPlacer is not null)
            _productGridPlacer.OnFullyPlaced += Play;
    }

    protected override void OnDisabled()
    {
        if (_productGridPlacer is not null)
            _productGridPlacer.OnFullyPlaced -= Play;
    }

    private void Play(ProductGridPlacer placer)
    {
        if (_srcParticle?.Spawn() is not { } particle)
            return;

        particle.Owner.Position = Owner.Position;
        particle.Play();
        // The timer runs on the spawned object, so each effect removes itself after 3 seconds.
        particle.Owner.After(LifeTime, particle.Owner.Destroy);
    }
}
