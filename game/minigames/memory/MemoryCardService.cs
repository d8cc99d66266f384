/*
 * Stands between the cards and the rest of the game: it passes on their taps and shown faces as
 * its own events and answers which cards are left. SpawnMemoryCards deals once, after which
 * ResetAllCards reuses the same cards. Subscriptions are added when the dealing is done and
 * removed when the component is disabled. The computer's picks don't come through Click, as
 * MiniGameMemoryAI hands them to the turn directly.
 */
namespace Leaflock.Game.MemoryCards;

/// <summary>The cards on the blanket: who tapped which, and which are still there.</summary>
public sealed partial class MemoryCardService : Component
{
    private static MemoryCardService? _instance;

    internal Particles _pfxCardCollected = null!;
    internal ITemplate<MemoryCard>? _memoryCardPefab;
    internal SceneObject[] _cardSpawnPositions = [];

    /// <summary>A picture for each pair.</summary>
    internal List<Picture> _cardSprites = [];

    /// <summary>The cards fly in from here.</summary>
    internal SceneObject _playerPosition1 = null!;
    internal SceneObject _playerPosition2 = null!;

    /// <summary>The computer plays: fingers don't count.</summary>
    internal bool _aiMod;
    private List<MemoryCard> _spawnedMemoryCards = [];

    public event Action<MemoryCard>? OnClickCard;

    /// <summary>A card has turned its face up.</summary>
    public event Action<MemoryCard>? OnCardShown;

    public static MemoryCardService? Instance => _instance.Alive();

    public void SpawnMemoryCards()
    {
        if (_memoryCardPefab is null)
            Log.Warn("_memoryCardPefab == null", this);
        else if (_spawnedMemoryCards.Count == 0)
            Run(SpawnCards(_memoryCardPefab, AddCardsSubscribe));
    }

    public void AddCardsSubscribe()
    {
        // Handlers add up: a second call without RemoveCardsSubscribe in between would report each
        // tap twice.
        foreach (MemoryCard card in _spawnedMemoryCards)
        {
            card.OnClickAsButtonOnMe += Click;
            card.OnCollected += Collect;
            card.OnShown += Show;
        }
    }

    public void RemoveCardsSubscribe()
    {
        // Removing a handler that is no longer attached does nothing, so cards that already
        // dropped Collect are no trouble.
        foreach (MemoryCard card in _spawnedMemoryCards)
        {
            card.OnClickAsButtonOnMe -= Click;
            card.OnCollected -= Collect;
            card.OnShown -= Show;
        }
    }

    /// <summary>
    /// An empty list counts as all collected, so the answer means something only after the dealing.
    /// </summary>
    public bool IsAllCardsCollected() => _spawnedMemoryCards.TrueForAll(static card => card.Collected);

    public MemoryCard GetFreeRandomCard() => GetFreeRandomCard([]);

    public MemoryCard GetFreeRandomCard(IReadOnlyCollection<MemoryCard> except) =>
        _spawnedMemoryCards.FindAll(card => !card.Collected && !card.Blocked && !except.Contains(card)).PickRandomSingle()!;

    /// <summary>Each goes back to its own place.</summary>
    public void ResetAllCards()
    {
        foreach (MemoryCard card in _spawnedMemoryCards)
        {
            card.RemoveBlocker(Owner, "no");
            card.AnimatedResetCard();
        }
    }

    public void DestroyAllCards()
    {
        foreach (MemoryCard card in _spawnedMemoryCards)
            card.Owner.Destroy();
    }

    public void SetAIMod(bool aiMod) => _aiMod = aiMod;

    protected override void OnInitialized() => _instance = this;

    protected override void OnDisabled() => RemoveCardsSubscribe();

    protected override void OnDestroyed()
    {
        // A newer instance may have taken the place already and must stay.
        if (_instance == this)
            _instance = null;
    }

    private void Click(MemoryCard card)
    {
        if (!_aiMod)
            OnClickCard?.Invoke(card);
    }

    /// <summary>
    /// Passed on in _aiMod too, so the computer sees the cards of both sides.
    /// </summary>
    private void Show(MemoryCard card) => OnCardShown?.Invoke(card);

    private void Collect(MemoryCard card)
    {
        // One burst for each subscription, even if the card is reported again.
        card.OnCollected -= Collect;
        _pfxCardCollected.Owner.Place = card.Owner.Place;
        _pfxCardCollected.Play();
    }
}
