/*
 * Flies a thrown balloon to the camera's place and ends it in one of two ways.
 * MoveToPlayerPosition starts a move, a growth and a turn of equal length, and the end of the turn
 * calls Arrive. HitBall comes first when the balloon is shot, killing the tweens so that no
 * arrival follows. Both leave a burst behind and delete the balloon; isFly is true only between
 * the throw and either end.
 */
using System.Numerics;

namespace Leaflock.Game.WaterGun;

/// <summary>A water balloon: it hangs in the robot's hand, then it flies right at the player and grows.</summary>
public sealed class Ball : Component
{
    private const float Tilt = 40, Near = -9, FullSize = 2;

    internal Puppet m_SkeletonAnimation = null!;
    internal bool isFly;

    /// <summary>Seconds of its flight.</summary>
    internal float _speed = 2;
    internal SoundChoice? _burstSound;

    /// <summary>What is left in the air when it bursts.</summary>
    internal ITemplate<SceneObject>? _burst;

    /// <summary>It has reached the player.</summary>
    public event Action? OnSplash;

    protected override void OnInitialized() => m_SkeletonAnimation ??= Owner.Get<Puppet>()!;

    protected override void OnDestroyed() => OnSplash = null;

    public void SetSkin(int skin, float enemyScale)
    {
        Owner.Angle = enemyScale > 0 ? Tilt : -Tilt;
        m_SkeletonAnimation.SetSkin($"Baloon{skin}");
    }

    public void MoveToPlayerPosition(Action? callback)
    {
        isFly = true;
        Owner.Position = Owner.Position with { Z = Near };
        Owner.MoveTo(Camera.Main?.Owner.Place ?? default, _speed).Eased(Ease.Linear);
        Owner.ScaleTo(FullSize, _speed).Eased(Ease.Linear);
        Owner.TurnTo(Dice.Range(360f, 430f), _speed, beyondFullTurn: true).Eased(Ease.Linear).OnComplete(() => Arrive(callback));
    }

    /// <summary>Only in the air.</summary>
    public void HitBall()
    {
        if (!isFly)
            return;

        isFly = false;
        Owner.KillTweens();
        RoomSounds.Instance.Play(_burstSound);
        Burst();
        Delete();
    }

    public void Delete()
    {
        Owner.Active = false;
        Owner.Destroy();
    }

    private void Burst()
    {
        if (_burst?.Spawn() is not { } left)
            return;

        left.Place = Owner.Place;
        // Enemy throws it at a scale of 0.2 and it grows to 2, so one hit right away would burst
        // tiny; 0.5 is the least.
        left.LocalScale = new Vector3(Math.Max(0.5f, Owner.LocalScale.X));
        left.After(1, left.Destroy);
    }

    private void Arrive(Action? callback)
    {
        isFly = false;
        AudioController.PlaySound("fx-16");
        Burst();
        callback?.Invoke();
        // Has to come before Delete, since OnDestroyed empties OnSplash.
        OnSplash?.Invoke();
        Delete();
    }
}
