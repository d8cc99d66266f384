using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public enum ZoomType { In, Out }

/// <summary>Two fingers that part or meet.</summary>
public sealed class Zoom(Aim aim, ZoomType zoom) : GestureAtPlace<Zoom>(aim)
{
    protected override string Animation => "Zoom_" + zoom;

    protected override float Length => FingerUtils.ZOOM_ANIM_LENGTH;

    protected override bool BecomesChild => true;
}
