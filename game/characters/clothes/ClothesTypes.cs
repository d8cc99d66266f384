namespace Leaflock.Game;

/// <summary>Where on a person an item belongs. One of each kind is worn.</summary>
public enum ItemType
{
    Body, Mask, Flippers, Dress, NONE, Eyes, BodySkin, Hair, HairAccessory, Brows, Iris, Mouth, Outfits, Shoes, EyesBrows, RopePark, Eyeglass,
}

/// <summary>The occasion. The names are part of saved keys.</summary>
public enum SuitCathegory { Default, Diver, Pool }

/// <summary>Obligatory items stay on whoever undresses.</summary>
public enum ObligatoryType { AnyOutfit, Obligatory }

/// <summary>What a person wears when it appears.</summary>
public enum StartupEquipType { None, ForceEquipFromDefaultArray, LoadSaved, TryLoadOrDefault }

public enum LoadType { ByAddress, Resources }

/// <summary>What a person can hold for a game.</summary>
public enum PropsType
{
    None, Ball, Dart, Hammer, Trampolin, Coconut, Flipper6, Frisbee, Glass,
    PropsJetSki_0, PropsJetSki_1, PropsJetSki_2, PropsJetSki_3, PropsJetSki_4, PropsJetSki_5,
    Stairs, Hammok, UniCycle, Fife, Balls, BigBalls, Clappers_1, Clappers_2, Clappers_3, WaterPistol,
    Props_Boat_Plane_Default, Props_Boat_Submarine, Props_Boat_Plane_Detailed, Props_Boat_Pony, Props_Boat_Pirate, Props_Boat_Alien,
    Props_Float_0, Props_Float_1, Props_Float_2,
}

/// <summary>A prop: a skin that is worn only while it is held.</summary>
public sealed class PropsParams
{
    internal PropsType _propsType;
    internal RigData? skeletonDataAsset;
    internal string ItemSkin = "";
    internal Picture? _panelSprite;

    public PropsType PropsType => _propsType;
    public Picture? PanelSprite => _panelSprite;
}
