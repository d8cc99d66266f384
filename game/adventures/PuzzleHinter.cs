using System.Collections;
using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>The hand that takes a thing, carries it to where it belongs and lets go, again and again until it is hidden.</summary>
public sealed class PuzzleHinter : Component
{
    private const string Waiting = "Idle";
    private const float Fading = 0.5f;

    /// <summary>A part of a longer way takes less than a way of its own.</summary>
    private const float PartOfWay = 0.4f;
    private readonly List<Vector2> _corners = [];

    internal FingerSkeleton fingerSkeleton = null!;

    /// <summary>Fades the hand whatever its motions do.</summary>
    internal ElementGroup _look = null!;
    internal string pressAnimation = "Tap_Down", calmAnimation = "Tap_Down_Idle", upAnimation = "Tap_Up";
    internal float moveTime = 1;
    internal Color baseColor = Color.White;
    internal bool isHint;
    private Vector2 startPoint;
    private Vector3 targetPoint;
    private Routine? _hint;
    private Tween? mover;

    protected override void OnFirstFrame()
    {
        baseColor = Color.White.Fade(_look.Alpha);
        if (!isHint)
            Owner.Active = false;
    }

    /// <summary>One that runs goes on as it is.</summary>
    public void CallHint(Vector2 start, Vector3 target)
    {
        if (isHint)
            return;

        isHint = true;
        Owner.Active = true;
        (startPoint, targetPoint) = (start, target);
        Stop(_hint);
        _hint = Run(IeHint());
    }

    /// <summary>Once around a crank, or along a drawing.</summary>
    public void CallHint(IReadOnlyList<Vector2> way)
    {
        if (isHint)
            return;

        _corners.Clear();
        for (int i = 1; i < way.Count - 1; i++)
            _corners.Add(way[i]);
        CallHint(way[0], new Vector3(way[^1], 0));
    }

    public void HideHint()
    {
        isHint = false;
        Stop(_hint);
        mover?.Kill();
        Owner.Active = false;
    }

    private IEnumerator IeHint()
    {
        while (true)
        {
            fingerSkeleton.SetAnimation(Waiting, loop: true);
            Owner.Position = new Vector3(startPoint, 0);
            _look.Alpha = baseColor.A;
            yield return Play(pressAnimation);

            fingerSkeleton.SetAnimation(calmAnimation, loop: true);
            float time = _corners.Count > 0 ? moveTime * PartOfWay : moveTime;
            foreach (Vector2 corner in _corners)
                yield return MoveTo(corner, time);
            yield return MoveTo(new Vector2(targetPoint.X, targetPoint.Y), time);
            yield return Play(upAnimation);
            yield return _look.FadeTo(0, Fading).Eased(Ease.Linear);
        }
    }

    private Wait MoveTo(Vector2 place, float time)
    {
        mover = Owner.MoveTo(place, time).Eased(Ease.Linear);
        return Wait.Seconds(time);
    }

    private Wait Play(string animation)
    {
        fingerSkeleton.SetAnimation(animation, loop: false);
        return Wait.Seconds(FingerUtils.GetAnimLength(fingerSkeleton.Motions, animation));
    }
}
