using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A line through all children of an object, wherever they go.</summary>
public sealed class LineDebug : Component
{
    internal SceneObject holder = null!;
    internal Line line = null!;

    protected override void OnConfigure() => line ??= Owner.Get<Line>()!;

    protected override void OnFrame()
    {
        line.Points.Clear();
        foreach (SceneObject child in holder.Children)
            line.Points.Add(child.Place);
    }
}
