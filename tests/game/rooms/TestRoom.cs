/*
 * Builds a small scene for tests from three kinds of furniture: a shelf, a book and a ball.
 * Furnish registers the kinds, their templates and the scene with Resources and then opens it; the
 * scene holds a camera, the given things and the initializers that set them up. Things are passed
 * as functions, since each opening of the scene builds a new tree. Static makes marks for the
 * start, Piece whole pieces.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>A bare room with furniture of its own, so that no test depends on what stands in the house.</summary>
internal static class TestRoom
{
    public const string Name = "TestRoom";
    public static readonly Asset<ProductSO> Shelf = Kind("Shelf", 1), Book = Kind("Book", 2), Ball = Kind("Ball", 3);

    /// <summary>Before the scene is opened; what stands in it from the start is built anew each time.</summary>
    public static void Furnish(this GameRun game, params Func<SceneObject>[] things)
    {
        Resources.Add(Shelf, Book, Ball, Template("Shelf", BuildShelf), Template("Book", BuildBook), Template("Ball", static () => Piece("Ball", Ball)));
        Resources.Add(new Template<SceneObject>($"Scenes/{Name}", () =>
        {
            SceneObject room = new(Name) { Children = { new SceneObject("View") { Components = { new Camera() } } } };
            foreach (Func<SceneObject> thing in things)
                room.Children.Add(thing());
            // Looks for marks below the room, so the things have to hang there already.
            StaticObjectsInitializer first = new() { _staticProducts = room.GetAllBelow<ProductGOStatic>() };
            RoomDecorController decor = new();
            room.Children.Add(new SceneObject("Start")
            {
                Components = { new RoomInitializer { _staticObjectInitializer = first, _roomDecorController = decor }, first, decor },
            });
            return room;
        }));
        game.Open(Name);
    }

    /// <summary>Marks where a piece stands from the start.</summary>
    public static Func<SceneObject> Static(string name, Asset<ProductSO> kind, float x = 0) => () =>
    {
        SceneObject mark = new(name, x);
        mark.Add(new ProductGO { _productSO = kind });
        // Furnish collects by this component; without it the mark wouldn't reach the initializer.
        mark.Add(new ProductGOStatic());
        return mark;
    };

    public static SceneObject Piece(string name, ProductSO kind, float x = 0) => new(name, x)
    {
        Components = { new ProductGO { _productSO = kind }, new ProductShadowsHolder(), new MouseDrag { isStay = true, dragDelta = default }, new BoxCollider { IsTrigger = true, Size = new Vector2(0.5f) } },
    };

    /// <summary>
    /// Copied into an array, so that records added or removed later don't change what the caller
    /// holds.
    /// </summary>
    public static ProductParamSE[] Records(ProductSO kind)
    {
        ProductCollection.TryGetParams(kind, out List<ProductParamSE> records);
        return [.. records];
    }

    private static SceneObject BuildShelf()
    {
        // Two places, at -1 and 1, of which only the left is filled: each shelf brings one book
        // and has a place left over.
        SceneObject shelf = Piece("Shelf", Shelf);
        shelf.Add(new ProductGOInnerPlaceParentHolder());
        SceneObject left = new("Left", -1) { Components = { new InnerPlacePos() } };
        left.Children.Add(BuildBook());
        shelf.Children.Add(left);
        shelf.Children.Add(new SceneObject("Right", 1) { Components = { new InnerPlacePos() } });
        return shelf;
    }

    private static SceneObject BuildBook()
    {
        SceneObject book = Piece("Book", Book);
        book.Add(new ProductGOInner());
        return book;
    }

    /// <summary>
    /// The name must match _pathGO in Kind, or that path would lead to no template: Shelf gives
    /// Test/ShelfGO in both.
    /// </summary>
    private static Template<ProductGO> Template(string name, Func<SceneObject> build) => new($"Test/{name}GO", build);

    private static Asset<ProductSO> Kind(string name, int id) => new($"Test/{name}", () => new ProductSO
    {
        name = name, _indexIdSO = id, _pathSO = $"Test/{name}", _pathGO = $"Test/{name}GO", _roomTypes = [RoomType.Hall],
    });
}
