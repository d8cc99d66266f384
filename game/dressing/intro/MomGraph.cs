namespace Leaflock.Game;

/// <summary>The mother in the old flat: she washes up until the baby cries, and has it on her arm after that.</summary>
/// <param name="person">Moves her as everybody else.</param>
/// <param name="wow">The number of her start.</param>
/// <param name="takeKid">The number of lifting the baby.</param>
public sealed class MomGraph(PersonGraph person, int wow, int takeKid) : IAnimatorGraph
{
    private const string Dishes = "dishes", Idle = "idle", Gestures = "talk-body", IdleWithKid = "idle-with-kid", WalkWithKid = "walk-with-kid";

    private static readonly int _movementInput = Animator.Hash("MovementInput");

    private bool _hasKid;

    public string State => person.State;

    public float Progress => person.Progress;

    public void Start(Animator animator)
    {
        person.Rest = Dishes;
        person.Start(animator);
    }

    public void Step(Animator animator, float seconds)
    {
        if (animator.TakeTrigger(MomAnimator.Wow))
            Act(animator, wow);
        if (animator.TakeTrigger(MomAnimator.TakeKid))
        {
            Act(animator, takeKid);
            _hasKid = true;
            person.Gait = WalkWithKid;
        }

        if (animator.TakeTrigger(MomAnimator.IdleWithKid))
            _hasKid = true;
        if (_hasKid)
            person.Rest = IdleWithKid;
        else if (person.Rest != Dishes)
            person.Rest = animator.GetBool(MomAnimator.Talk) ? Gestures : Idle;
        if (animator.GetBool(MomAnimator.Walking))
            animator.SetFloat(_movementInput, 1);
        person.Step(animator, seconds);
    }

    public void Play(Animator animator, string state) => person.Play(animator, state);

    private void Act(Animator animator, int action)
    {
        person.Rest = Idle;
        animator.SetInt("ActionTriggerIndex", action);
        animator.SetTrigger("Action");
    }
}
