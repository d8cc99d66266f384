/*
 * Enters each motion twice in the state table, plainly and as a looping copy with a marked name,
 * so that the name alone decides whether it loops. One follower can wait in _next until OnFrame
 * sees that the present motion is over.
 */
namespace Leaflock.Game.Kelmo_Tutorials;

/// <summary>Plays the motions of the hand, one or two after another.</summary>
public sealed class FingerSkeleton : Component
{
    private const string LoopMark = " again and again";

    internal Motion[] _motions = [];
    private Animator _animator = null!;
    private StateTable _table = null!;
    private (string Name, bool Loop)? _next;

    public IReadOnlyList<Motion> Motions => _motions;

    /// <summary>0 freezes the hand.</summary>
    public float TimeScale { get => _animator.Speed; set => _animator.Speed = value; }

    public bool Has(string animation) => Array.Exists(_motions, motion => motion.Name == animation);

    public void SetAnimation(string animation, bool loop)
    {
        // Drops the waiting motion even if the name is unknown and nothing plays, so AddAnimation
        // has to come after this call.
        _next = null;
        if (Has(animation))
            _animator.Play(loop ? animation + LoopMark : animation);
    }

    /// <summary>When the present one is over.</summary>
    public void AddAnimation(string animation, bool loop) => _next = (animation, loop);

    protected override void OnConfigure()
    {
        _table = new StateTable([.. _motions, .. _motions.Select(static motion => motion with { Name = motion.Name + LoopMark, Loop = true })]);
        _animator ??= Owner.Add(new Animator());
        _animator.Graph = _table;
    }

    protected override void OnFrame()
    {
        // SetAnimation empties _next, so the follower is started once.
        if (_next is { } next && _table.Progress >= 1)
            SetAnimation(next.Name, next.Loop);
    }
}
