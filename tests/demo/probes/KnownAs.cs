using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Gives its scene the name of one of the game's, for whatever asks where it is.</summary>
internal sealed class KnownAs(string scene) : Component
{
    protected override void OnConfigure() => Owner.Name = scene;
}
