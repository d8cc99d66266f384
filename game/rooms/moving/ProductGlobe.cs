/*
 * Play and Stop switch the animator's START flag and the speed line together, so that the two stay
 * in step.
 */
namespace Leaflock.Game.CustomProducts;

/// <summary>The globe spins so fast that one sees the wind.</summary>
public sealed class ProductGlobe : ProductInMotion
{
    public const string IDLE = "GlobeIdle";

    internal SceneObject _speedLine = null!;

    public override void Play()
    {
        _speedLine.Active = true;
        Set(START, true);
    }

    public override void Stop()
    {
        _speedLine.Active = false;
        Set(START, false);
    }

    public override void ResetToIdle()
    {
        // Lowers START too, or the animator could leave idle again.
        Rest(IDLE, START);
        _speedLine.Active = false;
    }
}
