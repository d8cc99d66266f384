/*
 * Keeps two loops going side by side until LeaveRoutine ends them. ChangePosition sails to another
 * point, waits in ChangePositionCooldown and comes round again; StartFire runs QueueShot, whose
 * pause in QueueCoolDown leads back to StartFire. Moving begins on the first frame, firing when
 * PlayerShip calls StartFire after its intro. Shot draws its balls from a fixed set, taking one
 * whose owner is switched off.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.ShipsFight;

/// <summary>The pirates: they sail to and fro, fire volleys of wool, and turn round when they have lost.</summary>
public sealed partial class EnemyShip : Component
{
    private const int FirstGun = 3, LastGun = 5;

    internal SceneObject[] movePoints = [];

    /// <summary>Seconds of one move.</summary>
    internal float moveSpeed = 2;

    /// <summary>Between two moves.</summary>
    internal float cooldownMin, cooldownMax;
    internal SceneObject? currentPoint;
    internal EnemyCannonball[] cannonball = [];

    /// <summary>The muzzle of the first gun.</summary>
    internal SceneObject shotDir = null!;

    /// <summary>From one muzzle to the next.</summary>
    internal Vector2 _betweenGuns;

    /// <summary>Balls in a volley, the upper bound left out.</summary>
    internal int queueMin, queueMax;
    internal float queueTime, attackCooldownMin, attackCooldownMax;
    internal Puppet skeleton = null!;
    internal int gunIndex = FirstGun;
    internal Particles? _smoke;
    internal ReactionCharacter[] characters = [];

    /// <summary>In flight.</summary>
    internal int activeBalls;
    /// <summary>
    /// canMove is checked when a new move begins, canFire at each single shot, so clearing them
    /// doesn't halt a move or a volley already running.
    /// </summary>
    internal bool canMove, canFire;
    private Routine? _reaction, _volleys;

    public event Action<EnemyCannonball>? OnShot;

    /// <summary>A volley begins.</summary>
    public event Action? OnShotStart;

    protected override void OnEnabled()
    {
        foreach (EnemyCannonball ball in cannonball)
        {
            ball.OnTap += TapPlayerHandler;
            ball.OnHit += HitPlayerHandler;
        }
    }

    protected override void OnFirstFrame()
    {
        canMove = true;
        ChangePosition();
    }

    protected override void OnDisabled()
    {
        foreach (EnemyCannonball ball in cannonball)
        {
            ball.OnTap -= TapPlayerHandler;
            ball.OnHit -= HitPlayerHandler;
        }
    }

    public void ChangePosition()
    {
        if (!canMove)
            return;

        // Needs at least one point besides the current one to choose from.
        currentPoint = Utils.GetRandomElement(AvaleablePoints());
        Owner.MoveXTo(currentPoint.Place.X, moveSpeed).OnComplete(() =>
        {
            canFire = true;
            Run(ChangePositionCooldown());
        });
    }

    /// <summary>All but where it is.</summary>
    public List<SceneObject> AvaleablePoints() => [.. movePoints.Where(point => point != currentPoint)];

    public IEnumerator ChangePositionCooldown()
    {
        yield return Wait.Seconds(Dice.Range(cooldownMin, cooldownMax));
        ChangePosition();
    }

    public void StartFire()
    {
        Stop(_volleys);
        _volleys = Run(QueueShot());
    }

    public IEnumerator QueueShot()
    {
        // With 2 and 4 as bounds a volley has 2 or 3 turns. A turn in which Shot finds no free
        // ball still takes queueTime.
        int balls = Dice.Range(queueMin, queueMax);
        OnShotStart?.Invoke();
        for (int i = 0; i < balls; i++)
        {
            Shot();
            yield return Wait.Seconds(queueTime);
        }

        yield return QueueCoolDown();
    }

    public IEnumerator QueueCoolDown()
    {
        yield return Wait.Seconds(Dice.Range(attackCooldownMin, attackCooldownMax));
        StartFire();
    }

    /// <summary>Nothing when all balls are in the air or burst.</summary>
    public void Shot()
    {
        if (!canFire || Array.Find(cannonball, static ball => !ball.Owner.Active) is not { } ball)
            return;

        // Worked out before PlayShootAnimation moves gunIndex on: gun 3 fires from shotDir itself,
        // gun 5 from two steps of _betweenGuns further.
        Vector2 muzzle = shotDir.ToWorld((gunIndex - FirstGun) * _betweenGuns);
        PlayShootAnimation();
        AudioController.PlaySound("fx-3");
        if (_smoke is not null)
        {
            _smoke.Owner.Place = muzzle;
            _smoke.Play();
        }

        ball.Launch(muzzle);
        // Counted down again by PlayerShip when the ball lands or is tapped; the heroes cheer only
        // when none is left.
        activeBalls++;
        OnShot?.Invoke(ball);
    }

    public void PlayShootAnimation()
    {
        // The gun's number is both the track and part of the animation's name, and it runs 3, 4,
        // 5, then 3 again.
        skeleton.Play(gunIndex, $"Gun_{gunIndex}", fade: 0);
        gunIndex = gunIndex == LastGun ? FirstGun : gunIndex + 1;
    }
}
