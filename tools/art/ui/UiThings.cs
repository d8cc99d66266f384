/*
 * Gathers the small interface pictures into one sequence and draws the coin and the stars itself.
 * All() is the entry: it yields its own pieces and passes on those of the iterators in the other
 * parts of the class, drawing each when the caller asks for it. CoinFace and Star return SVG text
 * without a frame, so they can be set into other drawings, provided the ids they refer to are
 * defined there.
 */
using static Art.Pal;
using static Art.SvgText;
using static Art.UiPiece;

namespace Art;

/// <summary>Small things of the interface that aren't buttons: coins, stars, padlock, switches, rings, flags.</summary>
public static partial class UiThings
{
    /// <summary>
    /// The ids start with coin- so that they don't collide with common ones such as face when this
    /// text is joined to another picture's definitions.
    /// </summary>
    public static readonly string CoinDefs = Down("coin-rim", -22, 22, (0, "#ffd06c", 1), (1, "#ef9f3c", 1))
        + Down("coin-face", -17, 17, (0, "#ffe9a9", 1), (1, "#f9c258", 1));
    private const string StarShape = "M0 -34L10.6 -12.6L34 -9.4L17 7L21.2 30.400L0 19.4L-21.2 30.400L-17 7L-34 -9.4L-10.6 -12.6Z";

    public static IEnumerable<UiPiece> All()
    {
        yield return Centred("coin", 52, 56, CoinFace(), CoinDefs);
        yield return StarEmpty();
        yield return StarLit();
        yield return StarGlow();
        foreach (UiPiece piece in Padlocks())
            yield return piece;
        foreach (UiPiece piece in Switches())
            yield return piece;
        foreach (UiPiece piece in Rings())
            yield return piece;
        foreach (UiPiece piece in Ropes())
            yield return piece;
        yield return Flag("English", UnionFlag());
        yield return Flag("Russian", $"""
            <rect fill="{Milk}" x="-60" y="-40" width="120" height="27"/>
              <rect fill="#3b6fc4" x="-60" y="-13.4" width="120" height="27"/>
              <rect fill="{Coral.Mix(Berry, .4)}" x="-60" y="13.3" width="120" height="27"/>
            """);
        yield return NoInternet();
        yield return WayOut();
    }

    /// <summary>The sun on our coins; needs <see cref="CoinDefs"/>.</summary>
    public static string CoinFace()
    {
        // The dots have no fill, so the same text serves twice: in the darker group, set 1.2
        // lower, and in the white one above it.
        string sun = Each(8, i => $"""<circle cy="-10.8" r="2.1" transform="rotate({i * 45})"/>""");
        return $"""
            <circle fill="#c9793f" cy="2.8" r="22"/>
              <circle fill="url(#coin-rim)" r="22"/>
              <circle fill="#dd8b3a" opacity=".6" r="17.6"/>
              <circle fill="url(#coin-face)" cy=".7" r="17"/>
            <g fill="#e59a3d" transform="translate(0 1.2)"><circle r="6.2"/>{sun}</g>
              <g fill="{Milk}"><circle r="6.2"/>{sun}</g>
            <path fill="{Milk}" opacity=".8" d="M-18.5 -9Q-13 -19.5 -2 -20.500Q-11 -15.5 -14 -7Z"/>
            """;
    }

    /// <summary>
    /// The outline has the colour of the fill, so it enlarges the star by half of grow and rounds
    /// its points: 24 adds 12 on each side. The fill is a string because it may also be a reference
    /// like url(#face).
    /// </summary>
    internal static string Star(string fill, double grow) => $"""
        <path fill="{fill}" stroke="{fill}" stroke-width="{grow}" stroke-linejoin="round" d="{StarShape}"/>
        """;

    /// <summary>
    /// The white star at 24 and the next at 12 leave a rim 6 units wide.
    /// </summary>
    private static UiPiece StarEmpty() => Centred("star-empty", 100, 100, $"""
        <g transform="translate(0 4)" opacity=".16">{Star(Ink.ToString(), 24)}</g>
          {Star(Milk.ToString(), 24)}{Star(Sand.Mix(Plum, .2).ToString(), 12)}
          <g transform="translate(0 2)">{Star(Sand.Mix(Milk, .1).ToString(), 8)}</g>
        """);

    private static UiPiece StarLit() => Centred("star-lit", 100, 100, $"""
        <g transform="translate(0 4)" opacity=".18">{Star(Ink.ToString(), 24)}</g>
          {Star(Milk.ToString(), 24)}
          <g transform="translate(0 1.5)">{Star("#e08a35", 13)}</g>
          {Star("url(#face)", 11)}
        <path fill="{Milk}" opacity=".7" d="M-27 -9Q-14 -10 -9 -17L-2 -31Q0 -34 2 -31Q-4 -12 -27 -9Z"/>
        """, Down("face", -38, 36, (0, "#ffe48c", 1), (.5, Honey, 1), (1, "#f5a343", 1)));

    private static UiPiece StarGlow()
    {
        // Wide and narrow rays take turns. The minus sign stands in the text before the number, so
        // the half widths must be positive. Their gradient is centred on the origin, so a ray
        // fades outwards in the same way whichever way it is turned.
        string rays = Each(10, i => $"""
            <path transform="rotate({i * 36})" fill="url(#ray)"
                d="M-6 -20L-{(i % 2 == 0 ? 17 : 10)} -96H{(i % 2 == 0 ? 17 : 10)}L6 -20Z"/>
            """);
        return Centred(
            "star-glow", 200, 200, $"""{rays}<circle fill="url(#glow)" r="86"/>""",
            Round("glow", 0, 0, 86, (0, "#fff0b0", .95), (.5, "#ffe08a", .5), (1, "#ffe08a", 0))
                + Round("ray", 0, 0, 96, (0, "#fff3c4", .8), (1, "#fff3c4", 0)));
    }
}
