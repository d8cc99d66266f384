/*
 * Makes a list of objects beat, together or staggered, in one cycle or repeated ones. StartHelp
 * records the scales and runs the routine IePulse, which gives each living object its own tween.
 * StopHelp ends the routine, and Reset kills the tweens of objects that are off their recorded
 * scale and restores it. The component starts by itself or on request, depending on
 * animateCondition, and stops when it is disabled.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Things beat one after another, as an invitation to tap one of them.</summary>
public sealed class PulsatingHelper : Component
{
    internal AnimateType animateCondition = AnimateType.None;
    internal bool useThisTransform;
    internal List<SceneObject> objectsToPulsate = [];
    internal bool delayBetweenObject;
    internal float timeBetweenObject;
    internal bool repeatAnimationsCycles;
    internal float timeBetweenAnimationsCycles, timeBeforeAnimationCycles;
    internal bool independentOfTimeScale;

    /// <summary>How much larger they become.</summary>
    internal float scaleMultiplierAnimation = 1.1f;

    /// <summary>Seconds of half a beat.</summary>
    internal float timeOfAnimation = 0.3f;

    /// <summary>Beats in a cycle; 0 never ends.</summary>
    internal int loops = 1;
    internal Ease ease = Ease.SineInOut;
    /// <summary>
    /// Matched with objectsToPulsate by index and holds only the X scale, so Reset gives back an
    /// even scale on all three axes.
    /// </summary>
    private readonly List<float> _startScaleOfObjects = [];
    private Routine? _pulse;

    /// <summary>
    /// OnStart begins at the first frame, OnEnable at every enabling, and None leaves it to a
    /// caller of StartHelp.
    /// </summary>
    public enum AnimateType { OnStart = 0, OnEnable = 1, None = 2 }

    protected override void OnInitialized()
    {
        if (useThisTransform)
            AddObject(Owner);
    }

    protected override void OnEnabled()
    {
        if (animateCondition == AnimateType.OnEnable)
            StartHelp();
    }

    protected override void OnFirstFrame()
    {
        if (animateCondition == AnimateType.OnStart)
            StartHelp();
    }

    protected override void OnDisabled() => StopHelp();

    public void AddObject(SceneObject thing) => objectsToPulsate.Add(thing);

    public void AddObjects(IEnumerable<SceneObject> things) => objectsToPulsate.AddRange(things);

    public void RemoveObject(SceneObject thing) => objectsToPulsate.Remove(thing);

    public void ClearObjects() => objectsToPulsate.Clear();

    public void StartHelp()
    {
        // A running cycle is stopped and reset first, so that the scales recorded below are those
        // at rest and not those of a half-grown object.
        StopHelp();
        if (objectsToPulsate.Count == 0)
        {
            Log.Error("Hey! There is nothing to animate!", this);
            return;
        }

        _startScaleOfObjects.Clear();
        foreach (SceneObject thing in objectsToPulsate)
            _startScaleOfObjects.Add(thing.LocalScale.X);
        _pulse = Run(IePulse());
    }

    public void StopHelp()
    {
        // The routine stays in _pulse after it has run out by itself, so a later call still resets
        // the scales.
        if (_pulse is null)
            return;

        Reset();
        Stop(_pulse);
        _pulse = null;
    }

    private void Reset()
    {
        // Things may have been added or taken out meanwhile.
        for (int i = 0; i < Math.Min(objectsToPulsate.Count, _startScaleOfObjects.Count); i++)
        {
            SceneObject thing = objectsToPulsate[i];
            if (!thing.IsAlive() || thing.LocalScale.X == _startScaleOfObjects[i])
                continue;

            // This ends every tween of the object, not only the beat; one left running would
            // overwrite the restored scale.
            thing.KillTweens();
            thing.LocalScale = new System.Numerics.Vector3(_startScaleOfObjects[i]);
        }
    }

    private IEnumerator IePulse()
    {
        // The waits use real time in any case; independentOfTimeScale affects only the beats
        // themselves.
        yield return Wait.RealSeconds(timeBeforeAnimationCycles);
        do
        {
            // Runs over a copy because the list may change during the staggered waits, and a
            // changed list would make the loop throw.
            foreach (SceneObject thing in objectsToPulsate.ToArray())
            {
                if (!thing.IsAlive())
                    continue;

                // A beat is two half beats, there and back: with loops at 2 and 0.3 seconds each,
                // the tween makes four of them in 1.2 seconds. With 0 or less it goes on until it
                // is killed.
                thing.ScaleTo(thing.LocalScale * scaleMultiplierAnimation, timeOfAnimation).Eased(ease)
                    .Loops(loops > 0 ? 2 * loops : -1, LoopKind.BackAndForth).RealTime(independentOfTimeScale);
                if (delayBetweenObject)
                    yield return Wait.RealSeconds(timeBetweenObject);
            }

            if (loops <= 0)
            {
                // Endless beats need no second cycle, which would lay another endless tween on the
                // same objects. The field stays false afterwards.
                repeatAnimationsCycles = false;
                yield return null;
            }

            yield return Wait.RealSeconds(timeBetweenAnimationsCycles + timeOfAnimation * Math.Max(0, loops));
        }
        while (repeatAnimationsCycles);
    }
}
