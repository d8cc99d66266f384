namespace Leaflock.Game;

/// <summary>Goes on until the same command is played with its flag off, or another one ends it.</summary>
public abstract class AnimLoop(bool enable, int index, float seconds = 0, bool endsOnCancel = true) : Anim
{
    private Animator? _animator;

    public override float Play(Animator animator)
    {
        _animator = animator;
        animator.SetBool(ActionLoop, enable);
        animator.SetInt(ActionLoopIndex, index);
        return seconds;
    }

    public override void Cancel()
    {
        if (endsOnCancel)
            _animator.Alive()?.SetBool(ActionLoop, false);
    }
}

/// <summary>Happens once.</summary>
public abstract class AnimOnce(int index, float seconds = 0) : Anim
{
    public override float Play(Animator animator)
    {
        animator.SetInt(ActionTriggerIndex, index);
        animator.SetTrigger(Action);
        return seconds;
    }
}

/// <summary>Happens once and ends what the person did before.</summary>
public abstract class AnimOnceAfterLoop(int index) : AnimOnce(index)
{
    public override float Play(Animator animator)
    {
        animator.SetBool(ActionLoop, false);
        return base.Play(animator);
    }
}

/// <summary>Begins with one action, and goes on with it.</summary>
public abstract class AnimIntoLoop(int index) : AnimOnce(index)
{
    public override float Play(Animator animator)
    {
        float seconds = base.Play(animator);
        animator.SetBool(ActionLoop, true);
        return seconds;
    }
}

/// <summary>One action that can be taken back before it has begun.</summary>
public abstract class AnimSwitch(bool enable, int index, float seconds = 0) : Anim
{
    private Animator? _animator;

    public override float Play(Animator animator)
    {
        _animator = animator;
        animator.SetBool(Action, enable);
        animator.SetInt(ActionTriggerIndex, index);
        return seconds;
    }

    public override void Cancel() => _animator.Alive()?.SetBool(Action, false);
}

/// <summary>One action that begins even with its flag off.</summary>
public abstract class AnimSure(bool enable, int index) : AnimOnce(index)
{
    public override float Play(Animator animator)
    {
        animator.SetBool(Action, enable);
        return base.Play(animator);
    }
}
