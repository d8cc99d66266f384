/*
 * Wraps a figure's usual animator graph and passes everything on to it except one state, the leap
 * into water. That state never reaches the usual graph, so State and Progress go on telling of
 * whatever it was playing before.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.DEMO;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Somebody who moves like everybody else, and also knows the leap from a boat.</summary>
internal sealed class LeapingGraph(Figure figure, IAnimatorGraph usual) : IAnimatorGraph
{
    private const int Over = 1;
    private const float Swing = 0.25f;
    private static readonly Vector2 _intoWater = new(0.4f, 0.9f);
    private Tween? _way;

    public string State => usual.State;

    public float Progress => usual.Progress;

    public void Start(Animator animator) => usual.Start(animator);

    public void Step(Animator animator, float seconds) => usual.Step(animator, seconds);

    public void Play(Animator animator, string state)
    {
        if (state == testAnimJumpIntoWater.Leap)
            Leap();
        else
            usual.Play(animator, state);
    }

    private void Leap()
    {
        // Read once, so the way back ends where the parent stood at the start.
        Vector2 edge = figure.Owner.Parent!.Place;
        figure.Rig!.Play(Over, "joy-jump", loop: false);
        // A second leap during the first would otherwise leave two sequences moving one figure.
        _way.KillIfValid();
        _way = new Sequence(figure.Owner).Wait(Swing).Then(figure.Owner.JumpTo(edge + _intoWater, 0.6f, 1, 0.4f))
            .Call(() => figure.Rig.Play(Over, "dive", loop: false)).Wait(figure.Rig.Duration("dive")).Then(figure.Owner.JumpTo(edge, 0.5f, 1, 0.35f));
    }
}
