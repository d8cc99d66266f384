using System.Numerics;

namespace Leaflock.Game;

/// <summary>One side of a ball game: who plays it, its points, and how it strikes.</summary>
public abstract class RacketPlayer : DragableRocketBase, IMiniGamePlayer
{
    /// <summary>Its height is that of the middle of what strikes.</summary>
    internal SceneObject _hitPivot = null!;

    internal RacketAI? _ai;

    /// <summary>Its home. On which side of the net it lies tells whose side this is.</summary>
    internal Vector3 _startPosition = new(10, 0, 0);

    /// <summary>Along the court, and therefore negative on the right.</summary>
    internal float _ballHitSpeed = 10;

    /// <summary>Units a second upwards for each unit that the ball is met above the middle.</summary>
    internal float _angleOfHitMultipler = 3;

    internal bool _firstPlyer = true;
    private bool _isHuman = true;
    private int _aiDifficulty;
    private int _score;

    public event Action<IMiniGamePlayer>? OnScoreChange;
    public event Action<RacketPlayer>? OnPlayerMakeKick;

    /// <summary>None on a side that only people play.</summary>
    public RacketAI? ai => _ai;

    public int GetCurrentScore() => _score;

    public void SetUIGameService(UIMiniGameService uIMiniGameService) { }

    public bool IsFirstPlayer() => _firstPlyer;

    public bool IsHuman() => _isHuman;

    public void InitPlayerAsHuman(bool isHuman, int aiDifficulty) => (_isHuman, _aiDifficulty) = (isHuman, aiDifficulty);

    public virtual void ResetPlayer()
    {
        SetScore(0);
        ResetToStartPosition();
    }

    public void AddToScore() => SetScore(_score + 1);

    /// <summary>Locked, it neither follows a finger nor strikes.</summary>
    public void SetInteractable(bool interactable)
    {
        if (interactable)
            RemoveBlocker(Owner);
        else
            AddBlocker(Owner, "interactable");
    }

    public void TryStartAI()
    {
        if (_ai is null || _isHuman)
            return;

        _ai.SetAiDifficulty(_aiDifficulty);
        _ai.StartAI();
    }

    protected override void OnConfigure()
    {
        _hitPivot ??= Owner;
        _ai ??= Owner.Get<RacketAI>();
    }

    private protected void TellKick() => OnPlayerMakeKick?.Invoke(this);

    private void SetScore(int score)
    {
        _score = score;
        OnScoreChange?.Invoke(this);
    }
}
