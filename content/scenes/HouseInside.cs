/*
 * Builds the house scene as one tree: camera, touch handling, effects and lawn first, then an
 * object for each piece of HousePlan, then the rooms of the floor and the family. Piece is also
 * called by ShopLevels for the decorations of the shop, so a change to it or to Drawing shows
 * there too.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The family's house, where the game is played.</summary>
public static class HouseInside
{
    /// <summary>Higher layers are drawn over lower ones. Things and people share one and are sorted by where they stand.</summary>
    public static readonly string[] Layers = ["Ground", "Floor", "Wall", SortingLayers.Default, "Effects", "Coins", "Hand"];

    public static readonly Template<SceneObject> Scene = new("Scenes/HouseInside", static () =>
    {
        // Made ahead of the tree, since the camera object and the family have to hold the same
        // instance.
        Game.Base.CameraController mover = new();
        SceneObject scene = new("HouseInside")
        {
            Components = { new SwitchBackToScene { target_scene = Scenes.MainMenu } },
            Children = { new("Camera", 1.2f, -4.6f) { Components = { new Camera { Size = 7 }, mover } }, SceneParts.Touches(), Effects.Player(), Lawn() },
        };
        foreach (PlanPiece piece in HousePlan.All)
            scene.Children.Add(Piece(piece));
        scene.Children.Add(HouseFloor.Rooms());
        scene.Children.Add(HouseFamily.Build(mover));
        return scene;
    });

    private static SceneObject Lawn() => new("Lawn", 0.5f, -4.4f)
    {
        Components = { new Sprite("lawn") { SortingLayer = "Ground", Order = -1, Size = new Vector2(92.16f, 61.44f), Tiled = true } },
    };

    private static SceneObject Piece(PlanPiece piece)
    {
        SceneObject thing = Drawing(piece);
        // A piece whose Wide or Deep is zero covers no ground, so it gets nothing from HouseFloor.
        if (piece.Layer == PlanLayer.Object && piece.Deep > 0 && piece.Wide > 0)
            thing.Components.Add(HouseFloor.Under(piece));
        return thing;
    }

    private static SceneObject Drawing(PlanPiece piece) => new(piece.Thing == "" ? piece.Art : piece.Thing, piece.Pivot.X, piece.Pivot.Y)
    {
        Components =
        {
            new Sprite(piece.Art)
            {
                // Objects are ordered by the middle of their footing, in tenths of a cell: X 2,
                // Wide 2, Y 3 and Deep 1 give (2 + 1 + 3 + 0.5) * 10 = 65. Other pieces use the
                // name of their PlanLayer, which must therefore occur in Layers.
                SortingLayer = piece.Layer == PlanLayer.Object ? SortingLayers.Default : piece.Layer.ToString(),
                Order = piece.Layer == PlanLayer.Object ? (int)((piece.X + piece.Wide / 2 + piece.Y + piece.Deep / 2) * 10) : 0,
                FlipX = piece.Mirrored,
            },
        },
    };
}
