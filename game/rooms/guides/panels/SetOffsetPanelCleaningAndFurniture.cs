/*
 * Moves the cleaning and furniture panels to the column at offsetX when the variant test starts
 * and FurnitureVariant leads to furniture. TryMove answers the static event and runs IeMove, which
 * passes each panel of both lists to Move.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Keeps the panels of the rooms in one column when the inventory needs the rest of the edge.</summary>
public sealed class SetOffsetPanelCleaningAndFurniture : Component
{
    internal UIPanelsHolder uIPanelsHolder = null!;
    internal float offsetX = -45;

    protected override void OnEnabled() => SceneInitABTestService.OnTryStartABTest += TryMove;

    protected override void OnDisabled() => SceneInitABTestService.OnTryStartABTest -= TryMove;

    private void TryMove()
    {
        if (FurnitureVariant.LeadsToFurniture)
            Run(IeMove());
    }

    private IEnumerator IeMove()
    {
        foreach (UIPanelCleaningShow panel in uIPanelsHolder.UIPanelCleaningShow)
            Move(panel);
        foreach (UIPanelShowFurniture panel in uIPanelsHolder.UIPanelsShowFurniture)
            Move(panel);
        yield return null;
    }

    private void Move(UIPanelBase panel)
    {
        // The place now and both ends of the slide get the same X, so sliding in or out doesn't
        // leave the column; Y is kept.
        panel.PanelObj.Spot = panel.PanelObj.Spot with { X = offsetX };
        panel.SetShowPosition(panel.ShownPos with { X = offsetX });
        panel.SetHidePosition(panel.HiddenPos with { X = offsetX });
    }
}
