namespace Leaflock.Game;

/// <summary>What is heard in the duels. Play one with <see cref="Play"/>.</summary>
public sealed class MiniGameSoundProvider : MonoSingleton<MiniGameSoundProvider>
{
    public SoundData CardSelect { get; init; } = new();
    public SoundData CardSelectOk { get; init; } = new();
    public SoundData CardSelectFail { get; init; } = new();
    public SoundData HendsHit { get; init; } = new();
    public SoundData WinLineGame { get; init; } = new();
    public SoundData BallHit { get; init; } = new();
    public SoundData BallHitAout { get; init; } = new();
    public SoundData CoinGet { get; init; } = new();
    public SoundData BonusUse { get; init; } = new();

    /// <summary>Silent where no scene of duels is open.</summary>
    public static void Play(Func<MiniGameSoundProvider, SoundData> slot, float force = 1)
    {
        if (Instance is { } sounds)
            AudioLauncher.PlaySound(slot(sounds), force);
    }
}
