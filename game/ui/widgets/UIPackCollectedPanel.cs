using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Celebrates a set of furniture that is complete.</summary>
public class UIPackCollectedPanel : UIPanelBase
{
    private const float DurationForStarAnimation = 0.35f;

    internal Image _packImage = null!;
    internal List<SceneObject> _stars = [];
    private readonly Wait _delayForStars = Wait.Seconds(DurationForStarAnimation);
    private static UIPackCollectedPanel? _instance;
    private Routine? _celebration;

    public static UIPackCollectedPanel? Instance => _instance.Alive();

    public void ShowCollectedPack(Picture packImageSprite)
    {
        SetCollectedPackSprite(packImageSprite);
        Show();

        // The end of the last one would send this one away too.
        Stop(_celebration);
        HideStars();
        _celebration = Run(IeStars());
    }

    public void SetCollectedPackSprite(Picture packImageSprite) => _packImage.Picture = packImageSprite;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        HideStars();
        if (Instance is { } other && other != this)
            Owner.Destroy();
        else
            _instance = this;
    }

    protected override void PanelHidden()
    {
        // By now the next set may be celebrated.
        if (!IsShown)
            HideStars();
    }

    private void HideStars()
    {
        foreach (SceneObject star in _stars)
            star.LocalScale = Vector3.Zero;
    }

    private IEnumerator IeStars()
    {
        foreach (SceneObject star in _stars)
        {
            star.ScaleTo(1, DurationForStarAnimation).Eased(Ease.QuadInOut);
            yield return _delayForStars;
        }

        yield return Wait.Seconds(2);
        Hide();
    }
}
