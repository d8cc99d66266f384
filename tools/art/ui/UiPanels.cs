using static Art.Pal;
using static Art.SvgText;
using static Art.UiPiece;

namespace Art;

/// <summary>What buttons and pictures lie on: panels, tiles, plates, bars, clouds.</summary>
public static class UiPanels
{
    private static readonly Col Paper = Sand.Mix(Milk, .45);

    public static IEnumerable<UiPiece> All()
    {
        foreach ((string name, Col colour) in UiButtons.Colours)
        {
            yield return Panel($"panel-{name}", colour);
            yield return Fill($"bar-fill-{name}", colour);
            yield return Badge($"badge-{name}", colour);
        }

        yield return PanelFrame("panel-frame-lagoon", Lagoon);
        yield return PanelFrame("panel-frame-apricot", Apricot);
        yield return Tile("tile", Sand.Mix(Milk, .12), Paper);
        yield return Tile("tile-chosen", Honey, Honey.Mix(Milk, .42));
        yield return Tile("tile-set", Stone.Mix(Milk, .75), Milk); // the game gives it the colour of its set
        yield return TileFrame("tile-frame", Sand.Mix(Milk, .12));
        yield return TileFrame("tile-frame-chosen", Honey);
        yield return Tile("tile-locked", Stone, Stone.Mix(Milk, .5));
        yield return Tile("tile-done", Leaf, Leaf.Mix(Milk, .5));
        yield return Tile("tile-wanted", Lilac, Lilac.Mix(Milk, .5));
        yield return Message();
        yield return Plate("plate", Sand.Mix(Honey, .3).Mix(Milk, .55));
        yield return Plate("plate-coins", Honey.Mix(Milk, .68));
        yield return PlateFrame();
        yield return CoinCounter();
        yield return BarFrame("bar", 38);
        yield return BarFrame("bar-loading", 54);
        yield return LoadingFill();
        yield return Cloud("cloud", 1);
        yield return Cloud("cloud-left", -1);
        yield return Speech();
        yield return Ribbon("ribbon", Coral);
        yield return Ribbon("ribbon-honey", Honey);
    }

    private static UiPiece Panel(string name, Col c)
    {
        Col deep = c.Mix(Dusk(c), .34);
        string defs = FrameColours(c);
        string body = $"""
            <rect fill="{Ink}" opacity=".1" x="-69" y="-60" width="138" height="136" rx="39"/>
            <rect fill="{Ink}" opacity=".1" x="-67" y="-61" width="134" height="135" rx="37"/>
            <rect fill="{deep}" x="-66" y="-62" width="132" height="133" rx="36"/>
            <rect fill="url(#frame)" x="-66" y="-66" width="132" height="131" rx="36"/>
            <path fill="none" stroke="{Milk}" stroke-opacity=".5" stroke-width="2.4" stroke-linecap="round"
                d="M-62 -34Q-62 -62 -34 -62H34"/>
            <rect fill="{deep}" opacity=".28" x="-57.5" y="-58" width="115" height="113" rx="28"/>
            <rect fill="{Milk}" x="-56.5" y="-55.5" width="113" height="111" rx="27"/>
            """;
        return Of(name, -70, -70, 140, 148, body, defs) with { Slice = [48, 48, 48, 54] };
    }

    /// <summary>The edge of a panel once more: a list that is pushed along passes beneath its round corners.</summary>
    private static UiPiece PanelFrame(string name, Col c)
    {
        string inside = Rounded(-56.5, -55.5, 113, 111, 27);
        string body = $"""
            <path fill="url(#frame)" fill-rule="evenodd" d="{Rounded(-66, -66, 132, 131, 36)}{inside}"/>
            <path fill="none" stroke="{Milk}" stroke-opacity=".5" stroke-width="2.4" stroke-linecap="round" d="M-62 -34Q-62 -62 -34 -62H34"/>
            <path fill="none" stroke="{c.Mix(Dusk(c), .34)}" stroke-opacity=".28" stroke-width="2" d="{inside}"/>
            """;
        return Of(name, -70, -70, 140, 148, body, FrameColours(c)) with { Slice = [48, 48, 48, 54] };
    }

