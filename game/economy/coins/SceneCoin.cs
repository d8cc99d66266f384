using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A coin in the room: it hops onto the floor and waits for a tap, or flies to where it is needed.</summary>
public sealed partial class SceneCoin : Component, IPointerClick
{
    /// <summary>At which coins are heard.</summary>
    internal const float Volume = 0.6f;

    private const string SFX_COIN_DROP = "SFX_On_coin_drop";
    private const string SFX_COIN_PICK = "SFX_Pickup_Coin";
    private const float Depth = -1;
    private const float ImpatientTime = 0.75f;
    private const float PatientTime = 7;

    internal SortingGroup _sortingGroup = null!;
    internal Visual _mainCoin = null!;
    internal CoinAnimationSettingsSO[] _defaultSettings = [];
    private int _countInside = 1;
    private Tween? _seq;
    private bool _readyToCollect;

    private static List<SceneCoin>? _shown;

    /// <summary>What it still has to pay; nothing once its coins are on their way.</summary>
    private int _owed;

    public event Action<SceneCoin>? OnMouseUpAsButtonClick;

    /// <summary>All that lie or fly somewhere.</summary>
    internal static List<SceneCoin> Shown => _shown ??= [];

    public int countInside => _countInside;

    protected override void OnConfigure() => _sortingGroup ??= Owner.Get<SortingGroup>()!;

    protected override void OnEnabled() => Shown.Add(this);

    protected override void OnDisabled() => Shown.Remove(this);

    protected override void OnDestroyed()
    {
        StopAll();
        TryAddCoins();
    }

    public void OnPointerClick(Pointer pointer) => Collect();

    public void SetCoinsInside(int count)
    {
        _countInside = count;
        if (_owed > 0)
            Owe(count);
    }

    public void Drop(int count, bool immediatelyPickUp)
    {
        _countInside = count;
        Owe(count);
        Vector2 end = Owner.Place + new Vector2(Dice.Range(-2f, 2f), -Dice.Range(1f, 2f));
        _readyToCollect = true;

        Owner.Position = new Vector3(Owner.Place, Depth);
        _seq = new Sequence(Owner)
            .Then(Owner.JumpTo(end, Dice.Range(1f, 3f), 1, 1.5f))
            .With(Owner.ScaleTo(1, 0.5f));
        this.Wait(0.2f, static () => AudioController.PlaySound(SFX_COIN_DROP, StreamGroup.FX, Volume));
        Run(IeAutoCollect(immediatelyPickUp ? ImpatientTime : PatientTime));
    }

    /// <summary>To try it.</summary>
    public void Test() => Drop(3, immediatelyPickUp: false);

    public void TryAddCoins()
    {
        int coins = _owed;
        if (coins == 0)
            return;

        Owe(0);
        CoinsSystem.Credit(coins);
    }

    private void Owe(int coins)
    {
        CoinsDataStore.Owe(coins - _owed);
        _owed = coins;
    }

    private void Collect()
    {
        if (!_readyToCollect)
            return;

        // From here on its coins fly by themselves.
        Owe(0);
        OnMouseUpAsButtonClick?.Invoke(this);
        _readyToCollect = false;

        // One shrinking at a time: a second one would outlast the first, and switch off a coin that was dropped anew.
        _seq.KillIfValid();
        _seq = Owner.ScaleTo(0, 0.25f).OnComplete(() =>
        {
            _sortingGroup.Order = 0;
            Owner.Active = false;
        });
        AudioController.PlaySound(SFX_COIN_PICK, StreamGroup.FX, Volume);
    }

    private IEnumerator IeAutoCollect(float seconds)
    {
        yield return Wait.Seconds(seconds);
        _readyToCollect = true;
        Collect();
    }
}
