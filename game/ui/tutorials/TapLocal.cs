using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>Taps at a place of its parent's own space, and moves with it.</summary>
public sealed class TapLocal(Vector2 localPosition, bool scaleWhileTap = false) : TutorialPrimitive<TapLocal>
{
    private SceneObject? _parent;

    public TapLocal(SceneObject target, bool scaleWhileTap) : this(target.LocalPlace, scaleWhileTap) { }

    public TapLocal(Vector2 localPosition, SceneObject parent) : this(localPosition) => _parent = parent;

    public TapLocal SetParent(SceneObject parent)
    {
        _parent = parent;
        return OnUpdate(() => finger.PutLocallyAt(default));
    }

    public void ChengeLocalPosition(Vector2 position) => finger.PutLocallyAt(position);

    protected override void DefineAnimation()
    {
        finger.Owner.SetParent(_parent.Alive(), keepPlace: false);
        finger.PutLocallyAt(localPosition);
        finger.SetAnimation(scaleWhileTap ? "Tap_Scaling" : "Tap", "", true);
    }

    protected override void CreateTweens()
    {
        Kill();
        tween = tParams(finger.Owner.After(FingerUtils.TAP_ANIM_LENGTH));
    }
}
