namespace Leaflock.SoundKit;

/// <summary>A recipe under the name by which the game asks for the sound.</summary>
/// <param name="Volume">The volume at which the game plays it; the file is written that much louder.</param>
/// <param name="Loops">The end runs into the start, so nothing may be trimmed.</param>
public sealed record Effect(string Name, Level Level, Func<Sound> Make, double Volume = 1, bool Loops = false)
{
    /// <summary>What is heard often comes in variations: NAME_1, NAME_2 …, for the game to draw from.</summary>
    public static IEnumerable<Effect> Several(string name, Level level, int count, Func<int, Sound> make) =>
        Enumerable.Range(1, count).Select(n => new Effect($"{name}_{n}", level, () => make(n)));
}

/// <summary>How loud an effect may be, in LUFS of its loudest 0.4 seconds.</summary>
public enum Level
{
    // For loops that several people may start at once.
    Busy = -34,

    // For what is heard a hundred times a day.
    Tiny = -31,
    Machine = -30,
    Quiet = -27,
    Normal = -23,
    Proud = -19,
}

/// <summary>All effects. Their tones come from C D E G A, so any effect fits any music.</summary>
public static class Effects
{
    public static readonly Effect[] All =
        [.. InterfaceEffects.All, .. CoinEffects.All, .. HouseEffects.All, .. VoiceEffects.All, .. DressingEffects.All, .. DuelEffects.All, .. AdventureEffects.All,
        .. PeopleEffects.All, .. RoomEffects.All, .. WaterEffects.All, .. KitchenEffects.All, .. WorkEffects.All, .. ToyEffects.All, .. GardenEffects.All,
        .. StoryEffects.All, .. YardEffects.All];
}
