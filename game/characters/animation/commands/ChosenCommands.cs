/*
 * Sets the animator parameters for motions that are drawn by chance or follow from an argument.
 * Play writes numbers, flags or triggers and returns seconds; PersonGraph.Step reads the
 * parameters afterwards and looks the motion up, with separate tables for single actions and
 * loops. AnimMovementImmediate asks for a state directly instead. AnimRandomDanceLoop leaves a
 * sequence running after Play, so it needs its Cancel.
 */
namespace Leaflock.Game;

// Commands that choose their motion by chance or by what they are given.

public sealed class AnimJoy : Anim
{
    public override float Play(Animator animator)
    {
        animator.SetInt(ActionTriggerIndex, Dice.Range(0, 6));
        animator.SetTrigger(Action);
        return 0.5f;
    }
}

public sealed class AnimRandomJoy : Anim
{
    public override float Play(Animator animator)
    {
        // The trigger may come before its number, because PersonGraph reads both within one Step.
        animator.SetTrigger(Action);
        animator.SetInt(ActionTriggerIndex, Dice.Range(3, 6));
        return 0;
    }
}

/// <param name="unused">Makes no difference.</param>
public sealed class AnimRandomDanceSingle(bool unused = true) : Anim
{
    public override float Play(Animator animator)
    {
        _ = unused;
        animator.SetTrigger(Action);
        animator.SetInt(ActionTriggerIndex, Dice.Range(6, 8));
        return CurrentLength(animator);
    }
}

/// <param name="clip">3 to 6, or 0 for any of them.</param>
public sealed class AnimDanceLoop(bool enable, int clip = 0) : Anim
{
    public override float Play(Animator animator)
    {
        animator.SetBool(ActionLoop, enable);
        // The upper end of the draw is left out, so 0 gives 3 to 6. Other clips are pulled into
        // that range: 9 becomes 6, and 1 becomes 3.
        animator.SetInt(ActionLoopIndex, clip == 0 ? Dice.Range(3, 7) : Math.Clamp(clip, 3, 6));
        return CurrentLength(animator);
    }
}

/// <summary>Another dance every two seconds.</summary>
/// <param name="unused">Makes no difference.</param>
public sealed class AnimRandomDanceLoop(bool unused = true) : Anim
{
    private Tween? _changes;

    public override float Play(Animator animator)
    {
        _ = unused;
        animator.SetBool(ActionLoop, true);
        Choose();
        // Choose has already run once above, since this sequence waits two seconds before its
        // first call. It repeats until Cancel kills it.
        _changes = new Sequence(animator.Owner).Wait(2).Call(Choose).Loops(-1);
        return CurrentLength(animator);

        void Choose() => animator.SetInt(ActionLoopIndex, Dice.Range(3, 7));
    }

    /// <summary>
    /// Stops only the changing: ActionLoop stays on, and the dance drawn last goes on until another
    /// command sets the loop.
    /// </summary>
    public override void Cancel()
    {
        _changes.KillIfValid();
        _changes = null;
    }
}

/// <summary>Hangs from the finger.</summary>
public sealed class AnimDrag : Anim
{
    private readonly bool _enable;
    private readonly float _sway;

    /// <param name="sway">-1 to 1: how far the body trails behind.</param>
    public AnimDrag(float sway) => (_enable, _sway) = (true, sway);

    /// <summary>
    /// Leaves the sway at 0. With false the loop flag goes off, and PersonGraph.EndAction then
    /// clears the lean from the arms.
    /// </summary>
    public AnimDrag(bool enable) => _enable = enable;

    public override float Play(Animator animator)
    {
        animator.SetBool(ActionLoop, _enable);
        animator.SetInt(ActionLoopIndex, 28);
        // PersonGraph holds the lean at 1 + sway seconds: 0.5 shows it at 1.5.
        animator.SetFloat("Drag", _sway);
        return 0;
    }
}

/// <summary>Stands at once, whatever the person did.</summary>
public sealed class AnimMovementImmediate : Anim
{
    public override float Play(Animator animator)
    {
        animator.Play(PersonGraph.Movement);
        return 0;
    }
}

public sealed class AnimSitVariational(SittingPositionType type) : AnimLoop(enable: true, IndexOf(type), SecondsOf(type))
{
    /// <summary>
    /// Static, because the result goes to the base constructor. Chair takes the 10 of the last
    /// case; all four numbers are among PersonGraph's seats, so an action sustained over them keeps
    /// the seat below.
    /// </summary>
    private static int IndexOf(SittingPositionType type) => type switch
    {
        SittingPositionType.Sofa => 18,
        SittingPositionType.Chair1 => 19,
        SittingPositionType.Armchair => 17,
        _ => 10,
    };

    private static float SecondsOf(SittingPositionType type) => type switch
    {
        SittingPositionType.Chair => 0.67f,
        SittingPositionType.Chair1 => 0.5f,
        SittingPositionType.Armchair => 0.8f,
        _ => 1,
    };
}
