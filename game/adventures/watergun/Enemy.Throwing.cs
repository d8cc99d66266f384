using System.Collections;
using System.Numerics;

namespace Leaflock.Game.WaterGun;

/// <summary>From the new balloon in its hand to the throw.</summary>
public sealed partial class Enemy
{
    /// <summary>One that was never thrown stays in its hand.</summary>
    public void CreateBall()
    {
        if (_ball.IsAlive())
            return;

        _ball = m_BallGO.Spawn(m_BalParent);
        _ball.Owner.LocalPosition = Vector3.Zero;

        // As it will face the player: behind its cover it may still be turned away.
        _ball.SetSkin(Dice.Range(1, Skins + 1), _localScale.X);
        Sort(_sortingLayer + 1);
    }

    public void ShootPlayer()
    {
        CreateBall();
        _enemySkeleton.Play(Body, "WaterGunThrow");
        _enemySkeleton.Queue(Body, _idleAnimationName, loop: true);
        _throwLater?.Kill();

        // In game time, like the arm: during a pause it holds the balloon.
        _throwLater = Owner.After(Letting, LetGo);
    }

    private void LetGo()
    {
        Ball thrown = _ball!;
        Sort(InAir);
        _ball = null;
        thrown.Owner.SetParent(null);
        thrown.Owner.LocalScale = new Vector3(Small);
        OnThrow?.Invoke(thrown);
        thrown.MoveToPlayerPosition(null);
    }

    private void ShootLater()
    {
        // A hit on the way out has set one already: one throw at a time.
        StopThrow();
        _shootLater = Owner.After(_shootingDelay, () => _shoot = Run(IeShoot()));
    }

    private void StopThrow()
    {
        Stop(_shoot);
        _shootLater?.Kill();
        _throwLater?.Kill();
    }

    private IEnumerator IeShoot()
    {
        ShowGun(true);
        ShootPlayer();
        yield return Wait.Seconds(_shootingDuration);

        _waterStream?.Stop();
        HideEnemyWithDelay(1);
    }

    private void Sort(int order)
    {
        if (_ball!.Owner.GetBelow<Sprite>() is { } picture)
            picture.Order = order;
    }
}
