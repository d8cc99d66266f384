/*
 * Supplies a scene together with the products that it refers to by path. The two table marks name
 * only a product, while the table's own template holds three inner places with a toy in each. In
 * front of them lie flowers, and the Gardener listens for their selection and plants each in the
 * next place. The "Start" object ties this together, as it holds the initializers, the decor
 * controller and the Gardener.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// Two tables with toys that can be taken off and belong only to their own table, and flowers to be put on places: tap one,
/// and it flies there in place of the old one.
/// </summary>
internal static class DecorGallery
{
    /// <summary>
    /// A toy's position in this array also sets its product id, its place on the table and its
    /// drawing order.
    /// </summary>
    private static readonly string[] _toys = ["race-car", "cuddle-ball", "fire-engine"], _flowers = ["flower-coral", "flower-honey", "flower-lilac", "flower-berry"];

    /// <summary>
    /// Static fields are initialised in the order they are written, so this must stay below _toys.
    /// The toys get the ids 2, 3 and 4, which leaves 1 to the table.
    /// </summary>
    private static readonly Asset<ProductSO>[] _toyKinds = [.. _toys.Select(static (toy, i) => Kind(toy, i + 2))];
    private static readonly Asset<ProductSO> _tableKind = Kind("table-oak", 1);

    /// <summary>
    /// The kinds are the same shared assets that the marks and toys point to, whereas the templates
    /// are created at each call. The template names must equal the _pathGO that Kind gives out.
    /// </summary>
    public static Resource[] All =>
    [
        new Template<SceneObject>("Scenes/DecorGallery", Build),
        _tableKind, new Template<ProductGO>("Demo/table-oak", Table),
        .. _toyKinds, .. _toys.Select(static toy => new Template<ProductGO>($"Demo/{toy}", () => Toy(toy))),
    ];

    private static SceneObject Build()
    {
        RoomDecorController decor = new();
        StaticObjectsInitializer first = new() { _staticProducts = [Mark("Left table", -1.9f, 2.5f), Mark("Right table", 1.7f, 2.5f)] };
        SceneObject places = new("Places");
        // The number of children so far serves as the number of the next place: 0, 1 and 2 from
        // left to right.
        foreach (float x in (float[])[-1.2f, 0, 1.2f])
            places.Children.Add(Place(places.Children.Count, x));

        SceneObject scene = new("DecorGallery")
        {
            Children = { new("Camera", 0, 1.4f) { Components = { new Camera { Size = 3.6f } } }, new("Floor", 0, 2.2f) { Components = { new Sprite("floor-hobby") { Order = -10 } } }, places },
        };
        // Mark creates these objects outside the scene, so they have to be put into it here.
        foreach (ProductGOStatic mark in first._staticProducts)
            scene.Children.Add(mark.Owner);
        for (int i = 0; i < _flowers.Length; i++)
            scene.Children.Add(Flower(_flowers[i], -1.8f + i * 1.2f));
        // Must be a direct child of the scene, because the Gardener looks for flowers below its
        // parent.
        scene.Children.Add(new("Start")
        {
            Components = { new RoomInitializer { _staticObjectInitializer = first, _roomDecorController = decor }, first, decor, new Gardener { Places = [.. places.GetAllBelow<DecorPlace>()] } },
        });
        return scene;
    }

    private static Asset<ProductSO> Kind(string art, int id) =>
        new($"Demo/{art}SO", () => new ProductSO { name = art, _indexIdSO = id, _pathSO = $"Demo/{art}SO", _pathGO = $"Demo/{art}" });

    /// <summary>
    /// The new object is not returned but stays reachable as the mark's Owner, while the caller
    /// needs the mark itself for _staticProducts.
    /// </summary>
    private static ProductGOStatic Mark(string name, float x, float y)
    {
        ProductGOStatic mark = new();
        _ = new SceneObject(name, x, y) { Components = { new ProductGO { _productSO = _tableKind }, mark } };
        return mark;
    }

    private static SceneObject Table()
    {
        SceneObject table = new("Table")
        {
            Components =
            {
                new ProductGO { _productSO = _tableKind }, new ProductGOInnerPlaceParentHolder(), new SortingGroup(),
                new BoxCollider { IsTrigger = true, Size = new Vector2(2.4f, 1.5f), Offset = new Vector2(0, 0.6f) },
            },
            Children = { new("MainImg") { Components = { new Sprite("table-oak") } } },
        };
        // The places step to the right and downwards: (-0.62, 0.95), (-0.12, 0.73) and (0.38,
        // 0.51).
        for (int i = 0; i < _toys.Length; i++)
        {
            // The nearer ones hide the others, so they are drawn later.
            table.Children.Add(new SceneObject("Place " + i, -0.62f + i * 0.5f, 0.95f - i * 0.22f) { Components = { new InnerPlacePos() }, Children = { Toy(_toys[i]) } });
        }

        return table;
    }

    /// <summary>
    /// The name has to be one of _toys. For any other, IndexOf gives -1 and the lookup of the kind
    /// throws.
    /// </summary>
    private static SceneObject Toy(string art) => new(art)
    {
        Components =
        {
            new ProductGO { _productSO = _toyKinds[Array.IndexOf(_toys, art)] }, new ProductGOInner(), new SortingGroup { Order = 10 + Array.IndexOf(_toys, art) },
            new MouseDrag { isStay = true, dragDelta = default, isCastOnlyUpperCollider = true },
            new BoxCollider { IsTrigger = true, Size = new Vector2(0.8f), Offset = new Vector2(0, 0.2f) },
        },
        Children = { new("MainImg") { LocalScale = new Vector3(0.7f), Components = { new Sprite(art) } } },
    };

    private static SceneObject Place(int number, float x) => new("Place " + number, x, 1)
    {
        Components = { new Sprite("cell-floor") { Order = -5 }, new DecorPlace() },
    };

    private static SceneObject Flower(string art, float x) => new(art, x, -1.3f)
    {
        Components =
        {
            new Sprite(art), new SortingGroup { Order = 5 }, new BoxCollider { IsTrigger = true, Size = new Vector2(0.8f), Offset = new Vector2(0, 0.3f) },
            new Usable(), new DecorItemGameObject(),
            new UsableGOSelector { _decorItemConfig = new DecorItemConfig { _id = art, _invitationDecorItem = null! } },
        },
    };

    /// <summary>Plants what is tapped, from left to right and over again.</summary>
    private sealed class Gardener : Component
    {
        /// <summary>
        /// Counts the flowers planted so far; the remainder by the number of places picks the
        /// place.
        /// </summary>
        private int _next;

        public required DecorPlace[] Places { get; init; }

        protected internal override void OnFirstFrame()
        {
            foreach (UsableGOSelector flower in Owner.Parent!.GetAllBelow<UsableGOSelector>())
                flower.OnDecorSelected += Plant;
        }

        private void Plant(SelectionType type, IDecorItem flower)
        {
            DecorItemGameObject item = (DecorItemGameObject)flower;
            // A flower that already stands in a place is left there, and the tap does not use up a
            // turn.
            if (Array.Exists(Places, place => place.DecorItemGameObject == item))
                return;

            // With three places the fourth planting comes back to the first one, where it replaces
            // the old flower.
            DecorPlace place = Places[_next++ % Places.Length];
            place.ShowHelper(show: false, immediate: false);
            place.PlaceDecoration(item, immediate: false);
        }
    }
}
