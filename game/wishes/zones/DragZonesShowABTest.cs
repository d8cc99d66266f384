namespace Leaflock.Game;

/// <summary>Shows where activities wait, also while nobody is dragged. Not built yet: it only holds the variant's number.</summary>
public sealed class DragZonesShowABTest : Component
{
    /// <summary>0 until it was read for the first time; 2 is the variant in which a tap selects nobody.</summary>
    public static int Remote_AB_targets_click { get; internal set; }
}
