/*
 * Gives routines an owner. Start hands the steps either to the agent's instance, which serves the
 * whole game, or to a ForThisScene component that is put into the open scene on demand and shared
 * through _sceneRunner. The callback forms wrap their instruction in a Wait, a hand-written
 * routine that first yields the instruction and then calls.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Runs routines that belong to no component: for the life of the game, or as long as the open scene.</summary>
public sealed class CoroutineHandler : AgentObject<CoroutineHandler>
{
    private static ForThisScene? _sceneRunner;

    public static Routine? Start(IEnumerator routine, bool bindOnScene = false)
    {
        if (bindOnScene)
            return SceneRunner.Begin(routine);

        // The agent must exist before Instance is read; if there is none even then, the answer is
        // null.
        CheckAgent();
        return Instance?.Run(routine);
    }

    public static Routine? StartOnScene(IEnumerator routine) => Start(routine, true);

    /// <summary>Waits and then calls. Bound to the scene unless told otherwise.</summary>
    public static Routine? Start(object instruction, Action? callback, bool bindOnScene = true, bool repeating = false) =>
        Start(InstructionCallback(instruction, callback, repeating), bindOnScene);

    public static IEnumerator InstructionCallback(object instruction, Action? callback, bool repeating = false) =>
        new Wait(instruction, callback, repeating);

    public static new void Stop(Routine? handle) => handle?.Stop();

    /// <summary>For callers who kept the steps instead of the handle.</summary>
    public static void Stop(IEnumerator? routine)
    {
        if (routine is null)
            return;

        // Bare steps don't tell who runs them, so both possible owners are asked.
        if (Instance is { } kept)
            Stage.Current.Routines.Stop(kept, routine);
        if (_sceneRunner.IsAlive())
            Stage.Current.Routines.Stop(_sceneRunner, routine);
    }

    public static void StopAllOnScene()
    {
        if (_sceneRunner.IsAlive())
            _sceneRunner.End();
    }

    private static ForThisScene SceneRunner
    {
        get
        {
            // The last runner is gone with its scene or was never made, so the open scene gets a
            // new one.
            if (!_sceneRunner.IsAlive())
            {
                _sceneRunner = new ForThisScene();
                Stage.Current.Scene.Children.Add(new SceneObject("CoroutineOnScene") { Components = { _sceneRunner } });
            }

            return _sceneRunner;
        }
    }

    /// <summary>Ends with its scene, and all that it runs with it.</summary>
    public sealed class ForThisScene : Component
    {
        internal Routine? Begin(IEnumerator routine) => Run(routine);

        internal void End() => StopAll();

        protected override void OnDestroyed()
        {
            // A newer scene's runner may already stand in the field, and the end of the old one
            // must not wipe it out.
            if (_sceneRunner == this)
                _sceneRunner = null;
        }
    }

    /// <summary>Waits for something and calls back, once or again and again.</summary>
    public sealed class Wait(object instruction, Action? callback, bool repeating = false) : IEnumerator
    {
        private bool callAction;

        public Wait(float delay, Action? callback, bool realtime, bool repeating = false)
            : this(realtime ? new WaitRealtime(delay) : Host.Wait.Seconds(delay), callback, repeating) { }

        public object Current => instruction;

        public bool MoveNext()
        {
            // The first step only asks to wait for Current; the next one comes after the wait and
            // calls. The flag then stays set, so a repeating wait of 2 seconds calls at about 2, 4
            // and 6.
            if (!callAction)
                return callAction = true;

            try
            {
                callback?.Invoke();
            }
            catch (Exception error)
            {
                Utils.LogException(error, "CoroutineHandler");
            }

            // Also reached after a failed callback. A WaitRealtime needs a new deadline, or it
            // would count as over at once from the second round on.
            if (repeating)
                Renew();
            return repeating;
        }

        public void Reset()
        {
            Renew();
            // Renewing alone would leave the flag set, and the next step would call without
            // waiting.
            callAction = false;
        }

        private void Renew()
        {
            try
            {
                (instruction as IEnumerator)?.Reset();
            }
            catch (Exception)
            {
                // Most written routines can't begin again.
            }

            (instruction as WaitRealtime)?.Reset();
        }
    }

    /// <summary>Real time, whatever the time scale.</summary>
    public sealed class WaitRealtime : IWaitable
    {
        private readonly float delay;
        private double waitTime;

        public WaitRealtime(float delay)
        {
            this.delay = delay;
            Reset();
        }

        public bool IsGoing => Stage.Current.Clock.RealNow < waitTime;

        public void Reset() => waitTime = Stage.Current.Clock.RealNow + delay;
    }
}
