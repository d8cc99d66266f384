/*
 * Measures what sorting by depth adds to a frame. One stage holds the whole house and eight moving
 * people; the same walk is played three times, and only the sorter's switch changes between the
 * runs. The difference of the last two averages is the cost, as everything else in them is equal.
 */
using System.Diagnostics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Bench;

/// <summary>The same frames with and without the sorting by depth, while eight people run through the whole house.</summary>
internal static class Depth
{
    private const int Count = 1000;
    private const int People = 8;

    public static void Measure()
    {
        Stage stage = new();
        SceneObject house = new("House") { Children = { new("Camera", 1, -5) { Components = { new Camera { Size = 12 } } }, SceneParts.Depth() } };
        foreach (PlanPiece piece in HousePlan.All)
            house.Children.Add(HouseInside.Piece(piece));
        SceneObject[] people = [.. Enumerable.Range(0, People).Select(static i => Crowd.Person(i, default))];
        foreach (SceneObject person in people)
            house.Children.Add(person);
        stage.Scene.Children.Add(house);

        IsoSpriteSortingManager sorting = house.GetBelow<IsoSpriteSortingManager>()!;
        // Its result is dropped: this run lets the code warm up before anything is compared.
        Turn(stage, people);
        sorting.Enabled = false;
        double without = Turn(stage, people);
        sorting.Enabled = true;
        // Counts this thread's allocations only, so work on other threads would not show here.
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        double with = Turn(stage, people);
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        Console.WriteLine($"  {sorting.sortedSprites.Count} things and people: {with - without:0.000} of {with:0.000} ms a frame, {bytes} bytes in {Count} frames");
    }

    private static double Turn(Stage stage, SceneObject[] people)
    {
        long start = Stopwatch.GetTimestamp();
        for (int frame = 0; frame < Count; frame++)
        {
            // People circle within x 1 to 25 and y 1 to 19 of the plan. The offsets i and 2 * i
            // keep them apart: at frame 0 person 0 stands at (13, 19).
            for (int i = 0; i < people.Length; i++)
                people[i].Place = HousePlan.ToWorld(13 + (12 * MathF.Sin(frame * 0.01f + i)), 10 + (9 * MathF.Cos(frame * 0.013f + (2 * i))));
            stage.Frame(1 / 60.0);
        }

        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Count;
    }
}
