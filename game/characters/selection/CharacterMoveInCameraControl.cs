/*
 * Sends the nearest free person on the wish in _wishBase while the camera shows nobody.
 * RemoveBlocker starts the routine once Blocked is false, and AddBlocker stops it and withdraws
 * the wish's abort request. While it runs, LaunchSequence checks its conditions again and again,
 * with GetNearest choosing the person.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Brings somebody into an empty picture. It waits until nothing blocks it any more.</summary>
public sealed class CharacterMoveInCameraControl : BlockerMonoBase
{
    private readonly Wait _delayForLaunchSequence = Wait.Seconds(2);

    internal Camera? _camera;
    internal WishBase _wishBase = null!;
    private Routine? _awaiter;

    /// <summary>Looked for when it is needed: while the house opens there is none yet.</summary>
    private Camera? View => _camera ?? Camera.Main;

    public override void AddBlocker(SceneObject? blocker, string debugReason)
    {
        base.AddBlocker(blocker, debugReason);
        // Stopped at every added blocker, even if others are there already, so no launch can
        // follow until RemoveBlocker finds none left.
        Stop(_awaiter);
        _wishBase.SetAbortWish(null);
    }

    public override void RemoveBlocker(SceneObject? blocker, string reason = "")
    {
        base.RemoveBlocker(blocker, reason);
        if (Blocked)
            return;

        // A removal while nothing blocks would otherwise leave two loops running side by side.
        Stop(_awaiter);
        _awaiter = Run(LaunchSequence());
    }

    private IEnumerator LaunchSequence()
    {
        // The check stands before the wait, so the first try has no delay and later ones follow
        // two seconds apart.
        while (true)
        {
            // Who holds up all wishes shows something in which nobody else has a part.
            if (WishController.Instance.Alive() is not { Blocked: true } && !IsAnyVisible() && !_wishBase.IsInUseNow && GetNearest() is { } person)
            {
                person.CurrentWish?.SetAbortWish(person);
                _wishBase.StartWish(person, new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson));
            }

            yield return _delayForLaunchSequence;
        }
    }

    private bool IsAnyVisible() =>
        View is { } camera && LocPersonsHolder.GetAll().Exists(person => person.Owner.IsActive && person.Owner.IsVisible(camera));

    private LocationPerson? GetNearest()
    {
        List<LocationPerson> all = LocPersonsHolder.GetAll();
        if (all.Count == 0)
            Log.Warn("NO ELEMENTS.", this);

        LocationPerson? nearest = null;
        float shortest = float.MaxValue;
        foreach (LocationPerson person in all)
        {
            // Squared distances keep the same order as real ones: 3 and 4 become 9 and 16. Without
            // a camera they are measured from the origin.
            float distance = Vector3.DistanceSquared(person.Owner.Position, View?.Owner.Position ?? default);
            // Of two equally near people the first in the list stays. If nobody is free, or the
            // list is empty, the result is null.
            if (!person.HasTime || person.IsBusyMoving || distance >= shortest)
                continue;

            (nearest, shortest) = (person, distance);
        }

        return nearest;
    }
}
