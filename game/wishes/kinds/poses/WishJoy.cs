using System.Collections;

namespace Leaflock.Game;

/// <summary>A person hops for joy right where it is.</summary>
public sealed class WishJoy : WishActivity
{
    private const float JoyTime = 1;

    protected override IEnumerator IeLogic()
    {
        yield return Wait.Seconds(Animations.JoyRandom());
        yield return Wait.Seconds(JoyTime);
        SetCompleteWish();
    }
}
