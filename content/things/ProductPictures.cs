using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Furniture that is only to be looked at.</summary>
internal static class ProductPictures
{
    /// <summary>The free middle of a thought cloud, in world units.</summary>
    private static readonly Vector2 _cloud = new(1, 0.72f);

    private const float LowestHung = 0.75f;

    /// <summary>A platform of the shop, in cells. What is larger stands there at half its size.</summary>
    private const int PlatformWide = 4, PlatformDeep = 3;

    /// <summary>Fitted into the cloud, with its middle in the middle.</summary>
    public static SceneObject InCloud(CatalogueRow row)
    {
        Sprite picture = new(row.Art);
        Rect bounds = Seen(row, picture.LocalBounds);
        float size = Math.Min(_cloud.X / bounds.Width, _cloud.Y / bounds.Height);
        return new SceneObject("Thought of " + row.Art)
        {
            Children =
            {
                new SceneObject("Picture", -bounds.Center.X * size, -bounds.Center.Y * size) { LocalScale = new Vector3(size), Components = { picture } },
            },
        };
    }

    /// <summary>What hangs is drawn from the floor up, with nothing below it; only the mirror stands on its step.</summary>
    private static Rect Seen(CatalogueRow row, Rect whole) =>
        row is { Footing.IsOnWall: true, Type: not FurnitureType.Mirror } ? Rect.Between(whole.Min with { Y = LowestHung }, whole.Max) : whole;

    /// <summary>Long things are turned so that they fit, and what hangs at home stands.</summary>
    public static SceneObject OnPlatform(CatalogueRow row)
    {
        (float wide, float deep, bool isTurned, float size) = Fit(row);
        Sprite picture = new(row.Art) { FlipX = isTurned };
        SceneObject image = new("MainImg", 0, -Hanging(row)) { LocalScale = new Vector3(size), Components = { picture } };
        return new SceneObject(row.Thing.ToString())
        {
            Components =
            {
                new SortingGroup(), new ProductGO { _productSO = Products.Of(row.Thing) },
                HouseInside.Base(new PlanPiece(row.Art, -wide / 2, -deep / 2, wide, deep)),

                // The thing as it is drawn, or the platform under it.
                new PolygonCollider { IsTrigger = true, Outline = TouchShape.Of(new Rect(default, new Vector2(0, HeightOnPlatform(row))), (int)wide, (int)deep, Rests.OnFloor) },
                new PolygonCollider { IsTrigger = true, Outline = Footprint.Base(PlatformWide, PlatformDeep + 1) },
            },
            Children = { image },
        };
    }

    /// <summary>From the middle of its foot to its highest point.</summary>
    public static float HeightOnPlatform(CatalogueRow row) => new Sprite(row.Art).LocalBounds.Max.Y * Fit(row).Size - Hanging(row);

    /// <summary>How far above the floor its lower edge is drawn.</summary>
    private static float Hanging(CatalogueRow row) => row is { Footing.IsOnWall: true, Type: not FurnitureType.Mirror } ? 2.3f * HousePlan.CellUp : 0;

    private static (float Wide, float Deep, bool IsTurned, float Size) Fit(CatalogueRow row)
    {
        (int wide, int deep) = (row.Footing.Wide, Math.Max(1, row.Footing.Deep));
        bool isTurned = deep > PlatformDeep && deep <= PlatformWide && wide <= PlatformDeep;
        float size = !isTurned && (wide > PlatformWide || deep > PlatformDeep) ? 0.5f : 1;
        return isTurned ? (deep, wide, true, size) : (wide * size, deep * size, false, size);
    }
}
