/*
 * Keeps tables of saved parameters by window shape and applies them to one element. AddRatioStats
 * records the element's present arrangement for the main camera's aspect; AutoScaleToCurrentRatio
 * applies the closest table or, with _useExtrapolate on and a second table at hand, a mix of the
 * two closest. The search for the second leaves out _currentAspectRatioStat, so the first must be
 * found and stored before it.
 */
namespace Leaflock.Game.CameraScaler;

/// <summary>Lays an interface element as its author did for the window's shape, or between two such ways.</summary>
public sealed class UIAutoScaler : Component, ICanAutoScale
{
    private const float SameShape = 0.01f;

    internal Area? _rectTransform;
    internal SavedUIParameter[] _ParametersToSave = [];
    internal AspectRatioUIStats? _currentAspectRatioStat;
    internal List<AspectRatioUIStats> _AspectRatioStats = [];
    internal bool _isPlayOnStart;

    /// <summary>Between two shapes of window it lies between the two ways.</summary>
    internal bool _useExtrapolate;

    internal AspectRatioUIStats? _nearestAspectRatioStat;

    protected override void OnFirstFrame()
    {
        if (_isPlayOnStart)
            AutoScaleToCurrentRatio();
    }

    public void AutoScaleToCurrentRatio()
    {
        if (Camera.Main is not { } camera)
            return;

        float c = camera.Aspect;
        _currentAspectRatioStat = GetAspectRatioUIStats(c);
        if (_currentAspectRatioStat is null)
            return;

        // With tables for 1.33 and 1.78 and an aspect of 1.5 the distances are 0.17 and 0.28, so
        // 1.33 comes first and 1.78 second. A lone table has no second and is applied as it is.
        if (_useExtrapolate && (_nearestAspectRatioStat = GetNearestAspectRatioUIStats(c)) is { } second)
            InitUIStats(_currentAspectRatioStat, second, c);
        else
            InitUIStats(_currentAspectRatioStat);
    }

    public void AddRatioStats()
    {
        if (Camera.Main is not { } camera)
            return;

        // A table less than 0.01 away is used again: at 1.778 the one for 1.78 is refilled, at 1.6
        // a new one is added.
        AspectRatioUIStats? stats = _AspectRatioStats.Find(x => Math.Abs(x.aspectRatio - camera.Aspect) < SameShape);
        if (stats is null)
            _AspectRatioStats.Add(stats = new AspectRatioUIStats { aspectRatio = camera.Aspect });
        stats.SetStats(_rectTransform, _ParametersToSave);
    }

    public AspectRatioUIStats? GetAspectRatioUIStats(float c) => _AspectRatioStats.MinBy(x => Math.Abs(x.aspectRatio - c));

    /// <summary>The nearest but for the one found last.</summary>
    public AspectRatioUIStats? GetNearestAspectRatioUIStats(float c) =>
        _AspectRatioStats.Where(x => x != _currentAspectRatioStat).MinBy(x => Math.Abs(x.aspectRatio - c));

    public void InitUIStats(AspectRatioUIStats a)
    {
        if (!_rectTransform.IsAlive())
            return;

        foreach (UIParameterValue value in a.parametersToSave)
            value.SetParameterIn(_rectTransform);
    }

    public void InitUIStats(AspectRatioUIStats a, AspectRatioUIStats b, float c)
    {
        if (!_rectTransform.IsAlive() || a.parametersToSave.Length == 0 || b.parametersToSave.Length == 0)
            return;

        a.Init();
        b.Init();
        // Pairs go by place in the arrays, up to the end of the shorter one; unlike parameters are
        // passed over, so both tables need the same order.
        foreach ((UIParameterValue first, UIParameterValue second) in a.parametersToSave.Zip(b.parametersToSave))
            if (first.parameter == second.parameter)
                first.SetParameterIn(_rectTransform, ScalerExtrapolator.ExtrapolateFloat(first, second, c));
    }
}
