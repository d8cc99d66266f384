namespace Leaflock.Host;

/// <summary>The face that somebody sees in a mirror while showing the room its back.</summary>
public sealed class Reflection : Visual
{
    /// <summary>Who looks into the glass, if anybody does.</summary>
    public Figure? Of { get; set; }

    public override Rect LocalBounds => Rig is { } rig ? FigureParts.Bounds(rig) : default;

    private Rig? Rig => Of.Alive()?.Rig;

    protected internal override void Draw(DrawList list)
    {
        if (Rig is not { } rig)
            return;

        (RigView view, bool mirrored) = (rig.View, rig.Mirrored);
        (rig.View, rig.Mirrored) = (RigView.Side, !mirrored);
        FigureParts.Draw(list, rig, Owner.Flat, Tint);
        (rig.View, rig.Mirrored) = (view, mirrored);
    }
}
