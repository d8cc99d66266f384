using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// A piece that is carried or glides somewhere is drawn in front of everything and stands in nobody's way. Where it comes to
/// rest it gets its place among the others, people walk round it, and whoever stood there hops aside.
/// </summary>
public sealed class ProductOnItsWay : Component
{
    internal ProductGO _productGO = null!;
    private readonly List<FloorBlock> _blocks = [];
    private IsoSpriteSorting? _sorting;
    private SortingGroup? _group;
    private string _layer = "";
    private Vector2 _place;
    private bool _isOnItsWay;

    /// <summary>In the hand of somebody who may stand still with it.</summary>
    public bool IsHeld { get; set; }

    private bool IsCarried => _productGO.MouseDrag is { IsDraggingNow: true };

    protected override void OnConfigure() => _productGO ??= Owner.Get<ProductGO>()!;

    protected override void OnInitialized()
    {
        _sorting = Owner.Get<IsoSpriteSorting>();
        _group = Owner.Get<SortingGroup>();
        _layer = _group?.SortingLayer ?? "";
        Owner.GetAllBelow(alsoInactive: true, into: _blocks);
    }

    protected override void OnEnabled()
    {
        if (_productGO.MouseDrag is { } drag)
            drag.OnDragStart += HandleStart;
    }

    protected override void OnFirstFrame() => _place = Owner.Place;

    protected override void OnLateFrame()
    {
        // Looked up, not told: missions and ghosts move furniture too.
        bool isOnItsWay = IsHeld || IsCarried || Owner.Place != _place;
        _place = Owner.Place;
        if (isOnItsWay != _isOnItsWay)
            Switch(isOnItsWay);
    }

    protected override void OnDisabled()
    {
        if (_productGO.MouseDrag is { } drag)
            drag.OnDragStart -= HandleStart;
    }

    /// <summary>It was turned round in its place: it covers another one, and others than before.</summary>
    internal void SettleAnew()
    {
        if (!_isOnItsWay)
            Switch(true);
    }

    private void HandleStart(MouseDrag drag)
    {
        _productGO.LetPeopleGo();
        if (!_isOnItsWay)
            Switch(true);
    }

    private void Switch(bool isOnItsWay)
    {
        _isOnItsWay = isOnItsWay;
        foreach (FloorBlock block in _blocks)
            block.Enabled = !isOnItsWay;
        if (_group is not null)
            _group.SortingLayer = isOnItsWay ? SortingLayers.Default : _layer;
        SortAnew(isMovable: isOnItsWay);
        if (!isOnItsWay && _blocks.Count > 0)
            RoomToWalk.Instance.Alive()?.MakeWay(_blocks);
    }

    /// <summary>What stands still keeps the place in which it was found.</summary>
    private void SortAnew(bool isMovable)
    {
        if (_sorting is not { registered: true })
            return;

        _sorting.Unregister();
        _sorting.isMovable = isMovable;
        _sorting.Setup();
    }
}
