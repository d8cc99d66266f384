namespace Leaflock.Game;

/// <summary>What one person wears in the water and afterwards.</summary>
public sealed class DressPack
{
    public CharacterType CharacterType;
    public List<ClothesParams> SwimClothesParams = [];
    public List<ClothesParams> DefaultClothesParams = [];
}

/// <summary>Where one person gets into the water.</summary>
public sealed class PoolActivityParams
{
    public CharacterType CharacterType;
    public SceneObject GetInPoolPosition = null!;

    /// <summary>Seconds after the game has begun until the motion may carry the person along.</summary>
    public float DelayForEnablingRootMotion;
}
