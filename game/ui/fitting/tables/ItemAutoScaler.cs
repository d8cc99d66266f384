namespace Leaflock.Game.CameraScaler;

/// <summary>Puts an object where its author placed it for the window's shape, or between two such places.</summary>
public sealed class ItemAutoScaler : Component, ICanAutoScale
{
    private const float SameShape = 0.01f;

    /// <summary>A table that others ask; the object stays where it is.</summary>
    internal bool isMoviePoint;

    internal string pointName = "";
    internal bool isPlayOnStart;
    internal bool useLocalStats = true;
    internal List<AspectRatioItemsStats> itemStats = [];

    /// <summary>Between two shapes of window it stands between the two places.</summary>
    internal bool _useExtrapolate;

    internal AspectRatioItemsStats? currentItemStats;

    protected override void OnFirstFrame()
    {
        if (isPlayOnStart && !isMoviePoint)
            AutoScaleToCurrentRatio();
    }

    public void AutoScaleToCurrentRatio()
    {
        if (GetMovieAspectRatioStats() is not { } stats)
            return;

        currentItemStats = stats;
        if (stats.aspect == 0)
            return;

        if (useLocalStats)
        {
            Owner.LocalPosition = stats.localpoint;
            Owner.SetLocalRotation(stats.localrotation);
        }
        else
        {
            Owner.Position = stats.point;
            Owner.SetRotation(stats.rotation);
        }

        Owner.LocalScale = stats.localscale;
    }

    public void AddRatioStats()
    {
        if (Camera.Main is not { } camera)
            return;

        AspectRatioItemsStats now = new(camera, Owner);
        int known = itemStats.FindIndex(stats => Math.Abs(stats.aspect - now.aspect) < SameShape);
        if (known < 0)
            itemStats.Add(now);
        else
            itemStats[known] = now;
    }

    /// <summary>None without a camera or a table.</summary>
    public AspectRatioItemsStats? GetMovieAspectRatioStats()
    {
        if (Camera.Main is not { } camera)
            return null;

        float c = camera.Aspect;
        AspectRatioItemsStats? nearest = itemStats.MinBy(stats => Math.Abs(stats.aspect - c));
        AspectRatioItemsStats? second = _useExtrapolate
            ? itemStats.Where(stats => stats != nearest).MinBy(stats => Math.Abs(stats.aspect - c))
            : null;
        return nearest is null || second is null ? nearest : ScalerExtrapolator.ExtrapolateAspectRatioItemsStats(nearest, second, c);
    }
}
