namespace Leaflock.Game;

/// <summary>A diver with its person, kind, look and gear.</summary>
public sealed class DiverCharacter(Characters.Character character, CharacterParamsSO characterTypeParams, RandomCharParam randomCharParam, List<ClothParams> savedDiverItems)
{
    public Characters.Character Character = character;
    public CharacterParamsSO CharacterTypeParams = characterTypeParams;
    public RandomCharParam RandomCharParam = randomCharParam;
    public List<ClothParams> SavedDiverItems = savedDiverItems;
}

/// <summary>What is kept of a diver.</summary>
public sealed class SavedDiverData(RandomCharParam randomCharParam, List<ClothParams> savedDiverItems)
{
    public RandomCharParam RandomCharParam = randomCharParam;
    public List<ClothParams> SavedDiverItems = savedDiverItems;
}
