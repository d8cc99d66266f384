namespace Leaflock.Game;

/// <summary>Where a piece of clothing is worn. The names are part of saved keys.</summary>
public enum ClothTypes { hat = 0, body = 1, boots = 2, gloves = 3, backpack = 4, tie = 5, weapon = 6, LENGTH = 7 }

/// <summary>A skin of the rig for which it was drawn.</summary>
public sealed class ClothSkin(string skinName, RigData? data = null)
{
    public string skinName = skinName;
    internal RigData? data = data;

    public RigData? GetSkeletonData => data;
}

/// <summary>One thing to wear. It may take several skins: a shirt and its badge.</summary>
public sealed class ClothElement(ClothSkin[]? skins, ClothTypes clothType)
{
    internal ClothSkin[]? skins = skins;
    internal ClothTypes clothType = clothType;

    public ClothTypes GetClothType => clothType;

    /// <summary>Copies: who changes them changes nobody else's clothes.</summary>
    public ClothSkin[] GetSkins
    {
        get => [.. (skins ?? []).Select(static skin => new ClothSkin(skin.skinName, skin.data))];
        set => skins = value;
    }
}

/// <summary>What somebody wears without having chosen anything.</summary>
public sealed class BaseSetupData
{
    internal ClothElement[] baseSetup = [];

    public ClothElement[] GetSetup => baseSetup;
}
