/*
 * Moves a coin along a curve to a target and settles there what it owes. The three Move methods
 * choose settings and debt, then run IeLerpOverTime with a function that gives the target and, for
 * coins that pay, TryAddCoins as the ending. The routine leaves the coin inactive and ready for
 * its next use.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

// The way through the air.
public sealed partial class SceneCoin
{
    private const float FlightTime = 1;
    private const float FlightVariation = 0.2f;
    private const float TailTime = 0.5f;

    /// <summary>Over everything.</summary>
    private const int FlyingOrder = 2000;

    /// <summary>
    /// One straight setting, made by the first coin, serves those that were given no other.
    /// </summary>
    private CoinAnimationSettingsSO _animationSettings = _straight ??= new();
    private static CoinAnimationSettingsSO? _straight;

    public void MoveToPanel(CoinAnimationSettingsSO? casso)
    {
        ChooseSettings(casso);
        _countInside = 1;
        Owe(1);
        Run(IeLerpOverTime(static () => CoinsSystem.Instance.Alive()?.GetWorldPosition(), TryAddCoins));
    }

    public void MoveToVector3Target(Vector2 _target, CoinAnimationSettingsSO? casso, bool tryAddCoinsOnEnd)
    {
        // A paying coin owes from take-off, so that its worth is on record while it flies.
        Owe(tryAddCoinsOnEnd ? _countInside : 0);
        ChooseSettings(casso);
        AudioController.PlaySound(SFX_COIN_PICK, StreamGroup.FX, Volume);
        Run(IeLerpOverTime(() => _target, tryAddCoinsOnEnd ? TryAddCoins : null));
    }

    public void MoveToTransTarget(SceneObject _target, CoinAnimationSettingsSO? casso)
    {
        ChooseSettings(casso);
        _countInside = 1;
        Run(IeLerpOverTime(() => _target.Alive()?.Place, null));
    }

    private void ChooseSettings(CoinAnimationSettingsSO? casso)
    {
        // With neither, the coin keeps what it flew with last, at first the straight way.
        if (casso is not null || _defaultSettings.Length > 0)
            _animationSettings = casso ?? Utils.GetRandomElement(_defaultSettings);
    }

    /// <param name="target">Asked each frame, since the camera moves; a target that has gone stays where it was.</param>
    private IEnumerator IeLerpOverTime(Func<Vector2?> target, Action? onComplete)
    {
        Vector2 from = Owner.Place, to = target() ?? from;
        Owner.LocalScale = Vector3.One;
        float duration = FlightTime + Dice.Range(-FlightVariation, FlightVariation);
        _sortingGroup.Order = FlyingOrder;
        for (float timer = 0; timer < duration; timer += Clock.Delta)
        {
            to = target() ?? to;
            float progress = _animationSettings.moveCurve.At(timer / duration);
            // The straying is read by progress, not by time: a yCurve value of 0.5 with size 20
            // moves the coin 10 off the line.
            Owner.Place = Vector2.Lerp(from, to, progress) + new Vector2(
                _animationSettings.xCurve.At(progress) * _animationSettings.curveSizeX,
                _animationSettings.yCurve.At(progress) * _animationSettings.curveSizeY);
            yield return Wait.EndOfFrame;
        }

        // The picture goes on arrival; the coins are credited only TailTime later.
        _mainCoin.Enabled = false;
        yield return Wait.Seconds(TailTime);

        _sortingGroup.Order = 0;
        onComplete?.Invoke();
        Owner.Active = false;
        // Switched on again only once the coin is inactive, so that it doesn't flash up at the
        // target, yet is visible on its next flight.
        _mainCoin.Enabled = true;
    }
}
