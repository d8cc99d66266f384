using System.Numerics;

namespace Leaflock.Game.ShipsFight;

/// <summary>The first ball within reach stands still in the air, and a hand taps on it until the player does.</summary>
public sealed class TutorialShipFight : Component
{
    private const float BeforeHint = 0.5f;

    /// <summary>On the screen, over the ball.</summary>
    internal Area _hintObject = null!;
    internal SceneObject _finger = null!;
    internal EnemyShip _enemyShip = null!;
    internal EnemyCannonball? _ball;
    private bool _isStartTutorial;
    private bool _isHolding;

    public static TutorialShipFight? Instance { get; private set; }

    /// <summary>Balls can be burst from now on.</summary>
    public bool IsStartTutorial => _isStartTutorial;

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled()
    {
        _enemyShip.OnShot += StartTutorial;
        PauseManager.OnPause += HandlePause;
    }

    protected override void OnDisabled()
    {
        _enemyShip.OnShot -= StartTutorial;
        PauseManager.OnPause -= HandlePause;
        if (_ball is not null)
            _ball.OnTap -= HideFinger;

        // The next scene doesn't know of the hint.
        if (_isHolding && !PauseManager.IsPaused)
            Clock.Scale = 1;
    }

    protected override void OnDestroyed()
    {
        if (Instance == this)
            Instance = null;
    }

    public void StartTutorial(EnemyCannonball ball)
    {
        if (_ball is not null)
            _ball.OnTap -= HideFinger;
        _ball = ball;
        _ball.OnTap += HideFinger;

        // In game time: during a pause the ball doesn't get out of its gun.
        this.DelayedCall(BeforeHint, ShowFinger);
    }

    public void ShowFinger()
    {
        if (_isStartTutorial)
            return;

        // Time would wait for ever; the next ball may come nearer to the middle.
        Vector2 place = _ball!.Owner.Place;
        if (!InterfacePlaces.IsInReach(Camera.Main!.ToScreen(place)))
            return;

        _hintObject.Owner.Place = _hintObject.Owner.FromPicture(place);
        _hintObject.Owner.Active = _finger.Active = true;
        (_isStartTutorial, _isHolding) = (true, true);
        Clock.Scale = 0;
    }

    public void HideFinger()
    {
        if (!_isHolding)
            return;

        _isHolding = false;
        Clock.Scale = 1;
        _hintObject.Owner.Active = _finger.Active = false;
    }

    /// <summary>The end of a pause lets time run, and the ball would fly on under the hand.</summary>
    private void HandlePause(bool isPaused)
    {
        if (!isPaused && _isHolding && !SceneLoaderBase.IsLoadingLevel())
            Clock.Scale = 0;
    }
}
