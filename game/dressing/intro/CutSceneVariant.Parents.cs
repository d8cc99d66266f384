/*
 * Chains the parents' parts into the main line of the scene. The father drills until the camera
 * turns to the mother; she calms the baby, carries it across and speaks, and then he gives his
 * news. IeMom waits for IeMomWithKid, which waits for IeDadTellsAll, and that one raises the
 * finish. Drilling and the boys' return run beside this chain.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

// What the parents do.
public sealed partial class CutSceneVariant
{
    private void StartDrilling()
    {
        Papa.Movement.RefreshRotationLookAt(onRightSide: true);
        _dadAwaiter = Run(IeDrill());
    }

    /// <summary>He looks round at the others.</summary>
    private void StopDrilling()
    {
        // The loop goes first, or its next round would start the drill and its sound again.
        Stop(_dadAwaiter);
        AudioLauncher.StopSound(SoundProvider.DadDrillSoundData);
        Papa.Play(new DrillLoop(false));
        Papa.Movement.RefreshRotationLookAt(onRightSide: false);
    }

    /// <summary>
    /// One round takes 2 seconds, with dust at 0.5 and 1.5. It has no end of its own and runs until
    /// _dadAwaiter is stopped.
    /// </summary>
    private IEnumerator IeDrill()
    {
        while (true)
        {
            Papa.Play(new DrillLoop(true));
            AudioLauncher.PlaySound(SoundProvider.DadDrillSoundData);
            yield return Wait.Seconds(0.5);
            RepairDustParticle.Play();
            yield return Wait.Seconds(1);
            RepairDustParticle.Play();
            yield return Wait.Seconds(0.5);
            Papa.Play(new DrillLoop(false));
        }
    }

    private IEnumerator IeSwitchToMom()
    {
        // Waiting a frame lets the callback of the finished camera move return before NextShot
        // kills the camera's tweens.
        yield return null;

        // He stays in the picture: in a flat of one room he would vanish before everybody's eyes.
        StopDrilling();
        ActivateBoys(true);
        NextShot();
        _boysRunningAwaiter = Run(IeBoysRun());
        NextShot();
    }

    private IEnumerator IeMom()
    {
        _momAnimator.AnimateWow();
        YelvikaPerson.StartCrying();
        AudioLauncher.StopSound(SoundProvider.WashingDishesSoundData);
        WashingDishesParticles.Stop();
        _momAnimator.AnimateTalking();
        Say(Mama, "qx_mt_mom-8");
        // The line isn't waited for; half a second later she is already on her way.
        yield return Wait.Seconds(0.5);

        _momAnimator.StopTalking();
        _momAnimator.AnimateWalking();
        AudioLauncher.StopSound(SoundProvider.DadDrillSoundData);
        NextShot();
        yield return WalkPath(Mama, 1, 1.2f, point => Reorder(Mama, point, (2, -4)));

        Mama.Owner.LocalTurn = new Vector3(0, -180, 0);
        _momAnimator.AnimateTakeKid(YelvikaPerson);
        NextShot();
        yield return Wait.Seconds(0.9);

        NextShot();
        Say(Mama, "qx_mt_mom-10");
        yield return Wait.Seconds(0.75);
        // The inner routine has its own field, so that CleanUp can stop it whichever part is
        // playing.
        yield return _momWithKidAwaiter = Run(IeMomWithKid());
    }

    private IEnumerator IeMomWithKid()
    {
        _momAnimator.AnimateWalking();
        NextShot();
        yield return WalkPath(Mama, 2, 2, point =>
        {
            Reorder(Mama, point, (1, -3), (4, 4));
            // He drills again while she passes, until IeDadTellsAll stops him.
            if (point == 2)
                StartDrilling();
        });

        // The boys set out once the camera has arrived, while she goes on talking; nothing here
        // waits for them.
        NextShot(() => Run(IeBoysComeBack()));
        _momAnimator.AnimateIdleWithKid();
        _momAnimator.AnimateTalking();
        yield return Say(Mama, "qx_mt_mom-9");
        yield return _dadFinalTalkAwaiter = Run(IeDadTellsAll());
    }

    private IEnumerator IeDadTellsAll()
    {
        // Without this the drilling begun during the mother's walk would soon play over his joy.
        StopDrilling();
        NextShot();
        Papa.Play(new AnimJoy());
        yield return Say(Papa, "qx_mt_dad-8");

        NextShot();
        foreach (LocationPerson boy in (LocationPerson[])[Tavi, Oskolan])
        {
            boy.Play(new AnimDanceLoop(false, 0));
            boy.Play(new AnimJoy());
        }

        yield return Wait.Seconds(1.5);
        // Comes last, because whoever listens may clean the scene up at once.
        OnCutSceneFinish?.Invoke();
    }

    /// <summary>Before or behind what stands on the way, from one of its points on.</summary>
    private static void Reorder(LocationPerson person, int point, params ReadOnlySpan<(int Point, int Order)> changes)
    {
        // With (1, -3) and (4, 4), point 1 puts her at -3 and she stays there through 2 and 3,
        // until point 4 sets 4.
        foreach ((int at, int order) in changes)
            if (at == point)
                person.Character.SetSortingOrder(order);
    }
}
