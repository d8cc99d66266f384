/*
 * Offers several products as icons in a panel and sends the chosen one to the ghost. IEProcess
 * fills the panel and shows the cells; a created piece comes back through ProductUIGO_OnCreated,
 * and Fetch locks the choice and starts the flight. When the ghost reports that the piece stands,
 * HandleStanding records it and ends the mission. ForceExecute takes the same path from Fetch on
 * with the first product, unless a choice was already made.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The player taps one of several pieces of furniture, and it flies to its place.</summary>
public sealed class InstallOneProduct : InstallMission
{
    private const float FlightTime = 0.2f;

    internal List<ProductSO> _productSOs = [];

    private readonly List<ProductUIGO> _icons = [];
    private bool _isChosen;

    private static UISelectVariationsPanel? Panel => UISelectVariationsPanel.Instance.Alive();

    /// <summary>
    /// Named after the first product on offer, not the ghost's; with an empty list the name stays
    /// as it is.
    /// </summary>
    private protected override string NameFor(string? product) => _productSOs is [{ } first, ..] ? $"Install_[{first.Name}]" : Owner.Name;

    protected override void OnDestroyed() => _helperGO.OnCompleted -= HandleStanding;

    protected override bool CanBeStartedLogic(out string reason)
    {
        // The order matters: a missing MissionSO is caught before IsPassedOnce is asked of it. An
        // empty reason means that nothing stands in the way.
        reason = this switch
        {
            { Busy: true } => "Busy",
            { MissionSO: null } => "Отсутствует MissionSO! Нужно задать вручную или кодом заспавнить через MissionSO.Instantiate();",
            _ when MissionSO.IsPassedOnce() => "миссия выполнена!",
            _ => "",
        };
        if (reason.Length > 0)
            return false;

        reason = "ОК Еще не проходили. Можно.";
        return true;
    }

    protected override void StartMissionLogic()
    {
        _isChosen = false;
        _ieProcess = Run(IEProcess());
    }

    public override void AbortMission()
    {
        Busy = false;
        Stop(_ieProcess);
        Panel?.Hide();
        _helperGO.DisableHelper();
        EndMissionLogic();
    }

    public override void ForceExecute()
    {
        Stop(_ieProcess);
        Panel?.Hide();
        // If a piece was already chosen it is on its way, and HandleStanding ends the mission; a
        // second one must not be made.
        if (_isChosen || _productSOs is not [{ } first, ..] || first.CreateProductGOInstance() is not { } product)
            return;

        ProductParamSE record = first.ParseProductSE();
        product.SetSO(first).Init(record);
        RoomDecorController.Instance.Alive()?.AddProductOnScene(record, product);
        // There is no icon to fly from, so the piece sets out from the Max corner of the camera's
        // view, or from (0, 0) without a camera.
        Fetch(product, Camera.Main?.View.Max ?? default);
    }

    protected override void EndMissionLogic()
    {
        _helperGO.OnCompleted -= HandleStanding;
        _icons.Clear();
        Panel?.ClearAll();
    }

    private IEnumerator IEProcess()
    {
        yield return null;
        LookAtGhost();
        foreach (ProductSO product in _productSOs)
            Offer(product);
        Panel?.Show();
        // The first product's grid types stand for the whole selection, so the list must not be
        // empty and its products should fit the same surface.
        ShowCells(_productSOs[0].RoomGridType);
        _helperGO.ShowA(0.5f);
    }

    private void Offer(ProductSO product)
    {
        // A product without an icon is left out, and the others are still offered.
        if (product.CreateProductUIGOInstance() is not { } icon)
            return;

        icon.InitClickCanCreate().InitSE(product.ParseProductSE()).Init(product);
        Panel?.Add(icon);
        _icons.Add(icon);
        icon.OnCreated += ProductUIGO_OnCreated;
    }

    private void ProductUIGO_OnCreated(ProductUIGO productUIGO, ProductSO productSO, ProductParamSE paramSE, ProductGO productGO)
    {
        Panel?.Hide();
        Fetch(productGO, productUIGO.Owner.PlaceInPicture());
    }

    private void Fetch(ProductGO product, Vector2 from)
    {
        // Only the first choice counts, however fast the fingers are.
        _icons.ForEach(static icon => icon.InitDisableCreate());
        _isChosen = true;
        ShowCells(_productSOs[0].RoomGridType);
        product.Owner.Place = from;
        // Listening begins only with the flight and before it starts, so that the arrival can't be
        // missed. EndMissionLogic and OnDestroyed take the handler off again.
        _helperGO.OnCompleted += HandleStanding;
        _helperGO.Fetch(product, FlightTime);
    }

    private void HandleStanding(HelperProductGO ghost, ProductGO product)
    {
        // Recorded before the mission ends, so that whoever reacts to the end already finds the
        // piece in the collection.
        Keep(product.ProductParamSE);
        EndMission();
    }
}
