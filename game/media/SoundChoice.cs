namespace Leaflock.Game;

/// <summary>A sound that is heard often. It comes in variations (NAME_1, NAME_2 …), and never with the same one twice in a row.</summary>
public sealed class SoundChoice
{
    private const string Folder = "NonLanguage/";
    private readonly SoundClip[] _clips;
    private int _last = -1;

    public SoundChoice(string name)
    {
        Name = name;
        _clips = [.. Sounds.Get(Folder + name) is { } single ? [single] : Variations(name)];
    }

    public string Name { get; }

    /// <summary>None in a game that came without its files.</summary>
    public bool IsThere => _clips.Length > 0;

    internal bool GivesWay => IsThere && _clips[0].GivesWay;

    internal SoundClip Next()
    {
        // One of the others: those behind the last one move up by a place.
        int next = _last < 0 || _clips.Length == 1 ? Dice.Range(0, _clips.Length) : Dice.Range(0, _clips.Length - 1);
        if (_clips.Length > 1 && _last >= 0 && next >= _last)
            next++;
        _last = next;
        return _clips[next];
    }

    private static IEnumerable<SoundClip> Variations(string name)
    {
        for (int i = 1; Sounds.Get($"{Folder}{name}_{i}") is { } clip; i++)
            yield return clip;
    }
}
