/*
 * Leads an already pressed hand along a path, with no press or release of its own. DefineAnimation
 * must come before CreateTweens, because it lays the route that FollowPath measures.
 */
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>A pressed finger that goes along its way.</summary>
public sealed class Drag : PathGesture<Drag>
{
    private SceneObject? _parent;

    public Drag(Aim[] points, float duration, PathType pathType = PathType.CatmullRom) : base(points, pathType) => this.duration = duration;

    public Drag(Aim start, Aim end, float duration, PathType pathType = PathType.CatmullRom) : this([start, end], duration, pathType) { }

    public Drag SetParent(SceneObject parent)
    {
        _parent = parent;
        if (finger.IsAlive())
            finger.ChangeParent(parent);
        return this;
    }

    protected override void DefineAnimation()
    {
        // SetParent may be called before a finger is assigned, so the parent is kept and applied
        // here.
        if (_parent.IsAlive() && finger.Owner.Parent != _parent)
            finger.ChangeParent(_parent);
        base.DefineAnimation();
        finger.SetAnimation(FingerAnimations.Tap_Down_Idle, FingerAnimations.None, true);
    }

    protected override void CreateTweens()
    {
        Kill();
        tween = tParams(FollowPath());
    }
}
