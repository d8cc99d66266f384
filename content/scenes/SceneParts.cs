using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Small objects that many scenes need.</summary>
public static class SceneParts
{
    /// <summary>Without it nothing in the world of a scene feels a finger.</summary>
    public static SceneObject Touches() => new("Touches") { Components = { new CommonInputServiceHandler { _enableInput = true, _useMobileInput = true } } };
}
