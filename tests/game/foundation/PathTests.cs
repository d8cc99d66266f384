/*
 * Checks the search for ways between places, on small maps written as text. The test turns the
 * text into way points with links, hands them to a PathController and asks for the way between two
 * of them. The positions that come back are translated into letters again, so that a whole way can
 * be compared as one word.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class PathTests
{
    // Letters are places in a row of their own height; "A-B" links both ways, "A>B" one way only.
    [Theory]
    [InlineData("A0,0 B1,0 C2,0", "A-B B-C", "AC", "ABC")]
    [InlineData("A0,0 B1,0 C2,0", "A-B B-C", "CA", "CBA")]
    [InlineData("A0,0 B1,0 C2,0", "A-B B-C", "BB", "B")]
    [InlineData("A0,0 B3,1 C1,2 D4,4", "A-B A-C B-D C-D", "AD", "ACD")] // grown over B, traced over what is nearer to the start
    [InlineData("A0,0 B1,1 C1,-1 D2,0", "A-B A-C B-D C-D", "AD", "ABD")] // equals in the order of the list
    [InlineData("A0,0 B1,0 C2,0", "A-B", "AC", "C")]
    [InlineData("A0,0 B1,0 C2,0", "A-B B>C", "AC", "C")]
    [InlineData("A0,0 B1,0 C2,0 x1,1", "A-x x-C A-B B-C", "AC", "ABC")] // a small letter is destroyed
    public void A_way_leads_over_linked_places(string places, string links, string between, string expected)
    {
        using GameRun game = new();
        game.Open("BareStage");
        Dictionary<char, WayPoint> points = [];
        foreach (string place in places.Split(' '))
        {
            // "B3,1" becomes an object named B at x 3 and y 1.
            float[] at = [.. place[1..].Split(',').Select(float.Parse)];
            points[place[0]] = new WayPoint();
            game.Stage.Scene.Children.Add(new SceneObject(place[..1], at[0], at[1]) { Components = { points[place[0]] } });
        }

        foreach (string link in links.Split(' '))
        {
            // The characters of "A>B" are read by position: from, kind of link, to. Names must
            // therefore have a single letter.
            points[link[0]].Neighbors.Add(points[link[2]]);
            if (link[1] == '-')
                points[link[2]].Neighbors.Add(points[link[0]]);
        }

        game.Stage.Scene.Children.Add(new SceneObject("Ways") { Components = { new PathController { m_Waypoints = [.. points.Values] } } });
        // Destroyed only now, so the controller's list and the neighbours' links still hold the
        // dead place and the search has to pass it over.
        foreach (char gone in points.Keys.Where(char.IsLower))
            points[gone].Owner.Destroy();

        IEnumerable<Vector3> way = PathController.CalculatePath(points[between[0]], points[between[1]]);
        // Turning positions into letters works only while no two living places share a position.
        Assert.Equal(expected, string.Concat(way.Select(place => PathController.GetNearestWayPoint(place)!.Owner.Name)));
    }

    [Fact]
    public void Without_places_there_is_no_way()
    {
        using GameRun game = new();
        game.Open("BareStage");
        Assert.Null(PathController.GetNearestWayPoint(default));
        Assert.Empty(PathController.CalculatePath(null, null));
    }
}
