namespace Leaflock.Game;

/// <summary>How to make one kind of person.</summary>
public sealed class CharacterParamsSO
{
    internal int _index;
    internal CharacterType _characterType;
    internal CharacterGenderType _characterGenderType;
    internal string _assetAddress = "";
}
