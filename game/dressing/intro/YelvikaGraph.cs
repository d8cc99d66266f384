/*
 * Plays the baby's two loops on track 0 of the figure's rig, changing to crying once the Cry bool
 * is set. Without a rig it reports sleep and progress 0.
 */
namespace Leaflock.Game;

/// <summary>The baby sleeps until it cries.</summary>
public sealed class YelvikaGraph(Figure figure) : IAnimatorGraph
{
    private const string Sleeping = "lie", Crying = "baby-cry";

    public string State => figure.Rig?.Playing(0) ?? Sleeping;

    public float Progress => figure.Rig is { } rig ? rig.Time(0) / rig.Duration(State) : 0;

    public void Start(Animator animator) => figure.Rig?.Play(0, Sleeping, loop: true, fade: 0);

    public void Step(Animator animator, float seconds)
    {
        // Without the check of State, the crying loop would be started anew in every step.
        if (animator.GetBool(YelvikaAnimator.Cry) && State != Crying)
            figure.Rig?.Play(0, Crying, loop: true);
    }

    public void Play(Animator animator, string state) => figure.Rig?.Play(0, state, loop: true);
}
