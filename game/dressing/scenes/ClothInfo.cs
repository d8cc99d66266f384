namespace Leaflock.Game;

/// <summary>What is on offer for one of the heroes, in the order in which it is shown.</summary>
public sealed class ClothInfo
{
    internal ClothElementData[] clothData = [];
    internal DressingUp.Character characterKey;

    public DressingUp.Character GetCharacterKey => characterKey;

    public ClothElementData[] GetClothData => clothData;

    public ClothTypes[] GetAllClothTypes => [.. clothData.Select(static data => data.GetClothElement.GetClothType).Distinct()];

    /// <summary>One thing of each kind, of what costs nothing or is paid.</summary>
    public ClothElement[] GetRandomClothSetup() => [.. GetAllClothTypes.Select(GetRandom).OfType<ClothElement>()];

    /// <summary>None when all of that kind is still to be bought.</summary>
    public ClothElement? GetRandom(ClothTypes type)
    {
        ClothElementData[] owned = [.. clothData.Where(data => data.GetClothElement.GetClothType == type && !data.IsLocked)];
        return owned.Length == 0 ? null : owned[Dice.Range(0, owned.Length)].GetClothElement;
    }
}
