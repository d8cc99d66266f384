namespace Leaflock.Game;

/// <summary>The scouts' dressing room. It hears of every change of clothes.</summary>
public static class ScoutDressing
{
    /// <summary>Who changed what.</summary>
    public static event Action<DressingUp.Character, ClothTypes>? OnEquip;

    internal static void TellEquip(DressingUp.Character character, ClothTypes type) => OnEquip?.Invoke(character, type);
}
