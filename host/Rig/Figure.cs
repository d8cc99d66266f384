namespace Leaflock.Host;

/// <summary>A person in the world, standing on its object's place.</summary>
public sealed class Figure : Visual
{
    /// <summary>Who it is, what it wears and how it moves.</summary>
    public Rig? Rig { get; set; }

    /// <summary>Rate of all its movements.</summary>
    public float Speed { get; set; } = 1;

    public override Rect LocalBounds => Rig is null ? default : FigureParts.Bounds(Rig);

    protected internal override void OnAnimate() => Rig?.Update(Clock.Delta * Speed);

    protected internal override void Draw(DrawList list)
    {
        if (Rig is not null)
            FigureParts.Draw(list, Rig, Owner.Flat, Tint);
    }
}
