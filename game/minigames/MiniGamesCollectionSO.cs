namespace Leaflock.Game;

/// <summary>All duels, in the order of the menu, and what playing them earns.</summary>
public sealed class MiniGamesCollectionSO
{
    public ITemplate<SceneObject>? buttonGO;
    public List<MiniGameSO> MiniGamesSO = [];
    public float xpToGetReward = 100;
    public float xpGameVsAI = 33.4f;
    public float xpGameVsPlayer = 25;
    public int coinsForReward = 100;

    /// <summary>The first of all where none is of this kind.</summary>
    public MiniGameSO GetGamePerType(MiniGameType miniGameType) =>
        MiniGamesSO.Find(game => game.miniGameType == miniGameType) ?? MiniGamesSO[0];
}
