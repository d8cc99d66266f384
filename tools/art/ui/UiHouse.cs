/*
 * Draws the house as SVG text in layers from back to front, around a doorstep at the origin, with
 * heights as negative y. Draw puts the chimney and Wing behind the main wall, then lays the roof,
 * Gable, windows, Porch and bushes over it. Roof tiles the main house, the wing and the porch, and
 * Window serves both walls, each from the bounds it is given. The strings refer to gradients by
 * id, so a picture that uses Draw must also contain Defs.
 */
using static Art.Pal;
using static Art.SvgText;

namespace Art;

/// <summary>The family's house from its garden side. The origin is the doorstep; the house is about 900 px wide.</summary>
public static class UiHouse
{
    /// <summary>
    /// SVG measures such gradients by the box of the shape being painted, so the one "pane" fits
    /// the windows, the round gable window and the glass in the door. Window also asks for a paint
    /// called "crown", which is not among these and has to come from elsewhere in the picture.
    /// </summary>
    public static readonly string Defs = """
        <linearGradient id="wall" x1="0" y1="0" x2="0" y2="1">
          <stop stop-color="#fff8e8"/>
          <stop offset=".7" stop-color="#ffeccb"/>
          <stop offset="1" stop-color="#f3d3ac"/></linearGradient>
        <linearGradient id="wall-side" x1="0" y1="0" x2="0" y2="1">
          <stop stop-color="#fbe3bd"/>
          <stop offset="1" stop-color="#e6bfa2"/></linearGradient>
        <linearGradient id="pane" x1="0" y1="0" x2=".6" y2="1">
          <stop stop-color="#d8f3fb"/>
          <stop offset=".5" stop-color="#9ad6ee"/>
          <stop offset="1" stop-color="#6cb7dc"/></linearGradient>
        <linearGradient id="door" x1="0" y1="0" x2="0" y2="1">
          <stop stop-color="#46b9c4"/>
          <stop offset="1" stop-color="#2b93a8"/></linearGradient>
        <linearGradient id="roof-light" x1="0" y1="0" x2="1" y2=".25">
          <stop stop-color="#fff3c4" stop-opacity=".38"/>
          <stop offset=".5" stop-color="#fff3c4" stop-opacity="0"/>
          <stop offset="1" stop-color="#6a3f7a" stop-opacity=".24"/></linearGradient>
        <linearGradient id="under-roof" x1="0" y1="0" x2="0" y2="1">
          <stop stop-color="#8a4a55" stop-opacity=".42"/>
          <stop offset="1" stop-color="#8a4a55" stop-opacity="0"/></linearGradient>
        """;

    /// <summary>
    /// Each outline goes to Roof together with bounds a few pixels wider than itself. The tiles are
    /// laid out by the bounds and cut by the outline, so a changed outline needs its bounds checked
    /// too: one that outgrows them can show bare roof without tiles.
    /// </summary>
    private const string
        MainRoof = "M-262 -468H222Q238 -468 244 -456L318 -296Q324 -278 304 -278H-344Q-364 -278 -358 -296L-284 -456Q-278 -468 -262 -468Z",
        PorchRoof = "M-108 -276H84Q94 -276 98 -268L124 -218Q128 -204 114 -204H-138Q-152 -204 -148 -218L-122 -268Q-118 -276 -108 -276Z";

    /// <param name="hasGable">Left out where the picture ends below it.</param>
    public static string Draw(bool hasGable = true) => $"""
        <ellipse fill="#2c6a5c" opacity=".2" cx="20" cy="4" rx="520" ry="26"/>
        {Chimney(-190, -470)}
        {Wing()}
        <rect fill="url(#wall)" x="-300" y="-300" width="580" height="304" rx="6"/>
          <rect fill="url(#under-roof)" x="-300" y="-292" width="580" height="46"/>
        {Boards(-300, 280, -250, -30)}
        <rect fill="{Stone.Mix(Cream, .4)}" x="-306" y="-26" width="592" height="32" rx="8"/>
          <rect fill="#ffffff" opacity=".5" x="-300" y="-24" width="560" height="5" rx="2.5"/>
        {Roof("main", MainRoof, -366, 326, -470, -276)}
        {(hasGable ? Gable() : "")}
        {Window(-254, -212, 96, 120, Honey)}{Window(144, -212, 96, 120, Coral)}
        {Porch()}
        {UiNature.Bush(-262, 6, .72, Berry)}{UiNature.Bush(190, 8, .62, Honey)}{UiNature.Bush(420, 6, .66, Coral)}
        """;

