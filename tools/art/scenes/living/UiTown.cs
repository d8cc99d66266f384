/*
 * Draws an evening skyline as one framed picture: sky, two clouds, two rows of houses, then a haze
 * over everything. Evening supplies the frame and the gradients that Town refers to by id, so the
 * two must agree on names.
 */
using static Art.Pal;
using static Art.UiPiece;

namespace Art;

/// <summary>The town round the family's old flat.</summary>
public static class UiTown
{
    /// <summary>The town before the flat's windows, for a scene that puts the flat itself before it.</summary>
    public static UiPiece Evening() => Framed("town-evening", 2000, 1250, Town(),
        Down("evening", -625, 625, (0, "#8f8fd0", 1), (.55, "#e7a9b4", 1), (1, "#ffd9a8", 1))
        + Down("haze", -625, 625, (0, "#ffd9a8", 0), (.5, "#f3b8a8", .2), (1, "#ffd9a8", .75)) + UiNature.Defs);

    private static string Town()
    {
        string blocks = "";
        for (int i = 0; i < 15; i++)
        {
            // The first 8 houses form the far row and are drawn first, so the 7 near ones cover
            // them. The far row ends at x 1034 and the near one at 1010, both past the edge at
            // 1000.
            bool near = i >= 8;
            double x = near ? -1040 + (i - 8) * 300 : -1010 + i * 262;
            double top = near ? 70 + i * 83 % 150 : -390 + i * 137 % 230;
            double width = near ? 250 : 210;
            Col wall = near ? Plum.Mix(Coral, .35).Mix(Lilac, .3) : Lilac.Mix(Coral, .3).Mix(Milk, .25);
            blocks += $"""
                <rect fill="{wall}" x="{x}" y="{top}" width="{width}" height="1100" rx="10"/>
                  <rect fill="{wall.Mix(Milk, .25)}" x="{x - 8}" y="{top - 8}" width="{width + 16}" height="18" rx="9"/>
                """;
            for (int window = 0; window < 24; window++)
            {
                // Lights three windows in any seven in a row: in house 0, windows 0, 3 and 6 of
                // the first seven.
                bool lit = (window * 5 + i * 3) % 7 < 3;
                blocks += $"""
                    <rect fill="{(lit ? Honey.Mix(Milk, .4) : wall.Mix(Plum, .2))}"
                        x="{x + 28 + window % 3 * (width - 56 - 38) / 2}" y="{top + 40 + window / 3 * 82}" width="38" height="46"
                        rx="7"/>
                    """;
            }
        }

        return $"""
            <rect fill="url(#evening)" x="-1000" y="-625" width="2000" height="1250"/>
              {UiNature.Cloud(-560, -520, 1, .35)}{UiNature.Cloud(690, -540, 1.2, .35)}{blocks}
              <rect fill="url(#haze)" x="-1000" y="-625" width="2000" height="1250"/>
            """;
    }
}
