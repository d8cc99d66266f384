using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>The hand taps where the thing is now.</summary>
public class FingerMakeClick : FingerClickHint
{
    private protected override TutorialPrimitiveBase MakeTap(SceneObject target, Vector2 delta) => new Tap(target.PlaceInPicture() + delta);
}
