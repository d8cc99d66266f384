using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The counter on the screen: it counts up with a jingle and down with a sigh.</summary>
public sealed class CoinsSystem : Component
{
    private const string SFX_COIN_MOVE_END = "SFX_On_coin_move_end";
    private const string SFX_REMOVE = "SFX_Remove_coins";
    private const int MostSounds = 10;
    private const float CountStep = 0.02f;

    internal Label? _coinsText;
    internal Image? _coinImage;

    /// <summary>A second counter in the same scene.</summary>
    internal bool _ignoreSingletone;
    private int _coinsSoundsCount;
    private int _currentCoinsCount;
    private Routine? _coinsUIRoutine;

    public static CoinsSystem? Instance { get; private set; }

    protected override void OnInitialized()
    {
        if (!_ignoreSingletone)
            Instance = this;
    }

    /// <summary>Switched off while it counted, it never came to the end.</summary>
    protected override void OnEnabled()
    {
        RefreshText();
        _coinsSoundsCount = 0;
    }

    protected override void OnDisabled() => StopAll();

    /// <summary>With the counter's jingle, where there is a counter.</summary>
    public static void Credit(int coins)
    {
        if (Instance.Alive() is { } counter)
            counter.AddCoins(coins, playSound: true);
        else
            CoinsDataStore.AddCoins(coins);
    }

    public void AddCoins(int countCoins, bool playSound)
    {
        SetCurrentCoinsCount();
        CoinsDataStore.AddCoins(countCoins);
        CountToBalance();
        if (!playSound || _coinsSoundsCount >= MostSounds)
            return;

        _coinsSoundsCount++;
        PlayingSound sound = AudioController.PlaySound(SFX_COIN_MOVE_END, StreamGroup.FX, 0.6f);
        Run(IeFreeSound(sound.TimeLeft()));
    }

    /// <summary>Whether there are enough is the buyer's business.</summary>
    public void RemoveCoins(int countCoins)
    {
        SetCurrentCoinsCount();
        CoinsDataStore.RemoveCoins(countCoins);
        AudioController.PlaySound(SFX_REMOVE, StreamGroup.FX, 0.75f);
        CountToBalance();
    }

    /// <summary>At once, after somebody else changed the balance.</summary>
    public void RefreshText()
    {
        // One that still counts would end at the old balance.
        Stop(_coinsUIRoutine);
        if (_coinsText is not null)
            Write(CoinsDataStore.LoadCoins());
    }

    public void SetCurrentCoinsCount() => _currentCoinsCount = CoinsDataStore.LoadCoins();

    /// <summary>The place in the room that the coin on the counter covers.</summary>
    public Vector2 GetWorldPosition() =>
        Camera.Main is { } camera && _coinImage?.Owner.Get<Area>() is { } area ? camera.ToWorld(area.ScreenBounds.Center) : default;

    private void CountToBalance()
    {
        if (_coinsText is null)
            return;

        Stop(_coinsUIRoutine);
        _coinsUIRoutine = Run(IEUpdateUICoinsText());
    }

    private IEnumerator IEUpdateUICoinsText()
    {
        int target = CoinsDataStore.LoadCoins();
        while (_currentCoinsCount != target)
        {
            _currentCoinsCount += Math.Sign(target - _currentCoinsCount);
            Write(_currentCoinsCount);
            yield return Wait.Seconds(CountStep);
        }
    }

    private IEnumerator IeFreeSound(float seconds)
    {
        yield return Wait.Seconds(seconds);
        _coinsSoundsCount--;
    }

    private void Write(int coins) => _coinsText!.Text = coins.ToString(CultureInfo.InvariantCulture);
}
