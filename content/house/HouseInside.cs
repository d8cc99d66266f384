using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The family's house, where the game is played.</summary>
public static class HouseInside
{
    /// <summary>Higher layers are drawn over lower ones. Things and people share one and are sorted by where they stand.</summary>
    public static readonly string[] Layers = ["Ground", "Floor", "Wall", SortingLayers.Default, "Effects", "Coins", "Hand", "UI"];

    private static readonly Vector2 FirstView = new(1.2f, -4.6f);
    private static readonly Rect Area = Rect.Around(new Vector2(0.5f, -4.4f), new Vector2(46, 27));

    public static readonly Template<SceneObject> Scene = new("Scenes/HouseInside", static () =>
    {
        SceneObject scene = new("HouseInside")
        {
            Components = { new AwakeSceneAnalytics(), new SwitchBackToScene { target_scene = Scenes.MainMenu }, new ResetMusicHouseInside { audioClipsName = ["Q&X Cafe Music 1"] } },
            Children = { SceneParts.PushedCamera(FirstView, 7, Area), SceneParts.Depth(), SceneParts.Touches(), Effects.Player(), SceneParts.Lawn(Area.Center) },
        };
        foreach (PlanPiece piece in HousePlan.Shell)
            scene.Children.Add(Part(piece));
        scene.Children.Add(HouseGrids.Build());
        scene.Children.Add(HouseFloor.Rooms());
        scene.Children.Add(GardenWay.Steps());
        scene.Children.Add(RoomSets.Rooms(RoomType.Kitchen, RoomType.QXRoom, RoomType.Hallway, RoomType.DraffRoom, RoomType.Hall,
            RoomType.Bathroom, RoomType.BedroomParents, RoomType.YelvaBedroom));
        PaintedWalls.Join(scene);
        DirtySpots.Join(scene);
        scene.Children.Add(HouseFamily.Build(HouseFamily.AtHome));
        scene.Children.Add(PauseMenu.Build());
        scene.Children.Add(SceneParts.Rewards());
        scene.Children.Add(HouseLife.Build(scene));
        scene.Children.Add(WayOutOfBath.Build());
        scene.Children.Add(new SceneObject("Shopping") { Components = { new ShoppingMissionsController(), new ShoppingMissionsAddToPanel() } });
        scene.Children.Add(AdCoins.Build());
        scene.Children.Add(new SceneObject("Coins from the adventures") { Components = { new ConsoleAddCoinsController() } });
        SceneObject shops = ShopChoice.Build();
        scene.Children.Add(SceneParts.Screen(Inventory.Build(hasRooms: true, shops), PlacesPanel.Build(ShopChoice.Button(shops), (Scenes.OutDoors, "garden")),
            [shops, .. ToDoPanel.Build(Jobs.Sequence), DailyGift.Build()]));
        scene.Children.Add(Covers.Spotlight.BuildTree());
        GamesMenu.Join(scene);
        FirstFurniture.Put(scene, FurniturePlan.House);
        RoomGuides.Join(scene);
        ConsolePlaces.Join(scene);
        HouseStory.Tell(scene);
        DebugTools.Join(scene);
        return scene;
    });

    public static SceneObject Piece(PlanPiece piece) => piece.Thing is { } thing ? Furniture(thing, piece) : Drawing(piece);

    internal static IsoSpriteSorting Base(PlanPiece piece) => new()
    {
        sortType = IsoSpriteSorting.SortType.Line,
        SorterPositionOffset = new Vector3(piece.BaseLeft - piece.Pivot, 0),
        SorterPositionOffset2 = new Vector3(piece.BaseRight - piece.Pivot, 0),
    };

    /// <summary>Some parts of the house can change.</summary>
    private static SceneObject Part(PlanPiece piece) =>
        PaintedWalls.Has(piece) ? PaintedWalls.Build(piece) : piece.Art == "front-door" ? FrontDoor.Build(piece) : Piece(piece);

    internal static SceneObject Furniture(Thing thing, PlanPiece piece, params Action<ThingMaker>[] more)
    {
        CatalogueRow row = Catalogue.Of(thing);
        SceneObject made = ThingMaker.Make(row, more);
        made.Place = piece.Pivot;
        made.LocalTurn = ThingMaker.TurnFor(row.Footing.IsAtLeft != piece.IsTurnedRound);
        return made;
    }

    private static SceneObject Drawing(PlanPiece piece)
    {
        SceneObject drawing = new(piece.Art, piece.Pivot.X, piece.Pivot.Y);
        Sprite picture = new(piece.Art) { FlipX = piece.Mirrored };
        drawing.Components.Add(picture);
        if (piece.Layer == PlanLayer.Object)
            drawing.Components.Add(Base(piece));
        else
            picture.SortingLayer = piece.Layer.ToString();
        if (piece is { Layer: PlanLayer.Object, Deep: > 0, Wide: > 0 })
            drawing.Components.Add(HouseFloor.Under(piece));
        return drawing;
    }
}
