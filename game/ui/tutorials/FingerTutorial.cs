/*
 * Runs a list of gestures with one borrowed hand. The constructor takes a finger from
 * FingerManager and links the steps by their completion callbacks: each starts the next, and the
 * last begins a new round or ends the tutorial. Pause, Hide and Show act on activePrimitive, the
 * step last started. Stop and completion give the hand back, and the next Play or Show borrows one
 * again.
 */
using System.Numerics;

namespace Leaflock.Game.Kelmo_Tutorials;

/// <summary>Shows gestures one after another with one hand, as often as wanted.</summary>
public sealed class FingerTutorial
{
    private readonly List<Action> OnCompleteCallbacks = [];
    private readonly TutorialPrimitiveBase[] primitiveList;
    private readonly TutorialPrimitiveBase firstPrimitive;
    private readonly TutorialPrimitiveBase lastPrimitive;
    private int loops = 1;
    private Finger finger = null!;
    private TutorialPrimitiveBase? activePrimitive;
    private Tween? hideFingerTween;
    private Action? onUpdateCallback;
    private bool isPlaying;
    private bool _hasFinger;

    public FingerTutorial(params TutorialPrimitiveBase[] primitives)
    {
        // Needs at least one step, or taking the first throws.
        primitiveList = [.. primitives];
        (firstPrimitive, lastPrimitive) = (primitiveList[0], primitiveList[^1]);
        TakeFinger();
        Chain();
    }

    public bool IsPlaying => isPlaying;

    public Finger Finger => finger;

    public void Play()
    {
        FingerUtils.KillAndClear(hideFingerTween);
        activePrimitive?.Kill();
        TakeFinger();
        PlayPrimitive(firstPrimitive);
        // A Pause leaves the hand's time scale at 0, which would freeze the new start.
        finger.Resume();
        isPlaying = true;
    }

    public void PlayPrimitive(TutorialPrimitiveBase primitive)
    {
        activePrimitive = primitive;
        primitive.Play();
    }

    public void Pause()
    {
        FingerUtils.KillAndClear(hideFingerTween);
        // A hand given back may already serve another tutorial, so it must not be paused from
        // here.
        if (_hasFinger && finger.IsAlive())
        {
            activePrimitive?.Pause();
            finger.Pause();
        }

        isPlaying = false;
    }

    /// <summary>Whoever listens for updates is still told, while nothing is seen.</summary>
    public void Hide()
    {
        activePrimitive?.Kill();
        FingerUtils.KillAndClear(hideFingerTween);
        isPlaying = false;
        if (!_hasFinger || !finger.IsAlive())
            return;

        finger.Hide();
        // The killed step no longer reports updates, so this empty tween does it instead.
        hideFingerTween = finger.Owner.After(FingerUtils.INFINITY).Loops(-1).OnUpdate(() => onUpdateCallback?.Invoke());
    }

    /// <summary>From the beginning of the gesture at which it was hidden.</summary>
    public void Show()
    {
        FingerUtils.KillAndClear(hideFingerTween);
        TakeFinger();
        finger.Show();
        activePrimitive?.Play();
        isPlaying = true;
    }

    public void NextStep()
    {
        FingerUtils.KillAndClear(hideFingerTween);
        activePrimitive?.Complete();
    }

    public void Stop()
    {
        FingerUtils.KillAndClear(hideFingerTween);
        foreach (TutorialPrimitiveBase primitive in primitiveList)
            primitive.Kill();
        ReleaseFinger();
        isPlaying = false;
    }

    public FingerTutorial OnComplete(Action callback)
    {
        OnCompleteCallbacks.Add(callback);
        return this;
    }

    public FingerTutorial OnUpdate(Action callback)
    {
        // Each step reports its own updates, so all of them get the callback; the field is for the
        // tween in Hide.
        foreach (TutorialPrimitiveBase primitive in primitiveList)
            primitive.onUpdateCallbacks.Add(callback);
        onUpdateCallback = callback;
        return this;
    }

    public FingerTutorial SetLoops(int loops)
    {
        this.loops = loops;
        return this;
    }

    public void ChangeFingerSortingGroup(int sortingOrder) => finger.ChangeSortingGroup(sortingOrder);

    public void ChangeFingerSortingGroup(string sortingLayerName, int sortingOrder) => finger.ChangeSortingGroup(sortingLayerName, sortingOrder);

    /// <summary>
    /// A FingerAutoScaler with a live camera overwrites this each frame, and borrowing a hand sets
    /// it back to one.
    /// </summary>
    public void ChangeScale(Vector3 scaleVector) => finger.Owner.LocalScale = scaleVector;

    public void ChangePosition(Vector3 position) => finger.PutAt(new Vector2(position.X, position.Y));

    public void ChangeLayer(string layer) => finger.Owner.Layer = layer;

    public void ChangeParent(SceneObject parent) => finger.ChangeParent(parent);

    public void SetAutoScale(float scale, float minScale) => finger.Owner.Get<FingerAutoScaler>()?.SetScale(scale, minScale);

    private void Chain()
    {
        if (primitiveList.Length == 1)
        {
            // The order matters: the first clears isPlaying and runs the listeners, and only then
            // can the second see whether one of them called Play.
            firstPrimitive.onCompleteCallbacks.Add(CompleteTutorial);
            firstPrimitive.onCompleteCallbacks.Add(StopUnlessPlaying);
            return;
        }

        for (int i = 0; i < primitiveList.Length - 1; i++)
        {
            // Needs its own local: i is shared by all the lambdas, and by the time they run i + 1
            // would lie past the end.
            TutorialPrimitiveBase next = primitiveList[i + 1];
            primitiveList[i].onCompleteCallbacks.Add(() => PlayPrimitive(next));
        }

        lastPrimitive.onCompleteCallbacks.Add(AddLoop);
    }

    private void AddLoop()
    {
        // With loops at 3 it counts 2, 1, 0, which makes three rounds. The count stays used up, so
        // a later Play shows one round unless SetLoops is called again.
        if (--loops > 0)
        {
            PlayPrimitive(firstPrimitive);
            return;
        }

        activePrimitive?.Kill();
        CompleteTutorial();
    }

    private void CompleteTutorial()
    {
        FingerUtils.KillAndClear(hideFingerTween);
        // The hand is free before the listeners run, so a tutorial started by one of them can take
        // it.
        ReleaseFinger();
        isPlaying = false;
        // Walks a copy, as a listener may add another callback meanwhile.
        foreach (Action callback in OnCompleteCallbacks.ToArray())
            callback();
    }

    /// <summary>A listener of its end may have started it again.</summary>
    private void StopUnlessPlaying()
    {
        if (!isPlaying)
            Stop();
    }

    private void TakeFinger()
    {
        if (_hasFinger && finger.IsAlive())
            return;

        finger = FingerManager.GetAvaliableFinger();
        _hasFinger = true;
        // The steps hold their own reference, so a new hand has to be passed to each.
        foreach (TutorialPrimitiveBase primitive in primitiveList)
            primitive.finger = finger;
    }

    /// <summary>Once: by now another tutorial may have taken it.</summary>
    private void ReleaseFinger()
    {
        if (_hasFinger)
            finger.Release();
        _hasFinger = false;
    }
}