    /// <summary>
    /// The id becomes part of the clip path's name, so main, wing and porch need different ones.
    /// With a shared id, a roof could be cut to the outline of another.
    /// </summary>
    private static string Roof(string id, string shape, double left, double right, double top, double bottom)
    {
        // Rows are 27 apart, but a tile reaches from 8 above its y to 28 below it: 23 of straight
        // side and 13 of rounded end. Neighbouring rows therefore overlap by 9, which leaves no
        // gaps between the round ends.
        const double wide = 32, high = 27;
        string tiles = "";
        // Decides the half-tile shift, the colour and the highlights of a row. The main roof gets
        // eight rows, from y = -299 up to -488.
        int row = 0;
        // Lowest row first: every row lies over the one below it.
        for (double y = bottom - high + 4; y > top - high; y -= high, row++)
        {
            double start = left - (row % 2 == 0 ? 0 : wide / 2);
            // One extra tile makes up for the fraction cut off by the cast, the other for the half
            // tile that odd rows start further left. The main roof is 692 wide, so 21 + 2 tiles
            // cover 736, enough even after a shift of 16.
            int count = (int)((right - left) / wide) + 2;
            string Tile(int i) => $"M{start + i * wide} {y - 8}h{wide}v{high - 4}a{wide / 2} 13 0 0 1 {-wide} 0Z";

            string line = Each(count, Tile);
            Col colour = Coral.Mix(row % 2 == 0 ? Apricot : Berry, row % 2 == 0 ? .22 : .08);
            // The whole row is a single path, painted first in a dark tone 4 lower and then in its
            // colour. The strip left showing is the shadow on the row beneath.
            tiles += $"""
                <path fill="{Coral.Mix(Plum, .42)}" transform="translate(0 4)" d="{line}"/>
                  <path fill="{colour}" d="{line}"/>
                """;
            // Picks two neighbouring tiles out of eleven and moves the pair from row to row: row 0
            // lightens tiles 0, 10, 11, 21 and 22, row 1 lightens 3, 4, 14 and 15 and so on. The
            // pattern is fixed, so the picture comes out the same each time.
            string some = Each(Enumerable.Range(0, count).Where(i => (i * 7 + row * 5) % 11 is 0 or 4), Tile);
            tiles += $"""<path fill="{Honey}" opacity=".22" d="{some}"/>""";
        }

        // The dark copy 9 lower stays outside the clipped group, because it has to show below the
        // outline as the roof's thick edge. Tiles that stick out at the sides, ridge and eaves are
        // cut off inside the group.
        return $"""
            <clipPath id="roof-{id}"><path d="{shape}"/></clipPath>
              <path fill="{Coral.Mix(Plum, .5)}" transform="translate(0 9)" d="{shape}"/>
            <g clip-path="url(#roof-{id})">
              <path fill="{Coral.Mix(Plum, .3)}" d="{shape}"/>
              {tiles}
              <path fill="url(#roof-light)" d="{shape}"/></g>
            """;
    }

    private static string Boards(double left, double right, double top, double bottom)
    {
        string lines = "";
        // The lower bound is left out: from -250 to -30 there are eight lines, the last at -40. If
        // top is not above bottom, the path stays empty.
        for (double y = top; y < bottom; y += 30)
            lines += $"M{left} {y}H{right}";
        return $"""<path stroke="{Apricot.Mix(Plum, .2)}" stroke-opacity=".16" stroke-width="2.5" d="{lines}"/>""";
    }

