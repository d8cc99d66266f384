namespace Leaflock.Game.CustomProducts;

/// <summary>The globe spins so fast that one sees the wind.</summary>
public sealed class ProductGlobe : ProductAnimated
{
    public const string IDLE = "GlobeIdle";

    internal SceneObject _speedLine = null!;

    public void Play()
    {
        _speedLine.Active = true;
        Set(START, true);
    }

    public void Stop()
    {
        _speedLine.Active = false;
        Set(START, false);
    }

    public void ResetToIdle()
    {
        Rest(IDLE, START);
        _speedLine.Active = false;
    }
}
