/*
 * Draws the controls that are shown in several states or put together from parts: padlocks,
 * switches with their knobs, timer rings and ropes. The methods are lazy iterators that All() in
 * this class runs through. Parts meant to lie on one another share a frame size and an origin, so
 * they fit without being shifted, and a change to one has to be carried over to its partners.
 * Shackle and Rope return bare SVG text that other drawings put inside their own body.
 */
using static Art.Pal;
using static Art.SvgText;
using static Art.UiPiece;

namespace Art;

/// <summary>What one switches, pulls and waits for.</summary>
public static partial class UiThings
{
    private static IEnumerable<UiPiece> Padlocks()
    {
        string defs = Down("body", -8, 46, (0, "#ffd57a", 1), (.5, Honey, 1), (1, "#ee9a45", 1))
            + """
                <linearGradient id="steel">
                  <stop stop-color="#e4e6f0"/>
                  <stop offset=".5" stop-color="#b9bccb"/>
                  <stop offset="1" stop-color="#8f95b3"/></linearGradient>
                """;
        // Written after the shackle wherever both appear, because the body's upper edge at -10 has
        // to hide the shackle's feet, which end at 2.
        string body = $"""
            <rect fill="#c9793f" x="-37" y="-6" width="74" height="56" rx="17"/>
              <rect fill="url(#body)" x="-37" y="-10" width="74" height="56" rx="17"/>
            <rect fill="{Milk}" opacity=".5" x="-29" y="-6" width="58" height="8" rx="4"/>
            <circle fill="{Ink}" cy="15" r="8.5"/><path fill="{Ink}" d="M-3.5 17H3.500L6 33Q0 36 -6 33Z"/>
            """;
        string shade = $"""<ellipse fill="{Ink}" opacity=".14" cy="51" rx="36" ry="6"/>""";
        yield return Centred("padlock", 100, 120, shade + Shackle("translate(0 0)") + body, defs);
        // Turns the shackle 30 degrees about the foot of its left leg. The right foot moves from
        // (21, 2) to about (16, -21), clear of the body, while the left one stays hidden behind
        // it.
        yield return Centred("padlock-open", 100, 120, shade + Shackle("translate(0 -2) rotate(-30 -21 0)") + body, defs);
        // The body and the shackle by themselves, in the full padlock's frame and without the
        // ground shadow. Laid over each other with the shackle below, they give the closed
        // padlock.
        yield return Centred("padlock-body", 100, 120, body, defs);
        yield return Centred("padlock-shackle", 100, 120, Shackle("translate(0 0)"), defs);
    }

    /// <summary>
    /// The stroke refers to the gradient called steel, so a picture that uses this must define it.
    /// </summary>
    private static string Shackle(string place) => $"""
        <g transform="{place}" fill="none" stroke-linecap="round">
          <path stroke="{Slate}" stroke-width="15" d="M-21 2V-20A21 21 0 0 1 21 -20V2"/>
          <path stroke="url(#steel)" stroke-width="11" d="M-21 2V-20A21 21 0 0 1 21 -20V2"/>
          <path stroke="{Milk}" stroke-opacity=".7" stroke-width="3" d="M-22 -14V-20A21 21 0 0 1 -9 -38"/></g>
        """;

    private static IEnumerable<UiPiece> Switches()
    {
        foreach ((string name, Col c) in new[] { ("toggle-on", Leaf), ("toggle-off", Stone) })
        {
            // The darker track starts at -24 and the lighter one at -21, and both end at 22, so 3
            // units of shade remain along the upper edge and the track looks sunken. The knob
            // isn't part of it.
            yield return Centred(name, 116, 70, $"""
                <rect fill="{Ink}" opacity=".15" x="-55" y="-25" width="110" height="58" rx="29"/>
                  <rect fill="{Milk}" x="-55" y="-30" width="110" height="58" rx="29"/>
                <rect fill="{c.Mix(Dusk(c), .34)}" x="-49" y="-24" width="98" height="46" rx="23"/>
                  <rect fill="{c}" x="-49" y="-21" width="98" height="43" rx="21.5"/>
                """);
        }

        yield return Centred("knob", 64, 68, $"""
            <circle fill="{Ink}" opacity=".16" cy="6" r="26"/>
              <circle fill="{Sand.Mix(Plum, .25)}" cy="3.5" r="25"/>
              <circle fill="url(#face)" r="25"/>
            <circle fill="{Sand.Mix(Plum, .1)}" opacity=".6" r="11"/><circle fill="{Milk}" cy="1.5" r="10"/>
            """, Down("face", -25, 25, (0, "#ffffff", 1), (1, Cream, 1)));
        foreach ((string name, string edge, string light, string deep) in new[]
        {
            ("knob-leaf", "#4c8a48", "#95d26f", "#62ab4d"), ("knob-honey", "#c9793f", "#ffd06c", "#f5a343"), ("knob-coral", "#ac404b", "#ff9582", "#e85f57"),
        })
        {
            // The shadow reaches down to 33 and the frame to 34, so there is hardly room for a
            // larger knob.
            yield return Centred(name, 64, 68, $"""
                <circle fill="{Ink}" opacity=".16" cy="6" r="27"/>
                  <circle fill="{edge}" cy="3.5" r="26"/>
                  <circle fill="{Milk}" r="26"/>
                  <circle fill="url(#face)" r="21"/>
                <path fill="{Milk}" opacity=".55" d="M-18 -5A19 19 0 0 1 18 -5Q12 -11 0 -11T-18 -5Z"/>
                """, Down("face", -21, 21, (0, light, 1), (1, deep, 1)));
        }
    }

