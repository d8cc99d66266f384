/*
 * Builds the shower cabin once as a complete piece and then again in layers, for a room where the
 * door moves. ShowerCabin is the iterator that All spreads into its list. Its helpers add shapes
 * to the piece they are given and return that same piece, so they can be nested or chained. The
 * order runs from back to front: floor and tiled walls, shower head, then the panes. Enamel, Steel
 * and Broken come from the other half of the class.
 */
using static Art.Pal;

namespace Art;

/// <summary>The shower cabin. Its panes are low enough to see everybody's face over them, and no post stands in the near corner.</summary>
public static partial class Bathroom
{
    /// <summary>
    /// The panes run from Floor up to Floor + Pane = 2.19. Their top rails start at .16 + Pane =
    /// 2.11 and are .1 thick, so they lap over that edge by .08. The .16 does not follow Floor;
    /// move both together.
    /// </summary>
    private const double ShowerHeight = 3.66, Pane = 1.95, Floor = .24;

    private static IEnumerable<Piece> ShowerCabin()
    {
        var p = new Piece("shower-cabin", 2, 2);
        yield return ShowerPanes(ShowerBooth(p));

        // In the room the panes are parts of their own, since the door opens.
        yield return ShowerBooth(p.Part("inside"));
        // Panes alone never pass through ShowerBooth, so the booth's Stand is repeated here and
        // for the open door. Keep the three calls alike.
        yield return ShowerPanes(p.Part("front").Stand(0, 0, 2, 2, ShowerHeight));

        var open = p.Part("front-open").Stand(0, 0, 2, 2, ShowerHeight);
        yield return open.OnLeft(1.94, SidePane).OnRight(1.94, SlidAside);
        yield return RunningShower(p.Part("water"));
        yield return Broken(p.Part("broken"), 1.95, 1.7);
    }

    private static Piece ShowerBooth(Piece p)
    {
        p.Shadow(0, 0, 2, 2)
            .Box(0, 0, 0, 2, 2, .26, Enamel, .14, .06)
            .Stand(0, 0, 2, 2, ShowerHeight);
        p.OnTop(.26, Drain);
        p.OnRight(.06, ShowerTiles);
        p.OnLeft(.06, ShowerTiles);
        return ShowerHead(p);
    }

    private static void Drain(Face f)
    {
        f.Rect(.14, .14, 1.72, 1.72, Sky.Mix(Milk, .4), .12);
        f.Disc(1, 1, .13, Stone);
        f.Disc(1, 1, .07, Slate);
    }

    private static void ShowerTiles(Face f)
    {
        f.Rect(.06, .26, 1.88, 3.38, Lagoon.Mix(Milk, .45));
        // Four columns .47 apart and seven rows .48 apart leave narrow joints where the backing
        // shows. The remainder picks one of four shades from .5 to .8: column 1, row 2 gives 13 %
        // 4 = 1, so .6. A step sideways or upward changes the remainder, so tiles that share an
        // edge differ.
        for (int i = 0; i < 4; i++)
            for (int j = 0; j < 7; j++)
                f.Rect(.08 + i * .47, .28 + j * .48, .44, .45, Sky.Mix(Milk, .5 + (i * 3 + j * 5) % 4 * .1), .04);
        f.Rect(.04, 3.58, 1.92, .1, Lagoon, .04);
    }

    private static Piece ShowerHead(Piece p)
    {
        p.Bar((1, .1, 1.2), (1, .1, 3.2), .03, Steel);
        p.Bar((1, .1, 3.2), (1, .75, 3.3), .03, Steel);
        p.Turned(1, .8, Steel, false, (3.1, .24), (3.2, .2), (3.3, .05));
        return p.OnLeft(.12, f =>
        {
            f.Disc(1, 1.5, .12, Coral);
            f.Disc(1, 1.5, .06, Milk);
        });
    }

    private static Piece ShowerPanes(Piece on) => on.OnLeft(1.94, SidePane).OnRight(1.94, ShowerDoor);

    private static void ShowerDoor(Face f)
    {
        f.Rect(.06, Floor, 1.88, Pane, Sky.Mix(Milk, .4), .04, .4);
        f.Path("M-30 40L-92 210H-122L-62 40Z", Milk, "opacity=\".45\"");
        f.Rect(.04, Floor, .07, Pane, Lagoon, .03);
        f.Rect(1.9, Floor, .05, Pane - .05, Milk, .02, .5);
        f.Rect(.04, .16 + Pane, 1.92, .1, Lagoon, .04);
        f.Handle(1.62, 1.0, .08, .6, Milk);
    }

    private static void SlidAside(Face f)
    {
        f.Rect(.06, Floor, .5, Pane, Sky.Mix(Milk, .4), .04, .55);
        f.Rect(.04, Floor, .07, Pane, Lagoon, .03);
        f.Rect(.52, Floor, .07, Pane, Lagoon, .03);
        f.Rect(.04, .16 + Pane, .55, .1, Lagoon, .04);
    }

    private static void SidePane(Face f)
    {
        f.Rect(.06, Floor, 1.88, Pane, Sky.Mix(Milk, .3), .04, .4);
        f.Rect(.04, .16 + Pane, 1.92, .1, Lagoon, .04);
        f.Rect(.04, Floor, .07, Pane, Lagoon, .03);
    }

    /// <summary>
    /// Stands at 1, .8 like the shower head, so the streaks fall from it. The highest starts at
    /// -158, just within the closing 164.
    /// </summary>
    private static Piece RunningShower(Piece p) => p.Sketch(1, .8, .3, $"""
        <g stroke="{Sky.Mix(Lagoon, .2)}" stroke-width="4.5" stroke-linecap="round" opacity=".85">
          <path d="M-12-158L-17-134M-4-150L-6-122M5-158L7-132M13-150L19-124
              M-20-116L-25-92M-8-106L-11-78M9-114L12-88M22-108L27-84
              M-27-74L-31-54M-13-62L-16-38M1-84L1-58M14-70L17-44M29-66L33-46"/></g>
        <g stroke="{Milk}" stroke-width="1.6" stroke-linecap="round">
          <path d="M-13-154L-16-140M4-154L6-138M-9-102L-11-86M9-110L11-96M0-80V-66"/></g>
        <g fill="{Sky.Mix(Milk, .6)}">
            <circle cx="-24" cy="-7" r="8"/>
            <circle cx="8" cy="-3" r="9"/>
            <circle cx="25" cy="-8" r="7"/></g>
          <g fill="{Milk}">
            <circle cx="-11" cy="-4" r="10"/>
            <circle cx="-26" cy="-10" r="5"/>
            <circle cx="17" cy="-5" r="7"/></g>
        """, 34, 164);
}
