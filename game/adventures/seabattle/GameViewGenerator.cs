/*
 * Runs one voyage from the first frame to the result window. OnFirstFrame starts the sea, the far
 * island and the clock that ends in GameComplete. OnFrame then watches curLine, the nearest row:
 * when it comes close, Dodge moves the boat to a free lane and the next row takes its place, so
 * curLine and the head of activeObstacleLines must stay the same row. Monsters report their deaths
 * through events hooked up in OnEnabled, and HandleDeath turns them into points and cheers.
 */
using System.Collections;
using System.Numerics;
using Leaflock.Game.MinigamesMap;

namespace Leaflock.Game.SeaBattle;

/// <summary>
/// Leads the sea battle: sends rows of rocks and monsters towards the boat, steers it between them, and counts what was hit
/// until the time is over.
/// </summary>
public sealed partial class GameViewGenerator : Component
{
    private const float IslandRises = 10, AfterTheEnd = 10, Hiding = 0.25f, Closing = 0.15f;

    internal ObstaclesLine[] obstaclesLines = [];

    /// <summary>Those on their way, the nearest first.</summary>
    internal List<ObstaclesLine> activeObstacleLines = [];
    /// <summary>
    /// Null until a row is on its way, and OnFrame then has nothing to steer by. It must also be
    /// the first entry of activeObstacleLines.
    /// </summary>
    internal ObstaclesLine? curLine;

    /// <summary>The lanes.</summary>
    internal SceneObject[] points = [];
    /// <summary>
    /// A rock whose type is monster must have a Monster on its own Owner, because Everybody fetches
    /// it there without asking for null.
    /// </summary>
    internal ParalaxStone[] allObstacles = [];
    internal Monster[] allMonsters = [];
    internal MonsterShell[] shells = [];
    internal SceneObject obstacleLinesSpawnPoint = null!, obstacleLinesMovePoint = null!;
    internal float obstacleLinesMoveTime, moveSpeed;
    internal int startLinesNumber = 1;
    internal float summonObstacleLineCooldown, minShowCooldown, maxShowCooldown, levelTime;
    /// <summary>
    /// A row counts as near when it is less than checkDistance from here, measured flat on the
    /// picture and not in depth.
    /// </summary>
    internal SceneObject checkPoint = null!;
    internal float checkDistance;
    internal SceneObject playerTransform = null!;
    internal float changePositionTime;
    internal Rifle playerRifle = null!;
    internal SceneObject piratesIsland = null!;
    internal Sprite fader = null!;
    internal SoundClip? _seaSound;
    internal SceneObject[] _uiComponents = [];
    internal AmazeSoundPlayer amazer = null!;
    internal GameLevelProgressManager levelProgressManager = null!;
    internal ReactionCharacter[] _friends = [];
    internal ProgressMap map = null!;
    internal Scenes nextScene;
    internal bool isGameComplete;
    private Camera cam = null!;
    private bool _hasDodged;
    private Tween? playerMover;
    private PlayingSound? _sea;
    private Routine? _reaction;

    public static GameViewGenerator? Instance { get; private set; }

    /// <summary>Also those behind rocks.</summary>
    private IEnumerable<Monster> Everybody => allMonsters.Concat(allObstacles
        .Where(static rock => rock.GetObstacleType == ParalaxStone.ObstacleType.monster).Select(static rock => rock.Owner.Get<Monster>()!));

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled()
    {
        PauseManager.OnPause += HandlePause;
        foreach (Monster monster in Everybody)
        {
            monster.OnDie += HandleDeath;
            monster.OnShow += HandleRise;
        }

        foreach (MonsterShell shell in shells)
            shell.OnPearlPickUp += ShowPearl;
    }

    protected override void OnFirstFrame()
    {
        _sea = AudioController.PlayLoop(_seaSound);
        Vector3 from = obstacleLinesSpawnPoint.Position;
        // Distance over time: 60 units in 12 seconds make a speed of 5 units a second.
        moveSpeed = Vector3.Distance(from, obstacleLinesMovePoint.Position) / obstacleLinesMoveTime;
        // Island and fader run ten seconds longer than the level: with a levelTime of 90 they take
        // 100, so they are still moving when GameComplete comes.
        piratesIsland.MoveInDepth(from + new Vector3(0, IslandRises, 0), levelTime + AfterTheEnd);
        fader.FadeTo(0, levelTime + AfterTheEnd);
        playerRifle.CanShot = false;
        // ShowPearl projects the shell's place through this camera, so it has to be set before a
        // pearl can be picked.
        cam = playerRifle.mainCamera;
        SummonFirstLines();
        this.DelayedCall(levelTime, GameComplete);
    }

