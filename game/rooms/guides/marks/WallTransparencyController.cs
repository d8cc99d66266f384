namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Lets the walls of a room go pale while it is furnished, with the windows and pictures on them.</summary>
public sealed class WallTransparencyController : Component
{
    internal List<WallRoom> wallRooms = [];
    internal float valueFade = 0.2f;
    internal float valueFadeDefault = 1;
    internal float speedFade = 0.15f;
    private readonly Dictionary<Sprite, float> _usual = [];

    protected override void OnEnabled()
    {
        PanelsShowController.OnShowPanelRoomFurniture += PanelsShowController_OnShowPanelRoomFurniture;
        PanelsShowController.OnCompletedRoom += SetColorDefault;
        PanelsShowController.OnShowPanel += SetColorDefault;
    }

    protected override void OnDisabled()
    {
        PanelsShowController.OnShowPanelRoomFurniture -= PanelsShowController_OnShowPanelRoomFurniture;
        PanelsShowController.OnCompletedRoom -= SetColorDefault;
        PanelsShowController.OnShowPanel -= SetColorDefault;
    }

    public void PanelsShowController_OnShowPanelRoomFurniture(RoomType roomType)
    {
        foreach (WallRoom room in wallRooms)
            if (room.roomType == roomType)
                SetColorTransparency(room);
    }

    public void SetColorTransparency(WallRoom room)
    {
        // What was hung up since it went pale is new, and stays to be seen.
        if (!room.IsChangeColor)
            (room.Hanging ??= new HangingThings(_usual)).Find(room.roomType, room._wholeWalls);
        room.SetChangingColor(true);
        Fade(room, valueFade);
    }

    /// <summary>All walls, whatever room is shown now.</summary>
    public void SetColorDefault(RoomType roomType)
    {
        foreach (WallRoom room in wallRooms)
        {
            if (!room.IsChangeColor)
                continue;

            room.SetChangingColor(false);
            Fade(room, valueFadeDefault);
        }
    }

    private void Fade(WallRoom room, float alpha)
    {
        // Of two at once the older one would pull the other way.
        room.Fades.ForEach(Stop);
        room.Fades.Clear();
        foreach (TileMap wall in room.wallsTileMap)
            room.Fades.Add(Run(wall.FadeTilemap(alpha, speedFade)));
        room.Hanging?.Fade(alpha, speedFade);
    }

    /// <summary>The walls of one room.</summary>
    public sealed class WallRoom
    {
        internal RoomType roomType;
        internal List<TileMap> wallsTileMap = [];

        /// <summary>Walls that are drawn in one piece.</summary>
        internal List<Sprite> _wholeWalls = [];
        internal bool isChangeColor;

        public bool IsChangeColor => isChangeColor;

        internal HangingThings? Hanging { get; set; }
        internal List<Routine?> Fades { get; } = [];

        public void SetChangingColor(bool isChanging) => isChangeColor = isChanging;
    }
}
