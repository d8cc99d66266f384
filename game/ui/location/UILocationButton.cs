/*
 * A press goes one of two ways, and Click lets HandleClickIfShopButton decide. A shop button opens
 * its panel and the click ends there. Any other button tells its listeners, switches itself off so
 * that a second tap can't load twice, and loads the scene whose number is Scene.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Leads to another place, or to the choice of shops.</summary>
public class UILocationButton : Component
{
    private const int WithFurnitureTargets = 2;
    private static readonly Vector3 _punchStrength = new(0.2f);

    internal Button _button = null!;
    internal bool _shopButton;
    internal UIPanelBase? _shopPanel;
    internal ChangeLocationPanel? _changeLocationPanel;

    public event Action<UILocationButton>? OnClickToSwitchScene;
    public event Action? OnClickShopButton;

    public Scenes Scene { get; set; }

    public bool ShopButton => _shopButton;

    public Area MyRectTransform => Owner.Get<Area>()!;

    public void MakeClickable(bool clickable) => _button.Interactable = clickable;

    public bool HandleClickIfShopButton()
    {
        if (!_shopButton)
            return false;

        // Only the value 2 counts. Then listeners are told before the panel shows; with any other
        // value they hear nothing, and the place panel closes after the shop panel was asked to
        // show.
        bool hasTargets = GameRemoteConfig.GetValue(ConfigKey.AB_furniture_target) == WithFurnitureTargets;
        if (hasTargets)
            OnClickShopButton?.Invoke();
        _shopPanel.Alive()?.Show();
        if (!hasTargets)
            _changeLocationPanel.Alive()?.ClosePanelAndBlockSwitchButton();
        return true;
    }

    protected override void OnConfigure() => _button ??= Owner.Get<Button>()!;

    protected override void OnEnabled() => _button.Add(Click);

    protected override void OnDisabled() => _button.Remove(Click);

    private void Click()
    {
        if (HandleClickIfShopButton())
            return;

        OnClickToSwitchScene?.Invoke(this);
        Owner.PunchScale(_punchStrength, 0.25f, 10, 1).Eased(Ease.QuadInOut);
        MakeClickable(false);
        AdditiveLoader.Instance!.LoadScene((int)Scene);
    }
}
