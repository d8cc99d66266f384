using System.Numerics;

namespace Leaflock.Game;

/// <summary>Opens the inventory and closes it; its arrow shows where the panel will go.</summary>
public sealed class UIProductCollectionButtonShowHide : UIButtonBase
{
    private const float TurnTime = 0.35f;
    private const float PunchTime = 0.4f;

    /// <summary>Comes and goes with the inventory.</summary>
    internal UIPanelBase? Panel;
    internal UIPanelBase _uIProductCollectionPanel = null!;

    /// <summary>What turns; the whole button when there is none.</summary>
    internal SceneObject? _arrow;
    internal Vector3 _hideRot = new(0, 0, 180);
    internal Vector3 _showRot;
    internal Vector3 _punchStrength = new(0.35f);
    private Tween? _punch;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _uIProductCollectionPanel ??= Owner.GetAbove<UIProductCollectionPanel>()!;
    }

    protected override void OnEnabled()
    {
        _uIProductCollectionPanel.OnStartShowPanel += HandleShow;
        _uIProductCollectionPanel.OnStartHidePanel += HandleHide;
        _uIProductCollectionPanel.OnPanelHiddenFully += HandleHidden;
    }

    /// <summary>The panel may have come before anybody listened.</summary>
    protected override void OnFirstFrame()
    {
        if (_uIProductCollectionPanel.IsShown)
            HandleShow();
    }

    protected override void OnDisabled()
    {
        _uIProductCollectionPanel.OnStartShowPanel -= HandleShow;
        _uIProductCollectionPanel.OnStartHidePanel -= HandleHide;
        _uIProductCollectionPanel.OnPanelHiddenFully -= HandleHidden;
    }

    public override void ButtonPressed()
    {
        // Killed in mid-swing it would stay large or small.
        _punch.KillIfValid();
        Owner.LocalScale = Vector3.One;
        _punch = Owner.PunchScale(_punchStrength, PunchTime).Eased(Ease.QuadInOut);
        if (_uIProductCollectionPanel.IsShown)
            _uIProductCollectionPanel.Hide();
        else
            _uIProductCollectionPanel.Show();
    }

    private void HandleShow()
    {
        Panel?.Show();
        (_arrow ?? Owner).TurnTo(_hideRot, TurnTime);
    }

    private void HandleHide() => Panel?.Hide();

    private void HandleHidden()
    {
        // Opened again meanwhile, it already points the other way.
        if (!_uIProductCollectionPanel.IsShown)
            (_arrow ?? Owner).TurnTo(_showRot, TurnTime);
    }
}
