using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>The hand taps on the thing and follows it.</summary>
public class FingerMakeClick : FingerClickHint
{
    private protected override TutorialPrimitiveBase MakeTap(SceneObject target, Vector2 delta) => new Tap(new Aim(target, delta));
}
