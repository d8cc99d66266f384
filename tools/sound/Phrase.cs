namespace Leaflock.SoundKit;

/// <summary>A tone of a melody: step 0 is the key's own tone, 7 the one an octave above. Times are in eighths.</summary>
public readonly record struct Tone(int Step, int Start, int Length);

/// <summary>A melody that can be turned into its relatives; a tune grows from one idea and its variations.</summary>
/// <remarks>Written in eighths: 1 to 7 are the steps of the key, ' and , shift by an octave, - holds, . rests, | is for the eye.</remarks>
public sealed record Phrase(IReadOnlyList<Tone> Tones, int Length)
{
    public static Phrase Of(string text)
    {
        List<Tone> tones = [];
        int at = 0;
        foreach (string sign in text.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries))
        {
            if (sign == "-")
                tones[^1] = tones[^1] with { Length = tones[^1].Length + 1 };
            else if (sign != ".")
                tones.Add(new(sign[0] - '1' + 7 * (sign.Count(c => c == '\'') - sign.Count(c => c == ',')), at, 1));

            at++;
        }

        return new(tones, at);
    }

    /// <summary>The same shape, higher or lower on the key's ladder.</summary>
    public Phrase Up(int steps) => this with { Tones = [.. Tones.Select(t => t with { Step = t.Step + steps })] };

    /// <summary>Only what begins on a beat: the tune remembered from afar.</summary>
    public Phrase Bare()
    {
        var kept = Tones.Where(t => t.Start % 4 == 0).ToArray();
        return this with { Tones = [.. kept.Select((t, i) => t with { Length = Math.Min(4, (i + 1 < kept.Length ? kept[i + 1].Start : Length) - t.Start) })] };
    }

    /// <summary>Long tones get a neighbour on their way: the same tune, more talkative.</summary>
    public Phrase Chatty() => this with
    {
        Tones = [.. Tones.SelectMany(t => t.Length is < 3 or > 5
            ? new[] { t }
            : [t with { Length = 2 }, new Tone(t.Step + 1, t.Start + 2, 1), t with { Start = t.Start + 3, Length = t.Length - 3 }])],
    };

    public Phrase Then(Phrase next) =>
        new([.. Tones, .. next.Tones.Select(t => t with { Start = t.Start + Length })], Length + next.Length);

    public Phrase Part(int from, int length) =>
        new([.. Tones.Where(t => t.Start >= from && t.Start < from + length).Select(t => t with { Start = t.Start - from })], length);
}