    private static string FrameColours(Col c) => Down("frame", -66, 64, (0, c.Mix(Milk, .12), 1), (.5, c, 1), (1, c.Mix(Dusk(c), .06), 1));

    private static UiPiece Message()
    {
        string body = $"""
            <rect fill="{Ink}" opacity=".1" x="-89" y="-78" width="178" height="176" rx="45"/>
            <rect fill="{Ink}" opacity=".1" x="-87" y="-79" width="174" height="175" rx="43"/>
            <rect fill="{Honey.Mix(Plum, .34)}" x="-86" y="-80" width="172" height="172" rx="42"/>
            <rect fill="url(#frame)" x="-86" y="-86" width="172" height="171" rx="42"/>
            <path fill="none" stroke="{Milk}" stroke-opacity=".6" stroke-width="2.6" stroke-linecap="round"
                d="M-81.5 -46Q-81.5 -81.5 -46 -81.500H46"/>
            <rect fill="{Apricot.Mix(Plum, .2)}" opacity=".35" x="-75" y="-76" width="150" height="150" rx="32"/>
            <rect fill="url(#paper)" x="-74" y="-73" width="148" height="147" rx="31"/>
            """;
        string defs = Down("frame", -86, 85, (0, Honey.Mix(Milk, .2), 1), (.5, Honey, 1), (1, Honey.Mix(Apricot, .35), 1))
            + Down("paper", -73, 74, (0, Milk, 1), (.6, Milk, 1), (1, Cream, 1));
        return Of("message-box", -90, -90, 180, 190, body, defs) with { Slice = [56, 56, 56, 62] };
    }

    /// <summary>The edge of a tile without its face: what lies behind it fills the tile up to its round corners.</summary>
    private static UiPiece TileFrame(string name, Col edge)
    {
        string face = Rounded(-41.5, -41.5, 83, 80, 17);
        string body = $"""
            <path fill="{edge.Mix(Plum, .24)}" fill-rule="evenodd" d="{Rounded(-48, -43, 96, 93, 23)}{face}"/>
            <path fill="{edge}" fill-rule="evenodd" d="{Rounded(-48, -48, 96, 93, 23)}{face}"/>
            <path fill="none" stroke="{edge.Mix(Plum, .3)}" stroke-opacity=".45" stroke-width="2" d="{face}"/>
            """;
        return Of(name, -50, -50, 100, 102, body) with { Slice = [30, 30, 30, 34] };
    }

    private static string Rounded(double x, double y, double wide, double high, double r)
    {
        double along = wide - 2 * r, up = high - 2 * r;
        return $"M{x + r} {y}h{along}{Turn(r, r)}v{up}{Turn(-r, r)}h{-along}{Turn(-r, -r)}v{-up}{Turn(r, -r)}Z";
    }

    private static string Turn(double x, double y) => $"a{Math.Abs(x)} {Math.Abs(x)} 0 0 1 {x} {y}";

    private static UiPiece Tile(string name, Col edge, Col face)
    {
        string body = $"""
            <rect fill="{edge.Mix(Plum, .24)}" x="-48" y="-43" width="96" height="93" rx="23"/>
            <rect fill="{edge}" x="-48" y="-48" width="96" height="93" rx="23"/>
            <rect fill="{edge.Mix(Plum, .2)}" opacity=".4" x="-41.5" y="-41.5" width="83" height="80" rx="17"/>
            <rect fill="url(#face)" x="-41.5" y="-39.5" width="83" height="78" rx="16.5"/>
            """;
        string light = Down("face", -40, 39, (0, face, 1), (1, face.Mix(edge, .25), 1));
        return Of(name, -50, -50, 100, 102, body, light) with { Slice = [30, 30, 30, 34] };
    }

