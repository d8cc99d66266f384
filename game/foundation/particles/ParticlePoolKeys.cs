/*
 * Names the pools that ParticlePlayer asks PoolManager for; a key must match its pool's name
 * exactly, since without a match the player gets null and shows nothing.
 */
namespace Leaflock.Game;

/// <summary>The names of the pools from which effects come.</summary>
public static class ParticlePoolKeys
{
    public const string UnpackBoxPoolKey = "UnpackBox";
    public const string PfxRepairPoolKey = "PFX_Repair";
    public const string WellDonePoolKey = "WellDonePFX";
    public const string GlowDragZonePoolKey = "Glow_DragZone";
    public const string PfxCutLeavesPoolKey = "PFX_CutLeaves";
    public const string VacuumCleanerPoolKey = "VacuumCleaner";
    public const string RemoveCoverDustPoolKey = "RemoveCoverDust";
    public const string PfxRepairToolsPoolKey = "PFX_Repair_Tools";
    public const string GlowDragZoneTutorialPoolKey = "Glow_DragZoneTutor";
}
