/*
 * Opens test rooms through GameRun, drags pieces with a simulated finger, and checks both where
 * they stand and what ProductCollection records about them. Tests of a restart hand one
 * PreferenceStore to two runs: the first has to be disposed before the second begins, and both
 * furnish with the same factories, so that marks and kept records meet again. Move does the
 * dragging, while Shelves and Books read RoomDecorController's list afresh at each call, so an
 * array taken before a drag or a restart is a snapshot.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>Furniture is put up when its room opens, and stands there again after the next start.</summary>
public sealed class FurnitureTests
{
    /// <summary>
    /// Factories rather than objects, because each run has to build its own scene. The shelves
    /// start at x = -3 and x = 3, the numbers from which the places expected below follow.
    /// </summary>
    private static readonly Func<SceneObject>[] _twoShelves = [TestRoom.Static("Shelf 1", TestRoom.Shelf, -3), TestRoom.Static("Shelf 2", TestRoom.Shelf, 3)];

    [Fact]
    public void Two_shelves_bring_a_book_each_and_all_stand_where_they_were_left()
    {
        // Outlives both runs and is the one thing they share. Both also pass fromBeginning, which
        // therefore must not empty the store.
        PreferenceStore kept = new();
        using (GameRun first = new(preferences: kept, fromBeginning: true))
        {
            first.Furnish(_twoShelves);
            first.Run(0.1f);

            ProductGO[] books = Books();
            // A book remembers the index of the shelf it came with, 1 or 2. The records must also
            // be separate objects, or moving one book would move the other's record.
            Assert.Equal([1, 2], books.Select(static book => book.ProductParamSE.defParentIndex));
            Assert.NotSame(books[0].ProductParamSE, books[1].ProductParamSE);
            Assert.Null(first.Player.Find("Shelf").GetAbove<ProductGOStatic>()); // the marks are gone

            // The second book leaves its shelf for the open floor. The first shelf then goes from
            // (-3, 0) to (-2, 1) with its book still in it.
            Move(first, books[1], new Vector2(0, 2));
            Move(first, Shelves()[0], new Vector2(-2, 1));
        }

        using GameRun second = new(preferences: kept, fromBeginning: true);
        second.Furnish(_twoShelves);
        second.Run(0.1f);

        // The untouched shelf is still at (3, 0). The first book lies one unit left of its shelf,
        // hence (-3, 1) beside (-2, 1), though it was not dragged itself.
        Assert.Equal([new Vector2(-2, 1), new Vector2(3, 0)], Shelves().Select(static shelf => Round(shelf)));
        Assert.Equal([new Vector2(-3, 1), new Vector2(0, 2)], Books().Select(static book => Round(book))); // one moved with its shelf
        // Two shelves and two books. More than four would mean that the second start had recorded
        // the marks as new pieces again.
        Assert.Equal(4, ProductCollection.GetParams().savableParams.Count);
    }

    [Fact]
    public void A_book_fits_only_into_its_own_shelf_and_leaves_its_place_free()
    {
        using GameRun game = new(fromBeginning: true);
        game.Furnish(_twoShelves);
        game.Run(0.1f);
        ProductGO book = Books()[0];
        (ProductGO own, ProductGO other) = (Shelves()[0], Shelves()[1]);

        // The other shelf refuses the book: it gets no parent, which the record shows as index -1,
        // and it does not hang below that shelf in the scene either.
        Move(game, book, other.Owner.Place);
        Assert.Equal((-1, ""), (book.ProductParamSE.currentParentIndex, book.ProductParamSE.parentNameGO));
        Assert.False(book.Owner.IsBelow(other.Owner));

        // The drag ends at the middle of its own shelf, yet the book lands in the child named
        // Left, so the place it had taken must have become free when it left.
        Move(game, book, own.Owner.Place);
        Assert.Equal((1, "Shelf"), (book.ProductParamSE.currentParentIndex, book.ProductParamSE.parentNameGO));
        Assert.Equal("Left", book.Owner.Parent!.Name);
    }

    [Fact]
    public void What_lies_in_a_binned_shelf_can_be_put_up_again_too()
    {
        using GameRun game = new(fromBeginning: true);
        game.Furnish(_twoShelves);
        // Trash.Instance is used below, so a bin has to be in the scene and started by a run
        // first.
        game.Stage.Scene.Children.Add(new SceneObject("Bin") { Components = { new Trash() } });
        game.Run(0.1f);
        Trash.Instance!.DeleteItem(Shelves()[0]);
        game.Run(1);
        // Binning keeps the records and changes their state: the first shelf and its book become
        // NotPlaced, the second pair stays Placed. The list holds the shelves before the books.
        Assert.Equal(
            [("Shelf", ProductParamState.NotPlaced), ("Shelf", ProductParamState.Placed), ("Book", ProductParamState.NotPlaced), ("Book", ProductParamState.Placed)],
            ProductCollection.GetParams().savableParams.Select(static record => (record.nameGO, record.productState)));
        Assert.Equal(2, RoomDecorController.Instance!.ProductGOs.Count);
    }

    [Fact]
    public void A_ball_that_lay_about_belongs_to_the_player_once_it_was_moved()
    {
        PreferenceStore kept = new();
        // A factory again, because both runs furnish with it. The ball is part of the room itself
        // and has no record until somebody moves it.
        Func<SceneObject> ball = static () =>
        {
            SceneObject ball = TestRoom.Piece("Ball in the corner", TestRoom.Ball);
            ball.Add(new ProductGOSmall());
            return ball;
        };
        using (GameRun first = new(preferences: kept, fromBeginning: true))
        {
            first.Furnish(ball);
            Assert.Empty(TestRoom.Records(TestRoom.Ball));
            ProductGO found = first.Find<ProductGO>("Ball in the corner");
            // Moved twice on purpose: Assert.Single below fails if the second move adds a record
            // instead of changing the first.
            Move(first, found, new Vector2(1, 0));
            Move(first, found, new Vector2(2, 0));
            Assert.Equal(ProductParamState.Placed, Assert.Single(TestRoom.Records(TestRoom.Ball)).productState);
        }

        using GameRun second = new(preferences: kept, fromBeginning: true);
        second.Furnish(ball);
        second.Run(0.1f);
        // The room brings its ball and the record asks for one as well, so without a match between
        // them two would lie there.
        Assert.Single(second.Stage.Scene.GetAllBelow<ProductGO>());
    }

    [Fact]
    public void What_cannot_be_put_up_is_passed_over_and_its_record_kept()
    {
        using GameRun game = new(fromBeginning: true);
        // The first text, Russian for a failed loading and a path to be checked, belongs to
        // Test/Gone, for which no template is added here. The second is the message of the
        // exception that Test/BrokenGO throws.
        game.Expect("Не удалось загрузить! Проверить путь!");
        game.Expect("It doesn't fit together");
        Resources.Add(new Template<ProductGO>("Test/BrokenGO", static () => throw new InvalidOperationException("It doesn't fit together")));
        // Five records, added before the room opens because that is when they are put up. The
        // first four drop out for one reason apiece: no template, a template that throws, another
        // scene, not placed.
        Add("Test/Gone", Scenes.None, ProductParamState.Placed);
        Add("Test/BrokenGO", Scenes.None, ProductParamState.Placed);
        Add("Test/BallGO", Scenes.OutDoors, ProductParamState.Placed);
        Add("Test/BallGO", Scenes.None, ProductParamState.NotPlaced);
        // The one record to be put up. Its floor and its parent 77 do not exist, which must not
        // keep the ball from appearing.
        ProductParamSE stands = Add("Test/BallGO", Scenes.None, ProductParamState.Placed);
        (stands.gridAreaName, stands.currentParentIndex) = ("A floor that is gone", 77);
        game.Furnish();

        Assert.Equal(stands, Assert.Single(RoomDecorController.Instance!.ProductGOs).ProductParamSE);
        // Leaving the room must not drop the records that were passed over, so all five are still
        // there.
        game.Open("MainMenu");
        Assert.Equal(5, ProductCollection.GetParams().savableParams.Count);
    }

    [Fact]
    public void A_move_is_on_the_disk_while_the_game_goes_on()
    {
        // A real file in a folder of its own, because this test is about what reaches the disk and
        // not about what the store holds in memory.
        string folder = Directory.CreateTempSubdirectory("leaflock-").FullName, file = Path.Combine(folder, "preferences.json");
        using (GameRun game = new(preferences: new PreferenceStore(file), fromBeginning: true))
        {
            game.Furnish(TestRoom.Static("Ball 1", TestRoom.Ball));
            game.Run(1);
            Move(game, game.Find<ProductGO>("Ball"), new Vector2(2, 1));

            // Read as the next start would, had this game been killed now. The disk has its own time.
            Assert.True(SpinWait.SpinUntil(IsWritten, TimeSpan.FromSeconds(10)));

            // Each look also plays one frame, so the game goes on while real time passes, up to
            // the ten seconds allowed above.
            bool IsWritten()
            {
                game.Run(1 / 60f);
                try
                {
                    // The record is JSON kept as a string inside JSON, so its quotes carry
                    // backslashes in the file. The 2 is the x that Move was given.
                    return File.ReadAllText(file).Contains("\\\"x\\\": 2,");
                }
                catch (FileNotFoundException)
                {
                    return false; // not yet, or the new one is just being swapped in
                }
            }
        }

        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Returns the record so that a test can go on changing it before the room opens.
    /// </summary>
    private static ProductParamSE Add(string template, Scenes scene, ProductParamState state)
    {
        ProductParamSE record = new() { pathGO = template, sceneUsedIn = scene, productState = state };
        ProductCollection.Add(record);
        return record;
    }

    private static ProductGO[] Shelves() => Standing("Shelf");

    private static ProductGO[] Books() => Standing("Book");

    /// <summary>
    /// Sorted by the index in the record, so that [0] is the earlier shelf or book whatever order
    /// the controller keeps.
    /// </summary>
    private static ProductGO[] Standing(string name) => [.. RoomDecorController.Instance!.ProductGOs.Where(x => x.Owner.Name == name).OrderBy(static x => x.ProductParamSE.index)];

    /// <summary>
    /// Rounded to a tenth, because a drag goes through screen coordinates and need not end on the
    /// exact number.
    /// </summary>
    private static Vector2 Round(ProductGO product) => new(MathF.Round(product.Owner.Place.X, 1), MathF.Round(product.Owner.Place.Y, 1));

    /// <summary>
    /// Drags from where the piece stands now to a point in the world, both turned into screen
    /// points by the camera as it is at this moment.
    /// </summary>
    private static void Move(GameRun game, ProductGO product, Vector2 to)
    {
        // On cells the placer would write it.
        product.ProductParamSE.position = to;
        Camera camera = Camera.Main!;
        game.Drag(camera.ToScreen(product.Owner.Place), camera.ToScreen(to));
    }
}
