namespace Leaflock.Game;

/// <summary>The camera that the player pushes over the house.</summary>
public class CameraObserve : BlockerMonoBase
{
    public static CameraObserve? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    public void EnableDisable(bool enable) => Enabled = enable;
}
