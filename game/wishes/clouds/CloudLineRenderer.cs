using System.Numerics;

namespace Leaflock.Game;

/// <summary>A line from a cloud to something, drawn with a picture that repeats along it.</summary>
public sealed class CloudLineRenderer : Component
{
    private const float LaserWidth = 1;

    internal Line _lineRenderer = null!;
    private bool _alreadyInitialized;

    protected override void OnInitialized()
    {
        _lineRenderer ??= Owner.Get<Line>() ?? Owner.Add(new Line());
        (_lineRenderer.Width, _lineRenderer.EndWidth) = (LaserWidth, LaserWidth);
    }

    /// <summary>The first one stays.</summary>
    public CloudLineRenderer SetMaterial(Picture material)
    {
        if (!_alreadyInitialized)
            _lineRenderer.Texture = material;
        _alreadyInitialized = true;
        return this;
    }

    public void SetLineRendererPositions(Vector2 from, Vector2 to)
    {
        _lineRenderer.Points.Clear();
        _lineRenderer.Points.Add(from);
        _lineRenderer.Points.Add(to);
    }
}
