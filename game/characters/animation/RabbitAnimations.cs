namespace Leaflock.Game;

/// <summary>An animal that follows commands and does nothing else by itself.</summary>
public sealed class RabbitAnimations : Component, ICharacterAnimations
{
    internal Animator _animator = null!;
    private Anim? _lastAnim;

    protected override void OnConfigure() => _animator ??= Owner.Get<Animator>()!;

    public float Play(Anim command, bool isLoop)
    {
        _lastAnim?.Cancel();
        _lastAnim = command;
        return command.Play(_animator);
    }
}
