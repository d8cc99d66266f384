/*
 * Plays an opening as a list of steps, one after the other, and a closing as the same list
 * backwards. OnConfigure saves the first look of the objects and the start of each moved one, and
 * the steps count their targets from these saved values, not from where an object is now. Play
 * starts a routine without stopping one that already runs; BreakAnimation does the stopping.
 * _initSelf decides whether the first look is put back.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The look of an object before anything moved.</summary>
public sealed class InitializedElement
{
    internal SceneObject? go;
    private bool active;
    private Vector3 savedLocalPosition;
    private Vector3 savedRotation;

    public void Save()
    {
        if (go is not null)
            (active, savedLocalPosition, savedRotation) = (go.Active, go.LocalPosition, go.LocalTurn);
    }

    /// <summary>
    /// Save has to come first, or the object would be switched off and put at zero.
    /// </summary>
    public void Init()
    {
        if (go is not null)
            (go.Active, go.LocalPosition, go.LocalTurn) = (active, savedLocalPosition, savedRotation);
    }
}

/// <summary>One step of an opening: some objects show, and one moves.</summary>
public sealed class AnimatedElement
{
    internal SceneObject[] gosToOn = [];
    internal SceneObject? goMoved;
    internal float animTime;
    internal float timeToWait;
    internal Vector3 deltaMove;
    internal Curve? curve;
    internal Vector3 deltaRotation;
    internal bool useRotationCurve;
    internal Curve? rotationCurve;
    internal Vector3 savedPosition;
    internal Vector3 savedRotation;
}

/// <summary>Opens and closes windows, blinds and doors step by step.</summary>
public sealed class WindowAnimator : Component
{
    /// <summary>
    /// Compared with a squared length, so a move or turn shorter than about 0.00001 counts as none.
    /// </summary>
    private const float Nothing = 1e-10f;

    internal InitializedElement[] _initializedElements = [];
    internal AnimatedElement[] _animatedElenets = [];
    internal bool _initSelf = true;

    protected override void OnConfigure()
    {
        foreach (InitializedElement element in _initializedElements)
            element.Save();
        SaveStartPositions();
    }

    protected override void OnEnabled()
    {
        if (_initSelf)
            AnimationReset();
    }

    /// <summary>Gives the seconds that the motions take.</summary>
    public float Play(bool open)
    {
        Run(open ? IeOpen() : IeClose());
        return AnimationTime();
    }

    public float Open() => Play(true);

    public float Close() => Play(false);

    /// <summary>
    /// The pauses of timeToWait aren't in the sum. Two steps of 0.5 seconds with a pause of 0.2
    /// each give 1, though the routine takes 1.4.
    /// </summary>
    public float AnimationTime() => _animatedElenets.Sum(static element => element.animTime);

    public void AnimationReset()
    {
        if (!_initSelf)
            return;

        foreach (InitializedElement element in _initializedElements)
            element.Init();
    }

    /// <summary>
    /// With _initSelf off this only stops the routines and puts nothing back.
    /// </summary>
    public void BreakAnimation()
    {
        StopAll();
        AnimationReset();
    }

    /// <summary>
    /// What it finds becomes the closed position. Called while something stands open, it would make
    /// later closings end there.
    /// </summary>
    public void SaveStartPositions()
    {
        foreach (AnimatedElement element in _animatedElenets)
            if (element.goMoved is { } moved)
                (element.savedPosition, element.savedRotation) = (moved.LocalPosition, moved.LocalTurn);
    }

    private static void Show(AnimatedElement element, bool show)
    {
        foreach (SceneObject go in element.gosToOn)
            go.Active = show;
    }

    private static IEnumerator IeMove(AnimatedElement element, bool open)
    {
        if (element is { goMoved: { } moved, deltaMove: var by } && by.LengthSquared() > Nothing)
        {
            // Steps that move the same object share its start, so their moves don't add up: after
            // 1 and then 3 along X it stands at 3, not at 4. Closing leads back to the start in
            // each step.
            Vector3 to = element.savedPosition + (open ? by : default);
            Ease(moved.MoveLocalTo(new Vector2(to.X, to.Y), element.animTime), element.curve);
        }

        if (element is { goMoved: { } turned, deltaRotation: var turn } && turn.LengthSquared() > Nothing)
            Ease(turned.TurnTo(element.savedRotation + (open ? turn : default), element.animTime), element.useRotationCurve ? element.rotationCurve : null);

        // Move and turn run side by side, so their time is waited for once.
        yield return Wait.Seconds(element.animTime);
        if (element.timeToWait > 0)
            yield return Wait.Seconds(element.timeToWait);
    }

    private static void Ease(Tween tween, Curve? curve)
    {
        if (curve is not null)
            tween.Eased(curve);
    }

    private IEnumerator IeOpen()
    {
        // The last opening may have left its objects showing, so the first look is put back before
        // the first step.
        AnimationReset();
        for (int i = 0; i < _animatedElenets.Length; i++)
        {
            AnimatedElement element = _animatedElenets[i];
            Show(element, true);
            yield return IeMove(element, open: true);
            // The last step's objects stay, as they are the open look.
            if (i < _animatedElenets.Length - 1)
                Show(element, false);
        }
    }

    private IEnumerator IeClose()
    {
        for (int i = _animatedElenets.Length - 1; i >= 0; i--)
        {
            AnimatedElement element = _animatedElenets[i];

            // The last one's still show from the opening.
            if (i < _animatedElenets.Length - 1)
                Show(element, true);
            yield return IeMove(element, open: false);
            // The first step's objects stay on when the closing is over, as the closed look.
            if (i > 0)
                Show(element, false);
        }
    }
}
