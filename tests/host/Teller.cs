using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Notes each hook as it comes, and may do something in it.</summary>
internal sealed class Teller(string name, List<string> notes, int order = 0) : Component
{
    public Action<string>? Then { get; set; }

    protected internal override int CreationOrder => order;
    protected internal override void OnInitialized() => Tell("created");
    protected internal override void OnEnabled() => Tell("enabled");
    protected internal override void OnFirstFrame() => Tell("first");
    protected internal override void OnLateFrame() => Tell("late");
    protected internal override void OnApplicationPause(bool paused) => Tell(paused ? "paused" : "back");
    protected internal override void OnApplicationFocus(bool focused) => Tell(focused ? "focused" : "unfocused");
    protected internal override void OnApplicationQuit() => Tell("quitting");
    protected internal override void OnDisabled() => Tell("disabled");
    protected internal override void OnDestroyed() => Tell("destroyed");

    private void Tell(string hook)
    {
        notes.Add($"{name} {hook}");
        Then?.Invoke(hook);
    }
}
