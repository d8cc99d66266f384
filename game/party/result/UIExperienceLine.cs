using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The bar that fills with each duel. When it is full, its gift pays coins.</summary>
public sealed partial class UIExperienceLine : Component
{
    private const int FlyingCoins = 10;
    private const float AfterReveal = 0.5f, AfterAddition = 0.2f, RewardEffectTime = 2;

    internal Image _progressLine = null!;
    internal UIButtonSimple _rewardButton = null!;
    internal Picture _rewardSpriteOK = null!;
    internal Picture _rewardSpriteEmpty = null!;
    internal MiniGamesCollectionSO _gamesCollection = null!;
    internal bool _useCoinsAnimation;

    /// <summary>Points a second.</summary>
    internal float _animationSpeed = 2;
    private float _maxExpValue = 1;

    /// <summary>Saved, but not yet shown.</summary>
    private float _heldBack;

    public bool useCoinsAnimation => _useCoinsAnimation;

    private static float Saved => ExperienceSaveManager.miniGameExperience.experience;

    private float Shown => Saved - _heldBack;

    protected override void OnFirstFrame() => _rewardButton.OnClick += GetReward;

    protected override void OnDestroyed() => _rewardButton.OnClick -= GetReward;

    /// <param name="gamesCollection">None keeps the one it has.</param>
    public void Initialize(MiniGamesCollectionSO? gamesCollection)
    {
        _gamesCollection = gamesCollection ?? _gamesCollection;
        _maxExpValue = _gamesCollection.xpToGetReward;
        _heldBack = 0;
        ExperienceSaveManager.LoadResult();
        UpdateLine();
    }

    public void UpdateLine() => ShowLine(Shown >= _maxExpValue ? 1 : Math.Max(0, Shown / _maxExpValue));

    public void ShowLine(float value)
    {
        bool isFull = value >= 1;
        _progressLine.FillAmount = value;
        if (!isFull)
            HideButton();
        else if (!_buttonShown)
            Run(IeRevealButton());
        ((Image)_rewardButton.Button.Face!).Picture = isFull ? _rewardSpriteOK : _rewardSpriteEmpty;
        _rewardButton.Button.Interactable = isFull;
    }

    /// <param name="fast">Without filling before the player's eyes.</param>
    /// <param name="animatedExp">Told how much is still to come.</param>
    public void AddExperience(float exp, Action? onComplete = null, bool fast = false, Action<float>? animatedExp = null)
    {
        ExperienceSaveManager.Add(exp);
        if (fast)
        {
            UpdateLine();
            onComplete?.Invoke();
            return;
        }

        HoldBack(exp);
        ShowSaved(exp, onComplete, animatedExp);
    }

    /// <summary>Leaves the bar where it is, though so much more is saved already.</summary>
    public void HoldBack(float exp)
    {
        _heldBack += exp;
        UpdateLine();
    }

    /// <summary>Fills the bar with what was held back.</summary>
    public void ShowSaved(float exp, Action? onComplete = null, Action<float>? animatedExp = null) =>
        Run(IE_AnimatedAddAddExperience(exp, onComplete, animatedExp));

    private IEnumerator IE_AnimatedAddAddExperience(float exp, Action? onComplete, Action<float>? animatedExp)
    {
        bool reveals = Shown < _maxExpValue && Shown + exp >= _maxExpValue;
        PlayCrystalAnimation();
        while (exp > 0 && Shown < _maxExpValue)
        {
            float step = Math.Min(exp, Clock.Delta * _animationSpeed);
            exp -= step;
            Release(step);
            animatedExp?.Invoke(exp);
            yield return Wait.EndOfFrame;
        }

        Release(exp);
        animatedExp?.Invoke(0);
        yield return Wait.Seconds(reveals ? AfterReveal : AfterAddition);
        onComplete?.Invoke();
    }

    private void Release(float exp)
    {
        // What many small steps leave over would keep a full bar from being full.
        _heldBack = _heldBack - exp < 0.001f ? 0 : _heldBack - exp;
        UpdateLine();
    }

    private void GetReward()
    {
        if (Shown < _maxExpValue)
            return;

        ExperienceSaveManager.Add(-_maxExpValue);
        Pay();
        PlayRewardEffect();
        UpdateLine();
    }

    private void Pay()
    {
        if (!_useCoinsAnimation || CoinsController.Instance.Alive() is not { } coins || CoinsSystem.Instance.Alive() is not { } counter)
        {
            CoinsSystem.Credit(_gamesCollection.coinsForReward);
            return;
        }

        Vector2 gift = Camera.Main!.ToWorld(_rewardButton.RectTransform.ScreenBounds.Center);
        coins.SpawnCoinsFromPanel(FlyingCoins, _gamesCollection.coinsForReward / FlyingCoins, gift, counter.GetWorldPosition() + WayOfCounter());
    }

    /// <summary>Where a counter is away it comes for the coins, and they fly to where it is going to be.</summary>
    private static Vector2 WayOfCounter()
    {
        if (PanelCoinsSystem.Instance.Alive() is not { } panel)
            return default;
        if (!panel.IsShown)
            panel.Show();

        Vector2 way = (panel.ShownPos - panel.PanelObj.Spot) * (panel.PanelObj.Canvas?.Scale ?? 1);
        return Camera.Main!.ToWorld(way) - Camera.Main.ToWorld(default);
    }
}
