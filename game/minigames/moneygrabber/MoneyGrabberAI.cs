/*
 * Plays the money game with a single handle: it waits, takes the first free piece and pulls until
 * that piece is gone. IE_AILogick is the endless loop and IE_AIDragLogick one try within it. A
 * higher factor shortens the wait and strengthens the first pull. When the piece is collected, the
 * loop is stopped and started afresh.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.MoneyGrabber;

/// <summary>The computer takes one piece after the other and pulls it to the right, harder and harder.</summary>
public sealed class MoneyGrabberAI : Component
{
    private const int FingerId = 1000;
    private const float FirstPull = 0.7f, FirstGrowth = 0.3f;
    private const float LowestFactor = 0.3f, HighestFactor = 2;

    internal MoneyDragFollower _moneyDragFollower = null!;
    internal MoneyGrabberSpawner _spawner = null!;
    internal float _timeToTry = 1.5f;
    internal float _dragSpeed = 5;
    internal float _maxSpeed = 12;
    private float _aiDifficulty;
    private Money? _money;

    public void StartAI(int level)
    {
        // Level 7 gives 0.7 + 0.3 = 1 and level 17 gives 2, the highest; level 18 and above fall
        // back to 1. The small margin keeps rounding from pushing level 17 over the limit.
        _aiDifficulty = level / 10f + LowestFactor;
        if (_aiDifficulty > HighestFactor + 1e-4f)
            _aiDifficulty = 1;
        StopAI();
        Run(IE_AILogick());
    }

    public void StopAI()
    {
        StopAll();
        Forget();
        _moneyDragFollower.StopFollow();
    }

    public Money? TryGetFreeMoney() => _spawner.GetMoneyOnField();

    protected override void OnDestroyed() => Forget();

    private IEnumerator IE_AILogick()
    {
        while (true)
        {
            Forget();
            _moneyDragFollower.StopFollow();
            // With the default of 1.5 seconds, factor 2 waits 0.75.
            yield return Wait.Seconds(_timeToTry / _aiDifficulty);
            yield return IE_AIDragLogick();
        }
    }

    private IEnumerator IE_AIDragLogick()
    {
        if (TryGetFreeMoney() is not { } money)
        {
            yield return null;
            yield break;
        }

        float pull = FirstPull;
        _money = money;
        _moneyDragFollower.InitFollower(FingerId, HandleAt(money, pull), money);
        money.OnCollected += Money_OnCollected;
        yield return Wait.EndOfFrame;

        // At factor 1 and the default speeds the pull jumps from 0.7 to 4.3, then grows by 5 a
        // second up to 12.
        pull += _maxSpeed * _aiDifficulty * FirstGrowth;
        // A torn piece has already let go of the handle, so SetPosition does nothing until the
        // piece is put away and the loop ends.
        while (money.IsAlive() && money.Owner.IsActive)
        {
            pull = Math.Min(pull + Clock.Delta * _dragSpeed, _maxSpeed);
            _moneyDragFollower.SetPosition(HandleAt(money, pull));
            yield return Wait.EndOfFrame;
        }

        yield return null;
    }

    private static Vector2 HandleAt(Money money, float pull) => money.Owner.Place + new Vector2(pull, 0);

    private void Money_OnCollected(Money money)
    {
        StopAI();
        Run(IE_AILogick());
    }

    private void Forget()
    {
        if (_money is not null)
            _money.OnCollected -= Money_OnCollected;
        _money = null;
    }
}
