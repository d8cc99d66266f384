/*
 * Keeps one player's coins and turns a touch into a request to throw, which the spawner grants or
 * refuses. For a computer player touches are ignored, and its ArrowThrowerAI throws instead.
 */
namespace Leaflock.Game.ArrowWheel;

/// <summary>A player's half of the lawn: a touch anywhere on it throws that player's arrow.</summary>
public sealed class ArrowThrowerPlayer : Component, IMiniGamePlayer, IBeganOnMe
{
    internal ArrowThrowerAI _ai = null!;

    public event Action<IMiniGamePlayer>? OnScoreChange;
    public event Action<ArrowThrowerPlayer>? OnTryLaunch;

    public int score { get; private set; }

    public bool isFirst { get; init; }

    public bool isHuman { get; private set; }

    public int GetCurrentScore() => score;

    public void SetUIGameService(UIMiniGameService uIMiniGameService) { }

    public bool IsFirstPlayer() => isFirst;

    /// <summary>
    /// Through AddCoins, so that the listeners hear of the 0 as well.
    /// </summary>
    public void ResetPlayer() => AddCoins(-score);

    public void InitPlayerAsHuman(bool isHuman, int aiDifficulty)
    {
        this.isHuman = isHuman;
        _ai.InitAI(aiDifficulty);
    }

    public bool IsHuman() => isHuman;

    public void BeganOnMe(FingerData fingerData)
    {
        if (isHuman)
            OnTryLaunch?.Invoke(this);
    }

    public void AddCoins(int n)
    {
        score += n;
        OnScoreChange?.Invoke(this);
    }

    public void TryStartAI()
    {
        if (!isHuman)
            _ai.StartAI();
    }

    /// <summary>
    /// Relies on isHuman being the same as at TryStartAI; a change in between would leave the loop
    /// running.
    /// </summary>
    public void TryStopIA()
    {
        if (!isHuman)
            _ai.StopAI();
    }
}