    /// <summary>
    /// The left end, from x = 240, lies under the main wall, which reaches to 280; that is why Draw
    /// writes the wing before that wall. The window with its shutters spans 298 to 458 and so fits
    /// the part that remains in view, up to 470.
    /// </summary>
    private static string Wing() => $"""
        <rect fill="url(#wall-side)" x="240" y="-210" width="230" height="214" rx="6"/>
          <rect fill="url(#under-roof)" x="240" y="-206" width="230" height="40"/>
          {Boards(250, 470, -170, -30)}
        <rect fill="{Stone.Mix(Sand, .4)}" x="240" y="-26" width="236" height="32" rx="8"/>
        {Roof("wing", "M230 -330H420Q434 -330 440 -318L506 -214Q514 -196 494 -196H230Z", 226, 520, -334, -194)}
        {Window(336, -156, 84, 96, Lilac)}
        """;

    /// <summary>
    /// Has to follow the main roof, since its wall covers the tiles behind it. That wall ends at
    /// -290, a little above the roof's lower edge at -278, so the eaves still run on in front. The
    /// thick strokes come after the wall and hide its slanting edges. Wall, round window and door
    /// share the middle x = -12.
    /// </summary>
    private static string Gable() => $"""
        <path fill="{Coral.Mix(Plum, .5)}" d="M-20 -574Q-12 -582 -4 -574L122 -392Q130 -376 114 -370L-12 -520L-138 -370
              Q-154 -376 -146 -392Z" transform="translate(0 9)"/>
        <path fill="url(#wall)" d="M-12 -556L104 -388V-290H-128V-388Z"/>
          <path fill="url(#under-roof)" d="M-12 -540L104 -372V-340L-12 -506L-128 -340V-372Z"/>
        <path fill="none" stroke="{Coral.Mix(Plum, .3)}" stroke-width="32" stroke-linecap="round" stroke-linejoin="round"
            d="M-136 -378L-12 -552L112 -378"/>
          <path fill="none" stroke="{Coral}" stroke-width="25" stroke-linecap="round" stroke-linejoin="round"
            d="M-136 -381L-12 -556L112 -381"/>
        <path fill="none" stroke="#ffc29b" stroke-opacity=".8" stroke-width="5" stroke-linecap="round" d="M-136 -389L-14 -562"/>
        <circle fill="{Wood.Mix(Plum, .3)}" cx="-12" cy="-408" r="48"/>
          <circle fill="{Milk}" cx="-12" cy="-411" r="48"/>
          <circle fill="{Lagoon.Mix(Plum, .3)}" cx="-12" cy="-411" r="38"/>
          <circle fill="url(#pane)" cx="-12" cy="-409" r="36"/>
        <path stroke="{Milk}" stroke-width="7" d="M-12 -448V-374M-50 -411H26"/>
          <path fill="#ffffff" opacity=".5" d="M-38 -424Q-34 -438 -18 -442V-417H-39Z"/>
        <g transform="translate(-12 -580)">
          <path fill="{Leaf.Mix(Pine, .6)}" d="M-9 14C-34 -34 14 -86 84 -62C58 -52 62 -2 12 14Z" transform="translate(0 5)"/>
          <path fill="{Leaf}" d="M-9 14C-34 -34 14 -86 84 -62C58 -52 62 -2 12 14Z"/>
          <path fill="{Leaf.Mix(Honey, .35)}" d="M-9 14C-34 -34 14 -86 84 -62Q22 -56 -9 14Z"/>
          <path fill="none" stroke="{Leaf.Mix(Pine, .5)}" stroke-width="4" stroke-linecap="round" d="M2 6Q16 -36 62 -55"/></g>
        """;

