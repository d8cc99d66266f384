namespace Leaflock.Game.CustomProducts;

/// <summary>The toy plane takes off and flutters about.</summary>
public sealed class ProductAirplane : ProductAnimated
{
    public const string IDLE = "AirplaneToyIdle";

    internal SceneObject _speedLine = null!;

    /// <param name="shadow">Whether it flies over a floor on which its shadow falls.</param>
    public void Play(bool shadow)
    {
        _speedLine.Active = true;
        Set(START, true);
        Set(SHADOW, shadow);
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
