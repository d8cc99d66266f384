/*
 * Ties the raft journey together: it starts the spawner, counts the cost of hits, answers picked
 * chests and ends the run when the timer is done. OnInitialized sets the Instance that
 * ItemsSpawner and Obstacle look up, and OnEnabled subscribes to the raft, the timer and the
 * chests. MovementMultiplier is the common brake: SlowDown holds it at 0 for a moment, while
 * ProccesStop lets it sink to 0 and closes MayGoOn, after which SlowDown does nothing. Lost points
 * are kept in a static field of LevelTimer, so they survive a change of scene.
 */
using System.Collections;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>The journey by raft: what hits cost, what chests bring, and how it ends.</summary>
public sealed class IslandWayContainer : Component
{
    private const string Home = nameof(Scenes.HouseInside), Event = "Pirates";
    private const float Stopping = 3, AtTheBeginning = 0.1f;
    private const int LastStar = 2;

    internal ItemsSpawner itemsSpawner = null!;

    /// <summary>What the player steers by: it shrinks away when there is nothing to steer.</summary>
    internal SceneObject[] _uiComponents = [];
    internal ReactionCharacter[] playerCharacters = [];
    internal BonusCoin bonusCoin = null!;
    internal BalanceInteractionItem[] balanceItems = [];
    internal GameLevelProgressManager levelProgressManager = null!;
    internal int hitCost, additionalPoints;
    internal Scenes nextScene = Scenes.HouseInside;
    internal SoundClip? _seaSound, _hitSound, _chestSound;
    private PlayingSound? _sea;
    private Tween? _stopping;
    private Routine? _reaction, _slowDown;

    public event Action? OnGameComplete;

    public static IslandWayContainer? Instance { get; private set; }

    /// <summary>
    /// Both the raft's view and the timer must be set early: Initialize already uses the view, and
    /// OnEnabled subscribes to both.
    /// </summary>
    public PlayerMovement PlayerMovement { get; set; } = null!;
    public PlayerView PlayerView { get; set; } = null!;
    public LevelTimer LevelTimer { get; set; } = null!;
    public ItemsSpawner ItemsSpawner => itemsSpawner;

    /// <summary>Times the speed of all that floats.</summary>
    public float MovementMultiplier { get; private set; } = 1;

    /// <summary>False from the moment at which an event or the end stops the raft for good.</summary>
    public bool MayGoOn { get; private set; } = true;

    protected override void OnInitialized()
    {
        // A second container gives way to the living one and starts nothing.
        if (Instance.IsAlive() && Instance != this)
        {
            Destroy();
            return;
        }

        Instance = this;
        Initialize();
    }

    protected override void OnEnabled()
    {
        PlayerView.OnHit += PlayerHitHandler;
        LevelTimer.OnTimerComplete += GameComplete;
        foreach (BalanceInteractionItem chest in balanceItems)
            chest.OnBalanceAdd += PlayerPickHandler;
    }

    protected override void OnFirstFrame()
    {
        _sea = AudioController.PlayLoop(_seaSound);
        SetZeroLocalBalanceStartGame();
        // Two of the default 25 seconds make a progress of 0.08, still under AtTheBeginning, so a
        // fresh start is reported, but not a return after the first tenth.
        this.DelayedCall(2, SendAnalyticsStartGame);
    }

    protected override void OnDisabled()
    {
        _sea?.Stop();
        PlayerView.OnHit -= PlayerHitHandler;
        LevelTimer.OnTimerComplete -= GameComplete;
        foreach (BalanceInteractionItem chest in balanceItems)
            chest.OnBalanceAdd -= PlayerPickHandler;
    }

    protected override void OnDestroyed()
    {
        // A duplicate that is destroyed must leave the survivor's Instance alone.
        if (Instance == this)
            Instance = null;
    }

    public void Initialize()
    {
        PlayerView.CanHit = true;
        // Hits from before a change of scene are taken off again here: with 100 needed, 20
        // additional and 30 lost, 90 are added.
        AddStartPoints();
        ActivateObstacles();
    }

