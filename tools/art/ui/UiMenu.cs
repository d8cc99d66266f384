using static Art.Pal;
using static Art.SvgText;
using static Art.UiPiece;

namespace Art;

/// <summary>The sunny morning behind the main menu: sky, land and the flowers before it, and what moves between them.</summary>
public static class UiMenu
{
    private const double Wide = 2400, High = 1300;

    private static readonly (double X, double Y, double Size)[] _farTrees =
    [
        (-1060, 118, .3), (-1000, 108, .36), (-560, 138, .3), (690, 106, .34), (760, 112, .28), (1050, 110, .36), (1130, 118, .3),
    ];

    private static readonly (double X, double Y)[] _flowers =
    [
        (-520, 390), (-560, 420), (-480, 430), (-880, 400), (-930, 430), (560, 440), (610, 410), (650, 450), (930, 390),
        (980, 420), (-700, 500), (760, 520), (330, 500), (-400, 560),
    ];

    private static readonly (double X, double Y)[] _grass =
        [(-620, 350), (-820, 470), (-1050, 380), (520, 350), (720, 380), (1060, 400), (880, 480), (-460, 500), (420, 560)];

    private static readonly (double X, double Y, double Turn, double Size)[] _leaves =
    [
        (0, 0, 20, 1.2), (70, 26, 48, 1.3), (140, 20, 12, 1.1), (205, 52, 40, 1.25), (60, -30, -30, 1.2),
        (150, -20, -40, 1.1), (270, 44, 6, 1.0), (285, 84, 52, .9), (-20, 50, 70, 1.3),
    ];

    public static IEnumerable<UiPiece> All()
    {
        string sky = Down("sky", -650, 250, (0, "#6fc3ea", 1), (.55, "#b4e4f3", 1), (1, "#fff1d2", 1))
            + Round("sun", -760, -420, 620, (0, "#fff6cf", 1), (.12, "#fff0b4", .95), (.3, "#ffe9a0", .45), (1, "#ffe9a0", 0));
        string hills = Down("hill-far", -60, 300, (0, "#a9dcc0", 1), (1, "#cdeab8", 1))
            + Down("hill", 0, 400, (0, "#8fd08f", 1), (1, "#b6e093", 1));
        string lawn = Down("lawn", 180, 650, (0, "#a7dc7f", 1), (.5, "#8ccc6c", 1), (1, "#6fb55c", 1))
            + Down("path", 240, 650, (0, "#f5dcae", 1), (1, "#e6b987", 1));
        string land = hills + lawn + UiNature.Defs + UiHouse.Defs;
        yield return Framed("menu-far", Wide, High, Far(), sky + UiNature.Defs);
        yield return Framed("menu-middle", Wide, High, Middle(), land);
        yield return Framed("menu-near", Wide, High, Near(), UiNature.Defs);
        yield return Framed("menu-background", Wide, High, Far() + Adrift() + Middle() + Near() + Twigs(), sky + land);

        yield return Centred("menu-cloud", 250, 130, UiNature.Cloud(11, 15, 1), UiNature.Defs);
        yield return Centred("menu-cloud-long", 380, 140, UiNature.LongCloud(0, 22, 1), UiNature.Defs);
        yield return Of("menu-twig", -100, -120, 490, 300, Twig(), UiNature.Defs);
        yield return Of("menu-apple", -30, -50, 60, 82, Apple(), UiNature.Defs);
    }

    private static string Far()
    {
        string rays = Each(12, i => $"""
            <path fill="#fff6cf" opacity=".13" transform="translate(-760 -420) rotate({i * 30 + 8})"
                d="M-26 -90L-230 -2700H230L26 -90Z"/>
            """);
        return $"""
            <rect fill="url(#sky)" x="-1200" y="-650" width="2400" height="1300"/>
              {rays}
              <circle fill="url(#sun)" cx="-760" cy="-420" r="620"/>
              <circle fill="#fff8d8" cx="-760" cy="-420" r="74"/>
            {UiNature.Cloud(-1010, -250, 1.3, .9)}{UiNature.Cloud(1010, -300, 1.15, .9)}
              {UiNature.Cloud(-620, -190, .75, .75)}{UiNature.Cloud(540, -170, .6, .65)}
            """;
    }

