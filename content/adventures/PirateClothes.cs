using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the boys wear at sea until they choose something else.</summary>
internal static class PirateClothes
{
    private static readonly Asset<BaseSetupData> _tavi = Base(Character.Tavi,
        Piece(ClothTypes.hat, "hat-captain"), Piece(ClothTypes.body, "body-vest"), Piece(ClothTypes.boots, "boots-brown"));

    private static readonly Asset<BaseSetupData> _oskolan = Base(Character.Osk,
        Piece(ClothTypes.hat, "hat-scarf-curls"), Piece(ClothTypes.body, "body-sailor", "badge-fish"), Piece(ClothTypes.boots, "boots-coral"));

    public static Resource[] All => [_tavi, _oskolan];

    public static BaseSetupData Of(Character who) => who == Character.Osk ? _oskolan : _tavi;

    private static Asset<BaseSetupData> Base(Character who, params ClothElement[] pieces) =>
        new($"Adventures/Clothes/{who}", () => new BaseSetupData { baseSetup = [.. pieces.Select(static piece => new ClothElement(piece.GetSkins, piece.GetClothType))] });

    private static ClothElement Piece(ClothTypes type, params string[] skins) => new([.. skins.Select(static skin => new ClothSkin(skin))], type);
}
