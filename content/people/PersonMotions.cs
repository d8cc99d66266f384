using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>
/// The numbers by which activities ask for motions. Loops belong on the person's lowest track, one-shots on the
/// one above: they move only what they need, so that somebody can wave while sitting or walking.
/// Motions on furniture look to the right; mirror the person for things that stand at a right-hand wall.
/// Show the back only to people who walk away or stand: every other motion is made for a face that can be seen.
/// </summary>
public static class PersonMotions
{
    public const string Idle = "idle", Walk = "walk";

    /// <summary>Units a second at which nobody's feet slide when the walk plays at its own speed.</summary>
    public static readonly IReadOnlyDictionary<string, float> WalkSpeeds = new Dictionary<string, float>
    {
        ["Tavi"] = 1.02f,
        ["Oskolan"] = .89f,
        ["Mama"] = 1.5f,
        ["Papa"] = 1.62f,
        ["Welma"] = .62f,
        ["Brann"] = .51f,
    };

    public static readonly IReadOnlyDictionary<int, string> LoopMotions = new Dictionary<int, string>
    {
        [0] = "lie",
        [2] = "shower",
        [3] = "dance-1",
        [4] = "dance-2",
        [5] = "dance-3",
        [6] = "dance-4",
        [9] = "dishes",
        [10] = "sit",
        [11] = "fridge",
        [12] = "bath",
        [13] = "mirror",
        [15] = "wash-hands",
        [16] = "teeth",
        [17] = "sit-armchair",
        [18] = "sit-sofa",
        [19] = "sit-high",
        [20] = "sunbathe",
        [21] = "barbecue",
        [22] = "pool",
        [23] = "spring-swing",
        [24] = "trampoline",
        [25] = "swing",
        [26] = "swing-sofa",
        [27] = "basketball",
        [28] = "carried",
        [29] = "paint-wall",
        [30] = "paint-floor",
        [31] = "ball-game",
        [32] = "menu-swing",
        [33] = "unpack",
        [34] = "hoover",
        [35] = "wipe",
        [36] = "drill",
        [37] = "scrub",
        [38] = "pull-cover",
        [39] = "snack",
        [40] = "stir-pot",
        [42] = "rummage-low",
        [43] = "rummage-high",
        [44] = "leaf-through",
        [45] = "coffee",
        [47] = "saw",
        [48] = "at-window",
        [50] = "watch",
        [51] = "dry-hands",
        [52] = "fruit",
        [53] = "sweep",
        [54] = "walk",
        [55] = "swim-idle",
        [200] = "baby-cross",
        [201] = "baby-cry",
        [202] = "baby-fun",
    };

    public static readonly IReadOnlyDictionary<int, string> OneShotMotions = new Dictionary<int, string>
    {
        [0] = "joy-jump",
        [1] = "joy-clap",
        [2] = "joy-fist",
        [3] = "joy-cheer",
        [4] = "joy-wiggle",
        [5] = "joy-hug",
        [6] = "dance-turn",
        [7] = "dance-wave",
        [9] = "switch",
        [11] = "open",
        [12] = "close",
        [13] = "drink-juice",
        [14] = "eat",
        [15] = "sit-read",
        [16] = "cook",
        [17] = "water",
        [18] = "cot-play",
        [19] = "search-low",
        [20] = "towel",
        [21] = "search-high",
        [22] = "fail",
        [23] = "browse",
        [24] = "rummage-high",
        [25] = "type",
        [26] = "look-out",
        [27] = "press",
        [28] = "drink",
        [29] = "hello",
        [30] = "sit-joy",
        [32] = "saw",
        [33] = "slide",
        [34] = "slide-tube",
        [39] = "open-low",
        [40] = "close-low",
        [42] = "swing-sofa",
        [43] = "throw-plane",
        [44] = "toy-car",
        [45] = "water-done",
        [46] = "eat-fruit",
        [47] = "kick",
        [52] = "sweep",
        [53] = "wonder",
        [54] = "cheeks-in-hands",
        [56] = "dive",
        [101] = "sit-play",
        [102] = "sit-eat",
        [104] = "sit-magazine",
        [105] = "sit-tv",
        [203] = "baby-joy",
    };

    /// <summary>What the smallest do instead, where it needs long arms.</summary>
    private static readonly IReadOnlyDictionary<int, string> _smallOneShots = new Dictionary<int, string>(OneShotMotions) { [24] = "reach-up" };

    public static IReadOnlyDictionary<int, string> OneShotsOf(CharacterType who) =>
        who is CharacterType.Welma or CharacterType.Brann ? _smallOneShots : OneShotMotions;
}
