/*
 * Holds the boys' pirate wardrobe: the outfit each wears at first and the garments each may choose
 * from. `Base` makes the first outfit by asking `Usual` for one garment of every kind in `Kinds`,
 * and `Of` gives it out by character. `Offer` is a separate list that must agree with `Usual`,
 * because what is worn at first is also on offer, in second place within its kind.
 */
using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the boys can wear at sea: for both the same things, for each in colours of his own.</summary>
internal static class PirateClothes
{
    /// <summary>
    /// The cabin's dressing room uses this list too, so a new kind needs garments in `Offer` and a
    /// case in `Usual` as well.
    /// </summary>
    public static readonly ClothTypes[] Kinds = [ClothTypes.hat, ClothTypes.body, ClothTypes.boots, ClothTypes.gloves, ClothTypes.weapon];

    /// <summary>
    /// Static fields are set in the order of the text, so `Kinds` has to stay above this line to be
    /// ready when the outfits are built.
    /// </summary>
    private static readonly Asset<BaseSetupData> _tavi = Base(Character.Tavi), _oskolan = Base(Character.Osk);

    /// <summary>
    /// Makes a new array at each call, but always with the same two assets.
    /// </summary>
    public static Resource[] All => [_tavi, _oskolan];

    /// <summary>What is worn until something else is chosen.</summary>
    public static BaseSetupData Of(Character who) => who == Character.Osk ? _oskolan : _tavi;

    /// <summary>Of each kind first what nobody wears yet: a guided child then sees a change.</summary>
    public static ClothInfo[] Offer() =>
    [
        Garments.Offer(Character.Tavi, 101,
            (ClothTypes.hat, "hat-scarf", 0), (ClothTypes.hat, "hat-captain", 0), (ClothTypes.hat, "hat-plume", 8),
            (ClothTypes.body, "body-sailor-coral", 0), (ClothTypes.body, "body-vest", 0), (ClothTypes.body, "body-coat", 10),
            (ClothTypes.boots, "boots-striped", 0), (ClothTypes.boots, "boots-brown", 0), (ClothTypes.boots, "boots-cuff", 6),
            (ClothTypes.gloves, "gloves-lace", 0), (ClothTypes.gloves, "gloves-honey", 0), (ClothTypes.gloves, "gloves-hook", 5),
            (ClothTypes.weapon, "weapon-spyglass", 0), (ClothTypes.weapon, "weapon-sword", 0), (ClothTypes.weapon, "weapon-sabre", 7)),
        Garments.Offer(Character.Osk, 111,
            (ClothTypes.hat, "hat-captain-lagoon", 0), (ClothTypes.hat, "hat-scarf-curls", 0), (ClothTypes.hat, "hat-plume-berry", 8),
            (ClothTypes.body, "body-vest-lagoon", 0), (ClothTypes.body, "body-sailor", 0), (ClothTypes.body, "body-coat-lagoon", 10),
            (ClothTypes.boots, "boots-striped-lagoon", 0), (ClothTypes.boots, "boots-coral", 0), (ClothTypes.boots, "boots-cuff-lagoon", 6),
            (ClothTypes.gloves, "gloves-lace-lilac", 0), (ClothTypes.gloves, "gloves-berry", 0), (ClothTypes.gloves, "gloves-hook-lagoon", 5),
            (ClothTypes.weapon, "weapon-spyglass-berry", 0), (ClothTypes.weapon, "weapon-sword-lagoon", 0), (ClothTypes.weapon, "weapon-sabre-leaf", 7)),
    ];

    private static Asset<BaseSetupData> Base(Character who) => new($"Adventures/Clothes/{who}", () => new BaseSetupData
    {
        baseSetup = [.. Kinds.Select(kind => Garments.Element(who, kind, Usual(who, kind)))],
    });

    /// <summary>
    /// Weapons have no case of their own and fall to the last two lines. A kind added without its
    /// own case would therefore get a sword without any error.
    /// </summary>
    private static string Usual(Character who, ClothTypes kind) => (kind, who == Character.Osk) switch
    {
        (ClothTypes.hat, true) => "hat-scarf-curls",
        (ClothTypes.hat, false) => "hat-captain",
        (ClothTypes.body, true) => "body-sailor",
        (ClothTypes.body, false) => "body-vest",
        (ClothTypes.boots, true) => "boots-coral",
        (ClothTypes.boots, false) => "boots-brown",
        (ClothTypes.gloves, true) => "gloves-berry",
        (ClothTypes.gloves, false) => "gloves-honey",
        (_, true) => "weapon-sword-lagoon",
        (_, false) => "weapon-sword",
    };
}
