/*
 * Keeps the score of one ball, which a finger raises only for a human player, while TapDuelPlay
 * calls Tap itself for the computer.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>One ball, and who taps it.</summary>
internal sealed class TapDuelPlayer : Component, IMiniGamePlayer, IBeganOnMe
{
    internal bool _isFirst;
    private int _score;
    private bool _isHuman;

    public event Action<IMiniGamePlayer>? OnScoreChange;

    public bool MayTap { get; set; }

    public int GetCurrentScore() => _score;

    public void SetUIGameService(UIMiniGameService uIMiniGameService) { }

    public bool IsFirstPlayer() => _isFirst;

    public void ResetPlayer() => SetScore(0);

    public void InitPlayerAsHuman(bool isHuman, int aiDifficulty) => _isHuman = isHuman;

    public bool IsHuman() => _isHuman;

    public void BeganOnMe(FingerData finger)
    {
        if (_isHuman)
            Tap();
    }

    public void Tap()
    {
        if (MayTap)
            SetScore(_score + 1);
    }

    /// <summary>
    /// Stores first and tells afterwards, so a listener that asks GetCurrentScore gets the new
    /// value. A reset is told too, even from 0 to 0.
    /// </summary>
    private void SetScore(int score)
    {
        _score = score;
        OnScoreChange?.Invoke(this);
    }
}
