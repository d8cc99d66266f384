/*
 * Uses the offer checks as a hook on scene changes: they set Device.State.SleepAfter as a side
 * effect, and TryShow returns Skipped. Subclasses name the wakeful scenes in ScenesList, or
 * override IsNeverSleepScreen.
 */
namespace Leaflock.Game;

/// <summary>Shows nothing: at each change of scene it decides whether the screen may go dark by itself.</summary>
public abstract class SleeplessSceneBaseOffer : ISceneOffer
{
    private const int SleepAfterSeconds = 60;

    public virtual int priority => 80;
    public virtual bool type => false;

    public static void SetNeverSleep(bool neverSleep) => Device.State.SleepAfter = neverSleep ? null : SleepAfterSeconds;

    public static void SetSleepTimeout(bool neverSleep) => SetNeverSleep(neverSleep);

    public virtual bool IsEmpty()
    {
        // A never-sleep screen turns the timeout off and reports itself empty without looking at
        // the list.
        if (!IsNeverSleepScreen())
            return ScenesList() is null or { Count: 0 };

        SetNeverSleep(true);
        return true;
    }

    public virtual bool IsValid()
    {
        bool valid = ScenesList() is { Count: > 0 };
        if (!valid)
            SetNeverSleep(false);
        return valid;
    }

    public virtual OfferReply TryShow(string current_scene, string target_scene)
    {
        // With a list of only B, going from A to B clears the timeout and going on to C sets 60
        // again. Reloading the same scene changes nothing, and a null list counts as no scenes.
        if (current_scene != target_scene)
            SetNeverSleep(IsNotSleep(target_scene));
        return OfferReply.Skipped;
    }

    public virtual bool CanBeShown(string current_scene, string? target_scene) => false;

    public virtual string? OfferScene() => null;

    public virtual bool IsNeverSleepScreen() => false;

    public virtual bool IsNotSleep(string target_scene) => ScenesList()?.Contains(target_scene) ?? false;

    /// <summary>The scenes in which the screen stays on.</summary>
    public abstract ICollection<string>? ScenesList();
}
