/*
 * Lays out playable furniture in a grid and lets taps switch each piece on and off. The table
 * _players pairs a Thing with its begin and end actions, which Plays wraps so that differently
 * typed components fit one list. Template builds the products from that table, places them by
 * index and hands each to AnswerTaps.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>All furniture that moves when it is played with. A tap begins it, the next one ends it.</summary>
internal static class MovingGallery
{
    private const int InRow = 5;

    /// <summary>
    /// The order here is the order in the grid, row by row. The parasol runs the other way round
    /// from the fridge: its first tap closes it and the second opens it.
    /// </summary>
    private static readonly Player[] _players =
    [
        Plays<ProductSwing>(Thing.Swing, static x => x.Play(), static x => x.Stop()),
        Plays<ProductSwingSofa>(Thing.SwingSofa, static x => x.PlayFullAnim(), static x => x.StopFullAnim()),
        Plays<ProductSwingAirplane>(Thing.SpringPlane, static x => x.Play(), static x => x.Stop()),
        Plays<ProductSwing>(Thing.RoomSwing, static x => x.PlayClickableWishAnim(), static x => x.ResetToIdle()),
        Plays<ProductTrampoline>(Thing.Trampoline, static x => x.PlayFullAnim(), static x => x.StopFullAnim()),
        Plays<ProductBasketball>(Thing.BasketHoop, static x => x.PlayClickableWishAnim(), static x => x.ResetToIdle()),
        Plays<ProductBigToy>(Thing.BigBear, static x => x.Play(), static x => x.ResetToIdle()),
        Plays<ProductGlobe>(Thing.Globe, static x => x.Play(), static x => x.ResetToIdle()),
        Plays<ProductAirplane>(Thing.ShelfPlane, static x => x.Play(shadow: true), static x => x.ResetToIdle()),
        Plays<ProductFridge>(Thing.FridgeMint, static x => x.Open(), static x => x.Close()),
        Plays<ProductUmbrellaOutdoors>(Thing.Parasol, static x => x.Close(), static x => x.Open()),
        Plays<ProductOutdoorPlant>(Thing.OldTree, static x => x.Play(), static x => x.ResetToIdle()),
        Plays<ProductSlideTube>(Thing.TubeSlide, static x => x.Play(), static x => x.ResetToIdle()),
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/MovingGallery", static () =>
    {
        SceneObject scene = new("MovingGallery")
        {
            Children = { new SceneObject("Camera", 0, 1) { Components = { new Camera { Size = 7 } } }, SceneParts.Depth(), SceneParts.Touches() },
        };
        for (int i = 0; i < _players.Length; i++)
        {
            SceneObject thing = Resources.Template<ProductGO>(Products.Of(_players[i].Thing).Value._pathGO)!.BuildTree();
            // Columns run from -2 to 2 around the middle, and the whole-number division gives the
            // row. Index 7 is column 2 of row 1, so it stands at x = 0 and y = 4.6 - 4.7 = -0.1.
            thing.Place = new Vector2((i % InRow - 2) * 4.2f, 4.6f - i / InRow * 4.7f);
            AnswerTaps(thing, _players[i]);
            scene.Children.Add(thing);
        }

        return scene;
    });

    private static void AnswerTaps(SceneObject thing, Player player)
    {
        // Captured by the handler below, so every call of AnswerTaps has its own flag and pieces
        // do not disturb each other. It follows taps only, not the state of the animation.
        bool isPlaying = false;
        thing.Get<InputListener>()!.OnClickAsButtonOnMe += _ =>
        {
            isPlaying = !isPlaying;
            (isPlaying ? player.Begin : player.End)(thing);
        };
    }

    /// <summary>
    /// The component is looked up at the tap, not when the table is made, since no object exists
    /// yet at that point. The built product must carry a T on the object itself that Get searches.
    /// </summary>
    private static Player Plays<T>(Thing thing, Action<T> begin, Action<T> end) where T : Component =>
        new(thing, x => begin(x.Get<T>()!), x => end(x.Get<T>()!));

    private sealed record Player(Thing Thing, Action<SceneObject> Begin, Action<SceneObject> End);
}
