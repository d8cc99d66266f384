namespace Leaflock.Game;

/// <summary>An activity at a piece of furniture.</summary>
public abstract class WishBase : BlockerMonoBase
{
    public bool IsInUseNow { get; protected set; }

    public WishCustomParam? WishCustomParam { get; protected set; }

    public abstract void StartWish(LocationPerson person, WishCustomParam? param);

    public abstract void SetAbortWish(LocationPerson? aborter);
}
