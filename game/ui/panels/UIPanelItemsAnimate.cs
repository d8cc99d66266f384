/*
 * Shrinks the items to nothing when the panel starts to show and brings them back once it has
 * fully arrived. The list is either filled beforehand or gathered from the buttons below, and both
 * steps work on that same list. A living UIAnimatePlayback takes over the way in; otherwise IeShow
 * does it.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lets the items of a panel pop up once it has arrived.</summary>
public sealed class UIPanelItemsAnimate : Component
{
    internal List<SceneObject> _uILocationBoxes = [];
    internal UIPanelBase _uIPanelBase = null!;
    internal UIAnimatePlayback? _uIAnimatePlayback;

    /// <summary>Takes all buttons below it as items.</summary>
    public void Rebuild()
    {
        _uILocationBoxes = [.. Owner.GetAllBelow<Button>(alsoInactive: true).Select(static button => button.Owner)];
        HideItems();
    }

    protected override void OnConfigure()
    {
        _uIPanelBase ??= Owner.Get<UIPanelBase>()!;
        _uIAnimatePlayback ??= Owner.Get<UIAnimatePlayback>();
        // A list filled beforehand is kept; only an empty one is gathered here.
        if (_uILocationBoxes.Count == 0)
            Rebuild();
    }

    protected override void OnEnabled()
    {
        _uIPanelBase.OnStartShowPanel += HideItems;
        _uIPanelBase.OnPanelShownFully += ShowItems;
    }

    protected override void OnFirstFrame() => HideItems();

    protected override void OnDisabled()
    {
        _uIPanelBase.OnStartShowPanel -= HideItems;
        _uIPanelBase.OnPanelShownFully -= ShowItems;
    }

    private void HideItems()
    {
        foreach (SceneObject item in _uILocationBoxes)
            item.LocalScale = Vector3.Zero;
    }

    private void ShowItems()
    {
        // Sent away again on its way in: nobody would know what pops.
        if (_uIPanelBase.IsShown)
            Run(_uIAnimatePlayback.Alive()?.IeShow(_uILocationBoxes) ?? IeShow());
    }

    private IEnumerator IeShow()
    {
        // The wait is shorter than the movement, so the items overlap: with five, the last starts
        // after 0.4 seconds and ends at about 1.15.
        foreach (SceneObject item in _uILocationBoxes)
        {
            AudioController.PlaySound("SFX_pop_3");
            item.ScaleTo(1, 0.75f).Eased(Ease.ElasticOut);
            yield return Wait.Seconds(0.1);
        }
    }
}
