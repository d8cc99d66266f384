namespace Leaflock.Game.Kelmo_Tutorials;

/// <summary>A gesture that stays in one place, or with one thing.</summary>
public abstract class GestureAtPlace<T>(Aim aim) : TutorialPrimitive<T> where T : GestureAtPlace<T>
{
    private Aim _aim = aim;
    private SceneObject? _parent;

    protected abstract string Animation { get; }

    protected abstract float Length { get; }

    /// <summary>Whether the hand hangs on the thing rather than only going after it.</summary>
    protected virtual bool BecomesChild => false;

    public T SetParent(SceneObject parent)
    {
        (_parent, _aim) = (parent, parent);
        if (BecomesChild && finger.IsAlive())
            finger.ChangeParent(parent);
        return (T)this;
    }

    protected override void DefineAnimation()
    {
        if (BecomesChild && _parent.IsAlive() && finger.Owner.Parent != _parent)
            finger.ChangeParent(_parent);
        finger.Follow(() => _aim.Place);
        finger.SetAnimation(Animation, "", true);
    }

    protected override void CreateTweens()
    {
        Kill();
        tween = tParams(finger.Owner.After(Length));
    }
}
