/*
 * Builds a small network of way points and drives a car along it. Template turns _places and
 * _links into WayPoints with neighbours, draws the ways and junctions, and lays an invisible
 * ground over the scene to catch taps. Driver asks PathController for the points nearest to the
 * car and to the tap, and tweens the car along the path between them.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A car that drives over the paths of a garden to where one taps.</summary>
internal static class PathGallery
{
    private static readonly Vector2[] _places =
        [new(-5.5f, -2.5f), new(-3, -2.8f), new(-3.4f, 0), new(-5, 2.4f), new(-1, 2.6f), new(0, 0.2f), new(0.4f, -2.6f), new(3, -1), new(2.8f, 2.2f), new(5.4f, 0.8f), new(5.2f, -2.8f)];

    /// <summary>
    /// Pairs of indices into _places, each link listed once; a changed order of places would need
    /// new numbers here.
    /// </summary>
    private static readonly (int, int)[] _links = [(0, 1), (1, 2), (2, 3), (3, 4), (2, 5), (4, 5), (5, 6), (1, 6), (5, 7), (7, 8), (4, 8), (8, 9), (7, 9), (7, 10), (6, 10)];

    private static readonly Color _sand = Color.Hex("#f4dfb4");

    public static readonly Template<SceneObject> Template = new("Scenes/PathGallery", static () =>
    {
        // One point per place with the same index, made before the scene objects so that the links
        // can refer to them.
        WayPoint[] points = [.. _places.Select(static _ => new WayPoint())];
        SceneObject ways = new("Ways") { Components = { new PathController { m_Waypoints = [.. points] } } };
        foreach ((int a, int b) in _links)
        {
            // Entered on both sides, so that the car can drive each way in either direction.
            points[a].Neighbors.Add(points[b]);
            points[b].Neighbors.Add(points[a]);
            ways.Children.Add(new SceneObject("Way") { Components = { new Line { Points = { _places[a], _places[b] }, Width = 0.5f, Tint = _sand } } });
        }

        for (int i = 0; i < points.Length; i++)
            ways.Children.Add(new SceneObject($"Point {i}", _places[i].X, _places[i].Y) { Components = { points[i], Round() } });

        SceneObject car = new("Car", _places[0].X, _places[0].Y) { Components = { new Sprite("race-car") { Order = 5 } } };
        return new SceneObject("PathGallery")
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 5 } } }, SceneParts.Lawn(default), ways,
                Thing("apple-tree", -2.4f, 1), Thing("bush-honey", 1.7f, -1.7f), Thing("bush-berry", 4.1f, 0.6f), Thing("bird-house", 1.2f, 1.1f), Thing("daisies", -5, -0.6f), car,
                new("Ground") { Components = { new BoxCollider { Size = new Vector2(40, 20), IsTrigger = true }, new Driver { Car = car } } },
            },
        };
    });

    /// <summary>Where ways meet.</summary>
    private static Line Round()
    {
        // With a radius of 0.36 against a half width of 0.25 for the ways, the disc covers their
        // blunt ends where they meet.
        Line disc = new() { Filled = true, Tint = _sand };
        for (int i = 0; i < 20; i++)
            disc.Points.Add(0.36f * new Vector2(MathF.Cos(i * MathF.Tau / 20), MathF.Sin(i * MathF.Tau / 20)));
        return disc;
    }

    private static SceneObject Thing(string art, float x, float y) => new(art, x, y) { Components = { new Sprite(art) { Order = 3 } } };

    /// <summary>Sends the car to the place nearest to a tap.</summary>
    private sealed class Driver : Component, IPointerClick
    {
        /// <summary>
        /// World units per second, as an average over the drive, since the easing starts and ends
        /// slowly.
        /// </summary>
        private const float Speed = 4;

        public required SceneObject Car { get; init; }

        public void OnPointerClick(Pointer pointer)
        {
            WayPoint? from = PathController.GetNearestWayPoint(Car.Position), to = PathController.GetNearestWayPoint(new Vector3(pointer.World, 0));
            // Begins at the car's present place, not at a way point, so a tap during a drive leads
            // on from there without a jump.
            Vector2[] way = [Car.Place, .. PathController.CalculatePath(from, to).Select(static place => new Vector2(place.X, place.Y))];
            // Summed over all legs to give the duration: the way from place 0 to place 1 is about
            // 2.52 long and takes 0.63 seconds.
            float length = 0;
            for (int i = 1; i < way.Length; i++)
                length += Vector2.Distance(way[i - 1], way[i]);

            // Ends a drive still under way; otherwise two tweens would pull at the car together.
            Car.KillTweens();
            // The first entry is left out because the car already stands there, while Face gets
            // the full list.
            Car.MoveAlong(way[1..], length / Speed, curved: false, passed: i => Face(way, i)).Eased(Ease.SineInOut);
            Face(way, 0);
        }

        private void Face(Vector2[] way, int from)
        {
            // The last point has no next one, and a leg straight up or of no length says nothing
            // about left or right, so the car then keeps its facing. Towards a smaller X the
            // picture is flipped.
            if (from + 1 < way.Length && way[from + 1].X != way[from].X)
                Car.Get<Sprite>()!.FlipX = way[from + 1].X < way[from].X;
        }
    }
}
