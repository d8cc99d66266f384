using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Below the pause button of each adventure that ends with stars: a tester goes straight to its end.</summary>
internal static class DebugWin
{
    public static SceneObject Build() => new("Tools") { Components = { Area.Filling(), new DebugOnly { _tools = Tool } } };

    private static SceneObject Tool()
    {
        SceneObject button = DebugTools.Button("Show results", Area.At(1, 1, -66, -150, 100, 54));
        button.Components.Add(new DebugShowWinPanel());
        return button;
    }
}