    private static UiPiece Plate(string name, Col c)
    {
        string body = $"""
            <rect fill="{Ink}" opacity=".16" x="-49" y="-21" width="98" height="50" rx="25"/>
            <rect fill="{Milk}" x="-49" y="-26" width="98" height="50" rx="25"/>
            <rect fill="{c.Mix(Plum, .12)}" x="-43" y="-20" width="86" height="38" rx="19"/>
            <rect fill="{c}" x="-43" y="-18.5" width="86" height="36.5" rx="18.2"/>
            """;
        return Of(name, -50, -28, 100, 58, body) with { Slice = [27, 27, 27, 30] };
    }

    /// <summary>Its edge once more, for a row that is pushed along.</summary>
    private static UiPiece PlateFrame() =>
        Of("plate-frame", -50, -28, 100, 58, $"""<path fill="{Milk}" fill-rule="evenodd" d="{Rounded(-49, -26, 98, 50, 25)}{Rounded(-43, -20, 86, 38, 19)}"/>""") with { Slice = [27, 27, 27, 30] };

    // The whole counter in one picture; the number begins 66 px from its left edge.
    private static UiPiece CoinCounter()
    {
        Col c = Honey.Mix(Milk, .68);
        string body = $"""
            <rect fill="{Ink}" opacity=".16" x="-88" y="-20" width="176" height="52" rx="26"/>
            <rect fill="{Milk}" x="-88" y="-26" width="176" height="52" rx="26"/>
            <rect fill="{c.Mix(Plum, .12)}" x="-82" y="-20" width="164" height="40" rx="20"/>
            <rect fill="{c}" x="-82" y="-18.5" width="164" height="38.5" rx="19.2"/>
            <g transform="translate(-61 0) scale(1.28)">{UiThings.CoinFace()}</g>
            """;
        return Of("coin-counter", -92, -32, 184, 66, body, UiThings.CoinDefs) with { Slice = [64, 32, 32, 33] };
    }

    private static UiPiece BarFrame(string name, double height)
    {
        double r = height / 2, inner = height - 14;
        string body = $"""
            <rect fill="{Ink}" opacity=".16" x="-58" y="{-r + 5}" width="116" height="{height}" rx="{r}"/>
            <rect fill="{Milk}" x="-58" y="{-r}" width="116" height="{height}" rx="{r}"/>
            <rect fill="{Sand.Mix(Plum, .22)}" x="-51" y="{-r + 7}" width="102" height="{inner}" rx="{inner / 2}"/>
            <rect fill="{Sand.Mix(Plum, .1)}" x="-51" y="{-r + 9.5}" width="102" height="{inner - 2.5}" rx="{inner / 2 - 1.2}"/>
            """;
        int side = (int)r + 3;
        return Of(name, -60, -r - 1, 120, height + 7, body) with { Slice = [side, (int)r, side, (int)r + 6] };
    }

    private static UiPiece Fill(string name, Col c) => Of(name, -24, -12, 48, 24, $"""
        <rect fill="{c.Mix(Dusk(c), .22)}" x="-24" y="-12" width="48" height="24" rx="12"/>
        <rect fill="{c}" x="-24" y="-12" width="48" height="21.5" rx="10.7"/>
        <rect fill="{Milk}" opacity=".5" x="-15" y="-8.5" width="30" height="5.5" rx="2.7"/>
        """).Seamless() with { Slice = [17, 11, 17, 12] };