    /// <summary>Everything is won at first; each hit takes a bit of it.</summary>
    public void AddStartPoints() => levelProgressManager.AddPoints(levelProgressManager.NeedPoints(LastStar) + additionalPoints - LevelTimer.lostPoints);

    public void ActivateObstacles()
    {
        SetValue(1);
        itemsSpawner.StartSpawn();
    }

    public void SetValue(float multiplier) => MovementMultiplier = multiplier;

    /// <summary>Who comes from home begins with an empty purse; who comes from another adventure goes on filling his.</summary>
    public void SetZeroLocalBalanceStartGame()
    {
        if (SceneLoaderBase.GetPreviousSceneName() != Home)
            return;

        BalanceManager.SetCurrentBalance(0);
        BalanceManager.SetSaveZeroBalanceGlobal();
    }

    public void HideUI()
    {
        foreach (SceneObject control in _uiComponents)
            control.ScaleTo(0, 0.25f).Eased(Ease.BackInOut);
    }

    public void CharactersReaction(bool happy)
    {
        Stop(_reaction);
        _reaction = Run(ReactionCharacter.IeReact(playerCharacters, happy));
    }

    /// <summary>The river comes to rest, and nothing but another visit sets it going again.</summary>
    public void ProccesStop(float seconds)
    {
        MayGoOn = false;
        // Left running, the slow-down would set the multiplier back to 1 and let the timer go on.
        Stop(_slowDown);
        _stopping?.Kill();
        // Starts from the present value, so a river resting after a bump stays at 0 instead of
        // jumping to 1 first.
        _stopping = Owner.Value(() => MovementMultiplier, SetValue, 0, seconds).Eased(Ease.Linear);
    }

    /// <summary>After a bump everything rests for a moment.</summary>
    public void SlowDown(float seconds)
    {
        if (!MayGoOn)
            return;

        // A new bump begins the rest afresh: with 0.6 seconds each, bumps at 0 and 0.4 end it at
        // 1.0. The first routine, if left alone, would end it at 0.6.
        Stop(_slowDown);
        _slowDown = Run(IeSlowDown(seconds));
    }

    public void PlayerHitHandler()
    {
        // The static sum is what AddStartPoints needs after a change of scene; SubtractPoitns
        // takes the same cost from the current score.
        LevelTimer.lostPoints += hitCost;
        AudioController.PlayOnce(_hitSound);
        CharactersReaction(happy: false);
        levelProgressManager.SubtractPoitns(hitCost);
    }

    public void PlayerPickHandler(BalanceInteractionItem item)
    {
        AudioController.PlayOnce(_chestSound);
        CharactersReaction(happy: true);
        bonusCoin.Show(item.Owner.Place);
    }

    public void GameComplete()
    {
        SendAnalyticsEndGame();
        HideUI();
        ProccesStop(Stopping);
        PlayerMovement.Active = false;
        OnGameComplete?.Invoke();
        PlayerView.Fantom(isSolid: false);
        PlayerView.CanHit = false;
        // The next journey must not begin with the hits of this one; the timer clears its time
        // itself once its handlers have returned.
        LevelTimer.lostPoints = 0;
        levelProgressManager.ShowResultsWindow();
    }

    /// <summary>From the window with the stars onwards.</summary>
    public void ShowProgressMap() => levelProgressManager.GoOn(nextScene);

    public void SendAnalyticsStartGame()
    {
        if (LevelTimer.LevelProgress < AtTheBeginning)
            Report("Start");
    }

    public void SendAnalyticsEndGame() => Report("Complete");

    private static void Report(string what) => GameAnalyticsManager.ReportEvent(Event, new Dictionary<string, object> { [what] = "" });

    private IEnumerator IeSlowDown(float seconds)
    {
        // River, timer and raft rest together and go on together; if the timer were left out,
        // progress would run on while nothing moves.
        SetValue(0);
        LevelTimer.Pause = true;
        PlayerView.StopMovement();
        yield return Wait.Seconds(seconds);
        SetValue(1);
        LevelTimer.Pause = false;
        PlayerView.StartMovement();
    }
}
