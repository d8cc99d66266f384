namespace Leaflock.Game;

/// <summary>A sticker that goes when its shelf's cloud is chosen.</summary>
public sealed class SaleImage : Component
{
    internal Shelf _shelf = null!;

    protected override void OnEnabled() => _shelf.OnShelfCloudSelected += Shrink;

    protected override void OnDisabled() => _shelf.OnShelfCloudSelected -= Shrink;

    private void Shrink(Shelf shelf) => Owner.ScaleTo(0, 1);
}
