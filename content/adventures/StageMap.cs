/*
 * Builds the map between two adventures: a winding road with stops along it, the hero beside the
 * stop just finished, and the components that take over from there. Pirates and Scouts choose a
 * board, a list of stops and a hero; Build lays them out, calling Stop for each stop and Ground
 * for the scenery behind. The same road line goes to ProgressMap, MapWanderer and RoadStitches, so
 * they work on shared state. A stop is known by its index in the list, and next is the index of
 * the coming one, at least 1.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.MinigamesMap;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The way through a series of adventures, shown over the scene when one of them is done: its ProgressMap tells how far it has come.</summary>
internal static class StageMap
{
    /// <summary>
    /// Spacing is the length of road that one dot or stitch takes up; the dotted way and
    /// RoadStitches both get it, so they keep the same rhythm.
    /// </summary>
    private const float Spacing = 0.26f, PointSize = 0.95f, PhotoSize = 1.1f;

    /// <summary>What the map hangs over is dimmed.</summary>
    private const int Around = -5;

    private static readonly Vector2 _board = new(12.9f, 8.1f);

    /// <summary>The road runs through all of these; every third one is a stop.</summary>
    private static readonly Vector2[] _road =
    [
        new(-4.55f, -1.75f), new(-4.1f, -0.5f), new(-3.2f, 0.6f), new(-2.35f, 1.3f), new(-1.45f, 0.5f), new(-1, -0.7f), new(-0.05f, -1.6f),
        new(1, -1.3f), new(1.55f, -0.1f), new(2.3f, 1.2f), new(3.4f, 1.4f), new(4.3f, 0.6f), new(4.55f, -1),
    ];

    /// <summary>
    /// The order counts, because callers name a stop by its index. Five stops use the whole road:
    /// the fifth stands on its last point.
    /// </summary>
    private static readonly StageStop[] _pirates =
        [new("clothes"), new("raft", Scenes.IslandWay), new("map"), new("cannon"), new("chest", Scenes.HouseInside)];

    /// <summary>
    /// With four stops the way ends early, at road index 9, (2.3, 1.2).
    /// </summary>
    private static readonly StageStop[] _scouts =
        [new("ticket"), new("clothes"), new("tie"), new("tent", Scenes.HouseInside)];

    /// <param name="next">The stop that comes next: 1 after the cabin, 4 after the sea battle.</param>
    public static SceneObject Pirates(int next) => Build(Board.Sea, _pirates, next, AdventureBoys.Pirate(CharacterType.Tavi, 0, 0, 0.78f));

    /// <param name="next">3 after the ties.</param>
    /// <param name="hero">In the clothes that were chosen for him.</param>
    public static SceneObject Scouts(int next, SceneObject hero) => Build(Board.Forest, _scouts, next, hero);

    /// <summary>
    /// The hero starts at index next - 1, so a next of 0 throws. He is renamed, moved and given a
    /// MapWanderer, so pass an object that is used nowhere else.
    /// </summary>
    public static SceneObject Build(Board board, StageStop[] stops, int next, SceneObject hero)
    {
        // Stop i stands on road index 3i. A sixth stop would ask for index 15, past the last one,
        // 12, and throw.
        MainPoint[] points = [.. stops.Select((stop, i) => Stop(stop, _road[i * 3], isLast: i == stops.Length - 1))];
        // Two bends lie between neighbouring stops, which makes 3n - 2 points: 13 for five stops,
        // 10 for four. Every third entry is the stop's own object, so points[i] and way[3i] are
        // the same thing.
        SceneObject[] way = [.. _road.Take(stops.Length * 3 - 2).Select((place, i) => i % 3 == 0 ? points[i / 3].Owner : new SceneObject("Bend", place.X, place.Y))];
        // From back to front: dots 2, shadow 3, road 4, stitches 5. Where road and dots overlap,
        // the road hides the dots.
        Line shadow = Ribbon("#6a3f7a", 0.35f, 0.19f, 3), road = Ribbon("#ee6c5d", 1, 0.19f, 4), seam = Seam("stage-road-stitch", 0.12f, 5), ahead = Seam("stage-road-dot", 0.16f, 2);
        // This has to come before the tiling, which is measured on the smoothed points.
        LineSmoother.Smooth([.. way.Select(static point => new Vector3(point.LocalPlace, 0))], 0.05f, ahead.Points);
        // Rounded so that a whole number of dots fits: a length of 13 gives 50, and so does 13.1.
        ahead.Tiling = new Vector2(MathF.Round(LengthOf(ahead.Points) / Spacing), 1);

        Vector2 beside = new(-1.05f, -0.48f);
        hero.Name = "Hero";
        // With next 4 this is road index 9, so he stands at (1.25, 0.72). MapWanderer gets the
        // same offset; change both together.
        hero.LocalPlace = _road[(next - 1) * 3] + beside;
        // In front of a stop's layers, which run from 6 to 9. First throws if the hero has no
        // Figure.
        hero.Components.OfType<Figure>().First().Order = 12;
        hero.Components.Add(new MapWanderer { _road = road, _beside = beside });
        // The scenery lies below -1, where the dusk dims it; the board at 0 and what stands on it
        // stay bright.
        SceneObject map = new("Board")
        {
            Components = { new HeldIntoView { _size = _board }, new SortingGroup { SortingLayer = "UI" } },
            Children =
            {
                HighWindow.Grown("sheet-sky", 0, 2, Around, _board.X * 3 / 8, up: true), HighWindow.Heights(Around + 1), Ground(board),
                new SceneObject("Dusk") { Components = { new Sprite("ui/pixel") { Size = new Vector2(60, 30), Tint = Ui.Ink.Fade(0.35f), Order = -1 } } },
                Lively.Picture(board == Board.Sea ? "stage-map" : "stage-map-forest", 0, 0, 1, 0, 1), Holder("Way ahead", ahead), Holder("Shadow", shadow), Holder("Road", road),
                new SceneObject("Seam") { Components = { seam, new RoadStitches { _road = road, _seam = seam, _spacing = Spacing } } }, hero,
            },
        };
        // The stops come in here too, as entries of way, so points must not be added again.
        foreach (SceneObject point in way)
            map.Children.Add(point);

        // Transparent at first, and touches pass through it to the stops.
        Image cover = new() { Tint = Ui.Ink.Fade(0), CatchesTouches = false };
        ImageFader fader = new() { _image = cover };
        PulsatingHelper beat = new()
        {
            delayBetweenObject = true, timeBetweenObject = 0.15f, repeatAnimationsCycles = true, timeBetweenAnimationsCycles = 1.5f, scaleMultiplierAnimation = 1.12f, timeOfAnimation = 0.3f,
        };
        return new SceneObject("Stage map")
        {
            Components =
            {
                fader, beat,
                new ProgressMap
                {
                    _currentProgressIndex = next, _pulsatingHelper = beat, _imageFader = fader, _map = map, _mainPoints = points, _pathPoints = way,
                    _lineRenderer = road, _shadowRenderer = shadow, _shadowPos = new Vector2(0, -0.08f),
                    _trackingLoop = Sounds.Get("NonLanguage/SFX_drag_loop")!, _reachPoint = Sounds.Get("NonLanguage/SFX_pop_3")!, _unroll = Sounds.Get("NonLanguage/SFX_scroll_unroll"),
                },
            },
            Children =
            {
                map,
                new SceneObject("Cover")
                {
                    Components = { new Canvas { Order = 8, CatchesTouches = false } },
                    Children = { new SceneObject("Dark") { Components = { Area.Filling(), cover } } },
                },
            },
        };
    }

    /// <summary>
    /// Returns the component; Build reaches the object through its Owner.
    /// </summary>
    private static MainPoint Stop(StageStop stop, Vector2 place, bool isLast)
    {
        SceneObject glow = new("Glow") { LocalScale = new Vector3(1.3f), Components = { new Sprite("ui/star-glow") { Order = 6 } } };
        Image tick = new("ui/tick") { CatchesTouches = false };
        Canvas canvas = new() { InWorld = true, Reference = new Vector2(60), Order = 9, CatchesTouches = false };
        Sprite? photo = stop.Photo is null ? null : new Sprite(stop.Photo) { Order = 7, Tint = Color.White.Fade(0) };
        // Without a photo isLast has no effect.
        MainPoint point = photo is null ? new MainPoint() : new DraffMapPoint { _themePhotoRenderer = photo, _isLast = isLast };
        (point._nextScene, point._glow, point._canvas, point._tick) = (stop.Leads, glow, canvas, tick);
        SceneObject thing = new($"Stop {stop.Picture}", place.X, place.Y)
        {
            LocalScale = new Vector3(PointSize),
            Components = { point, new CircleCollider { Radius = 0.8f, IsTrigger = true } },
            Children =
            {
                glow, Lively.Picture("stage-point-" + stop.Picture, 0, 0, 1, 8, 1),
                new SceneObject("Done", 0.5f, -0.44f) { Components = { canvas }, Children = { new SceneObject("Tick") { Components = { Area.At(0.5f, 0.5f, 0, 0, 60, 60), tick } } } },
            },
        };
        // Scales the longer side to PhotoSize: a photo of 4.4 by 2.2 gets 0.25 and becomes 1.1 by
        // 0.55, before the stop's own scale.
        if (photo is not null)
            thing.Children.Add(new SceneObject("Photo", 0, 0.65f) { LocalScale = new Vector3(PhotoSize / Math.Max(photo.LocalBounds.Width, photo.LocalBounds.Height)), Components = { photo } });
        return point;
    }

    /// <summary>What the map hangs over in a high window.</summary>
    private static SceneObject Ground(Board board)
    {
        (string picture, float y) = board == Board.Sea ? ("sea-wave-near", -5.4f) : ("river-meadow", -5.05f);
        SceneObject ground = new("Ground") { Children = { Lively.Picture(picture, 0, y, 1.2f, Around + 2, 1), Lively.Picture(picture, 2, y - 2, 1.5f, Around + 3, 1) } };
        // One layer behind the two waves.
        if (board == Board.Sea)
            ground.Children.Add(HighWindow.Grown("open-sea", -4.15f, 1, Around + 1));
        return ground;
    }

    private static SceneObject Holder(string name, Line line) => new(name) { Components = { line } };

    private static Line Ribbon(string colour, float alpha, float width, int order) => new() { Width = width, Tint = Color.Hex(colour).Fade(alpha), Order = order };

    private static Line Seam(string picture, float width, int order) => new() { Width = width, Texture = Pictures.Get("adventures/" + picture), Order = order };

    /// <summary>
    /// Adds up the straight pieces between neighbours. One point gives 0; an empty list throws,
    /// because Range gets a count of -1.
    /// </summary>
    private static float LengthOf(List<Vector2> line) => Enumerable.Range(1, line.Count - 1).Sum(i => Vector2.Distance(line[i - 1], line[i]));
}

/// <summary>
/// Build and Ground ask only whether it is Sea, so a further value would get the forest pictures.
/// </summary>
internal enum Board { Sea, Forest }

/// <summary>A stop on such a map.</summary>
/// <param name="Leads">Where a tap on it leads when it comes next and the scene lets it be tapped.</param>
/// <param name="Photo">Shown above it when it is done.</param>
internal sealed record StageStop(string Picture, Scenes Leads = Scenes.None, string? Photo = null);
