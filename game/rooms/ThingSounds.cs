namespace Leaflock.Game;

/// <summary>
/// How a thing sounds. It answers "begin" and "end" when somebody uses it, "meanwhile" now and then in between, "sit" when
/// somebody drops onto it, "open" and "close" when a part of it moves, "play" when it plays by itself.
/// </summary>
public sealed class ThingSounds : Component
{
    internal SoundTable _sounds = null!;

    public SoundChoice? Find(string call) => _sounds.Find(call);

    public void Call(string call)
    {
        if (Owner.IsVisible())
            RoomSounds.Instance.Play(Find(call));
    }
}
