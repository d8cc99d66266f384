using System.Collections;
using System.Numerics;
using Leaflock.Game.Characters;

namespace Leaflock.Game;

/// <summary>
/// What the kinds of wishes share. A kind tells its activity as one routine, <see cref="IeLogic"/>, made of the steps that
/// every <see cref="Game.LocationPerson"/> can take. What it leaves lying about it tidies up in <see cref="AbortActivity"/>.
/// </summary>
public abstract class WishActivity : WishBase
{
    private const float RefusalTime = 3;

    private Routine? _process;

    /// <summary>Whoever does it. There is one from the start to the end.</summary>
    protected LocationPerson Person => LocationPerson!;

    protected Character Character => Person.Character;
    protected CharacterMovement Movement => Character.CharacterMovement;
    protected CharacterAnimations Animations => Character.CharacterAnimations;

    /// <summary>The activity from the walk to <see cref="WishBase.SetCompleteWish"/>.</summary>
    protected abstract IEnumerator IeLogic();

    protected override void StartWishLogic() => _process = Run(IeLogic());

    protected override void EndWishLogic() { }

    protected override void UpdateLogic() { }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        Stop(_process);
        if (!LocationPerson.IsAlive())
            return;

        Animations.ResetToIdleImmediate();
        AbortActivity();
    }

    /// <summary>The person stands again; everything else is the kind's.</summary>
    protected virtual void AbortActivity() { }

    /// <summary>For whom it isn't, or not now: they see it, and are free again.</summary>
    protected IEnumerator IeRefuse()
    {
        Movement.StopMovement();
        Person.Play(new AnimFail());
        yield return Wait.Seconds(RefusalTime);
        SetRefused();
    }

    protected Vector2 OffsetFor(CustomCharPositionsHolder? holder) => holder.OffsetOf(Character.CharacterType);
}
