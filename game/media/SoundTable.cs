using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Which sound answers which call: { "sip", "SFX_sip" } holds everywhere, { "sip", "SFX_straw", "drink-juice" } only in
/// the motions that are named.
/// </summary>
public sealed class SoundTable : IEnumerable<SoundChoice>
{
    private readonly Dictionary<(string Call, string? Motion), SoundChoice> _sounds = [];

    public void Add(string call, string sound, params string[] motions)
    {
        SoundChoice choice = new(sound);
        if (motions.Length == 0)
            _sounds.Add((call, null), choice);
        foreach (string motion in motions)
            _sounds.Add((call, motion), choice);
    }

    public SoundChoice? Find(string call, string? motion = null) =>
        _sounds.GetValueOrDefault((call, motion)) ?? (motion is null ? null : _sounds.GetValueOrDefault((call, null)));

    public IEnumerator<SoundChoice> GetEnumerator() => _sounds.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
