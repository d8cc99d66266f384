/*
 * Pays the gained coins into the purse while coin pictures fly towards it. ShowBalance slides the
 * counter in and then starts two independent routines: IeCount moves the money, IeFlyCoins only
 * shows pictures. _uncounted holds what is earned but not yet in the purse, and CountRest adds it
 * in one go when the counting is cut short.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The purse slides in and fills, coin by coin.</summary>
public sealed partial class GameLevelProgressManager
{
    private const float Flight = 0.3f, Interval = 0.15f;

    internal Area _balanceCounter = null!;
    internal float _offsetBalanceCounter;
    internal Area _coinIcon = null!;
    internal Area _coinsPoint = null!;
    internal Image[] _coins = [];
    internal int _countTime = 3;
    private Routine? _counting, _flying;
    private int _uncounted;

    /// <summary>At each coin that goes into the purse.</summary>
    public event Action? OnCoinCounted;

    private void ShowBalance() =>
        _balanceCounter.SpotTo(new Vector2(0, _offsetBalanceCounter), 0.25f).Eased(Ease.BackOut).OnComplete(() =>
        {
            _counting = Run(IeCount());
            _flying = Run(IeFlyCoins());
        });

    private IEnumerator IeCount()
    {
        // Spreads the sum over _countTime: 30 coins in 3 seconds take 0.1 seconds each. Max
        // prevents a division by zero when nothing was gained; the loop is then skipped and the
        // button still appears.
        Wait step = Wait.Seconds(_countTime / (float)Math.Max(1, _uncounted));
        while (_uncounted > 0)
        {
            yield return step;
            _uncounted--;
            BalanceManager.AddBalance(1);
            OnCoinCounted?.Invoke();
        }

        BalanceManager.SaveBalanceGlobal();
        this.Wait(continueButtonShowDelay, () => ShowContinue(true));
    }

    private IEnumerator IeFlyCoins()
    {
        // Ends one flight early, so that the last coin lands within the counting: (3 - 0.3) / 0.15
        // makes about 18 coins, whatever the sum.
        for (float left = gainedBalance > 0 ? _countTime - Flight : 0; left > 0; left -= Interval)
        {
            Fly(Array.Find(_coins, static coin => !coin.Owner.Active) ?? _coins[0]);
            yield return Wait.Seconds(Interval);
        }
    }

    private void Fly(Image image)
    {
        SceneObject coin = image.Owner;
        // With all coins in the air the first is taken again, while its old tweens still run.
        coin.KillTweens();
        coin.Active = true;
        coin.Place = _coinIcon.Owner.Place;
        coin.LocalScale = Vector3.One;
        coin.MoveTo(_coinsPoint.Owner.Place, Flight);
        coin.ScaleTo(0, Flight).Eased(Ease.BackIn).OnComplete(() => coin.Active = false);
    }

    private void StopCoins()
    {
        Stop(_counting);
        Stop(_flying);
        CountRest();
        foreach (Image coin in _coins)
            coin.Owner.Active = false;
    }

    /// <summary>Who leaves before the end of the counting has it all the same.</summary>
    private void CountRest()
    {
        int rest = _uncounted;
        // Cleared before it is added, so a second call, from OnDisabled after the window was
        // closed, pays nothing.
        _uncounted = 0;
        if (rest > 0)
            BalanceManager.AddBalance(rest);
    }
}
