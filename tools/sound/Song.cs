namespace Leaflock.SoundKit;

/// <summary>A piece of music on a ring: whatever rings on past the end is heard at the beginning, so the loop has no seam.</summary>
public sealed class Song
{
    private static readonly int[] Major = [0, 2, 4, 5, 7, 9, 11];

    private readonly int _key;
    private readonly double _eighth;
    private readonly double _swing;
    private readonly double _room;
    private readonly int[][] _chords;
    private readonly float[][] _dry;
    private readonly float[] _toRoom;
    private readonly Random _hand = new(7);
    private readonly Dictionary<(Delegate, int, int), Sound> _played = [];

    /// <summary>Chords are steps of the key, one for each bar: 1 6 4 5. A slash halves the bar, a 7 behind the step adds the seventh.</summary>
    public Song(int key, double beatsPerMinute, string chords, double swing = 0, double room = 1.1)
    {
        _key = key;
        _eighth = 30 / beatsPerMinute;
        _swing = swing;
        _room = room;
        _chords = [.. chords.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries).SelectMany(HalfBars)];
        int length = (int)Math.Round(Bars * 8 * _eighth * Sound.Rate);
        _dry = [new float[length], new float[length]];
        _toRoom = new float[length];
    }

    public int Bars => _chords.Length / 2;

    /// <summary>Sings a phrase with an instrument that is struck or plucked.</summary>
    public Song Tune(int bar, Phrase phrase, Func<double, double, Sound> instrument, double gain, double pan = 0, int octave = 0)
    {
        foreach (var tone in phrase.Tones)
            Put(Ring(instrument, Pitch(Sweeten(tone, bar)) + 12 * octave, Force(tone.Start)), bar * 8 + tone.Start, gain, pan, .3);

        return this;
    }

    /// <summary>The same for an instrument that holds its tones.</summary>
    public Song Tune(int bar, Phrase phrase, Func<double, double, double, Sound> instrument, double gain, double pan = 0, int octave = 0)
    {
        foreach (var tone in phrase.Tones)
            Put(instrument(Bodies.Hz(Pitch(Sweeten(tone, bar)) + 12 * octave), Force(tone.Start), tone.Length * _eighth * .92), bar * 8 + tone.Start, gain, pan, .5);

        return this;
    }

    /// <summary>Repeats a one-bar pattern of chord tones: 1 is the lowest at or above the floor, a letter x strums them all.</summary>
    public Song Chords(int bar, int bars, string pattern, Func<double, double, Sound> instrument, int floor, double gain, double pan = 0)
    {
        string[] signs = pattern.Split(' ');
        for (int at = bar * 8; at < (bar + bars) * 8; at++)
        {
            string sign = signs[at % signs.Length];
            int[] tones = Voicing(at, floor);
            if (sign == "x")
                for (int i = 0; i < 4; i++)
                    Put(Ring(instrument, tones[i], Force(at) * .8), at, gain * .6, pan, .2, i * .013);
            else if (char.IsDigit(sign[0]))
                Put(Ring(instrument, tones[sign[0] - '1'], Force(at)), at, gain, pan, .25);
        }

        return this;
    }

    /// <summary>Lies down a soft chord for every bar.</summary>
    public Song Air(int bar, int bars, int floor, double gain)
    {
        for (int half = bar * 2; half < (bar + bars) * 2; half++)
        {
            bool held = half % 2 == 1 && _chords[half] == _chords[half - 1];
            if (held) continue;
            int length = half % 2 == 0 && _chords[half] == _chords[half + 1] ? 8 : 4;
            int[] tones = Voicing(half * 4, floor);
            for (int i = 0; i < 3; i++)
                Put(Band.Reed(Bodies.Hz(tones[i]), .5, length * _eighth), half * 4, gain, (i - 1) * .5, .5);
        }

        return this;
    }

    /// <summary>r is the chord's root, f its fifth below or above.</summary>
    public Song Bass(int bar, int bars, string pattern, double gain)
    {
        string[] signs = pattern.Split(' ');
        for (int at = bar * 8; at < (bar + bars) * 8; at++)
        {
            string sign = signs[at % signs.Length];
            if (sign is not ("r" or "f")) continue;
            int root = 36 + (_key + Major[_chords[at / 4][0] % 7] - 36 + 120) % 12;
            int fifth = _chords[at / 4][0] % 7 == 6 ? 6 : 7;
            int pitch = sign == "r" ? root : root + fifth > 45 ? root + fifth - 12 : root + fifth;
            Put(Ring(Band.Bass, pitch < 38 ? pitch + 12 : pitch, .8), at, gain, 0, .03);
        }

        return this;
    }

    public Song Beat(int bar, int bars, string pattern, double gain, double pan = 0)
    {
        string[] signs = pattern.Split(' ');
        for (int at = bar * 8; at < (bar + bars) * 8; at++)
            foreach (char drum in signs[at % signs.Length].Where(char.IsLetter))
                Put(Band.Drum(drum), at, gain * Force(at), pan, .12);

        return this;
    }

    /// <summary>Mixes down to left and right.</summary>
    public float[][] Finish()
    {
        var room = new Room(_room, .4);
        int length = _toRoom.Length;
        // The first round only fills the room with the echoes of the end.
        for (int i = -length; i < length; i++)
        {
            var (left, right) = room.Step(_toRoom[(i + length) % length]);
            if (i < 0) continue;
            _dry[0][i] += (float)(left * .16);
            _dry[1][i] += (float)(right * .16);
        }

        return _dry;
    }

    private static int[][] HalfBars(string text)
    {
        string[] parts = text.Split('/');
        return [.. new[] { parts[0], parts[^1] }.Select(part =>
        {
            int root = part[0] - '1';
            return part.Length > 1 ? new[] { root, root + 2, root + 4, root + 6 } : [root, root + 2, root + 4];
        })];
    }

    private int Pitch(int step) => _key + Major[(step % 7 + 7) % 7] + 12 * (int)Math.Floor(step / 7.0);

    /// <summary>A long tone just above a tone of the chord rubs; it moves down to it.</summary>
    private int Sweeten(Tone tone, int bar)
    {
        if (tone.Length < 2) return tone.Step;
        int[] chord = [.. _chords[(bar * 8 + tone.Start) / 4 % _chords.Length].Select(step => Pitch(step) % 12)];
        int pitch = Pitch(tone.Step) % 12;
        return !chord.Contains(pitch) && chord.Contains((pitch + 11) % 12) ? tone.Step - 1 : tone.Step;
    }

    private int[] Voicing(int at, int floor)
    {
        int[] chord = [.. _chords[at / 4].Select(step => Pitch(step) % 12)];
        return [.. Enumerable.Range(floor, 40).Where(pitch => chord.Contains(pitch % 12)).Take(9)];
    }

    private double Force(int eighth) =>
        (eighth % 8 == 0 ? .82 : eighth % 2 == 0 ? .72 : .6) + _hand.NextDouble() * .08;

    private Sound Ring(Func<double, double, Sound> instrument, int pitch, double force)
    {
        int strength = (int)(force * 12);
        if (!_played.TryGetValue((instrument, pitch, strength), out var sound))
            _played[(instrument, pitch, strength)] = sound = instrument(Bodies.Hz(pitch), strength / 12.0);

        return sound;
    }

    private void Put(Sound sound, int eighth, double gain, double pan, double toRoom, double late = 0)
    {
        // Nobody plays exactly in time, and a swinging off-beat comes late.
        double time = eighth * _eighth + (eighth % 2 == 1 ? _swing * _eighth : 0) + late + _hand.NextDouble() * .009;
        int start = (int)(time * Sound.Rate);
        double left = Math.Cos((pan + 1) * Math.PI / 4) * gain, right = Math.Sin((pan + 1) * Math.PI / 4) * gain;
        for (int i = 0; i < sound.Data.Length; i++)
        {
            int at = (start + i) % _toRoom.Length;
            _dry[0][at] += (float)(sound.Data[i] * left);
            _dry[1][at] += (float)(sound.Data[i] * right);
            _toRoom[at] += (float)(sound.Data[i] * gain * toRoom);
        }
    }
}
