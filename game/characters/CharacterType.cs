namespace Leaflock.Game;

/// <summary>Which person it is. The names are part of saved keys.</summary>
public enum CharacterType
{
    Other = 0,
    Tavi = 1,
    Oskolan = 2,
    Mama = 3,
    Papa = 4,
    Brann = 5,
    Welma = 6,
    Character5 = 7,
    Character6 = 8,
    Character7 = 9,
    FixedCharacter2 = 10,
    FixedCharacter3 = 11,
    FixedCharacter4 = 12,
    Mama2 = 13,
}

/// <summary>Age and gender group of a person's look.</summary>
public enum CharacterGenderType
{
    Other = 0,
    Girl_8 = 1,
    Boy_8 = 2,
    Girl_12 = 3,
    Boy_12 = 4,
}
