using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// What stands in a scene when the player comes there for the first time. Here are only marks: from then on all furniture is
/// put up from the player's records.
/// </summary>
internal static class FirstFurniture
{
    /// <summary>Of the further drawings of a thing, those that its use needs at once.</summary>
    private static readonly string[] _parts = ["front", "open", "mask", "light", "frame", "seat", "roof", "mat", "board", "planets", "plane", "half", "closed", "ring", "spin-1", "spin-2", "spin-3"];

    public static void Put(SceneObject scene, PlanPiece[] plan)
    {
        StaticObjectsInitializer first = new();
        UIProductCollectionPanel? inventory = scene.GetBelow<UIProductCollectionPanel>();
        RoomDecorController furniture = new() { _uIProductCollectionPanel = inventory };
        foreach (PlanPiece piece in plan)
        {
            SceneObject mark = Mark(piece);
            first._staticProducts.Add(mark.Get<ProductGOStatic>()!);
            scene.Children.Add(mark);
        }

        scene.Children.Add(new SceneObject("Furniture")
        {
            Components =
            {
                first, furniture, new PicturesToCome { Pictures = PicturesOf(plan) },
                new RoomInitializer
                {
                    _staticObjectInitializer = first, _roomDecorController = furniture, _gridAreas = scene.GetBelow<GridAreas>(),
                    _roomSetPanel = scene.GetBelow<RoomSetPanel>(), _roomSetsController = scene.GetBelow<RoomSetsController>(), _roomSetControllers = scene.GetAllBelow<RoomSetController>(),
                    _decorSelectionController = FurnitureEditing.Put(scene, furniture),
                    _uIProductCollectionPanel = inventory, _uIProductCollectionPanelAdderNotBought = scene.GetBelow<UIProductCollectionPanelAdderNotBought>(),
                },
            },
        });
    }

    /// <summary>Its name is saved with the record, and finds it again.</summary>
    private static SceneObject Mark(PlanPiece piece)
    {
        Thing thing = piece.Thing!.Value;
        SceneObject mark = new($"{thing}{(piece.Copy > 1 ? $" {piece.Copy}" : "")}_[Static]", piece.Pivot.X, piece.Pivot.Y)
        {
            Components = { new ProductGO { _productSO = Products.Of(thing) }, new ProductGOStatic { _isTurnedRound = piece.IsTurnedRound } },
        };
        Footprint.Mark(mark, ThingMaker.RestsOf(Catalogue.Of(thing)));
        return mark;
    }

    /// <summary>Asked for when the scene is about to open, as the player has furnished it by then.</summary>
    private static IEnumerable<Picture> PicturesOf(PlanPiece[] plan)
    {
        foreach (string art in plan.Select(static piece => piece.Art).Concat(Owned()).Distinct())
        {
            if (Pictures.Get(art) is { } picture)
                yield return picture;
            foreach (string part in _parts)
                if (Pictures.Has($"{art}-{part}") && Pictures.Get($"{art}-{part}") is { } more)
                    yield return more;
        }
    }

    private static IEnumerable<string> Owned() =>
        from record in ProductCollection.GetParams().savableParams
        where record.productState == ProductParamState.Placed && Enum.IsDefined((Thing)record.indexIdSO)
        select ((Thing)record.indexIdSO).ToArt();

    /// <summary>The window draws what a scene names before it opens.</summary>
    private sealed class PicturesToCome : Component
    {
        public required IEnumerable<Picture> Pictures { get; init; }
    }
}
