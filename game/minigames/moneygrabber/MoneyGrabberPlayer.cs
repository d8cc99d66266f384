/*
 * Keeps one player's score and pays in the money that enters the basket's trigger. OnTriggerEnter
 * takes only unblocked money, and AddMoneyToScore has it collected, which blocks it and so keeps a
 * piece from counting twice. For a player who isn't human, TryStartAI sets the computer going.
 */
using System.Numerics;

namespace Leaflock.Game.MoneyGrabber;

/// <summary>A player's basket. What is pulled into it is the player's, whoever has pulled.</summary>
public sealed class MoneyGrabberPlayer : Component, IMiniGamePlayer
{
    private const float HalfSquash = 0.1f;
    private static readonly Vector3 _squashed = new(1.08f, 0.93f, 1);

    internal bool _isFirsPlayer;
    internal MoneyGrabberAI? _moneyGrabberAI;
    internal SceneObject? _basket;
    private bool _isHuman;
    private int _currentScore;
    private int _aiDifficulty;

    public event Action<IMiniGamePlayer>? OnScoreChange;

    public int GetCurrentScore() => _currentScore;

    public void SetUIGameService(UIMiniGameService uIMiniGameService) { }

    public bool IsFirstPlayer() => _isFirsPlayer;

    public void ResetPlayer()
    {
        _currentScore = 0;
        OnScoreChange?.Invoke(this);
    }

    public void InitPlayerAsHuman(bool isHuman, int aiDifficulty) => (_isHuman, _aiDifficulty) = (isHuman, aiDifficulty);

    public bool IsHuman() => _isHuman;

    /// <summary>
    /// Call InitPlayerAsHuman first: until then the player counts as not human, at level 0.
    /// </summary>
    public void TryStartAI()
    {
        if (!_isHuman)
            _moneyGrabberAI?.StartAI(_aiDifficulty);
    }

    public void AddMoneyToScore(Money money)
    {
        // The score has to change before OnScoreChange, whose listeners get only the player and
        // must ask for the number.
        _currentScore += money.price;
        money.CollectMoney(this);
        MiniGameSoundProvider.Play(static sounds => sounds.CoinGet);
        Squash();
        OnScoreChange?.Invoke(this);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Get<Money>() is { Blocked: false } money)
            AddMoneyToScore(money);
    }

    private void Squash()
    {
        if (_basket is null)
            return;

        // Money can arrive during the 0.2 seconds of a squash; without the reset the next one
        // would start from a squashed basket and return to it.
        _basket.KillTweens();
        _basket.LocalScale = Vector3.One;
        _basket.ScaleTo(_squashed, HalfSquash).Loops(2, LoopKind.BackAndForth);
    }
}
