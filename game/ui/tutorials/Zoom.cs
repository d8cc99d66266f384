using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public enum ZoomType { In, Out }

/// <summary>Two fingers that part or meet.</summary>
public sealed class Zoom(Vector2 position, ZoomType zoom) : GestureAtPlace<Zoom>(position)
{
    public Zoom(SceneObject target, ZoomType zoom) : this(target.PlaceInPicture(), zoom) { }

    protected override string Animation => "Zoom_" + zoom;

    protected override float Length => FingerUtils.ZOOM_ANIM_LENGTH;

    protected override bool BecomesChild => true;
}
