/*
 * Describes the job of repairing the shower: boards are laid over the cabin, and the wish that
 * removes them also gets the settings for cleaning the wall.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The shower is boarded up, and its wall is dirty.</summary>
internal static class BrokenShower
{
    public static readonly Asset<MissionSO> Mission = Jobs.Describe(23, nameof(BrokenShower), RoomType.Bathroom, "shower-cabin", "tool-hammer", (3, 16.9f), static site =>
    {
        site.Hold(
            new PreloadMissionClearRoomCover { _useCleaningSprite = true, _cleaningSpriteTypeInRooms = [CleaningSpriteTypeInRoom.wall] },
            Repairs.Damage(Thing.ShowerCabin, "shower-cabin-broken", 0, 2));
        // Preload and repair both name the wall; change them together.
        WishCoverRemove repair = site.Repair(1, 17);
        (repair._useCleaningSprite, repair._spriteToCleanType, repair._roomType) = (true, CleaningSpriteTypeInRoom.wall, RoomType.Bathroom);
        return repair;
    });
}
