/*
 * Carries out a wish by walking to a spot, playing a looping animation and waiting for the timer.
 * Both modes begin with IeBegin and end with SetCompleteWish, and differ in how they stop the
 * animation.
 */
using System.Collections;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Everything in a box is sorted, which takes its time.</summary>
internal class SortToys : WishExecutionChecker
{
    public required SceneObject Spot { get; init; }

    public required SceneObject Thing { get; init; }

    protected override IEnumerator ExecuteInAutoMode()
    {
        yield return IeBegin();
        ShowAutoWishViewAndStopPersonLaunchActivity(new AnimClearBoxLoop(false));
        TryClearMissionCharacter();
        yield return IeWaitForTimer();
        SetCompleteWish();
    }

    protected override IEnumerator ExecuteWithPersonMode()
    {
        yield return IeBegin();
        yield return IeWaitForTimer();
        LocationPerson!.Play(new AnimClearBoxLoop(false));
        SetCompleteWish();
    }

    private IEnumerator IeBegin()
    {
        // Holds the timer during the walk, so that only the sorting itself uses up its time.
        TimerPause();
        yield return Wait.EndOfFrame;
        yield return LocationPerson!.IeWalkTo(Spot.Place);
        TimerUnPause();
        LocationPerson.StandFacing(Thing);
        LocationPerson.Play(new AnimClearBoxLoop(true));
    }
}
