using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// A thing with moving parts. At rest it is one whole drawing; while it moves, its frame is drawn and the parts take their
/// places in it.
/// </summary>
internal sealed record Split(string Art, params string[] Parts)
{
    private const string Whole = "MainImg";

    public Track[] AtRest => [Picture(Art), .. Parts.Select(static part => new Track(part) { Active = Moves.Still(0) })];

    public Track[] Moving(Track moved) =>
    [
        Picture(Art + "-frame"), .. Parts.Select(part => (part == moved.Path ? moved : new Track(part)) with { Active = Moves.Still(1) }),
    ];

    private static Track Picture(string art) => new(Whole) { Pictures = [(0, art)] };
}
