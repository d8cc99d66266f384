using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A moment on the way. It looks like the cover of a change of scene, so that nobody sees it.</summary>
internal static class RateMeFakeLauncher
{
    public static readonly Template<SceneObject> Scene = new("Scenes/RateMeFakeLauncher", static () => new SceneObject("RateMeFakeLauncher")
    {
        Components = { new RateMeLauncher() },
        Children =
        {
            new("Camera") { Components = { new Camera() } },
            new("Canvas")
            {
                Components = { new Canvas() },
                Children = { new("Picture") { Components = { Area.Filling(), new Image("ui/loading") { Covers = true } } } },
            },
        },
    });
}
