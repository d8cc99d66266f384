/*
 * Carries furniture through the house with one finger and checks what a second game run makes of
 * it. Both tests play two runs in turn on one PreferenceStore, and the first is disposed of before
 * the second opens, so the store is what links them. Carry drives the finger, and Furniture takes
 * the snapshots by which the runs are compared.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests.Rooms;

/// <summary>The furnished house, rearranged with one finger.</summary>
public sealed class HomeTests
{
    [Fact]
    public void What_was_moved_is_used_at_its_new_place_and_stands_there_tomorrow()
    {
        PreferenceStore kept = new();
        Dictionary<string, (Vector2, bool)> left;
        using (GameRun game = new(preferences: kept))
        {
            Open(game);
            Assert.All(RoomDecorController.Instance!.ProductGOs.Where(static product => product.ProductGridPlacer!.Grid is not null), static product =>
                Assert.Contains(product.ProductGridPlacer!.Grid!, product.ProductGridPlacer.GetCastGrids()));
            Carry(game, "SofaLagoon", 21, 18);
            Carry(game, "WallCupboard", 18, 0);
            Carry(game, "TowelRail", 0, 25.5f);
            Carry(game, "ArmchairCoral", 17, 15); // onto the rug
            left = Furniture();
            AssertAt(21, 18, left["SofaLagoon 1"].Item1);
            AssertAt(0, 25.5f, left["TowelRail 20"].Item1);
            AssertAt(17, 15, left["ArmchairCoral 2"].Item1);
            Assert.Equal((false, true), (left["ChairOak 15"].Item2, left["ChairOak 16"].Item2)); // they face each other

            game.Bring("Tavi", "SofaLagoon");
            game.Run(5);
            Assert.Equal("SofaLagoon", game.Find("Tavi").Parent!.Name);
        }

        using GameRun next = new(preferences: kept);
        Open(next);
        // The count is checked as well, because two equal snapshots would also come from two runs
        // that lack the same pieces.
        Assert.Equal(FurniturePlan.House.Length + AfterStory.Furniture.Length, left.Count);
        Assert.Equal(left, Furniture());
    }

    [Fact]
    public void Holes_in_one_record_cost_no_other_piece_its_place()
    {
        PreferenceStore kept = new();
        ICollection<string> before;
        using (GameRun game = new(preferences: kept))
        {
            Open(game);
            before = Furniture().Keys;
        }

        JsonNode saved = JsonNode.Parse(kept.Get(ProductCollection.PrefsString, ""))!;
        JsonArray records = saved["savableParams"]!.AsArray();
        // The keys are copied first, since the loop writes to the very object they come from, and
        // a live enumeration would break off at the first change.
        foreach (string field in records[0]!.AsObject().Select(static field => field.Key).ToArray())
            records[0]![field] = null;
        records[1]!["roomGridTypes"] = new JsonArray(null, 1);
        records[1]!["customParams"] = new JsonArray([null]);
        records.Add(null);
        kept.Set(ProductCollection.PrefsString, saved.ToJsonString());

        using GameRun next = new(preferences: kept);
        Open(next);
        // Exactly one earlier key may be missing, for the record whose fields were all emptied.
        // The half-damaged second record and the null entry at the end must cost nothing.
        Assert.Single(before.Except(Furniture().Keys));
    }

    private static void Open(GameRun game)
    {
        game.Open("HouseInside");
        game.Run(0.3f);
        game.Find<CameraZoom>("Camera").AddBlocker(null, "only carrying is tried");
        Camera.Main!.Size = 12;
    }

    /// <summary>By name and number of their records.</summary>
    private static Dictionary<string, (Vector2 Place, bool IsTurnedRound)> Furniture() => RoomDecorController.Instance!.ProductGOs.ToDictionary(
        static product => $"{product.Owner.Name} {product.ProductParamSE.index}",
        static product => (new Vector2(MathF.Round(product.Owner.Place.X, 2), MathF.Round(product.Owner.Place.Y, 2)), product.Owner.IsTurnedRound));

    /// <summary>
    /// Furniture rounds to two decimals, which shifts a place by up to about 0.007, so a tolerance
    /// of 0.02 leaves room for that.
    /// </summary>
    private static void AssertAt(float x, float y, Vector2 place) => Assert.Equal(0, Vector2.Distance(HousePlan.ToWorld(x, y), place), 0.02f);

    private static void Carry(GameRun game, string thing, float x, float y)
    {
        Camera camera = Camera.Main!;
        // The finger travels as far on the screen as the piece's own place has to, so it does not
        // matter by which point the piece was gripped.
        Vector2 from = game.PlaceOf(thing), to = from + camera.ToScreen(HousePlan.ToWorld(x, y)) - camera.ToScreen(game.Find(thing).Place);
        game.Player.Carry(from, to);
        game.Player.LetGo(to);
        game.Run(0.6f);
    }
}
