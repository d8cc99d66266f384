namespace Leaflock.Game.SeaBattle;

/// <summary>One that hides in a barrel or behind a rock. What hides it stays when it is beaten.</summary>
public sealed class BarrelMonster : Monster
{
    internal string hideIdle = "hidden";

    protected override bool IsSeenAtRest => true;

    public override void Init()
    {
        base.Init();
        skeleton.Play(Body, hideIdle, loop: true, fade: 0);
    }

    public override void TakeDamage()
    {
        if (IsAlive)
            base.TakeDamage();
    }

    public override void Show() => PlayThen(upAnimation, idleAnimation);

    public override void Death()
    {
        Die();
        PlayThen(hideAnimation, hideIdle);
    }

    protected override void Vanish() { }
}
