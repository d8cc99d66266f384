namespace Leaflock.SoundKit;

/// <summary>Listens with numbers: what was written, how long, how loud, and whether a loop's ends meet.</summary>
public static class Check
{
    public static void Print(string which)
    {
        var effects = Effects.All.ToDictionary(effect => effect.Name);
        Console.WriteLine("seconds   LUFS   peak   seam  file");
        foreach (var (name, path) in SoundFolder.Files().Where(file => SoundFolder.Asks(file.Name, which)))
        {
            float[][] channels = OggFile.Read(path);
            Effect? effect = effects.GetValueOrDefault(Path.GetFileName(name));
            double lufs = effect != null ? Loudness.Loudest(channels) : Loudness.Whole(channels);
            string seam = effect is { Loops: true } ? $"{Seam(channels[0]):f1}" : "";
            Console.WriteLine($"{channels[0].Length / (double)Sound.Rate,7:f2} {lufs,6:f1} {channels.Max(x => x.Max(Math.Abs)),6:f2} {seam,6}  {name}");
        }
    }

    /// <summary>The jump from the last sample to the first, in usual jumps around it. Above 4 it may click.</summary>
    private static double Seam(float[] data)
    {
        double usual = 0;
        for (int i = 1; i <= 500; i++)
            usual += (Math.Abs(data[i] - data[i - 1]) + Math.Abs(data[^i] - data[^(i + 1)])) / 1000;

        return Math.Abs(data[0] - data[^1]) / usual;
    }
}
