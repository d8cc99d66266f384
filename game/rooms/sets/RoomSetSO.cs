/*
 * Describes a set of furniture and answers how far the player has come with it. Progress isn't
 * kept in the set: flags and the number of celebrations come from CollectionRoomSet, and what is
 * owned comes from ProductCollection. Changes go through Note, which hands the changed record back
 * to the collection. RoomSetSequenceSO puts the sets in order.
 */
namespace Leaflock.Game;

/// <summary>A set of furniture that belongs to one room. Complete, it is celebrated.</summary>
public sealed class RoomSetSO
{
    internal string name = "";
    /// <summary>
    /// Key of the saved progress; sets with the same number would share one record.
    /// </summary>
    internal int _indexIdSO = -1;
    internal int _indexOfSetPriority;
    internal RoomType _roomType;
    internal ITemplate<RoomSetUIGO>? _roomSetUIGO;
    internal List<ProductSO> _productSOs = [];
    internal Color _color = Color.White;
    internal List<ShoppingMissionSO> _shoppingMissionSOs = [];
    internal List<MissionSO> _missionSOs = [];
    internal List<RoomTilemapSO> _tilemaps = [];
    internal Picture? _spriteMainActive;
    internal Picture? _spriteMainNotActive;

    /// <summary>Its things together, for the moment in which it is complete.</summary>
    public Picture? PackImageSprite { get; set; }

    public string Name => name;
    public int IndexIdSO => _indexIdSO;
    public int IndexOfSetPriority => _indexOfSetPriority;
    public RoomType RoomType => _roomType;
    public ITemplate<RoomSetUIGO>? RoomSetUIGO => _roomSetUIGO;
    public IReadOnlyList<ProductSO> Products => _productSOs;
    public Color Color => _color;
    public IReadOnlyList<ShoppingMissionSO> ShoppingMissionSOs => _shoppingMissionSOs;
    public IReadOnlyList<MissionSO> MissionSOs => _missionSOs;
    public IReadOnlyList<RoomTilemapSO> Tilemaps => _tilemaps;

    /// <summary>
    /// Looked up anew at each read. A set without a record gets a blank one, with both flags false
    /// and the count 0, that isn't in the collection; reading therefore stores nothing.
    /// </summary>
    private RoomSetSE Record => CollectionRoomSet.TryGetOrCreateParam(_indexIdSO);

    public bool IsMeNextTarget() => Record.meNextTarget;

    public void SetMeNextUnlockedTarget() => Note(static record => record.meNextTarget = true);

    public bool IsMeUnlocked() => Record.unlocked;

    public void SetUnlockRoom() => Note(static record => record.unlocked = true);

    public int GetMeFullyCollectedCounts() => Record.meFullyCollected;

    /// <summary>
    /// Going from 0 to 1 is what makes RoomSetController pass over this set from then on.
    /// </summary>
    public void IncrementMeFullyCollected() => Note(static record => record.meFullyCollected++);

    /// <summary>
    /// Each thing counts once, however many copies are owned. An empty set gives 0 of 0 and so
    /// true, while IsEvenOneBeenBought gives false for it.
    /// </summary>
    public bool IsAllItemsInPackBeenBought(out int collectedCount)
    {
        collectedCount = _productSOs.Count(IsOwned);
        return collectedCount == _productSOs.Count;
    }

    public bool IsEvenOneBeenBought() => _productSOs.Exists(IsOwned);

    public List<ProductSO> GetNotBoughtProducts() => _productSOs.FindAll(static product => !IsOwned(product));

    /// <summary>
    /// Any record of the kind is enough, whether the piece stands in a room or not.
    /// </summary>
    private static bool IsOwned(ProductSO product) => ProductCollection.TryGetParam(product, out _);

    /// <summary>
    /// The record is read once into a local: for a set without one, each read of Record makes
    /// another object, and a change to it would be lost unless that same object is handed over.
    /// </summary>
    private void Note(Action<RoomSetSE> change)
    {
        RoomSetSE record = Record;
        change(record);
        CollectionRoomSet.AddOrUpdate(record);
    }
}

/// <summary>All sets of the game, in the order in which the player works towards them.</summary>
public sealed class RoomSetSequenceSO
{
    /// <summary>
    /// The order of the list carries meaning, so sorting it would change what the player works
    /// towards next.
    /// </summary>
    internal List<RoomSetSO> _roomSetSOs = [];

    public IReadOnlyList<RoomSetSO> RoomSetSOs => _roomSetSOs;
}

/// <summary>Sets to be looked through by their author.</summary>
public sealed class RoomSetSOValidator
{
    internal List<RoomSetSO> _roomSetSOs = [];
}
