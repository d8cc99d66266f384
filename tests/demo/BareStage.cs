using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Nothing but a camera, for tests that bring all they need.</summary>
internal static class BareStage
{
    public static readonly Template<SceneObject> Template = new("Scenes/BareStage", static () =>
        new SceneObject("BareStage") { Children = { new SceneObject("Camera") { Components = { new Camera() } } } });
}
