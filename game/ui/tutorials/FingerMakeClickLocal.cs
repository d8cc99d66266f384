using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>The hand hangs on the thing and moves with it.</summary>
public class FingerMakeClickLocal : FingerClickHint
{
    public void Kill()
    {
        _finger?.Hide();
        _finger?.Stop();
        Destroy();
    }

    private protected override TutorialPrimitiveBase MakeTap(SceneObject target, Vector2 delta) => new TapLocal(delta, target);
}
