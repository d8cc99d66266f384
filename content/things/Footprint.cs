using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What a piece of furniture rests on.</summary>
public enum Rests
{
    OnFloor,

    /// <summary>People walk on it.</summary>
    AsCarpet,
    OnWall,

    /// <summary>Windows: they have their cells, and nobody carries them off.</summary>
    InWall,
}

/// <summary>The cells that a piece of furniture takes, and how the player's finger moves it.</summary>
public static class Footprint
{
    /// <summary>In cells, above the line where wall and floor meet: where wall things are measured.</summary>
    public const float WallHeight = 2.9f;

    /// <summary>High enough that a carried piece doesn't hide its own cells.</summary>
    private const float Lift = 1.1f;

    private const float LiftOnWall = 0.5f;

    /// <summary>
    /// The last line of a template: the product has its pictures by then, the main one in a child "MainImg", and its origin is
    /// the middle of its cells, for wall things on the line where wall and floor meet.
    /// </summary>
    /// <param name="wide">Cells along a right-hand wall.</param>
    /// <param name="deep">Cells from that wall into the room; of no matter for what hangs.</param>
    /// <param name="atLeft">It is turned round to a left-hand wall: its cells then count in the other direction.</param>
    public static void Give(SceneObject product, int wide, int deep, Rests rests = Rests.OnFloor, bool atLeft = false)
    {
        (int columns, int rows) = (wide, Hangs(rests) ? 1 : deep);
        product.Children.Add(Cells(columns, rows, rests, atLeft));
        Add(product, new ProductGridPlacer());
        if (rests == Rests.OnFloor)
            Add(product, new FloorBlock { Outline = Base(columns, rows) });

        Sprite? picture = product.Find("MainImg")?.Get<Sprite>();
        Add(product, new SortingGroup { SortingLayer = picture?.SortingLayer ?? SortingLayers.Default });
        Add<Collider>(product, new PolygonCollider { IsTrigger = true, Outline = TouchShape.Of(picture?.LocalBounds ?? default, columns, rows, rests) });
        Add(product, new ProductEditor());
        Add(product, new InputListener());
        if (rests == Rests.InWall)
            return;

        Add(product, new MouseDrag { isStay = true, isDragEnabled = false, isCastOnlyUpperCollider = true, dragDelta = default });
        Add(product, new MouseDragPausable());
        Add(product, new MouseDragSortingOrder());
        Add(product, new ProductGridPlacerMouseDrag { _srcDragImage = Hand(picture?.LocalBounds.Max.Y ?? 0) });
        Add(product, new ProductOnItsWay());
        Add(product, new ProductPlaceParticle { _srcParticle = Effects.PutDown });
        if (picture is not null)
            LetRise(product, picture, Hangs(rests) ? LiftOnWall : Lift);

        // A tap on a carpet sends people there as one on the floor does.
        if (rests == Rests.AsCarpet)
            product.Layer = "Ground";
    }

    /// <summary>Enough to find the surface on which something stands.</summary>
    public static void Mark(SceneObject product, Rests rests)
    {
        product.Children.Add(Cells(1, 1, rests, atLeft: false));
        product.Add(new ProductGridPlacer());
    }

    private static bool Hangs(Rests rests) => rests is Rests.OnWall or Rests.InWall;

    private static SceneObject Cells(int columns, int rows, Rests rests, bool atLeft)
    {
        SceneObject footprint = new("Footprint", 0, Hangs(rests) ? WallHeight * HousePlan.CellUp : 0)
        {
            Components = { new ProductGrid { _cellSize = HousePlan.CellWidth, _isCarpet = rests == Rests.AsCarpet } },
        };
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                Vector2 place = HousePlan.ToWorld(column - (columns - 1) / 2f, row - (rows - 1) / 2f);
                footprint.Children.Add(new SceneObject(atLeft ? $"[{column}, {row}]" : $"[{row}, {column}]", place.X, place.Y));
            }

        return footprint;
    }

    /// <summary>From its left corner to the front, right and back.</summary>
    public static Vector2[] Base(float columns, float rows) =>
    [
        HousePlan.ToWorld(-columns / 2, rows / 2), HousePlan.ToWorld(columns / 2, rows / 2),
        HousePlan.ToWorld(columns / 2, -rows / 2), HousePlan.ToWorld(-columns / 2, -rows / 2),
    ];

    /// <summary>Closes over a piece as soon as the finger has it.</summary>
    private static Template<SceneObject> Hand(float height) => new("Effects/MovingHand", () => new SceneObject("Hand", 0, height + 0.1f)
    {
        Children = { new SceneObject("Picture") { LocalScale = new Vector3(0.6f), Components = { new Sprite("ui/hand-closed") { Order = 2 } } } },
    });

    /// <summary>All its drawings hide together behind one that is lifted.</summary>
    private static void LetRise(SceneObject product, Sprite picture, float height)
    {
        foreach (SceneObject drawing in product.Children.Where(child => child != picture.Owner && child.Get<Sprite>() is not null).ToArray())
            drawing.SetParent(picture.Owner);
        Sprite lifted = new() { Picture = picture.Picture, FlipX = picture.FlipX };
        product.Children.Add(new SceneObject("_visualTrans") { Children = { new SceneObject("_visualSprite") { Components = { lifted } } } });
        Add(product, new ProductGOVisualPlacer { _jumpVal = height });
    }

    /// <summary>Unless the template has brought one of its own.</summary>
    private static void Add<T>(SceneObject product, T part) where T : Component
    {
        if (product.Get<T>() is null)
            product.Add(part);
    }
}
