namespace Leaflock.Game;

/// <summary>One person as it is saved: which kind it is and what it wears.</summary>
public sealed class RandomCharParam
{
    public int index;
    public CharacterType characterType;
    public CharacterGenderType characterGenderType;
    public string characterAssetAddress = "";
    public List<ClothParams> clothParams = [];
}
