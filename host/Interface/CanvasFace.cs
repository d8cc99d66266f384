namespace Leaflock.Host;

/// <summary>Lets a canvas in the world take its turn among the visuals.</summary>
internal sealed class CanvasFace(Canvas canvas) : Visual
{
    public override Rect LocalBounds => canvas.Bounds;

    protected internal override void Draw(DrawList list) => Owner.Stage!.Interfaces.Draw(list, canvas);
}
