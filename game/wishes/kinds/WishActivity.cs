using System.Collections;
using System.Numerics;
using Leaflock.Game.Characters;

namespace Leaflock.Game;

/// <summary>
/// What the kinds of wishes share. A kind tells its activity as one routine, <see cref="IeLogic"/>, in the words of this
/// class: set off, walk, arrive, wait, complete. What it leaves lying about it tidies up in <see cref="AbortActivity"/>.
/// </summary>
public abstract class WishActivity : WishBase
{
    private const float NearDistance = 1;
    private const float RepeatTime = 4.5f;

    private Routine? _process;

    /// <summary>A finger has taken the person, so it isn't put down here.</summary>
    private bool _isPickedUp;

    /// <summary>Whoever does it. There is one from the start to the end.</summary>
    protected LocationPerson Person => LocationPerson!;

    protected Character Character => Person.Character;
    protected CharacterMovement Movement => Character.CharacterMovement;
    protected CharacterAnimations Animations => Character.CharacterAnimations;

    /// <summary>The two boys try everything, and reach less.</summary>
    protected bool IsHero => Character.CharacterType is CharacterType.Tavi or CharacterType.Oskolan;

    /// <summary>The activity from the walk to <see cref="WishBase.SetCompleteWish"/>.</summary>
    protected abstract IEnumerator IeLogic();

    protected override void StartWishLogic()
    {
        _isPickedUp = false;
        _process = Run(IeLogic());
    }

    protected override void EndWishLogic() { }

    protected override void UpdateLogic() { }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        Stop(_process);
        if (!LocationPerson.IsAlive())
            return;

        _isPickedUp = aborter == LocationPerson;
        Animations.ResetToIdleImmediate();
        AbortActivity();
    }

    /// <summary>The person stands again; everything else is the kind's.</summary>
    protected virtual void AbortActivity() { }

    /// <summary>Lets the frame end in which the player let go.</summary>
    /// <param name="pause">The way shall cost no time.</param>
    protected IEnumerator IeSetOff(bool pause = false)
    {
        if (pause)
            TimerPause();
        yield return Wait.EndOfFrame;
    }

    /// <summary>Over the floor, round the furniture.</summary>
    protected IEnumerator IeWalkTo(Vector2 target)
    {
        Movement.MoveToBySpeedByNavmesh(target);
        yield return Wait.While(() => Movement.IsWalking);
    }

    /// <summary>The last steps go straight there, a unit a second.</summary>
    protected IEnumerator IeWalkNearOrFar(Vector2 target)
    {
        float distance = Vector2.Distance(Person.Owner.Place, target);
        if (distance > NearDistance)
        {
            yield return IeWalkTo(target);
            yield break;
        }

        Movement.StopMovement();
        Movement.MoveTo(target, distance);
        yield return Wait.Seconds(distance);
    }

    /// <summary>Stands still; time counts from here.</summary>
    protected void Arrive()
    {
        TimerUnPause();
        Movement.StopMovement();
    }

    /// <summary>The same, turned to a thing.</summary>
    protected void ArriveFacing(SceneObject thing)
    {
        Arrive();
        Movement.RefreshRotation(thing.Place);
    }

    protected IEnumerator IeWaitForTimer()
    {
        yield return Wait.Until(() => IsTimerFinished);
    }

    /// <summary>Until less than some seconds are left.</summary>
    protected IEnumerator IeWaitUntilLeft(float seconds)
    {
        yield return Wait.Until(() => GetLeftTime < seconds);
    }

    /// <summary>For motions that happen once: again and again until the time is over.</summary>
    protected IEnumerator IeRepeat(Func<Anim> command)
    {
        for (float age = RepeatTime; !IsTimerFinished; age += Clock.Delta)
        {
            if (age >= RepeatTime)
            {
                age = 0;
                Play(command());
            }

            yield return null;
        }
    }

    protected void Play(Anim command) => Animations.Play(command, isLoop: false);

    /// <summary>Off, it lets the person be where there is no floor: on a seat, in a bath. On, it brings it back.</summary>
    protected void SwitchWalker(bool on)
    {
        if (Movement.NavMeshAgent is { } walker)
            walker.Enabled = on;
        if (on && !_isPickedUp)
            Person.StepOntoFloor();
    }

    /// <summary>From a seat back into the room.</summary>
    protected void StepDown()
    {
        Person.ChangeParentToActivityTransform(null);
        SwitchWalker(true);
    }

    protected Vector2 OffsetFor(CustomCharPositionsHolder? holder) => holder.OffsetOf(Character.CharacterType);
}
