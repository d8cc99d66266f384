/*
 * Runs the map as a chain of routines over _mainPoints. ShowResult covers the view, switches the
 * map on behind the cover, ticks the stop before _currentProgressIndex, draws the road to the stop
 * at that index and makes it glow; ShowMap and ShowProgress run these halves singly. OnFirstFrame
 * must have prepared the path and the stops before the progress is shown. Begin locks the stops
 * against taps, and LetGoOn opens the next one again.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.MinigamesMap;

/// <summary>
/// The map at the end of an adventure's step: the finished stop is ticked, the road is drawn on to the next one, and that one
/// begins to glow.
/// </summary>
public sealed partial class ProgressMap : Component
{
    private const float Covering = 0.25f, Leaving = 1, Beat = 0.15f, Growth = 1.35f;

    /// <summary>The stop that comes next; at least 1.</summary>
    internal int _currentProgressIndex;
    internal bool _turnOffAds = true;
    internal BannerPosition _adPosition = BannerPosition.BottomCenter;
    internal PulsatingHelper _pulsatingHelper = null!;
    internal ImageFader _imageFader = null!;
    internal SceneObject _map = null!;
    internal SoundClip _trackingLoop = null!, _reachPoint = null!;

    /// <summary>Heard as the map appears.</summary>
    internal SoundClip? _unroll;
    internal MainPoint[] _mainPoints = [];
    /// <summary>
    /// Kept so that OnDisabled can end the loop when the scene is left while the road still grows.
    /// </summary>
    private PlayingSound? _tracking;

    public bool IsShown { get; private set; }

    protected override void OnEnabled()
    {
        foreach (MainPoint point in _mainPoints)
            point.OnClick += HandleClick;
    }

    protected override void OnFirstFrame()
    {
        Log.Write("Map Start", this);
        _map.Active = false;
        _pulsatingHelper.AddObjects(_mainPoints.Select(static point => point.Owner));
        // Must come first: InitCurrentProgress looks up the stops in the path that this fills.
        SmoothPath();
        InitCurrentProgress();
    }

    protected override void OnDisabled()
    {
        _tracking?.Stop();
        foreach (MainPoint point in _mainPoints)
            point.OnClick -= HandleClick;
    }

    /// <summary>All of it; whoever calls can wait for its end.</summary>
    public Routine? ShowResult()
    {
        Begin();
        return Run(IeShowResult());
    }

    /// <summary>Presents the stops of a map that is seen already.</summary>
    public Routine? IntroMap()
    {
        Begin();
        return Run(IeIntro());
    }

    public Routine? ShowMap()
    {
        Begin();
        return Run(IeShowMap());
    }

    public Routine? ShowProgress() => Run(IeShowProgress());

    /// <summary>
    /// Hiding leaves IsShown as it is.
    /// </summary>
    public Routine? HideMap() => Run(IeHideMap());

    /// <summary>A tap on the next stop leads there, when the scene doesn't go on by itself.</summary>
    public void LetGoOn()
    {
        // Has to follow ShowResult, IntroMap or ShowMap, because Begin takes the permission back
        // from all stops. The index must lie within _mainPoints.
        MainPoint next = _mainPoints[_currentProgressIndex];
        next.IsInteractible = true;
        next.Owner.Add(new PressHint());
    }

    public void InitBanner()
    {
        if (_turnOffAds)
            AdsManager.HideSmallBanner();
        else
            AdsManager.ShowSmallBanner(_adPosition);
    }

    private void Begin()
    {
        IsShown = true;
        LetTap(false);
    }

    private void LetTap(bool may)
    {
        foreach (MainPoint point in _mainPoints)
            point.IsInteractible = may;
    }

    private void HandleClick(MainPoint point)
    {
        point.SwitchToNextScene();
        // Further presses are refused while the scene changes.
        LetTap(false);
    }

    private IEnumerator IeShowResult()
    {
        yield return Run(IeShowMap());
        yield return Run(IeShowProgress());
        yield return Wait.Seconds(1);
        _pulsatingHelper.StartHelp();
    }

    private IEnumerator IeIntro()
    {
        foreach (MainPoint point in _mainPoints)
        {
            AudioController.PlaySound(_reachPoint);
            // Waited for, so the stops pulse one after another.
            yield return Pulse(point, 2);
        }

        _pulsatingHelper.StartHelp();
    }

    private IEnumerator IeShowMap()
    {
        AudioController.Release(StreamGroup.FX);
        InitBanner();
        // The map is switched on only when the cover is up, or its sudden appearance would be
        // seen.
        yield return _imageFader.FadeIn(Covering);

        Log.Write("Show Map", this);
        _map.Active = true;
        AudioController.PlayOnce(_unroll);
        yield return _imageFader.FadeOut(Covering);
    }

    private IEnumerator IeHideMap()
    {
        // The same cover hides the moment at which the map goes.
        yield return _imageFader.FadeIn(Leaving);
        _map.Active = false;
        yield return _imageFader.FadeOut(Leaving);
    }

    private IEnumerator IeShowProgress()
    {
        yield return Wait.Seconds(0.25f);
        // Not waited for: the tick takes 1 second, but the road sets off after 0.25.
        _mainPoints[_currentProgressIndex - 1].ShowTick(1);
        yield return Wait.Seconds(0.25f);

        _tracking = AudioController.PlaySound(_trackingLoop, StreamGroup.FX, 1, loop: true);
        yield return Run(IeDrawPath());
        _tracking.Stop();

        AudioController.PlaySound(_reachPoint);
        MainPoint next = _mainPoints[_currentProgressIndex];
        // Not waited for either, so the glow grows while the stop itself pulses.
        next.ShowGlow(1);
        yield return Pulse(next, 4);
    }

    /// <summary>
    /// The peak is measured from the scale at the call: 2 goes to 2.7. A pulse begun during another
    /// would start from the enlarged scale.
    /// </summary>
    private static Tween Pulse(MainPoint point, int loops) =>
        point.Owner.ScaleTo(point.Owner.LocalScale.X * Growth, Beat).Eased(Ease.SineInOut).Loops(loops, LoopKind.BackAndForth);
}
