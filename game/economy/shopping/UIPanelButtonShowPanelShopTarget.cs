using System.Collections;

namespace Leaflock.Game;

/// <summary>Holds the button of the shopping list, to which icons of bought furniture fly.</summary>
public sealed class UIPanelButtonShowPanelShopTarget : UIPanelBase
{
    internal UIButtonShowPanelShopTarget _button = null!;
    internal SceneObject _spawnPoint = null!;

    public static UIPanelButtonShowPanelShopTarget? Instance { get; private set; }

    public SceneObject buttonTransform => _button.Owner;

    /// <summary>What flies to the button belongs here meanwhile.</summary>
    public SceneObject parentTransform => _spawnPoint;

    protected override void OnFirstFrame() => Instance = this;

    public void PlayPulseAnimation() => Run(IePlayPulse());

    public IEnumerator IePlayPulse() => _button.Owner.IePulse();
}
