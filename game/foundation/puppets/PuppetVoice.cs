namespace Leaflock.Game;

/// <summary>A puppet is heard each time one of its motions calls.</summary>
public sealed class PuppetVoice : Component
{
    internal Puppet _puppet = null!;
    internal SoundChoice? _sound;

    protected override void OnConfigure() => _puppet ??= Owner.Get<Puppet>()!;

    protected override void OnEnabled() => _puppet.OnEvent += Call;

    protected override void OnDisabled() => _puppet.OnEvent -= Call;

    private void Call(string name) => RoomSounds.Instance.Play(_sound);
}