    /// <summary>
    /// The bricks reach 50 below the given y. At -470 the foot ends at -420, under the main roof
    /// whose ridge is at -468, so the roof must be drawn later to hide it.
    /// </summary>
    private static string Chimney(double x, double y) => $"""
        <g transform="translate({x} {y})">
          <rect fill="{Apricot.Mix(Plum, .25)}" x="-30" y="-60" width="60" height="110"/>
          <rect fill="{Apricot.Mix(Cream, .25)}" x="-30" y="-60" width="36" height="110"/>
        <path stroke="{Apricot.Mix(Plum, .4)}" stroke-opacity=".4" stroke-width="3"
            d="M-30 -36H30M-30 -14H30M-10 -60V-36M12 -36V-14M-14 -14V10"/>
          <rect fill="{Coral.Mix(Plum, .35)}" x="-38" y="-70" width="76" height="20" rx="6"/>
          <rect fill="{Coral}" x="-38" y="-75" width="76" height="19" rx="6"/>
        <g fill="#ffffff">
            <path opacity=".85" d="M8 -92Q-22 -112 -6 -126Q4 -132 10 -122Q18 -132 28 -124Q40 -110 8 -92Z"/>
            <path opacity=".6" transform="translate(26 -62) scale(1.35)"
              d="M8 -92Q-22 -112 -6 -126Q4 -132 10 -122Q18 -132 28 -124Q40 -110 8 -92Z"/></g></g>
        """;

    /// <summary>
    /// x, y, w and h describe the pane alone. The shutters add 38 on both sides, so the left front
    /// window, at -254 and 96 wide, takes up -292 to -120 and ends just where the porch post
    /// begins. Moving or widening a window means checking this full span.
    /// </summary>
    private static string Window(double x, double y, double w, double h, Col curtain)
    {
        double mid = x + w / 2, cross = y + h * .42;
        // Six blossoms spread evenly from x - 4 to x + w + 4, with odd ones 8 higher. For a pane
        // 96 wide the step is 20.8.
        string box = Each(6, i =>
            UiNature.Blossom(x - 4 + i * (w + 8) / 5, y + h + (i % 2 == 0 ? 1 : -7), .95, i % 2 == 0 ? Berry : Honey));
        // The leaves reach 19 below the pane and the planter begins at 10, so the planter is drawn
        // last and covers their lower halves.
        string leaves = Each(7, i => $"""<circle fill="url(#crown)" cx="{x - 6 + i * (w + 12) / 6}" cy="{y + h + 6}" r="13"/>""");
        // Each shutter is 30 wide and touches the frame, which sticks out 8 from the pane. The
        // slats sit at fixed steps of 14, the fifth 70 below the top, so a much lower window would
        // need fewer.
        string shutters = Each(new[] { x - 38, x + w + 8 }, s => $"""
            <rect fill="{Lagoon.Mix(Plum, .3)}" x="{s}" y="{y}" width="30" height="{h}" rx="6"/>
              <rect fill="{Lagoon.Mix(Mint, .45)}" x="{s}" y="{y - 3}" width="30" height="{h}" rx="6"/>
              <path stroke="{Lagoon.Mix(Plum, .1)}" stroke-opacity=".6" stroke-width="4" stroke-linecap="round"
                d="M{s + 8} {y + 14}h14m-14 14h14m-14 14h14m-14 14h14m-14 14h14"/>
            """);
        // Layers run from the glass outwards: shine, curtains, then the milk cross over both. Each
        // curtain takes 42 % of the width at the top and tapers to the side at 78 % of the height,
        // which leaves 16 % open in the middle.
        return $"""
            {shutters}
              <rect fill="{Wood.Mix(Plum, .3)}" opacity=".6" x="{x - 8}" y="{y - 2}" width="{w + 16}" height="{h + 12}" rx="10"/>
              <rect fill="{Milk}" x="{x - 8}" y="{y - 8}" width="{w + 16}" height="{h + 14}" rx="10"/>
            <rect fill="url(#pane)" x="{x}" y="{y}" width="{w}" height="{h}" rx="4"/>
              <path fill="#ffffff" opacity=".35" d="M{x + w * .3} {y + h}L{x + w * .62} {y}H{x + w * .8}L{x + w * .48} {y + h}Z"/>
            <path fill="{curtain}" d="M{x} {y}H{x + w * .42}Q{x + w * .34} {y + h * .5} {x} {y + h * .78}Z"/>
              <path fill="{curtain.Mix(Plum, .16)}" d="M{x + w} {y}H{x + w * .58}
                  Q{x + w * .66} {y + h * .5} {x + w} {y + h * .78}Z"/>
            <path stroke="{Milk}" stroke-width="7" d="M{mid} {y}V{y + h}M{x} {cross}H{x + w}"/>
            {leaves}{box}
              <rect fill="{Wood.Mix(Plum, .35)}" x="{x - 16}" y="{y + h + 13}" width="{w + 32}" height="23" rx="7"/>
              <rect fill="{Wood}" x="{x - 16}" y="{y + h + 10}" width="{w + 32}" height="21" rx="7"/>
              <rect fill="#ffffff" opacity=".3" x="{x - 10}" y="{y + h + 12}" width="{w + 20}" height="4" rx="2"/>
            """;
    }