    // Slanted bands, wide enough to be cropped by the bar's progress instead of being stretched.
    private static UiPiece LoadingFill()
    {
        string bands = Each(Enumerable.Range(-1, 18), i => $"""
            <path fill="{Milk}" opacity=".28" d="M{-300 + i * 36} 20L{-276 + i * 36} -20H{-258 + i * 36}
                  L{-282 + i * 36} 20Z"/>
            """);
        string body = $"""
            <g clip-path="url(#shape)"><rect fill="url(#face)" x="-300" y="-20" width="600" height="40"/>{bands}
            <rect fill="{Milk}" opacity=".45" x="-288" y="-14" width="576" height="8" rx="4"/></g>
            """;
        return Of(
            "bar-loading-fill", -300, -20, 600, 40, body,
            """<clipPath id="shape"><rect x="-300" y="-20" width="600" height="40" rx="20"/></clipPath>"""
                + Down("face", -20, 20, (0, Honey.Mix(Milk, .2), 1), (1, Apricot, 1)))
            .Seamless();
    }

    private static UiPiece Badge(string name, Col c) => Of(name, -17, -17, 34, 37, $"""
        <circle fill="{c.Mix(Dusk(c), .38)}" cy="2.5" r="15"/>
          <circle fill="{Milk}" r="15"/>
          <circle fill="{c}" r="12"/>
        """);

    private const string CloudShape =
        "M-44 -27C-70 -26 -73 -59 -50 -64C-51 -90 -20 -101 -5 -88C11 -106 46 -94 45 -71C70 -67 70 -28 43 -27Q22 -18 0 -25Q-22 -18 -44 -27Z";

    private static UiPiece Cloud(string name, int side)
    {
        string body = $"""
            <g transform="scale({side} 1)">
            <g fill="{Ink}" opacity=".15" transform="translate(0 4.5)">
              <path d="{CloudShape}"/>
              <circle cx="-14" cy="-11" r="7.5"/>
              <circle cx="-22" cy="2" r="4.5"/></g>
            <path fill="url(#face)" d="{CloudShape}"/>
            <path fill="{Sky}" opacity=".22" d="M-64 -47Q-36 -32 0 -34T63 -49C64 -36 56 -27 43 -27Q22 -18 0 -25Q-22 -18 -44 -27
                  C-56 -27 -63 -36 -64 -47Z"/>
            <circle fill="{Milk}" cx="-14" cy="-11" r="7.5"/>
              <circle fill="{Sky}" opacity=".2" cx="-12.5" cy="-9" r="5"/>
            <circle fill="{Milk}" cx="-22" cy="2" r="4.5"/></g>
            """;
        return Of(name, -72, -106, 144, 118, body, Down("face", -96, -24, (0, "#ffffff", 1), (1, Milk, 1)));
    }

    private static UiPiece Speech() => Of("speech", -70, -70, 140, 164, $"""
        <g fill="{Ink}" opacity=".15" transform="translate(0 5)">
          <rect x="-64" y="-64" width="128" height="124" rx="36"/>
          <path d="M-30 50H4Q-8 72 -34 80Q-24 68 -30 50Z"/></g>
        <rect fill="{Milk}" x="-64" y="-64" width="128" height="124" rx="36"/>
          <path fill="{Milk}" d="M-30 50H4Q-8 72 -34 80Q-24 68 -30 50Z"/>
        """) with { Slice = [78, 44, 44, 50] };

    private static UiPiece Ribbon(string name, Col c)
    {
        Col deep = c.Mix(Dusk(c), .3);
        string body = $"""
            <path fill="{Ink}" opacity=".14" d="M-116 -8H116L104 15L116 40H-116L-104 15Z"/>
            <path fill="{deep}" d="M-118 -14H-70V34H-118L-106 10ZM118 -14H70V34H118L106 10Z"/>
            <path fill="{deep.Mix(Plum, .3)}" d="M-90 26H-74V36ZM90 26H74V36Z"/>
            <rect fill="url(#face)" x="-90" y="-26" width="180" height="52" rx="9"/>
            <rect fill="{Milk}" opacity=".4" x="-84" y="-22" width="168" height="5" rx="2.5"/>
            """;
        string light = Down("face", -26, 26, (0, c.Mix(Milk, .12), 1), (1, c, 1));
        return Of(name, -120, -30, 240, 72, body, light) with { Slice = [56, 30, 56, 36] };
    }
}
