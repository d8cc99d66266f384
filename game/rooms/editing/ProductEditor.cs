/*
 * Decides when a finger on a piece counts as choosing it, and passes start, stop and permission on
 * to the parts in _editableItems. A choosing tap only raises OnClickAsButtonSelected; a listener
 * such as DecorSelectionController answers with StartEdit. A tap elsewhere ends the edit right
 * here. Where a rest is demanded, BeganOnMe resets the timer, StationaryOnMe advances it and
 * ClickAsButtonOnMe reads the result.
 */
namespace Leaflock.Game;

/// <summary>
/// A tap on a piece of furniture chooses it: it does what it can by itself, and can be turned or put away. A tap beside it
/// ends that.
/// </summary>
public sealed class ProductEditor : BlockerMonoBase, IClickAsButtonOnMe, IClickAsButtonNotOnMe, IStationaryOnMe, IBeganOnMe
{
    private const int ChoosesAfterRest = 2;

    internal List<ProductEditableItemBase> _editableItems = [];
    internal bool _isItemAllowedForEdit = true;
    internal ProductGO? _productGO;
    internal bool _isCanClick;
    internal float _delayTimeCanClick = 0.5f;
    internal float _timerCanClick;

    public event Action<ProductEditor>? OnClickAsButtonSelected;
    public event Action<ProductEditor>? OnClickAsButtonDeselected;
    public event Action<bool>? OnAllowEditChanged;

    public ProductGO? ProductGO => _productGO;
    public bool IsEditNow { get; private set; }

    /// <summary>
    /// Only the value 2 demands a rest; with any other a plain tap chooses.
    /// </summary>
    private static bool MustRest => GameRemoteConfig.GetValue(ConfigKey.AB_targets_click) == ChoosesAfterRest;

    protected override void OnConfigure()
    {
        _productGO ??= Owner.Get<ProductGO>();
        if (_editableItems.Count == 0)
            Owner.GetAllBelow(alsoInactive: true, _editableItems);
    }

    /// <summary>
    /// StartEdit doesn't ask for this flag, only for Blocked. Each part heeds the permission by
    /// itself, as DecorUI does.
    /// </summary>
    public void AllowOrDisallowForEdit(bool allow)
    {
        _isItemAllowedForEdit = allow;
        OnAllowEditChanged?.Invoke(allow);
        foreach (ProductEditableItemBase item in _editableItems)
            item.Alive()?.LogicAllowOrDisallowForEdit(allow);
    }

    public void StartEdit()
    {
        if (Blocked)
            return;

        IsEditNow = true;
        foreach (ProductEditableItemBase item in _editableItems)
            item.Alive()?.LogicStartEdit();
        // Without product data the parts still start, but no selection is shown.
        if (_productGO?.ProductSO is { } productSO)
            ProductSelectionService.Instance?.EnableSelection(productSO.ProductUponSelectionData, _productGO);
    }

    /// <summary>
    /// Unlike StartEdit it doesn't look at Blocked, so an edit can end after a block has set in. It
    /// may also come when no edit is going on.
    /// </summary>
    public void StopEdit()
    {
        IsEditNow = false;
        foreach (ProductEditableItemBase item in _editableItems)
            item.Alive()?.LogicStopEdit();
        if (_productGO is not null)
            ProductSelectionService.Instance?.DisableSelection(_productGO);
    }

    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        // Whoever was chosen before is sent to the carpet.
        bool isWay = Owner.Layer == LocationPerson.GroundLayer && LocPersonsHolder.GetAll().Exists(static person => person.ActiveSelected);
        if (!Blocked && !isWay && (!MustRest || _isCanClick))
            OnClickAsButtonSelected?.Invoke(this);
    }

    public void ClickAsButtonNotOnMe(FingerData fingerData)
    {
        // Else each tap in the house would call people from seats that nobody has chosen.
        if (!IsEditNow || ProductSelectionService.Instance?.IsButtonAt(fingerData.worldPos) == true)
            return;

        // Listeners run while IsEditNow is still true; StopEdit clears it afterwards.
        OnClickAsButtonDeselected?.Invoke(this);
        StopEdit();
    }

    /// <summary>
    /// Each press starts from zero, so two short rests don't add up to a long one.
    /// </summary>
    public void BeganOnMe(FingerData fingerData) => (_timerCanClick, _isCanClick) = (0, false);

    public void StationaryOnMe(FingerData fingerData)
    {
        if (!Blocked && !_isCanClick && MustRest)
            TimerAllowClick();
    }

    /// <summary>
    /// The call that reaches the limit only adds time; the next one sets the flag. With steps of
    /// 0.25 s and a limit of 0.5, two calls fill the timer and the third allows the click.
    /// </summary>
    public void TimerAllowClick()
    {
        if (_timerCanClick < _delayTimeCanClick)
            _timerCanClick += Clock.Delta;
        else
            _isCanClick = true;
    }
}
