namespace Leaflock.Game;

/// <summary>
/// What people and things in a room are heard doing. However many are busy, it never gets loud: four single sounds at
/// once are the most, of which the little ones give way, and all who do the same share one loop.
/// </summary>
public sealed class RoomSounds : Component
{
    private const int MostAtOnce = 4;
    private const float LoopFade = 0.15f, CutFade = 0.05f;

    private static RoomSounds? _instance;

    private readonly List<RoomVoice> _voices = [];
    private AudioStreamContainer _group = null!;

    /// <summary>One for all scenes, made when it is first needed.</summary>
    public static RoomSounds Instance => _instance.Alive() ?? Create();

    protected override void OnInitialized()
    {
        _group = AudioController.GetGroup(StreamGroup.FX);

        // One more, for what is cut short: nothing has to be made in the middle of play.
        for (int i = 0; i <= MostAtOnce; i++)
            AddVoice();
    }

    protected override void OnFrame()
    {
        // What still rings when the screen is covered belongs to the old scene.
        bool isCovered = !AudioControllerBase.IsValidPlay();
        foreach (RoomVoice voice in _voices)
        {
            if (isCovered && !voice.IsLoop)
                voice.Source.Stop();
            if (voice.Source.IsGoing)
                Turn(voice, isCovered);
        }
    }

    /// <param name="pitch">2 is an octave higher, and half as long.</param>
    public void Play(SoundChoice? sound, float pitch = 1)
    {
        if (sound is not { IsThere: true } || !AudioControllerBase.IsValidPlay() || !TryMakeRoom(sound))
            return;

        RoomVoice voice = Find(null) ?? AddVoice();
        (voice.Sound, voice.IsLoop, voice.Users, voice.Level) = (sound, false, 1, 1);
        Start(voice, pitch);
    }

    /// <summary>One more does it. Each <see cref="Begin"/> needs its <see cref="End"/>, whatever happens in between.</summary>
    public void Begin(SoundChoice? loop)
    {
        if (loop is not { IsThere: true })
            return;

        RoomVoice voice = Find(loop) ?? Find(null) ?? AddVoice();
        if (voice.Source.IsGoing)
        {
            voice.Users++;
            return;
        }

        (voice.Sound, voice.IsLoop, voice.Users, voice.Level) = (loop, true, 1, 0);
        Start(voice, pitch: 1);
    }

    /// <summary>One less. With the last one it fades.</summary>
    public void End(SoundChoice? loop)
    {
        if (loop is { IsThere: true } && Find(loop) is { Users: > 0 } voice)
            voice.Users--;
    }

    private static RoomSounds Create()
    {
        _instance = new RoomSounds();
        Stage.Current.Kept.Children.Add(new SceneObject("Room sounds") { Components = { _instance } });
        return _instance;
    }

    /// <summary>A loop by its name, or a voice that is free.</summary>
    private RoomVoice? Find(SoundChoice? loop)
    {
        foreach (RoomVoice voice in _voices)
            if (loop is null ? !voice.Source.IsGoing : voice.IsLoop && voice.Sound == loop && voice.Source.IsGoing)
                return voice;
        return null;
    }

    private bool TryMakeRoom(SoundChoice sound)
    {
        int heard = 0;
        RoomVoice? least = null;
        foreach (RoomVoice voice in _voices)
        {
            if (voice.IsLoop || voice.Users == 0 || !voice.Source.IsGoing)
                continue;

            heard++;
            if (least is null || voice.Weight < least.Weight)
                least = voice;
        }

        if (heard < MostAtOnce)
            return true;
        if (sound.GivesWay)
            return false;

        least!.Users = 0;
        return true;
    }

    private RoomVoice AddVoice()
    {
        RoomVoice voice = new(Owner.Add(new SoundSource()));
        _voices.Add(voice);
        return voice;
    }

    private void Start(RoomVoice voice, float pitch)
    {
        voice.Started = Clock.RealNow;
        voice.Source.Clip = voice.Sound!.Next();
        voice.Source.Loop = voice.IsLoop;
        voice.Source.Pitch = pitch;
        voice.Source.Play();
        Turn(voice, isCovered: false);
    }

    private void Turn(RoomVoice voice, bool isCovered)
    {
        float step = Clock.RealDelta / (voice.IsLoop ? LoopFade : CutFade);
        voice.Level = Utils.MoveTowards(voice.Level, voice.Users > 0 ? 1 : 0, step);
        if (voice is { Level: 0, Users: 0 })
            voice.Source.Stop();
        voice.Source.Volume = _group.VolumeMultiplierForStreams() * voice.Level;
        voice.Source.Mute = _group.IsMuted() || isCovered;
    }

    private sealed class RoomVoice(SoundSource source)
    {
        public SoundSource Source { get; } = source;
        public SoundChoice? Sound { get; set; }
        public bool IsLoop { get; set; }

        /// <summary>Those for whom a loop plays. A single sound without any is on its way out.</summary>
        public int Users { get; set; }

        public float Level { get; set; }
        public double Started { get; set; }

        /// <summary>The lightest goes first: a little one before the others, and of these the oldest.</summary>
        public double Weight => Started + (Sound!.GivesWay ? 0 : 1e6);
    }
}
