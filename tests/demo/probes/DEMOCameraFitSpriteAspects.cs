using System.Collections;
using Leaflock.Game;
using Leaflock.Host;
using static Leaflock.Game.Base.CameraController;

namespace Leaflock.Demo;

/// <summary>The camera goes to a station, and then shows the width of its picture, whatever shape the window has.</summary>
public sealed class DEMOCameraFitSpriteAspects : Component
{
    private const float Pause = 1, FitTime = 0.75f;

    internal CamParam _camParam = null!;
    private Routine? _showing;

    protected override void OnFirstFrame() => DoStart();

    public void DoStart()
    {
        Stop(_showing);
        _showing = Run(IeShow());
    }

    private IEnumerator IeShow()
    {
        yield return Wait.Seconds(Pause);

        Instance!.MoveTo(_camParam.Owner, Pause);
        yield return Wait.Seconds(Pause);

        Instance!.FitToSprite(_camParam.FitToSprite!, FitType.Horizontal, FitTime);
    }
}
