namespace Leaflock.Game;

/// <summary>Appears softly, so that what is shown for a moment only doesn't flash. Once all is loaded it appears no further.</summary>
public sealed class FadesIn : Component
{
    internal float _duration = 0.4f;
    private ElementGroup _group = null!;

    protected override void OnInitialized() => _group = Owner.Get<ElementGroup>()!;

    protected override void OnEnabled()
    {
        _group.Alpha = 0;
        _group.FadeTo(1, _duration).Eased(Ease.QuadIn).RealTime();
        SceneLoaderBase.OnLoadProgressChange += HandleProgress;
    }

    protected override void OnDisabled()
    {
        SceneLoaderBase.OnLoadProgressChange -= HandleProgress;
        Owner.KillTweens();
    }

    private void HandleProgress(float progress)
    {
        if (progress >= 1)
            Owner.KillTweens();
    }
}
