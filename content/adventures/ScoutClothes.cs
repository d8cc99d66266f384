/*
 * Holds the clothes data for the camp: what each boy arrives in and what he is offered.
 * ScoutFamily reads the arrival setup through Of, and ScoutTent takes Kinds and Offer to fill its
 * columns and hangers. Both boys have the same kinds in the same order, so a new kind has to be
 * added to Kinds, to Base and to both lists in Offer.
 */
using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the boys can wear at the camp: for both the same things, for each in colours of his own.</summary>
internal static class ScoutClothes
{
    public static readonly ClothTypes[] Kinds = [ClothTypes.hat, ClothTypes.body, ClothTypes.boots, ClothTypes.backpack, ClothTypes.tie];

    /// <summary>Hangs round the neck until it is tied.</summary>
    public static readonly ClothElement LooseTie = new([new ClothSkin("tie-loose")], ClothTypes.tie);

    /// <summary>
    /// The character's key becomes part of the asset's name, which keeps the two setups apart.
    /// </summary>
    private static readonly Asset<BaseSetupData> _tavi = Base(Character.Tavi, "tee-sun"), _oskolan = Base(Character.Osk, "tee-stripes");

    public static Resource[] All => [_tavi, _oskolan];

    /// <summary>They arrive as at home, and with empty places for all that belongs to a scout.</summary>
    public static BaseSetupData Of(Character who) => who == Character.Osk ? _oskolan : _tavi;

    /// <summary>
    /// Builds new lists at every call, so a caller that needs the same objects in two places must
    /// keep the result, as ScoutTent does. Each boy has three things of each kind: the last number
    /// is 0 for the first two and between 5 and 10 for the third, equal for both boys.
    /// </summary>
    public static ClothInfo[] Offer() =>
    [
        Garments.Offer(Character.Tavi, 121,
            (ClothTypes.hat, "hat-scout", 0), (ClothTypes.hat, "hat-cap", 0), (ClothTypes.hat, "hat-bear", 8),
            (ClothTypes.body, "body-scout", 0), (ClothTypes.body, "body-check", 0), (ClothTypes.body, "body-rain", 10),
            (ClothTypes.boots, "boots-rain", 0), (ClothTypes.boots, "boots-walk", 0), (ClothTypes.boots, "boots-frog", 6),
            (ClothTypes.backpack, "pack-camp", 0), (ClothTypes.backpack, "pack-roll", 0), (ClothTypes.backpack, "pack-wings", 7),
            (ClothTypes.tie, "tie-1", 0), (ClothTypes.tie, "tie-2", 0), (ClothTypes.tie, "tie-3", 5)),
        Garments.Offer(Character.Osk, 131,
            (ClothTypes.hat, "hat-scout-green", 0), (ClothTypes.hat, "hat-cap-coral", 0), (ClothTypes.hat, "hat-bear-milk", 8),
            (ClothTypes.body, "body-scout-green", 0), (ClothTypes.body, "body-check-lagoon", 0), (ClothTypes.body, "body-rain-leaf", 10),
            (ClothTypes.boots, "boots-rain-lagoon", 0), (ClothTypes.boots, "boots-walk-plum", 0), (ClothTypes.boots, "boots-frog-mint", 6),
            (ClothTypes.backpack, "pack-camp-lagoon", 0), (ClothTypes.backpack, "pack-roll-lilac", 0), (ClothTypes.backpack, "pack-wings-honey", 7),
            (ClothTypes.tie, "tie-1", 0), (ClothTypes.tie, "tie-2", 0), (ClothTypes.tie, "tie-3", 5)),
    ];

    /// <summary>
    /// Hat, backpack and tie are entered with no skins instead of being left out, so that each kind
    /// in Kinds has its element.
    /// </summary>
    private static Asset<BaseSetupData> Base(Character who, string shirt) => new($"Adventures/Scouts/{who}", () => new BaseSetupData
    {
        baseSetup =
        [
            new([], ClothTypes.hat), new([new ClothSkin(shirt)], ClothTypes.body), new([new ClothSkin("boots-walk")], ClothTypes.boots),
            new([], ClothTypes.backpack), new([], ClothTypes.tie),
        ],
    });
}
