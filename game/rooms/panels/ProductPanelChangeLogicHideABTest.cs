namespace Leaflock.Game;

/// <summary>The variant in which the inventory makes room for other panels. Only declared: no scene has it.</summary>
public abstract class ProductPanelChangeLogicHideABTest : Component
{
    public static ProductPanelChangeLogicHideABTest? Instance { get; protected set; }

    public abstract void InitChangePanels();
}
