/*
 * Plays a random one of the step sounds whenever the owner's animator sends the event "step", or
 * when Step is called directly. Without an Animator on the owner, only direct calls are heard.
 */
namespace Leaflock.Game;

/// <summary>Lets a person's steps be heard.</summary>
public sealed class PersonStep : Component
{
    private const float Volume = 0.85f;

    internal List<string> _stepSoundNames = [];
    private Animator? _animator;

    /// <summary>
    /// Mutes both ways into Step, but leaves the component listening to the animator.
    /// </summary>
    public bool Disable { get; set; }

    protected override void OnEnabled()
    {
        _animator = Owner.Get<Animator>();
        if (_animator is not null)
            _animator.OnEvent += HandleTimeLine;
    }

    protected override void OnDisabled()
    {
        if (_animator is not null)
            _animator.OnEvent -= HandleTimeLine;
    }

    public void Step()
    {
        if (!Disable)
            PlayStep();
    }

    private void HandleTimeLine(string call)
    {
        if (call == "step")
            Step();
    }

    private void PlayStep() => AudioControllerBase.Play([_stepSoundNames.PickRandom()]).AllowDuplicate(false).Volume(Volume).Start();
}
