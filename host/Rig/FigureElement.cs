using System.Numerics;

namespace Leaflock.Host;

/// <summary>A person in the interface: stands in the middle of its rectangle's lower edge.</summary>
public sealed class FigureElement : Element
{
    private const float PixelsPerUnit = 100;

    public Rig? Rig { get; set; }

    /// <summary>1 shows it as large as in the house at its usual zoom.</summary>
    public float Scale { get; set; } = 1;

    public float Speed { get; set; } = 1;

    /// <summary>Panels go on while the house stands still.</summary>
    public bool RealTime { get; set; } = true;

    protected internal override void OnAnimate() => Rig?.Update((RealTime ? Clock.RealDelta : Clock.Delta) * Speed);

    protected internal override void Draw(DrawList list)
    {
        if (Rig is null)
            return;

        Rect bounds = Area.Bounds;
        Matrix3x2 feet = Matrix3x2.CreateScale(PixelsPerUnit * Scale) * Matrix3x2.CreateTranslation(bounds.Center.X, bounds.Min.Y);
        FigureParts.Draw(list, Rig, feet * Owner.Flat, Shown(Tint));
    }
}
