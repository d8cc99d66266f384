/*
 * Holds the heading that SceneDebugger fills with a theme's name and the parent for its scene
 * buttons.
 */
namespace Leaflock.Game;

/// <summary>The list of one theme's scenes.</summary>
public sealed class SceneListView : Component
{
    internal Label _headerText = null!;
    internal SceneObject _sceneListParrent = null!;

    public string HeaderText { get => _headerText.Text; set => _headerText.Text = value; }

    public SceneObject SceneListParrent => _sceneListParrent;
}
