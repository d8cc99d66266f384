/*
 * Plays the computer's turns from a memory of shown cards. Remember fills _cardsInMemory from the
 * service's OnCardShown, whoever turned the card, and the difficulty sets the size of that memory.
 * MakeTurn runs a coroutine that picks two cards through the turn's SelectCard, purely by chance
 * at difficulty 0 and otherwise from memory first. InitAI sets the difficulty and empties the
 * memory.
 */
using System.Collections;

namespace Leaflock.Game.MemoryCards;

/// <summary>The computer's memory: the better it plays, the more of the last shown cards it knows.</summary>
public sealed class MiniGameMemoryAI : Component
{
    private const float Thinking = 1, AtEnd = 0.05f;

    internal MemoryCardService _cardService = null!;
    internal int _aiDifficulty;
    private LimitedQueue<MemoryCard> _cardsInMemory = new(0);

    public void InitAI(int aiDifficulty)
    {
        _aiDifficulty = aiDifficulty;
        ResetMemory();
    }

    public void ResetMemory() => _cardsInMemory = new LimitedQueue<MemoryCard>(_aiDifficulty);

    /// <summary>Picks two cards for that player.</summary>
    public void MakeTurn(MiniGameStateMemory_PlayerTurn turn) => Run(_aiDifficulty == 0 ? IeGuess(turn) : IeRemember(turn));

    protected override void OnInitialized() => ResetMemory();

    protected override void OnFirstFrame() => _cardService.OnCardShown += Remember;

    protected override void OnDestroyed() => _cardService.OnCardShown -= Remember;

    private void Remember(MemoryCard card)
    {
        // A card shown again keeps its old place in the queue and takes no second slot.
        if (!_cardsInMemory.Contains(card))
            _cardsInMemory.Enqueue(card);
    }

    private IEnumerator IeGuess(MiniGameStateMemory_PlayerTurn turn)
    {
        yield return Wait.Seconds(Thinking);
        turn.SelectCard(_cardService.GetFreeRandomCard());
        yield return Wait.Seconds(Thinking);
        // The first card is left out only through the Blocked and Collected checks in
        // GetFreeRandomCard.
        turn.SelectCard(_cardService.GetFreeRandomCard());
        yield return Wait.Seconds(AtEnd);
    }

    private IEnumerator IeRemember(MiniGameStateMemory_PlayerTurn turn)
    {
        // Comes before the search, or a pair already won could be found again.
        ForgetGone();
        (MemoryCard First, MemoryCard Second)? known = FindKnownPair();
        yield return Wait.Seconds(Thinking);
        // With no known pair the first card comes from outside the memory, so it shows something
        // new.
        MemoryCard first = known?.First ?? _cardService.GetFreeRandomCard(_cardsInMemory);
        turn.SelectCard(first);
        yield return Wait.Seconds(Thinking);
        // In this order: the rest of the known pair, a remembered partner of the first card, a
        // card not in memory. If the first turns out to be of type 3 and another 3 is remembered,
        // that one is taken.
        turn.SelectCard(known?.Second ?? FindPartner(first) ?? _cardService.GetFreeRandomCard(_cardsInMemory));
        yield return Wait.Seconds(AtEnd);
    }

    /// <summary>Those that nobody can pick any more.</summary>
    private void ForgetGone()
    {
        // Refilled in the same order, so the oldest card stays the oldest.
        LimitedQueue<MemoryCard> kept = new(_aiDifficulty);
        foreach (MemoryCard card in _cardsInMemory)
            if (!card.Collected && !card.Blocked)
                kept.Enqueue(card);
        _cardsInMemory = kept;
    }

    private (MemoryCard First, MemoryCard Second)? FindKnownPair()
    {
        foreach (MemoryCard card in _cardsInMemory)
        {
            if (PartnerOf(card) is not { } partner)
                continue;

            Log.Write($"selected from memory : | {card.Owner.Name} || {partner.Owner.Name} |");
            return (card, partner);
        }

        return null;
    }

    private MemoryCard? FindPartner(MemoryCard card)
    {
        MemoryCard? partner = PartnerOf(card);
        if (partner is not null)
            Log.Write($"FindPair : true : {partner.Owner.Name} : {partner.TypeID}");
        return partner;
    }

    private MemoryCard? PartnerOf(MemoryCard card)
    {
        // The card itself may be in memory by now and has the same type, so it is skipped.
        foreach (MemoryCard other in _cardsInMemory)
            if (other != card && other.TypeID == card.TypeID)
                return other;
        return null;
    }
}
