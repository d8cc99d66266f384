namespace Leaflock.Game;

/// <summary>A picture that fills up while a package arrives, and its percentage.</summary>
public class BundleLoadingProgress : BundleBehaviour
{
    [BundleIndex] internal int bundle;
    internal Image? progress;
    internal Label? percent;
    private ManagedBundle managedBundle = null!;
    private protected float lastValue;

    protected override void Init() => managedBundle = BundlesManager.GetBundle(bundle);

    protected override void OnFrame()
    {
        float value = managedBundle.progress;
        if (value == lastValue)
            return;

        lastValue = value;
        if (progress is not null)
            progress.FillAmount = value;
        if (percent is not null)
            percent.Text = value == 1 ? " " : $"{(int)(value * 100)}%";
        if (value == 1)
            NextFrameCall.Add(End);
    }

    /// <summary>The package has arrived, or won't.</summary>
    protected virtual void OnDone() { }

    private void End()
    {
        // Another load may have begun in between.
        if (!IsDestroyed && managedBundle.progress == 1)
            OnDone();
    }
}
