using Leaflock.SoundKit;

// Writes the game's sounds into content/sounds. The recipes are the source: change a recipe, never an .ogg.
//
//   dotnet run --project tools/sound                    everything, about a minute
//   dotnet run --project tools/sound effects coin       the effects whose names contain "coin"; also music, baby
//   dotnet run --project tools/sound list               only notes how long each file is, for files made elsewhere
//   dotnet run --project tools/sound check coin         lists seconds, loudness, peak and, for loops, the seam (above 4 may click)
//
// Needs the package vorbis-tools. The family's lines are spoken by speak.py.
// The same recipe writes the same bytes, so a changed file means a changed sound.
string what = args.ElementAtOrDefault(0) ?? "all", which = args.ElementAtOrDefault(1) ?? "";

if (what is "check")
{
    Check.Print(which);
    return 0;
}

if (what is not "list" && !Tool.IsThere("oggenc"))
{
    Console.Error.WriteLine("The program oggenc is missing; it comes with the package vorbis-tools.");
    return 1;
}

if (what is "all" or "effects")
    Parallel.ForEach(Effects.All.Where(x => SoundFolder.Asks(x.Name, which)), effect =>
    {
        Sound sound = effect.Make();
        if (!effect.Loops)
            sound.Trim();

        double lufs = (double)effect.Level - SoundFolder.Decibels(effect.Volume * SoundFolder.EffectsGroup);
        OggFile.Write(SoundFolder.Neutral(effect.Name), lufs, false, 4, sound.Data);
    });

if (what is "all" or "music")
    Parallel.ForEach(Songs.All.Where(x => SoundFolder.Asks(x.Key, which)), song =>
        OggFile.Write(SoundFolder.Neutral(song.Key), song.Value.Lufs - SoundFolder.Decibels(SoundFolder.MusicGroup), true, 4, song.Value.Make().Finish()));

if (what is "all" or "baby")
    foreach (var (name, babble) in Baby.All.Where(x => SoundFolder.Asks(x.Key, which)))
        OggFile.Write(SoundFolder.Neutral(name), -19, true, 3, Baby.Say(babble).Trim().Data);

SoundFolder.WriteLengths();
SoundFolder.WriteLittle();
return 0;
