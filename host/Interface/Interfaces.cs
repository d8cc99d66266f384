namespace Leaflock.Host;

/// <summary>All canvases of a stage: their layout, their picture, and who is told of a press.</summary>
public sealed class Interfaces
{
    internal void HandOutPointers(Stage stage) { }

    internal void Layout(Stage stage) { }

    /// <summary>The canvases over the picture, lowest first. Those in the world are drawn among the visuals.</summary>
    internal void Draw(DrawList list) { }
}
