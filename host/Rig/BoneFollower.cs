using System.Numerics;

namespace Leaflock.Host;

/// <summary>Hangs its object on a bone of a person: an apple in the hand, a cloud over the head.</summary>
public sealed class BoneFollower : Component
{
    private Vector3 _ownScale;

    public Figure? Figure { get; set; }
    public string Bone { get; set; } = "";

    /// <summary>Otherwise it stays upright and as large as it is.</summary>
    public bool Turns { get; set; } = true;

    protected internal override void OnConfigure() => Figure ??= Owner.GetAbove<Figure>();

    protected internal override void OnInitialized() => _ownScale = Owner.LocalScale;

    protected internal override void OnLateFrame()
    {
        if (Figure.Alive() is not { Rig: { } rig } figure || !rig.TryBone(Bone, out Matrix3x2 bone))
            return;

        Matrix3x2 place = FigureParts.Upright(bone) * figure.Owner.Flat;
        if (!Turns)
        {
            Owner.Place = place.Translation;
            return;
        }

        if (Owner.Parent is { } parent && Matrix3x2.Invert(parent.Flat, out Matrix3x2 back))
            Follow(place * back);
    }

    private void Follow(in Matrix3x2 place)
    {
        // A person who looks to the left is mirrored, not turned upside down.
        float size = new Vector2(place.M11, place.M12).Length(), side = place.GetDeterminant() < 0 ? -size : size;
        if (size == 0)
            return;

        Owner.LocalPlace = place.Translation;
        Owner.Angle = float.RadiansToDegrees(MathF.Atan2(place.M12 / side, place.M11 / side));
        Owner.LocalScale = _ownScale * new Vector3(side, place.GetDeterminant() / side, 1);
    }
}
