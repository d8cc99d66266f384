using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Furniture that is only to be looked at.</summary>
internal static class ProductPictures
{
    /// <summary>The free middle of a thought cloud, in world units.</summary>
    private static readonly Vector2 _cloud = new(0.88f, 0.58f);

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

    /// <summary>Long things are turned so that they fit.</summary>
    public static SceneObject OnPlatform(CatalogueRow row)
    {
        (int wide, int deep) = (row.Footing.Wide, row.Footing.Deep);
        bool isTurned = deep > PlatformDeep && deep <= PlatformWide && wide <= PlatformDeep;
        bool isTooLarge = !isTurned && (wide > PlatformWide || deep > PlatformDeep);
        return new SceneObject(row.Thing.ToString())
        {
            LocalScale = new Vector3(isTooLarge ? 0.5f : 1),
            Components = { new SortingGroup(), new ProductGO { _productSO = Products.Of(row.Thing) } },
            Children = { new SceneObject("MainImg") { Components = { new Sprite(row.Art) { FlipX = isTurned } } } },
        };
    }
}
