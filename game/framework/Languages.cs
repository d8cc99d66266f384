namespace Leaflock.Game;

/// <summary>The languages the game knows, the player's choice and the one to begin with.</summary>
public static partial class Languages
{
    public enum Language
    {
        None = 0, Arabic, Basque, Belarusian, Bulgarian, Catalan, Chinese, Czech, Danish, Dutch, English, Estonian, Faroese,
        Finnish, French, German, Greek, Hebrew, Hungarian, Icelandic, Indonesian, Italian, Japanese, Korean, Latvian,
        Lithuanian, Norwegian, Polish, Portuguese, Romanian, Russian, SerboCroatian, Slovak, Slovenian, Spanish, Swedish,
        Thai, Turkish, Ukrainian, Vietnamese,
        Hindi = 50, Filipino, Kazakh, Taiwanese,
    }
}
