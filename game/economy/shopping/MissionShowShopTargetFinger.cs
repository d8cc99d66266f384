/*
 * Plays the finger at a shop cart while a mission runs and the coins cover today's price. Mission
 * start and end set _isWanted, a change of coins leaves it alone, and all three lead to Refresh,
 * which decides between playing and stopping. It acts only when that answer changes, so further
 * coins neither restart the finger nor move the view.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A hand taps the cart over what is to be bought, as soon as there are coins for it.</summary>
public sealed class MissionShowShopTargetFinger : Component
{
    private static readonly Vector2 _below = new(0, -1);

    internal MissionBase _missionBase = null!;
    internal FingerMakeClick _fingerMakeClick = null!;
    internal ShopSceneButtonGO _sceneButtonGO = null!;
    private bool _isWanted;
    private bool _isShown;

    protected override void OnConfigure()
    {
        _missionBase ??= Owner.Get<MissionBase>()!;
        _fingerMakeClick ??= Owner.Get<FingerMakeClick>()!;
        // ProductGOShopTarget takes its cart out from under its parent on the first frame, so a
        // later search below the owner could miss it.
        _sceneButtonGO ??= Owner.GetBelow<ShopSceneButtonGO>(alsoInactive: true)!;
    }

    protected override void OnEnabled()
    {
        _missionBase.OnMissionStart += Show;
        _missionBase.OnMissionEnd += Hide;
        CoinsDataStore.OnValueChanged += Refresh;
    }

    protected override void OnDisabled()
    {
        _missionBase.OnMissionStart -= Show;
        _missionBase.OnMissionEnd -= Hide;
        CoinsDataStore.OnValueChanged -= Refresh;
    }

    private void Show(MissionBase mission) => Want(true);

    private void Hide(MissionBase mission) => Want(false);

    private void Want(bool isWanted)
    {
        _isWanted = isWanted;
        Refresh();
    }

    private void Refresh()
    {
        // Exactly enough counts: a price of 50 shows the hand at 50 coins, not at 49.
        bool isShown = _isWanted && _sceneButtonGO._productSO.PriceToday <= CoinsDataStore.LoadCoins();
        if (isShown == _isShown)
            return;

        _isShown = isShown;
        if (!isShown)
        {
            _fingerMakeClick.Stop();
            return;
        }

        _fingerMakeClick.Play(_sceneButtonGO.Owner, _below);
        BringIntoPicture(_sceneButtonGO.Owner.Place);
    }

    /// <summary>A narrow window opens beside it. Under the player's finger the view stays where it is.</summary>
    private void BringIntoPicture(Vector2 cart)
    {
        // The test is made one unit below the cart, the offset also given to the finger, but the
        // view moves towards the cart itself.
        if (Stage.Current.Input.Touches.Count == 0 && CameraObserve.Instance.Alive() is { Blocked: false } view && !InterfacePlaces.IsInReach(view.Camera.ToScreen(cart + _below)))
            view.LookAt(view.GetClampCameraPosition(cart), Owner);
    }
}
