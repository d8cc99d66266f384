using System.Numerics;

namespace Leaflock.Game.WaterGun;

/// <summary>
/// Sends the robot out from the left and from the right in turn until it was beaten often enough. Each balloon that arrives
/// makes the picture wet and costs points.
/// </summary>
public sealed class WaterFight : Component
{
    private const float Ducking = 0.25f, Squat = 0.6f, Wet = 0.9f, Drying = 3, Between = 0.5f;

    /// <summary>Seconds by which each balloon that arrives puts off all later ones: whoever gets wet needs longer to aim.</summary>
    private const float Mercy = 1.5f;

    /// <summary>One behind each cover, switched off; each hangs below something that ducks with it.</summary>
    internal Enemy[] _enemies = [];
    internal PlayerGun _gun = null!;
    internal int _defeats = 3, _points = 30, _cost = 5;
    internal GameLevelProgressManager _results = null!;
    internal Sprite _wetWindow = null!;

    /// <summary>Grows with each balloon that wasn't stopped.</summary>
    internal SceneObject _puddle = null!;
    internal Image _bar = null!;
    internal SceneObject[] _uiComponents = [];

    /// <summary>Shows where to tap until the first hit.</summary>
    internal SceneObject _ring = null!;
    internal ReactionCharacter[] _friends = [];
    private Routine? _reaction;
    private bool _wasHit;

    public static WaterFight? Instance { get; private set; }

    public int Defeats { get; private set; }
    public bool IsOver { get; private set; }

    /// <summary>Who comes out next, or is out.</summary>
    public Enemy Robot { get; private set; } = null!;

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled()
    {
        _gun.OnHit += HandleHit;
        foreach (Enemy enemy in _enemies)
        {
            enemy.OnThrow += HandleThrow;
            enemy.OnHidden += HandleHidden;
        }
    }

    protected override void OnFirstFrame()
    {
        _results.AddPoints(_points);
        Robot = _enemies[0];
        SendOut(Robot.MaxHealth);
    }

    protected override void OnFrame()
    {
        if (_wasHit)
            return;

        _ring.Active = !Robot.Hidden && Robot.Owner.IsActive;
        _ring.Place = Robot._touched.Center;
    }

    protected override void OnDisabled()
    {
        _gun.OnHit -= HandleHit;
        foreach (Enemy enemy in _enemies)
        {
            enemy.OnThrow -= HandleThrow;
            enemy.OnHidden -= HandleHidden;
        }
    }

    protected override void OnDestroyed()
    {
        if (Instance == this)
            Instance = null;
    }

    private void SendOut(float health)
    {
        SceneObject cover = Robot.Owner.Parent!;
        cover.LocalScale = cover.LocalScale with { Y = Squat };
        cover.ScaleTo(Vector3.One, Ducking);
        Robot.Owner.LocalPosition = Robot.Owner.LocalPosition with { X = Robot._startPosition };
        Robot.Owner.Active = true;
        Robot.CurrHealth = health;
        ShowHealth();
    }

    private void HandleHit(Enemy enemy)
    {
        _wasHit = true;
        _ring.Active = false;
        ShowHealth();
        if (enemy.CurrHealth > 0)
            return;

        Defeats++;
        React();
        if (Defeats >= _defeats)
            Finish();
    }

    private void HandleThrow(Ball ball) => ball.OnSplash += HandleSplash;

    private void HandleSplash()
    {
        if (IsOver)
            return;

        _wetWindow.Tint = Color.White.Fade(Wet);
        _wetWindow.FadeTo(0, Drying).Eased(Ease.QuadIn);
        _puddle.ScaleTo(_puddle.LocalScale.X + 0.25f, Ducking).Eased(Ease.BackOut);
        foreach (Enemy enemy in _enemies)
            enemy._shootingDelay += Mercy;
        React();
        _results.SubtractPoitns(_cost);
        if (_results.progressPoints <= 0)
            Finish();
    }

    private void HandleHidden(Enemy enemy)
    {
        SceneObject cover = enemy.Owner.Parent!;
        cover.ScaleTo(new Vector3(1, Squat, 1), Ducking).OnComplete(() => enemy.Owner.Active = false);
        if (IsOver)
            return;

        Owner.After(Ducking + Between, () =>
        {
            if (IsOver)
                return;

            // As wet as it went in: who needs long for each hit would else begin again and again.
            Robot = _enemies[(Array.IndexOf(_enemies, enemy) + 1) % _enemies.Length];
            SendOut(enemy.CurrHealth > 0 ? enemy.CurrHealth : Robot.MaxHealth);
        });
    }

    /// <summary>Everybody laughs, whoever got wet.</summary>
    private void React()
    {
        Stop(_reaction);
        _reaction = Run(ReactionCharacter.IeReact(_friends, happy: true));
    }

    /// <summary>What is left of all its lives.</summary>
    private void ShowHealth() =>
        _bar.FillAmount = Math.Max(0, _defeats - 1 - Defeats + Math.Max(0, Robot.CurrHealth) / Robot.MaxHealth) / _defeats;

    private void Finish()
    {
        if (IsOver)
            return;

        IsOver = true;
        _gun.MayShoot = false;
        if (Robot is { Hidden: false, CurrHealth: > 0 })
            Robot.KillEnemy(0);
        foreach (SceneObject thing in _uiComponents)
            thing.ScaleTo(0, Ducking).Eased(Ease.BackIn);
        Owner.After(1, _results.ShowResultsWindow);
    }
}
