using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// The first furniture: a ghost shows where it belongs, several colours wait in the panel. The player tries one after the
/// other, and keeps the one under which the OK button is pressed.
/// </summary>
public sealed partial class MissionInstallProductFirstTime : InstallMission
{
    private const int Reward = 3;

    internal ProductSO? _productSO;
    internal List<ProductSO> _productVariations = [];
    internal FingerDragNDrop _fingerDragNDrop = null!;
    internal UIMissionsPanelItemBase? _uIMissionsPanelItemBase;
    private bool _forceExecute;

    /// <summary>The first of its colours, and the chosen one in the end.</summary>
    public ProductSO? ProductSO => _productSO;

    /// <summary>In any of its colours, rather one that was put up.</summary>
    internal ProductParamSE? Owned => _productVariations.Prepend(_productSO).OfType<ProductSO>()
        .Select(static product => ProductCollection.TryGetParam(product, out ProductParamSE? record) ? record : null)
        .OfType<ProductParamSE>().MaxBy(static record => record.placedCount);

    private static UIMissionsPanel? Tasks => UIMissionsPanel.Instance.Alive();

    protected override void OnValidate()
    {
        base.OnValidate();
        _productSO ??= _helperGO.ProductGO.ProductSO;
        _fingerDragNDrop ??= Owner.Get<FingerDragNDrop>()!;
    }

    private protected override string NameFor(string? product) => $"Mis_InstFirstTime[{product}]";

    protected override void OnDestroyed() => StopListening();

    protected override bool CanBeStartedLogic(out string reason)
    {
        (bool can, reason) = this switch
        {
            { Busy: true } => (false, "Busy"),
            { _forceExecute: true } => (false, "FORCE Execute!"),
            { MissionSO: null } => (false, "MissionSO не задан"),
            _ when !MissionSO.IsPassedOnce() => (true, "Еще не проходили"),
            { Owned: { } record } => (record.placedCount == 0, "Уже есть, установлен раз: " + record.placedCount),
            _ => (true, "Продукта еще нет"),
        };
        return can;
    }

    protected override void StartMissionLogic()
    {
        _uIMissionsPanelItemBase = Tasks?.Add(MissionSO!);
        if (_uIMissionsPanelItemBase is not null)
            _uIMissionsPanelItemBase.OnGetBooster += ForceExecute;
        Tasks?.Show();
        if (Ok is { } ok)
            ok.OnClick += MoveButtonOnRope_OnClick;
        _helperGO.OnCompleted += _helperGO_OnCompleted;
        Trash.OnDelete += HandleBinned;
        _ieProcess = Run(IeOffer());
    }

    public override void AbortMission()
    {
        Busy = false;
        _helperGO.DisableHelper();
        EndMissionLogic();
    }

    /// <summary>With what was tried, if anything.</summary>
    public override void ForceExecute()
    {
        if (_forceExecute || !_isChoosing || _createdProductUIGOs is not [{ } first, ..])
            return;

        _forceExecute = true;
        Stop(_ieProcess);
        _fingerDragNDrop.Stop();
        if (_isPlaced)
            Accept();
        else if (!_productGOLast.IsAlive())
            PutUp(first);
        else if (_productGOLast.MouseDrag is { IsDraggingNow: true } drag)
            drag.SetEnableDisableDrag(false); // let go, it flies there
    }

    protected override void EndMissionLogic()
    {
        Stop(_ieProcess);
        StopListening();
        Ok?.HideButton();
        _fingerDragNDrop.Stop();
        Tasks?.Remove(_uIMissionsPanelItemBase);
        Clear();
    }

    /// <summary>The card takes its bow, and the next mission may come.</summary>
    private IEnumerator IE_EndLogic()
    {
        if (_uIMissionsPanelItemBase.Alive() is UIMissionsPanelItem card)
            yield return card.IE_CompletedAnimation(static () => Tasks?.Hide());
        yield return Wait.Seconds(0.25f);
        EndMission();
    }

    private void StopListening()
    {
        _isChoosing = false;
        _helperGO.OnCompleted -= _helperGO_OnCompleted;
        Trash.OnDelete -= HandleBinned;
        if (MoveButtonOnRope.Instance is { } ok)
            ok.OnClick -= MoveButtonOnRope_OnClick;
        if (_uIMissionsPanelItemBase is not null)
            _uIMissionsPanelItemBase.OnGetBooster -= ForceExecute;
    }
}
