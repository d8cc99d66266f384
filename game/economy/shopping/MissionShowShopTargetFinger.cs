using System.Numerics;

namespace Leaflock.Game;

/// <summary>A hand taps the cart over what is to be bought.</summary>
public sealed class MissionShowShopTargetFinger : Component
{
    private static readonly Vector2 _below = new(0, -1);

    internal MissionBase _missionBase = null!;
    internal FingerMakeClick _fingerMakeClick = null!;
    internal ShopSceneButtonGO _sceneButtonGO = null!;

    protected override void OnConfigure()
    {
        _missionBase ??= Owner.Get<MissionBase>()!;
        _fingerMakeClick ??= Owner.Get<FingerMakeClick>()!;
        _sceneButtonGO ??= Owner.GetBelow<ShopSceneButtonGO>(alsoInactive: true)!;
    }

    protected override void OnEnabled()
    {
        _missionBase.OnMissionStart += Show;
        _missionBase.OnMissionEnd += Hide;
    }

    protected override void OnDisabled()
    {
        _missionBase.OnMissionStart -= Show;
        _missionBase.OnMissionEnd -= Hide;
    }

    private void Show(MissionBase mission) => _fingerMakeClick.Play(_sceneButtonGO.Owner, _below);

    private void Hide(MissionBase mission) => _fingerMakeClick.Stop();
}
