/*
 * Two routines share one plant: the wish, in which a person walks up and saws until the timer
 * ends, and a short shake after a tap. _busy keeps one shake from starting during another.
 * StartWishLogic stops a shake begun earlier, whose last step could otherwise reset the plant
 * during the sawing. StopSawing ends particles and plant motion both at the regular end and on an
 * abort.
 */
using System.Collections;
using System.Numerics;
using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>A person saws down an old tree, for good. A tap shakes it.</summary>
public sealed class WishCutTree : WishActivity, IClickWishLaucher
{
    private const float ClickableAnimTime = 0.9f;

    /// <summary>Half of it passes before the trunk is half through.</summary>
    private const float CuttingTime = 25;
    private static readonly Vector3 _crown = new(0, 1, 0);

    internal SceneObject _goParent = null!;
    internal SceneObject _useWishPos = null!;
    internal ProductOutdoorPlant? _plant;
    internal TreeBehaviour? _treeBehaviour;
    internal CustomCharPositionsHolder? _fixedPositionHolder;
    private Particles? _cuttingTreesParticle;
    private Routine? _processOnClick;
    private bool _busy;

    public void StartOnClick()
    {
        if (!_busy)
            _processOnClick = Run(IeLogicOnClick());
    }

    protected override void StartWishLogic()
    {
        // The field isn't cleared when a shake ends, so this also runs after a finished one and
        // then just sets the plant to idle once more.
        if (_processOnClick is not null)
        {
            Stop(_processOnClick);
            // A stopped routine doesn't reach its own last line. If the flag stayed up, later taps
            // would do nothing.
            _busy = false;
            _plant?.ResetToIdle();
        }

        base.StartWishLogic();
    }

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkTo(_useWishPos.Place + OffsetFor(_fixedPositionHolder));

        Person.StandFacing(_goParent);
        Person.SwitchWalker(false);
        Person.Play(new AnimWishCutTreeLoop(true));
        _plant?.Play();
        if (_treeBehaviour is not null)
        {
            _cuttingTreesParticle = ParticlePlayer.Instance?.PlayCutLeaves(_treeBehaviour.Owner.Position + _crown);
            // This follows CuttingTime and not the wish's timer, so StopCutProcess has to end it
            // on both ways out.
            _treeBehaviour.SwitchSpriteStateDuringCut(CuttingTime);
        }

        yield return IeWaitForTimer();

        StopSawing();
        Person.Play(new AnimWishCutTreeLoop(false));
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void EndWishLogic()
    {
        // The tree is saved as cut only here; an abort stops the cutting without saving it.
        _treeBehaviour?.SaveAsCut();
        _treeBehaviour?.StopCutProcess();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        _treeBehaviour?.StopCutProcess();
        StopSawing();
        base.AbortWishLogic(aborter);
    }

    protected override void AbortActivity() => Person.SwitchWalker(true);

    private void StopSawing()
    {
        ParticlePlayer.Instance?.StopParticle(_cuttingTreesParticle);

        // Back in its pool it may belong to another tree by the next time.
        _cuttingTreesParticle = null;
        _plant?.ResetToIdle();
    }

    private IEnumerator IeLogicOnClick()
    {
        _busy = true;
        _plant?.Play();
        _treeBehaviour?.ResponseToClick();
        yield return Wait.Seconds(ClickableAnimTime);
        _plant?.ResetToIdle();
        _busy = false;
    }
}
