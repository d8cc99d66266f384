using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Things to wear in the adventures, as dressing rooms offer them.</summary>
internal static class Garments
{
    /// <summary>Oskolan's shirts carry a fish; it looks to the same side however he turns.</summary>
    private const string Badge = "badge-fish";

    /// <param name="firstIndex">What costs something is remembered by numbers from here on: no other list may use them, and a new one that costs something comes last.</param>
    public static ClothInfo Offer(Character who, int firstIndex, params (ClothTypes Kind, string Skin, int Price)[] things)
    {
        int index = firstIndex;
        return new ClothInfo
        {
            characterKey = who,
            clothData =
            [
                .. things.Select(thing => new ClothElementData
                {
                    clothElement = Element(who, thing.Kind, thing.Skin), icon = Pictures.Get("adventures/wear-" + thing.Skin),
                    isPaid = thing.Price > 0, price = thing.Price, index = thing.Price > 0 ? index++ : 0,
                }),
            ],
        };
    }

    public static ClothElement Element(Character who, ClothTypes kind, string skin) =>
        new(kind == ClothTypes.body && who == Character.Osk ? [new ClothSkin(skin), new ClothSkin(Badge)] : [new ClothSkin(skin)], kind);
}
