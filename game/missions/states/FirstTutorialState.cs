/*
 * Teaches the first placing through a timed routine and two events. IeProcess shows the ghost,
 * makes sure the player owns the piece, opens the inventory and at last plays the hand. When the
 * icon reports a created product, the routine and the hand stop and the ghost is given that
 * product; the ghost's OnCompleted then completes the step. _icon and _finger stay null until the
 * routine reaches them, so the clean-up has to bear that.
 */
using System.Collections;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>The player gets a piece of furniture, and a hand shows how to drag it out of the inventory onto its ghost.</summary>
public sealed class FirstTutorialState : LevelStateBase
{
    private const float DragTime = 0.5f;
    private const int Loops = 1000;

    private static readonly Wait _pause = Wait.Seconds(1);

    internal ProductSO _productSO = null!;
    internal UIProductCollectionPanel _uIProductCollectionPanel = null!;
    internal GridArea _gridArea = null!;
    internal HelperProductGO _helperGO = null!;
    internal FingerTutorial? _finger;
    private ProductUIGO? _icon;
    private Routine? _process;

    protected override void OnInitialized() => _helperGO.Owner.Active = false;

    /// <summary>
    /// Leaving the scene in mid-lesson doesn't pass through SetCompleteState, so the handlers are
    /// taken off here as well.
    /// </summary>
    protected override void OnDestroyed() => EndStateLogic();

    public override bool CanBeStared(out string reason)
    {
        // A piece that is owned but has a placedCount of 0 still counts as undone, so a game left
        // before the placing gets the lesson again.
        bool isPlaced = ProductCollection.TryGetParam(_productSO, out ProductParamSE? record) && record.placedCount > 0;
        reason = isPlaced ? "Уже установлен" : "Можно";
        return !isPlaced;
    }

    protected override void StateStartedLogic() => _process = Run(IeProcess());

    public override void EndStateLogic()
    {
        _finger?.Stop();
        _helperGO.OnCompleted -= HandleCompleted;
        if (_icon is not null)
            _icon.OnCreated -= HandleCreated;
    }

    private IEnumerator IeProcess()
    {
        _helperGO.Owner.Active = true;
        yield return _pause;

        // A game that ended here has given it already.
        if (!ProductCollection.TryGetParam(_productSO, out ProductParamSE? record))
            ProductCollection.Add(record = _productSO.ParseProductSE());
        _helperGO.ShowOn(_gridArea);
        yield return _pause;

        _helperGO.ShowA(0.5f);
        yield return _pause;

        _icon = _uIProductCollectionPanel.GetItem(record) ?? _uIProductCollectionPanel.AddItem(_productSO)!;
        _icon.InitSE(record).Init(_productSO);
        _icon.DisableUsable();
        // Subscribed before the panel opens, so a piece taken out during the last pause is
        // noticed.
        _icon.OnCreated += HandleCreated;
        _uIProductCollectionPanel.Show();
        _helperGO.OnCompleted += HandleCompleted;
        yield return _pause;

        // Four pauses of one second have passed by now.
        _finger = new FingerTutorial(new DragNDrop(_icon.Owner, _helperGO.Owner, DragTime).SetLoops(-1)).SetLoops(Loops);
        _finger.Play();
    }

    private void HandleCreated(ProductUIGO icon, ProductSO productSO, ProductParamSE record, ProductGO product)
    {
        // Before the hand has come it isn't needed any more.
        Stop(_process);
        _finger?.Stop();
        _helperGO.InitProductGO(product);
    }

    private void HandleCompleted(HelperProductGO ghost, ProductGO product)
    {
        _finger?.Stop();
        SetCompleteState();
    }
}
