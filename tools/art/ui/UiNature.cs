using static Art.Pal;
using static Art.SvgText;

namespace Art;

/// <summary>Trees, clouds, bushes and flowers for pictures that are seen from the side.</summary>
public static class UiNature
{
    public static readonly string Defs = """
        <radialGradient id="crown" cx=".36" cy=".28" r=".8">
          <stop stop-color="#a9dd7c"/>
          <stop offset=".45" stop-color="#74bb58"/>
          <stop offset="1" stop-color="#3f8a62"/></radialGradient>
        <radialGradient id="crown-far" cx=".36" cy=".28" r=".8">
          <stop stop-color="#8fcf86"/>
          <stop offset=".5" stop-color="#5fac6c"/>
          <stop offset="1" stop-color="#3b8272"/></radialGradient>
        <linearGradient id="trunk">
          <stop stop-color="#c08457"/>
          <stop offset=".5" stop-color="#a56c47"/>
          <stop offset="1" stop-color="#7d4d49"/></linearGradient>
        <radialGradient id="fruit" cx=".35" cy=".3" r=".8">
          <stop stop-color="#ff9c86"/>
          <stop offset=".6" stop-color="#ee6c5d"/>
          <stop offset="1" stop-color="#c44a5a"/></radialGradient>
        <linearGradient id="cloud" x1="0" y1="0" x2="0" y2="1">
          <stop stop-color="#ffffff"/>
          <stop offset=".6" stop-color="#fffaf0"/>
          <stop offset="1" stop-color="#d3ecf5"/></linearGradient>
        """;

    public static string Cloud(double x, double y, double size, double strength = 1) => $"""
        <path fill="url(#cloud)" opacity="{strength}" transform="translate({x} {y}) scale({size})"
            d="M-90 40C-128 40 -130 -4 -94 -8C-96 -48 -44 -62 -22 -38C2 -78 66 -64 68 -22C108 -30 126 40 82 40Z"/>
        """;

    public static string LongCloud(double x, double y, double size, double strength = 1) => $"""
        <path fill="url(#cloud)" opacity="{strength}" transform="translate({x} {y}) scale({size})"
            d="M-150 36C-184 36 -186 2 -156 -4C-152 -34 -112 -42 -94 -22C-78 -66 -18 -78 2 -42C20 -64 66 -56 72 -24C90 -36 120 -26 120 -4
            C164 -10 176 36 136 36Z"/>
        """;

    public static string Tree(double x, double y, double size, bool fruit = true)
    {
        string apples = fruit
            ? Each(new[] { (-52, -150), (-20, -205), (38, -178), (60, -128), (4, -140), (-70, -112) }, p =>
                Apple(p.Item1, p.Item2))
            : "";
        return $"""
            <g transform="translate({x} {y}) scale({size})">
              <ellipse fill="#2c6a5c" opacity=".22" cx="14" cy="2" rx="92" ry="15"/>
            <path fill="url(#trunk)" d="M-15 4Q-9 -50 -13 -110H15Q11 -50 19 4Q2 9 -15 4Z"/>
              <path fill="none" stroke="url(#trunk)" stroke-width="11" stroke-linecap="round" d="M4 -64Q24 -78 34 -104"/>
            <circle fill="url(#crown-far)" cx="58" cy="-126" r="52"/>
              <circle fill="url(#crown-far)" cx="-58" cy="-122" r="50"/>
              <circle fill="url(#crown)" cx="34" cy="-170" r="58"/>
              <circle fill="url(#crown)" cx="-32" cy="-176" r="60"/>
              <circle fill="url(#crown)" cx="0" cy="-124" r="58"/>
            {apples}
              <g fill="none" stroke="#d2f0a0" stroke-opacity=".55" stroke-width="7" stroke-linecap="round">
                <path d="M-74 -196Q-62 -220 -38 -224"/>
                <path d="M-38 -146Q-30 -160 -16 -164"/></g></g>
            """;
    }

    public static string Bush(double x, double y, double size, Col? flowers = null)
    {
        string dots = flowers is { } colour
            ? Each(new[] { (-62, -26), (-34, -52), (-6, -24), (22, -58), (52, -34), (74, -14), (-82, -8), (30, -14) }, p =>
                Blossom(p.Item1, p.Item2, 1, colour))
            : "";
        return $"""
            <g transform="translate({x} {y}) scale({size})">
              <ellipse fill="#2c6a5c" opacity=".2" cy="4" rx="112" ry="13"/>
            <path fill="url(#crown-far)" d="M-108 4C-122 -36 -84 -50 -70 -40C-62 -84 -6 -88 4 -58C18 -92 72 -78 72 -42
                  C104 -50 118 -20 106 4Q0 14 -108 4Z"/>
            <path fill="url(#crown)" d="M-94 4C-104 -22 -76 -36 -58 -26C-50 -62 -4 -64 4 -38C18 -64 58 -56 58 -26
                  C82 -34 98 -14 90 4Q0 12 -94 4Z"/>
              {dots}</g>
            """;
    }

    public static string Blossom(double x, double y, double size, Col colour)
    {
        string petals = Each(5, i => $"""<ellipse cy="-6.5" rx="4.8" ry="5.6" transform="rotate({i * 72})"/>""");
        return $"""
            <g transform="translate({x} {y}) scale({size})">
              <g fill="{colour.Mix(Dusk(colour), .3)}" transform="translate(0 1.5)">{petals}</g>
              <g fill="{colour.Mix(Milk, .15)}">{petals}</g>
              <circle fill="{Honey.Mix(Milk, .2)}" r="3.8"/></g>
            """;
    }

    /// <summary>A flower on its stalk with two leaves, standing on (x, y).</summary>
    public static string Flower(double x, double y, double size, Col colour, double lean = 0) => $"""
        <g transform="translate({x} {y}) rotate({lean}) scale({size})">
          <path fill="none" stroke="#4d9a5c" stroke-width="4" stroke-linecap="round" d="M0 0Q-3 -22 0 -44"/>
        <path fill="#6fb554" d="M-1 -10Q-18 -12 -22 -28Q-5 -27 -1 -10Z"/>
          <path fill="#5aa45c" d="M0 -6Q16 -10 20 -24Q4 -22 0 -6Z"/>
          {Blossom(0, -48, 1.7, colour)}</g>
        """;

    public static string Grass(double x, double y, double size) => $"""
        <path fill="#5fa956" transform="translate({x} {y}) scale({size})"
            d="M-16 2Q-18 -12 -26 -20Q-10 -16 -8 -4Q-8 -20 -2 -30Q4 -18 3 -4Q8 -16 20 -20Q12 -10 13 2Z"/>
        """;

    private static string Apple(double x, double y) => $"""
        <g transform="translate({x} {y})">
          <circle fill="#2c6a5c" opacity=".25" cx="1.5" cy="3" r="10"/>
          <circle fill="url(#fruit)" r="10"/>
          <circle fill="#ffffff" opacity=".7" cx="-3.5" cy="-3.5" r="2.5"/></g>
        """;
}
