using System.Collections;

namespace Leaflock.Game.ShipsFight;

/// <summary>The heroes' ship: it counts the balls that were burst, and the boys on board cheer or are sad.</summary>
public sealed class PlayerShip : Component
{
    private const float SeaVolume = 0.7f;

    internal string introSound = "";
    internal Oru_Tessal.Character? _speaker;
    internal SoundClip? _seaSound;
    internal ReactionCharacter[] characters = [];
    internal EnemyShip enemie = null!;

    /// <summary>Bursts until the pirates give up.</summary>
    internal int pointsToWeen;
    internal int currentPoints;
    private PlayingSound? _sea;
    private Routine? _reaction, _ready;

    public static PlayerShip? instance { get; private set; }

    protected override void OnInitialized() => instance = this;

    protected override void OnEnabled()
    {
        enemie.OnShotStart += EnemieShotHandler;
        foreach (EnemyCannonball ball in enemie.cannonball)
        {
            ball.OnHit += HitPlayerHandler;
            ball.OnTap += TapPlayerHandler;
        }
    }

    protected override void OnFirstFrame()
    {
        _sea = AudioController.PlayLoop(_seaSound, SeaVolume);
        Run(GameIntroRoutine());
    }

    protected override void OnDisabled()
    {
        _sea?.Stop();
        enemie.OnShotStart -= EnemieShotHandler;
        foreach (EnemyCannonball ball in enemie.cannonball)
        {
            ball.OnHit -= HitPlayerHandler;
            ball.OnTap -= TapPlayerHandler;
        }
    }

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
    }

    /// <summary>For each ball that is burst. Only the one that completes the number sends the pirates away.</summary>
    public void AddPoints()
    {
        if (++currentPoints == pointsToWeen)
            enemie.Leave();
    }

    public IEnumerator GameIntroRoutine()
    {
        yield return Wait.Seconds(1);
        yield return Wait.Seconds(_speaker?.Talk(introSound, mix: true) ?? AudioController.PlaySound(introSound, StreamGroup.VOICE).TimeLeft());

        enemie.canFire = true;
        enemie.StartFire();
    }

    public void EnemieShotHandler()
    {
        Stop(_ready);
        _ready = Run(CharactersGetReady());
    }

    public void HitPlayerHandler()
    {
        enemie.activeBalls--;
        React(happy: false);
    }

    public void TapPlayerHandler()
    {
        // As long as others come flying there is no time to cheer.
        if (--enemie.activeBalls <= 0)
            React(happy: true);
    }

    public IEnumerator CharactersGetReady() => ReactionCharacter.IeGetReady(characters);

    public IEnumerator CharactersReactionRoutine(bool happy) => ReactionCharacter.IeReact(characters, happy);

    private void React(bool happy)
    {
        Stop(_reaction);
        _reaction = Run(CharactersReactionRoutine(happy));
    }
}
