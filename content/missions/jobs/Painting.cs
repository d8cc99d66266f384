using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What the two walls have in common that wait for new paint.</summary>
internal static class Painting
{
    /// <param name="pot">Shows what the wall will become, and goes when it has.</param>
    /// <param name="painter">Where somebody stands at the wall.</param>
    public static WishPaintWall Paint(this JobSite site, RoomType room, RoomTilemapSO old, RoomTilemapSO fresh, PlanPiece pot, (float X, float Y) painter)
    {
        SceneObject paint = Mess.Standing(pot, new Dirt());
        site.Hold(new MissionPaintWalls_Preload { _paintSettings = new TilePaintSettingsSO { tilemaps = [old], roomType = room } }, paint);
        return new WishPaintWall
        {
            _wayPoint = site.Mark("Place", painter.X, painter.Y), _lookAtPosition = site.Mark("Wall", 0, painter.Y), _dirts = [paint.Get<Dirt>()!],
            _paintSettings = new TilePaintSettingsSO { tilemaps = [fresh], roomType = room },
        };
    }
}
