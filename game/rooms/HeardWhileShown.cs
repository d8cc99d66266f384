namespace Leaflock.Game;

/// <summary>
/// Running water, a flame, a lit screen: heard from the moment it appears until it goes, whatever makes it go. Its table
/// answers "begin", "loop" and "end".
/// </summary>
public sealed class HeardWhileShown : Component
{
    internal SoundTable _sounds = null!;
    private bool _isLooping;

    protected override void OnEnabled() => Call("begin");

    protected override void OnFrame() => Loop(Owner.IsVisible());

    protected override void OnDisabled()
    {
        Call("end");
        Loop(false);
    }

    private void Call(string call)
    {
        if (Owner.IsVisible())
            RoomSounds.Instance.Play(_sounds.Find(call));
    }

    private void Loop(bool on)
    {
        if (on == _isLooping)
            return;

        _isLooping = on;
        if (on)
            RoomSounds.Instance.Begin(_sounds.Find("loop"));
        else
            RoomSounds.Instance.End(_sounds.Find("loop"));
    }
}
