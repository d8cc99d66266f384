using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

// How a step is shown: the view goes there, then the hand comes.
public abstract partial class LeadingHand
{
    private const float EdgeShare = 0.3f, Little = 0.05f;
    private const int Taps = 3;

    /// <summary>The view's way and a panel that slides in, in turns.</summary>
    private const int LongestWay = 6;
    private static readonly Wait _turn = Wait.Seconds(0.5);

    /// <summary>In pixels between two glances; and how many of them.</summary>
    private const float Still = 1;
    private const int LongestRest = 8;
    private static readonly Wait _glance = Wait.Seconds(0.3);

    /// <summary>At the side from where the hand comes: so it hides little of what it points at.</summary>
    private static Vector2 Beside(SceneObject what)
    {
        if (what.Get<Area>() is not { ScreenBounds: var bounds } || Camera.Main is not { } camera)
            return default;

        float most = bounds.Width * EdgeShare, aside = Math.Clamp(Stage.Current.Device.Screen.X / 2 - bounds.Center.X, -most, most);
        return camera.ToWorld(bounds.Center + new Vector2(aside, 0)) - camera.ToWorld(bounds.Center);
    }

    private IEnumerator IeLead()
    {
        while (Leads)
        {
            yield return _turn;
            if (!IsItsTurn)
                continue;

            bool isShown = false;
            foreach (HandStep step in FindSteps().ToArray())
            {
                if (step.Find() is null && _player.IsLost && TurnView(step))
                {
                    for (int i = 0; i < LongestWay && IsItsTurn && step.Find() is null; i++)
                        yield return _turn;
                }

                if (step.Find() is var (seen, aim))
                    yield return IeAwaitRest(seen, aim ?? seen);
                if (!IsItsTurn)
                    break;
                if (step.Find() is not var (what, goal))
                    continue;

                yield return IeShow(what, goal);
                isShown = true;
                break;
            }

            if (!isShown && IsItsTurn && _player.IsLost)
                Prepare();
        }
    }

    /// <summary>Who follows a hand that slides along with a panel or the view would push it.</summary>
    private static IEnumerator IeAwaitRest(SceneObject what, SceneObject goal)
    {
        (Vector2 What, Vector2 Goal) last = (new(float.MaxValue), default);
        for (int i = 0; i < LongestRest && what.IsAlive() && goal.IsAlive(); i++)
        {
            (Vector2 What, Vector2 Goal) now = (Camera.Main!.ToScreen(what.PlaceInPicture()), Camera.Main.ToScreen(goal.PlaceInPicture()));
            if (Vector2.Distance(now.What, last.What) <= Still && Vector2.Distance(now.Goal, last.Goal) <= Still)
                yield break;

            last = now;
            yield return _glance;
        }
    }

    /// <summary>True when it is worth waiting: also where the view is there already, a panel may still slide in.</summary>
    private bool TurnView(HandStep step)
    {
        if (step.View is not { } place || CameraObserve.Instance.Alive() is not { Blocked: false } view)
            return false;

        float? wanted = step.Size ?? ViewSize;
        float size = wanted ?? view.Camera.Size;
        Vector2 goal = view.FindRest(place, size);
        if (Vector2.Distance(goal, view.Owner.Place) > Little || Math.Abs(size - view.Camera.Size) > Little)
            view.LookAt(goal, Owner, wanted);
        return true;
    }

    private IEnumerator IeShow(SceneObject what, SceneObject? goal)
    {
        // The view would leave with whoever was put to something last, when he gets up.
        CameraObserve.Instance.Alive()?.StopFollowing();
        if (goal is null)
            _tap.Play(what, Beside(what), Taps);
        else
            _drag.Play([what, what], goal, loopsCount: 1); // the second time it is understood
        _player.NoteShown(what);
        FingerHint hand = goal is null ? _tap : _drag;
        hand.FingerTutorial!.OnComplete(hand.Stop); // it would go on by itself, and by then something else may be next
        WishDragZone? circle = goal?.Get<WishDragZone>();
        circle?.Glow(true);
        yield return Wait.While(() => hand.FingerTutorial!.IsPlaying && what.IsReachable() && (goal is null || goal.IsReachable()));
        hand.Stop();
        circle.Alive()?.Glow(false);
    }
}