    private static IEnumerable<UiPiece> Rings()
    {
        // The groove between radius 28 and 41 is where the coloured rings go; their line of 12 at
        // radius 34 covers 28 to 40. Changing either side means changing the other.
        yield return Centred("timer-ring", 100, 106, $"""
            <circle fill="{Ink}" opacity=".16" cy="5" r="46"/>
              <circle fill="{Milk}" r="46"/>
              <circle fill="{Sand.Mix(Plum, .2)}" r="41"/>
              <circle fill="{Sand.Mix(Plum, .06)}" cy="1" r="40"/>
            <circle fill="{Sand.Mix(Plum, .2)}" r="28"/><circle fill="{Milk}" r="27"/>
            """);
        foreach ((string name, Col c) in new[]
        {
            ("timer-ring-fill", Leaf), ("timer-ring-fill-honey", Honey), ("timer-ring-fill-coral", Coral),
        })
        {
            yield return Centred(name, 100, 106, $"""
                <circle fill="none" stroke="url(#face)" stroke-width="12" r="34"/>
                  <circle fill="none" stroke="{Milk}" stroke-opacity=".45" stroke-width="3" r="37"/>
                """, Down("face", -40, 40, (0, c.Mix(Milk, .15), 1), (1, c.Mix(Dusk(c), .12), 1)));
        }
    }

    private static IEnumerable<UiPiece> Ropes()
    {
        // The length is a multiple of 10, the distance between strands, so the pattern keeps its
        // step when one piece follows another.
        yield return Of("rope", -10, 0, 20, 240, Rope(0, 0, 240)).Seamless();
        (Col colour, _) = UiIcons.All["yes"];
        // The colour comes from the entry for the yes icon, so the button follows any change made
        // there; without that entry this piece can't be drawn.
        Col deep = colour.Mix(Dusk(colour), .38);
        // Hangs from the top edge of the screen: the origin is the knob's middle, the rope ends 330 px above it.
        yield return Of("button-ok-rope", -70, -330, 140, 404, $"""
            {Rope(0, -330, 286)}
            <circle fill="none" stroke="{Honey.Mix(Plum, .35)}" stroke-width="9" cy="-55" r="11"/>
              <circle fill="none" stroke="{Honey}" stroke-width="6" cy="-56" r="11"/>
            <circle fill="{Ink}" opacity=".15" cy="10" r="60"/>
              <circle fill="{deep}" cy="7" r="56"/>
              <circle fill="{Milk}" r="56"/>
              <circle fill="{deep}" opacity=".35" r="50"/>
              <circle fill="url(#face)" cy=".8" r="48.8"/>
            <path fill="{Milk}" opacity=".42" d="M-43 -12A44 44 0 0 1 43 -12Q35 -25 0 -25T-43 -12Z"/>
            <g transform="scale(1.35)">{UiIcons.On("yes", colour)}</g>
            """, Down("face", -49, 49, (0, colour.Mix(Milk, .16), 1), (.55, colour, 1), (1, colour.Mix(Dusk(colour), .14), 1)))
            .Seamless();
    }

    private static string Rope(double x, double top, double length)
    {
        // The cast drops a started strand: a length of 286 gives 28 strands and a bare remainder
        // at the lower end, and a length under 10 gives none.
        string strands = Each((int)(length / 10), i => $"""
            <path stroke="{Wood.Mix(Plum, .22)}" stroke-width="2.4" stroke-linecap="round"
                d="M{x - 4.5} {top + i * 10 + 8}Q{x} {top + i * 10 + 6} {x + 4.5} {top + i * 10 + 1}"/>
            """);
        return $"""
            <rect fill="{Wood.Mix(Plum, .3)}" x="{x - 7}" y="{top}" width="14" height="{length}" rx="3"/>
              <rect fill="{Sand.Mix(Wood, .45)}" x="{x - 5.5}" y="{top}" width="11" height="{length}"/>
              <rect fill="{Cream}" opacity=".55" x="{x - 4}" y="{top}" width="3" height="{length}"/>
              <g fill="none">{strands}</g>
            """;
    }
}
