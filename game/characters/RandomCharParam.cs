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

/// <summary>All people that the player made.</summary>
public sealed class RandomCharParams
{
    public int lastIndex;
    public List<RandomCharParam> randomCharParams = [];
}
