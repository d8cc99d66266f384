/*
 * Turns the monster's course round: fruit strikes the shell while it sleeps, and the finger's turn
 * comes afterwards. Hits count down to Death, which opens it; the end of the open motion sets
 * IsInteractible, and one tap then raises OnPearlPickUp. IsInteractible thus means that a pearl
 * lies ready, not that fruit can hurt it.
 */
using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>A sleeping shell. Fruit opens it, and a tap takes the pearl.</summary>
public sealed class MonsterShell : Monster
{
    private const int ShortestSleep = 11, LongestSleep = 13;

    internal string sleepIdleAnimation = "sleep", openAnimation = "open", openIdleAnimation = "pearl", openEmptyAnimation = "empty", pickUpAnimation = "pick";

    /// <summary>With the shell's place.</summary>
    public event Action<Vector3>? OnPearlPickUp;

    /// <summary>
    /// Alive it can be aimed at, open it can be tapped; while it is opening it is neither.
    /// </summary>
    internal override bool IsSeen => IsAlive || IsInteractible;

    protected override bool IsSeenAtRest => true;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        OnPearlPickUp = null;
    }

    public override void Init()
    {
        base.Init();
        skeleton.Play(Body, sleepIdleAnimation, loop: true, fade: 0);
        DelayShow(Dice.Range(ShortestSleep, LongestSleep + 1));
    }

    /// <summary>
    /// It lies on the water already, so this just reports, and IsInteractible stays false.
    /// </summary>
    public override void Show() => Risen();

    public override void TakeDamage()
    {
        if (!IsAlive)
            return;

        if (--curTaps <= 0)
            Death();
        else
            PlayThen(hitAnimation, idleAnimation);
    }

    public override void Death()
    {
        AudioController.PlayOnce(_hideSound);
        Die();
        PlayThen(openAnimation, openIdleAnimation);
    }

    public void TakeReward()
    {
        OnPearlPickUp?.Invoke(Owner.Position);
        PlayThen(pickUpAnimation, openEmptyAnimation);
    }

    internal override void Touch(Vector2 screen)
    {
        base.Touch(screen);
        if (!IsInteractible)
            return;

        // Cleared before the reward goes out, so a second tap finds no pearl.
        IsInteractible = false;
        TakeReward();
    }

    protected override void Ended(string motion)
    {
        // The base is not called, so no motion's end makes it vanish: the empty shell stays until
        // Disable.
        if (motion == openAnimation)
            IsInteractible = true;
    }
}