    /// <summary>Where the clouds are that fly, in the picture that stands still.</summary>
    private static string Adrift() =>
        UiNature.Cloud(-420, -500, 1, .8) + UiNature.Cloud(560, -470, 1.5, .95) + UiNature.Cloud(180, -590, .7, .7);

    private static string Hills() => $"""
        <path fill="url(#hill-far)" d="M-1200 90Q-900 -90 -560 40Q-200 -110 190 30Q560 -120 860 10Q1040 -60 1200 0V650
              H-1200Z"/>
        <path fill="url(#hill)" d="M-1200 190Q-980 40 -640 150Q-300 70 100 160Q600 40 880 150Q1060 80 1200 130V650H-1200Z"/>
        {Each(_farTrees, tree => UiNature.Tree(tree.X, tree.Y, tree.Size, fruit: false))}
        """;

    private const string SteppingStones = """
        <ellipse cx="-20" cy="300" rx="40" ry="9"/>
          <ellipse cx="36" cy="342" rx="44" ry="11"/>
          <ellipse cx="-66" cy="384" rx="54" ry="13"/>
          <ellipse cx="62" cy="430" rx="62" ry="15"/>
          <ellipse cx="-130" cy="484" rx="74" ry="18"/>
          <ellipse cx="60" cy="540" rx="84" ry="20"/>
          <ellipse cx="-150" cy="604" rx="92" ry="22"/>
        """;

    private static string Middle()
    {
        // Mown stripes run together far behind the house.
        string stripes = Each(Enumerable.Range(-9, 19), i => $"""
            <path fill="#c9ee9b" opacity=".38" d="M{i * 96} 190H{i * 96 + 48}L{i * 330 + 165} 650H{i * 330}Z"/>
            """);
        return $"""
            {Hills()}
            <path fill="url(#lawn)" d="M-1200 230Q-700 186 0 190T1200 226V650H-1200Z"/>
              <clipPath id="meadow"><path d="M-1200 230Q-700 186 0 190T1200 226V650H-1200Z"/></clipPath>
              <g clip-path="url(#meadow)">{stripes}</g>
            {Fence(-1200, -236)}{Fence(396, 1200)}{UiNature.Tree(-720, 262, 1.55)}
              {UiNature.Tree(800, 256, 1.35)}{UiNature.Tree(-1090, 280, 1.2)}{UiNature.Tree(1120, 286, 1.5)}
            <path fill="#5d9f58" opacity=".5" d="M-82 262Q-120 380 -250 470T-360 660H280Q300 520 170 430T66 262Z"/>
              <path fill="url(#path)" d="M-76 258Q-110 380 -236 466T-340 660H262Q280 520 156 430T58 258Z"/>
            <g fill="#c08a63" opacity=".35" transform="translate(0 4)">{SteppingStones}</g>
              <g fill="#fff3dc" opacity=".8">{SteppingStones}</g>
            <g transform="translate(6 266) scale(.8)">{UiHouse.Draw()}</g>
            {Mailbox(-390, 352)}{Flowers()}
            """;
    }

    private static string Fence(double from, double to)
    {
        string pickets = "", shade = "";
        for (double x = from; x < to; x += 34)
        {
            pickets += $"M{x} 262V192Q{x + 11} 172 {x + 22} 192V262Z";
            shade += $"M{x + 15} 262V182Q{x + 19} 186 {x + 22} 192V262Z";
        }

        return $"""
            <rect fill="{Milk.Mix(Plum, .16)}" x="{from}" y="206" width="{to - from}" height="10"/>
              <rect fill="{Milk.Mix(Plum, .16)}" x="{from}" y="238" width="{to - from}" height="10"/>
            <path fill="{Milk}" d="{pickets}"/><path fill="{Plum}" opacity=".13" d="{shade}"/>
            """;
    }

