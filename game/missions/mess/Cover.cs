using System.Numerics;

namespace Leaflock.Game;

/// <summary>Hides a piece of furniture: a dust sheet, or the damage that has to be repaired. Until it is gone nobody can use or move the piece.</summary>
public class Cover : Dirt
{
    private const string Reason = "CoverCreator";
    private const float SlideTime = 0.8f;

    /// <summary>Off where only some damage lies over the piece.</summary>
    internal bool _hidesProduct = true;

    /// <summary>How far a sheet slides off.</summary>
    internal Vector2 _slide;
    private Vector2 _restingPlace;
    private Tween? _sliding;

    public ProductGO? ProductGO { get; set; }

    /// <summary>Whether a job still waits there.</summary>
    public static bool LiesOn(ProductGO product) => product.Owner.GetBelow<Cover>() is { Done: false };

    public void InitCover(ProductGO productGO)
    {
        ProductGO = productGO;
        if (_hidesProduct)
            Show(productGO, false);
        foreach (BlockerMonoBase part in PartsOf(productGO))
            part.AddBlocker(Owner, Reason);
    }

    /// <summary>The furniture stays open when the cover comes back: it may be in use by then.</summary>
    public override void RemoveDirt()
    {
        if (!Done)
            SlideOff();
        base.RemoveDirt();
        if (!ProductGO.IsAlive())
            return;

        Show(ProductGO, true);
        foreach (BlockerMonoBase part in PartsOf(ProductGO))
            part.RemoveBlocker(Owner, Reason);
    }

    public override void ResetDirt()
    {
        if (Done)
            SlideTo(_restingPlace);
        base.ResetDirt();
    }

    private void SlideOff()
    {
        // Called back halfway and pulled off again, it is still on its way.
        if (!_sliding.IsActiveTween())
            _restingPlace = _dirt.Owner.LocalPlace;
        SlideTo(_restingPlace + _slide);
    }

    private void SlideTo(Vector2 place)
    {
        _sliding.KillIfValid();
        if (_slide != default)
            _sliding = _dirt.Owner.MoveLocalTo(place, SlideTime);
    }

    private static void Show(ProductGO product, bool isShown)
    {
        if (product.SkeletonPart is { } skeleton)
            skeleton.Active = isShown;
        foreach (Sprite picture in product.MainSprites)
            if (picture.IsAlive())
                picture.Enabled = isShown;
    }

    private static IEnumerable<BlockerMonoBase> PartsOf(ProductGO product)
    {
        BlockerMonoBase?[] parts = [product.ProductEditor, product.MouseDrag, product.ProductGridPlacerMouseDrag,
            .. product.WishDragZones.SelectMany(static zone => new BlockerMonoBase?[] { zone, zone.Wish })];
        return parts.OfType<BlockerMonoBase>();
    }
}