    /// <summary>
    /// The order hides the joints: the roof covers the tops of the posts by 10, and the step, from
    /// y = -4, covers the foot of the door and its frame, which end at 2 and 4. The lamp comes last
    /// because it hangs from under the roof at -196.
    /// </summary>
    private static string Porch() => $"""
        <rect fill="{Plum}" opacity=".14" x="-92" y="-214" width="160" height="214"/>
        <rect fill="{Wood.Mix(Plum, .35)}" opacity=".6" x="-66" y="-188" width="108" height="192" rx="14"/>
          <rect fill="{Milk}" x="-66" y="-194" width="108" height="198" rx="14"/>
          <rect fill="url(#door)" x="-56" y="-184" width="88" height="186" rx="9"/>
        <ellipse fill="{Lagoon.Mix(Plum, .35)}" cx="-12" cy="-134" rx="25" ry="33"/>
          <ellipse fill="url(#pane)" cx="-12" cy="-132" rx="22" ry="30"/>
          <path fill="#ffffff" opacity=".55" d="M-26 -126Q-28 -150 -10 -158L-4 -157Q-20 -144 -20 -118Z"/>
        <g fill="{Lagoon.Mix(Plum, .25)}">
            <rect x="-44" y="-82" width="28" height="62" rx="6"/>
            <rect x="-8" y="-82" width="28" height="62" rx="6"/></g>
          <g fill="{Lagoon.Mix(Mint, .3)}">
            <rect x="-44" y="-79" width="28" height="60" rx="6"/>
            <rect x="-8" y="-79" width="28" height="60" rx="6"/></g>
        <circle fill="#b8792f" cx="20" cy="-90" r="7"/><circle fill="{Honey}" cx="19" cy="-92" r="6.5"/>
        <g>
          <rect fill="{Milk.Mix(Plum, .12)}" x="-120" y="-214" width="19" height="218" rx="5"/>
          <rect fill="{Milk}" x="-120" y="-214" width="12" height="218" rx="5"/>
          <rect fill="{Milk.Mix(Plum, .16)}" x="78" y="-214" width="19" height="218" rx="5"/>
          <rect fill="{Milk}" x="78" y="-214" width="12" height="218" rx="5"/></g>
        {Roof("porch", PorchRoof, -154, 130, -280, -202)}
        <rect fill="{Stone.Mix(Plum, .2)}" x="-140" y="2" width="256" height="24" rx="9"/>
          <rect fill="{Stone.Mix(Milk, .55)}" x="-140" y="-4" width="256" height="22" rx="9"/>
          <rect fill="{Coral.Mix(Plum, .2)}" x="-58" y="-6" width="92" height="11" rx="5"/>
          <rect fill="{Honey}" x="-50" y="-4" width="76" height="3" rx="1.5"/>
        <path fill="none" stroke="{Plum}" stroke-width="2.5" d="M56 -196V-176"/>
          <path fill="{Honey}" d="M46 -176H66L70 -154H42Z"/>
          <circle fill="#fff3c4" cx="56" cy="-152" r="7"/>
        """;
}
