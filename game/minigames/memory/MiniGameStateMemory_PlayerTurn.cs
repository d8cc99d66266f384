/*
 * Runs one player's turn at the cards and keeps what that player has won. StateStartedLogic has
 * the UI show the player, then MyTurnStarted either asks the computer to move or listens for
 * clicks. SelectCard turns the cards up, and CardIsUp, its callback, waits for the second card or
 * compares the two. A pair is collected and the same player goes on while cards are left; a miss
 * turns both back and completes the state.
 */
using System.Collections;

namespace Leaflock.Game.MemoryCards;

/// <summary>A player, and the turn that lasts as long as that player finds pairs.</summary>
public sealed class MiniGameStateMemory_PlayerTurn : MiniGameStateBase, IMiniGamePlayer
{
    private const float BetweenCards = 0.1f, AfterPair = 0.5f;

    internal bool _firstPlayer;
    internal SceneObject _cardCollectedPosition = null!;
    internal MemoryCardService? _memoryCardService;
    internal MiniGameMemoryAI _miniGameMemoryAI = null!;

    /// <summary>How long two different cards are shown.</summary>
    internal float _timeToRemember = 0.2f;
    private List<MemoryCard> _collectedCardsPlayer = [];
    private UIMiniGameService _uiMiniGameService = null!;
    private MemoryCard? _selectedMemoryCard1;
    private MemoryCard? _selectedMemoryCard2;
    private bool _isAI;

    public event Action<IMiniGamePlayer>? OnScoreChange;

    public bool IsAI => _isAI;

    /// <summary>
    /// Counts cards, not pairs: two pairs give 4.
    /// </summary>
    public int GetCurrentScore() => _collectedCardsPlayer.Count;

    public void SetUIGameService(UIMiniGameService uIMiniGameService) => _uiMiniGameService = uIMiniGameService;

    public bool IsFirstPlayer() => _firstPlayer;

    public void ResetPlayer()
    {
        _collectedCardsPlayer = [];
        OnScoreChange?.Invoke(this);
    }

    public void InitPlayerAsHuman(bool isHuman, int aiDifficulty) => _isAI = !isHuman;

    public bool IsHuman() => !_isAI;

    public void ResetTurn()
    {
        (_selectedMemoryCard1, _selectedMemoryCard2) = (null, null);
        MyTurnStarted();
    }

    /// <summary>Turns a card up, the player's finger or the computer having chosen it.</summary>
    public void SelectCard(MemoryCard? card)
    {
        // A card already up is blocked by the selection below, so it can't be paired with itself.
        if (_selectedMemoryCard2 is not null || card is null || card.Blocked)
            return;

        MiniGameSoundProvider.Play(static sounds => sounds.CardSelect);
        card.AddBlocker(_memoryCardService!.Owner, "selected");
        if (_selectedMemoryCard1 is null)
            _selectedMemoryCard1 = card;
        else
            _selectedMemoryCard2 = card;
        // Clicks are ignored until CardIsUp subscribes again, so none is taken while this card
        // turns. Removing a handler that isn't subscribed does nothing.
        _memoryCardService.OnClickCard -= SelectCard;
        card.Show(CardIsUp);
    }

    public override void EndStateLogic() => StopListening();

    protected override void OnDisabled()
    {
        base.OnDisabled();
        StopListening();
    }

    protected override void StateStartedLogic()
    {
        _memoryCardService ??= MemoryCardService.Instance!;
        if (_memoryCardService.IsAllCardsCollected())
        {
            // Nothing is left to turn up, so the turn ends without the UI showing this player.
            SetCompleteState();
            return;
        }

        MiniGameBGService.Instance?.SetBGStatus(_firstPlayer ? BGStatus.player1 : BGStatus.player2, showGrayPanel: true);
        _uiMiniGameService.ShowPlayer(_firstPlayer, MyTurnStarted);
    }

    /// <summary>
    /// Called back by ShowPlayer and again after each pair that isn't the last. Both cards must be
    /// dropped first, or SelectCard would refuse every further one.
    /// </summary>
    private void MyTurnStarted()
    {
        (_selectedMemoryCard1, _selectedMemoryCard2) = (null, null);
        _memoryCardService!._aiMod = _isAI;
        if (_isAI)
            _miniGameMemoryAI.MakeTurn(this);
        else
            _memoryCardService.OnClickCard += SelectCard;
    }

    /// <summary>
    /// With one card up it listens for the second. With two up, TypeIDs 4 and 4 go to IePair, 4 and
    /// 7 to IeMiss.
    /// </summary>
    private void CardIsUp()
    {
        if (_selectedMemoryCard2 is null)
            _memoryCardService!.OnClickCard += SelectCard;
        else
            Run(_selectedMemoryCard1!.TypeID == _selectedMemoryCard2.TypeID
                ? IePair(_selectedMemoryCard1, _selectedMemoryCard2)
                : IeMiss(_selectedMemoryCard1, _selectedMemoryCard2));
    }

    /// <summary>
    /// The cards count only after 0.1 + 0.1 + 0.5 = 0.7 seconds, when both have been sent to the
    /// basket.
    /// </summary>
    private IEnumerator IePair(MemoryCard first, MemoryCard second)
    {
        yield return Wait.Seconds(BetweenCards);
        Take(first);
        yield return Wait.Seconds(BetweenCards);
        Take(second);
        yield return Wait.Seconds(AfterPair);
        _collectedCardsPlayer.AddRange([first, second]);
        OnScoreChange?.Invoke(this);
        if (_memoryCardService!.IsAllCardsCollected())
            EndTurn();
        else
            MyTurnStarted();
    }

    private void Take(MemoryCard card)
    {
        card.MoveToCollected(_cardCollectedPosition);
        MiniGameSoundProvider.Play(static sounds => sounds.CardSelectOk);
    }

    private IEnumerator IeMiss(MemoryCard first, MemoryCard second)
    {
        MiniGameBGService.Instance?.SetBGStatus(BGStatus.neutral, showGrayPanel: true);
        yield return Wait.Seconds(_timeToRemember);
        MiniGameSoundProvider.Play(static sounds => sounds.CardSelectFail);
        TurnBack(first);
        TurnBack(second);
        _uiMiniGameService.HidePlayer(_firstPlayer, SetCompleteState);
    }

    private void TurnBack(MemoryCard card)
    {
        card.HideBack();
        card.RemoveBlocker(_memoryCardService!.Owner);
    }

    /// <summary>
    /// After the last pair the background stays the player's until HidePlayer calls back; IeMiss
    /// turns it neutral at once.
    /// </summary>
    private void EndTurn() => _uiMiniGameService.HidePlayer(_firstPlayer, () =>
    {
        MiniGameBGService.Instance?.SetBGStatus(BGStatus.neutral, showGrayPanel: true);
        SetCompleteState();
    });

    /// <summary>
    /// Called when the state ends and when it is disabled, so it must bear being called twice, or
    /// before any turn has looked the service up.
    /// </summary>
    private void StopListening()
    {
        if (_memoryCardService is not null)
            _memoryCardService.OnClickCard -= SelectCard;
    }
}
