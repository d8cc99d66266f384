using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person hops for joy right where it is. Put down beside a mat for it, it steps onto the mat first.</summary>
public sealed class WishJoy : WishActivity
{
    private const float JoyTime = 1;

    /// <summary>As far as a circle catches whoever is let go near it. Nobody comes here from another room.</summary>
    private const float Beside = 3;

    private const float StepTime = 0.35f;

    internal SceneObject? _mat;

    protected override IEnumerator IeLogic()
    {
        if (_mat is not null && Vector2.Distance(Person.Owner.Place, _mat.Place) < Beside)
            yield return Person.IeStepTo(_mat.Place, StepTime);

        yield return Wait.Seconds(Animations.JoyRandom());
        yield return Wait.Seconds(JoyTime);
        SetCompleteWish();
    }
}
