namespace Leaflock.Game;

/// <summary>All scenes the game can go to. A value's name is the scene's name; the numbers are saved and stay.</summary>
public enum Scenes
{
    None = 0,
    MainMenu = 1,
    RateMeScene = 2,
    InitCharacters = 4,
    Sup_YelvaBedroom = 5,
    Sup_Bathroom = 6,
    Sup_BedroomParents = 7,
    Sup_DraffRoom = 8,
    Sup_Hall = 9,
    Sup_Hallway = 10,
    Sup_Kitchen = 11,
    Sup_QXRoom = 12,
    CutScene = 13,
    MiniGameBase = 15,
    OutDoors = 63,
    Supermarket = 71,
    HouseInside = 72,
    Supermarket_Base = 73,
    RateMeFakeLauncher = 80,
    IslandWay = 100,
    ShipsFight = 101,
    Dolphins = 102,
    GolfMiniGame = 110,
}