    private static string Mailbox(double x, double y) => $"""
        <g transform="translate({x} {y})">
          <ellipse fill="#2c6a5c" opacity=".22" cx="6" cy="2" rx="44" ry="9"/>
          <rect fill="url(#trunk)" x="-8" y="-96" width="16" height="98" rx="4"/>
        <path fill="{Coral.Mix(Plum, .3)}" d="M-46 -88V-126Q-46 -150 -22 -150H28Q50 -150 50 -126V-88Z"/>
          <path fill="{Coral}" d="M-46 -93V-128Q-46 -150 -22 -150H6Q28 -150 28 -128V-93Z"/>
          <path fill="{Milk}" opacity=".45" d="M-38 -126Q-38 -142 -20 -142H0Q-26 -138 -30 -118Z"/>
        <rect fill="{Honey}" x="38" y="-172" width="7" height="46" rx="3"/>
          <path fill="{Honey}" d="M42 -172H70L62 -162L70 -152H42Z"/>
          <path fill="{Milk}" d="M-9 -108Q-24 -118 -15 -126Q-10 -129 -8 -123Q-4 -129 1 -126Q8 -118 -9 -108Z"/></g>
        """;

    private static string Flowers()
    {
        Col[] colours = [Berry, Honey, Milk, Lilac, Coral];
        return Each(_grass, spot => UiNature.Grass(spot.X, spot.Y, 1))
            + Each(_flowers, (spot, i) =>
                UiNature.Flower(spot.X, spot.Y, .62 + (spot.Y - 380) / 420, colours[i % colours.Length], i % 3 * 5 - 5));
    }

    // Only the corners: the middle belongs to the title and the buttons.
    private static string Near()
    {
        string corner = $"""
            {UiNature.Bush(-1130, 668, 2.3, Coral)}{UiNature.Bush(-860, 690, 1.5, Honey)}
            {UiNature.Flower(-960, 660, 2, Berry, -6)}{UiNature.Flower(-720, 668, 1.6, Milk, 7)}
              {UiNature.Flower(-790, 672, 1.9, Lilac, -3)}{UiNature.Flower(-660, 676, 1.3, Honey, 10)}
            """;
        return $"""{corner}<g transform="scale(-1 1)">{corner}</g>""";
    }

    private static string Twigs()
    {
        string twig = $"""<g transform="translate(118 72)">{Apple()}</g><g transform="translate(222 104)">{Apple()}</g>{Twig()}""";
        return $"""
            <g transform="translate(-1180 -610) scale(1.15)">{twig}</g>
              <g transform="translate(1180 -600) scale(-1 1)">{twig}</g>
            """;
    }

    private static string Twig() => $"""
        <path fill="none" stroke="{Bark}" stroke-width="13" stroke-linecap="round" d="M-80 -30Q80 0 290 60"/>
          {Each(_leaves, TwigLeaf)}
        """;

    /// <summary>Hangs from behind the leaves by its stalk.</summary>
    private static string Apple() => $"""
        <path fill="none" stroke="{Bark}" stroke-width="5" stroke-linecap="round" d="M2 -44Q-3 -30 0 -14"/>
          <circle fill="url(#fruit)" r="24"/>
          <path fill="{Plum}" opacity=".25" d="M-9 -20Q0 -12 9 -20Q0 -16 -9 -20Z"/>
          <circle fill="#ffffff" opacity=".7" cx="-8" cy="-8" r="6"/>
        """;

    private static string TwigLeaf((double X, double Y, double Turn, double Size) leaf, int number) => $"""
        <g transform="translate({leaf.X} {leaf.Y}) rotate({leaf.Turn}) scale({leaf.Size})">
          <path fill="{(number % 2 == 0 ? Leaf : Leaf.Mix(Pine, .4))}" d="M0 0C14 -34 62 -40 96 -8C66 20 22 24 0 0Z"/>
          <path fill="#b9e389" opacity=".6" d="M8 -4C24 -28 60 -30 86 -9Q46 -18 8 -4Z"/></g>
        """;
}
