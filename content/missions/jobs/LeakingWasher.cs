/*
 * Describes the washing machine job: a spraying machine and a puddle are laid out, then Repair
 * ties the leak to the wish.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Water sprays out of the washing machine.</summary>
internal static class LeakingWasher
{
    public static readonly Asset<MissionSO> Mission = Jobs.Describe(24, nameof(LeakingWasher), RoomType.DraffRoom, "washing-machine", "tool-hammer", (31.4f, 3.2f), static site =>
    {
        site.Hold(new PreloadMissionClearRoomCover(), Repairs.Damage(Thing.WashingMachine, "washing-machine-broken", 0.4f, 2.2f, sprays: true), Mess.Lying("puddle-2", 30.6f, 2.2f));
        // Must come after Hold, as Repair looks below the root for the Leak that Damage made.
        return site.Repair(31, 1);
    });
}
