namespace Leaflock.Game.CameraScaler;

/// <summary>What an author has arranged by hand for several shapes of window.</summary>
public interface ICanAutoScale
{
    /// <summary>Takes the arrangement for the window of now.</summary>
    void AutoScaleToCurrentRatio();

    /// <summary>Keeps how it stands now as the arrangement for this shape of window.</summary>
    void AddRatioStats();
}