    protected override void OnFrame()
    {
        if (isHintActive)
            Beckon();
        // Waits while there is no row, or while the row is still too far off. After the dodge the
        // distance is no longer asked, and the frame goes on just to look for a follower.
        if (curLine is null || !_hasDodged && !curLine.CheckDistance(checkPoint.Place, checkDistance))
            return;

        if (!_hasDodged)
            Dodge(curLine);

        // The last row stays until another one comes.
        _hasDodged = activeObstacleLines.Count == 1;
        // With rows A and B, A is dodged and dropped in one frame, and B becomes curLine with the
        // flag false. With A alone the flag stays true; once B has been added, the next frame
        // drops A without dodging it twice.
        if (_hasDodged)
            return;

        activeObstacleLines.RemoveAt(0);
        curLine = activeObstacleLines[0];
    }

    protected override void OnDisabled()
    {
        _sea?.Stop();
        LeaveHint();
        // PayPearls sets its count to zero before it pays, so pearls already paid by Collect or
        // GameComplete are not paid again here.
        PayPearls();
        PauseManager.OnPause -= HandlePause;
        foreach (Monster monster in Everybody)
        {
            monster.OnDie -= HandleDeath;
            monster.OnShow -= HandleRise;
        }

        foreach (MonsterShell shell in shells)
            shell.OnPearlPickUp -= ShowPearl;
    }

    protected override void OnDestroyed()
    {
        // A newer scene may have put its own instance here already, and that one must stay.
        if (Instance == this)
            Instance = null;
    }

    /// <summary>Rows on their way go on, and the boat still finds its way between them.</summary>
    public void GameComplete()
    {
        // The clock may not be the sole caller; a second call must not open the results again.
        if (isGameComplete)
            return;

        isGameComplete = true;
        // Monster.Show returns at once when canShow is false, so a rise still waiting on its timer
        // comes to nothing. Those already up stay up.
        foreach (Monster monster in activeObstacleLines.SelectMany(static line => line.monsters).Concat(allMonsters))
            monster.canShow = false;
        foreach (SceneObject thing in _uiComponents)
            thing.ScaleTo(0, Hiding).Eased(Ease.BackInOut);
        EndHint();
        PayPearls();
        playerRifle.GameCompleteHandler();
        levelProgressManager.ShowResultsWindow();
    }

    /// <summary>From the window with the stars onwards.</summary>
    public void ShowProgressMap() => Run(IeShowProgressMap());

    private IEnumerator IeShowProgressMap()
    {
        // Each step waits for the one before: the window shrinks, the map shows the result, a
        // second passes, and then the scene changes.
        yield return levelProgressManager.Owner.ScaleTo(0, Closing);
        yield return map.ShowResult();
        yield return Wait.Seconds(1);
        SceneLoader.GoTo(nextScene);
    }

    /// <summary>
    /// Picks the nearest lane that the row leaves free; points[i] and busyPoints[i] must mean the
    /// same lane. With the boat at 0, lanes at -3, 0 and 3 and the middle one busy, both others are
    /// 3 away and the earlier one, -3, wins, because a tie does not replace it. If all lanes are
    /// busy the boat stays where it is.
    /// </summary>
    private void Dodge(ObstaclesLine line)
    {
        SceneObject? free = null;
        for (int i = 0; i < points.Length; i++)
            if (!line.busyPoints[i] && (free is null || AwayFromBoat(points[i]) < AwayFromBoat(free)))
                free = points[i];
        if (free is null)
            return;

        // Two movers would pull the boat to different lanes at once.
        playerMover?.Kill();
        playerMover = playerTransform.MoveXTo(free.Place.X, changePositionTime).Eased(Ease.Linear);
    }

    private float AwayFromBoat(SceneObject thing) => Vector2.Distance(thing.Place, playerTransform.Place);

    private void HandleDeath(Monster monster)
    {
        levelProgressManager.AddPoints(monster.PointsCost);
        amazer.PlaySoundWithCooldown(DressingUp.GameDataSave.GetCurrentCharacterKey);
        // A second death during the cheering starts it anew instead of running two reactions on
        // the same friends.
        Stop(_reaction);
        _reaction = Run(ReactionCharacter.IeReact(_friends, happy: true));
    }
}
