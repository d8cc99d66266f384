using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A label that is written anew in each frame.</summary>
internal sealed class Readout(Func<string> read) : Component
{
    protected override void OnLateFrame() => Owner.Get<Label>()!.Text = read();
}
