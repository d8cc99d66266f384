using System.Collections;
using System.Numerics;
using Leaflock.Game.Characters;

namespace Leaflock.Game;

// The steps of which activities are made, in the order in which most take them. Whoever has a person can send it through them.
public sealed partial class LocationPerson
{
    private const float NearDistance = 1;
    private const float Detour = 0.05f;
    private const float ShortestRest = 0.6f;
    private const float LongestRest = 1.5f;

    /// <summary>The two boys try everything, and reach less.</summary>
    public bool IsHero => _character.CharacterType is CharacterType.Tavi or CharacterType.Oskolan;

    /// <summary>The two who use real tools.</summary>
    public bool IsParent => _character.CharacterType is CharacterType.Mama or CharacterType.Papa;

    /// <summary>Over the floor, round the furniture.</summary>
    /// <param name="speed">Times the usual one.</param>
    public IEnumerator IeWalkTo(Vector2 target, float speed = 1)
    {
        _footstool?.StepDown();
        Movement.MoveToBySpeedByNavmesh(target, speed);
        yield return Wait.While(() => Movement.IsWalking);
    }

    /// <summary>Unasked, nobody sets out for where he can't arrive, nor out of the house.</summary>
    public bool TryStroll(Vector2 target, float speed = 1)
    {
        FloorPath way = new();
        if (Movement.NavMeshAgent?.CanReach(Movement.FindClosestPointOnNavMesh(target), way) != true || WishExit.LeadsOut(way.Corners[^1]))
            return false;

        Movement.MoveToBySpeedByNavmesh(way.Corners[^1], speed);
        return true;
    }

    /// <summary>The last steps go straight there, a unit a second, unless something stands in between.</summary>
    public IEnumerator IeWalkNearOrFar(Vector2 target)
    {
        float distance = Vector2.Distance(Owner.Place, target);
        FloorPath way = new();
        bool isNear = distance <= NearDistance && Stage.Current.Floor.Path(Owner.Place, target, way) && way.Length <= distance + Detour;
        yield return isNear ? IeStepTo(way.Corners[^1], distance) : IeWalkTo(target);
    }

    /// <summary>Straight there, whatever the floor is like.</summary>
    public IEnumerator IeStepTo(Vector2 target, float seconds)
    {
        Movement.StopMovement();
        Movement.MoveTo(target, seconds);
        yield return Wait.Seconds(seconds);
    }

    /// <summary>Stands still, turned to a thing; on a stool, where the arms are too short for it.</summary>
    public void StandFacing(SceneObject thing)
    {
        Movement.StopMovement();
        Movement.RefreshRotation(thing.Place);
        if (thing.GetAbove<Worktop>() is { } worktop && !(IsHero && worktop._isEasyForHeroes))
            _footstool?.StepUpTo(worktop);
    }

    /// <summary>Off, it lets the person be where there is no floor: on a seat, in a bath. On, it brings it back.</summary>
    public void SwitchWalker(bool on)
    {
        if (Movement.NavMeshAgent is { } walker)
            walker.Enabled = on;
        if (on && !IsInHand)
            StepOntoFloor();
    }

    /// <summary>Off, the person's parts are drawn among those of the thing that it uses.</summary>
    public void SortAsOne(bool on)
    {
        if (_character.SortingGroup is { } group)
            group.Enabled = on;
    }

    public void Play(Anim command) => _character.CharacterAnimations.Play(command, isLoop: false);

    /// <summary>Shows the loop that is asked for next in another way, until it ends. See <see cref="PersonGraph.ShowInstead"/>.</summary>
    public void ShowInstead(string motion) =>
        ((_character.CharacterAnimations as CharacterAnimator)?.Animator.Graph as PersonGraph)?.ShowInstead(motion);

    /// <summary>With both hands in an open drawer, as long as it is on.</summary>
    public void TidyDrawer(bool on)
    {
        if (on)
            ShowInstead("drawer");
        Play(new AnimWishNightstandParents(on));
    }

    /// <summary>A line of the story, to its end.</summary>
    public IEnumerator IeTell(string clipName)
    {
        if (_character.Voice is { } voice)
            yield return voice.Talk(clipName).Wait();
    }

    /// <summary>For motions that happen once: again and again, with a rest of varying length, until a wish's time is over.</summary>
    public IEnumerator IeRepeat(Func<Anim> command, WishBase wish)
    {
        for (float rest = 0; !wish.IsTimerFinished; rest -= _character.CharacterAnimations.IsActing ? 0 : Clock.Delta)
        {
            if (rest <= 0)
            {
                rest = Dice.Range(ShortestRest, LongestRest);
                Play(command());
            }

            yield return null;
        }
    }

    /// <summary>Whoever has to wait hops, claps and waves now and then, for as long as it is let.</summary>
    public IEnumerator IePassTime()
    {
        for (bool hops = true; ; hops = !hops)
        {
            yield return Wait.Seconds(Dice.Range(3.5f, 5f));
            Play(hops ? new AnimJoy() : new AnimWalkHello());
        }
    }

    /// <summary>The end of what <see cref="IeRepeat"/> did, also in the middle of it.</summary>
    public void EndRepeated(Anim off)
    {
        Play(off);
        _character.CharacterAnimations.ResetTrigger();
    }

    /// <summary>Onto a seat or a bed, between its back and its front.</summary>
    /// <param name="place">Of the feet, so that the hips rest where they should.</param>
    public void GetOn(SceneObject thing, Vector2 place, Anim pose, bool directionRight = false)
    {
        ChangeParentToActivityTransform(thing);
        Movement.StopMovement();
        Movement.RefreshRotationLookAt(directionRight);
        Play(pose);
        SwitchWalker(false);
        Owner.Place = place;
    }

    /// <summary>Down to where it came from. Who hasn't got there yet stays where it is.</summary>
    public void GetOff(SceneObject thing, SceneObject wayPoint)
    {
        if (Owner.Parent == thing)
            Movement.PlaceNavOnNearest(wayPoint.Place);
        StepDown();
    }

    /// <summary>From a seat back into the room.</summary>
    public void StepDown()
    {
        ChangeParentToActivityTransform(null);
        SwitchWalker(true);
    }
}
