namespace Leaflock.Game;

/// <summary>Speaks for a person, one line at a time, with a moving mouth.</summary>
public sealed class Voice : Component
{
    internal List<string> _positivePhrases = [];
    internal List<string> _negativePhrases = [];
    private AudioHandler? _currentAudioHandler;
    private Characters.Character _character = null!;

    public bool IsTalkingNow => _currentAudioHandler is not null;

    protected override void OnInitialized() => _character = Owner.Get<Characters.Character>()!;

    protected override void OnFrame()
    {
        if (!IsTalkingNow || !Stage.Current.Input.Pressed(Key.Q))
            return;

        Log.Write($"SKIP! {Owner.Name} ", this);
        Stop();
    }

    protected override void OnDestroyed() => Stop();

    /// <summary>The clip of that name in the player's language.</summary>
    public AudioHandler Talk(string clipName)
    {
        // The old line's end closes the mouth, so it has to come first.
        Stop();
        _character.CharacterAnimations.Talking(true);

        AudioHandler line = AudioControllerBase.Play([clipName]).Group(StreamGroup.VOICE);
        _currentAudioHandler = line;
        line.OnComplete(() => CompletePlaying(line)).OnStop(() => CompletePlaying(line)).Start();
        return line;
    }

    public AudioHandler? TalkRandomPositive() => TalkRandom(_positivePhrases);

    public AudioHandler? TalkRandomBad() => TalkRandom(_negativePhrases);

    public void Stop()
    {
        foreach (SoundClip? clip in _currentAudioHandler?.audio_clips ?? [])
            AudioControllerBase.StopSound(clip?.Name);
    }

    private AudioHandler? TalkRandom(List<string> phrases) => phrases.Count == 0 ? null : Talk(Utils.GetRandomElement(phrases));

    /// <summary>A line that was cut off may tell its end late, while the next one is already heard.</summary>
    private void CompletePlaying(AudioHandler line)
    {
        if (_currentAudioHandler != line)
            return;

        _currentAudioHandler = null;
        _character.CharacterAnimations.Talking(false);
    }
}
