/*
 * Builds the story mission for the boys' first bed: Mission refers to the PutUp template, which
 * joins installing from the panel, the dragging finger and a phrase of Mama's on one object.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The bed from the shop is dragged to its place in the boys' room.</summary>
internal static class FirstBed
{
    public static readonly Asset<MissionSO> Mission = new("Missions/FirstBed", static () => new MissionSO
    {
        name = "FirstBed", _indexIdSO = 7, _roomType = RoomType.QXRoom, _missionBase = PutUp, _uIMissionsPanelItemBase = MissionCard.For("bed-moon", coins: 0),
    });

    private static readonly Template<MissionBase> PutUp = new("Missions/FirstBed/PutUp", static () =>
    {
        // The bed is handed on as a template, not as a built piece; the child below is the tree
        // that HelperProductGO makes from it.
        Template<ProductGO> bed = new("Missions/FirstBed/Bed", static () => HouseInside.Piece(FurniturePlan.Stand(Thing.BedMoon, 13, 0)));
        return new SceneObject("First bed")
        {
            Components =
            {
                new MissionInstallFromPanel { _priority = -1, _needHideOtherProdsInPanel = true }, new FingerDragNDrop { _abortOnClick = true, _dragTime = 1.2f },
                new MissionStartPhrase { _characterType = CharacterType.Mama, _phrases = ["qx_mt_mom-44"] },
            },
            Children = { HelperProductGO.Of(bed).BuildTree() },
        };
    });

    public static Resource[] All => [Mission, PutUp];
}
