/*
 * Decides what happens when a flying arrow reaches the wheel. TryToHitCircle turns the wheel's
 * angle into a landing place, takes the bonuses near it, then looks for room among the arrows that
 * stick there. A bonus taken comes back by its event to HandleBonus, which may end the wheel.
 * InitAllBonus must have run first, as it fills the places and subscribes to them.
 */
namespace Leaflock.Game.ArrowWheel;

public sealed partial class ArrowCircle
{
    /// <summary>How near a bonus has to come before the computer throws.</summary>
    private const float SeenFrom = 20;

    internal List<Arrow> arrowsOnCircle = [];

    /// <summary>Whether the arrow sticks. What lies near its place is taken either way.</summary>
    public bool TryToHitCircle(Arrow arrow)
    {
        float angle = CircleAngle.Landing(_currentAngle, arrow.isFirstPlayer);
        // May take the last coin and start the wheel's fall; an arrow that finds room still
        // sticks, and goes down with it.
        TryToCollectBonus(arrow, angle);
        if (!HaveFreePlaceInCurrentAngle(arrow, angle))
            return false;

        arrow.PlaceOnCircle(angle);
        arrowsOnCircle.Add(arrow);
        return true;
    }

    public bool HaveBonusInThisAngle(bool isFirstPlayer)
    {
        float angle = CircleAngle.Landing(_currentAngle, isFirstPlayer);
        foreach (ArrowCircleBonus bonus in _arrowCircleBonuses)
            if (!bonus.Collected && CircleAngle.Distance(bonus.Angle, angle) < SeenFrom)
                return true;
        return false;
    }

    public void InitAllBonus()
    {
        foreach (ArrowCircleBonus bonus in _arrowCircleBonuses)
        {
            bonus.Initialize(_bonusSettingsCollectionSO.PickRandom(), bonus.Angle);
            // The same bonuses serve each wheel, and a second subscription would pay every coin
            // twice.
            if (!_addSubscibeOnBonus)
                bonus.OnBonusUse += HandleBonus;
        }

        _addSubscibeOnBonus = true;
    }

    /// <summary>
    /// Also true when no place has drawn a coin: the first bonus taken then ends the wheel.
    /// </summary>
    public bool AllBonusCollected() => Array.TrueForAll(_arrowCircleBonuses, static bonus => bonus.Collected || !bonus.isCoin);

    public void ResetArrowsOnCircle()
    {
        foreach (Arrow arrow in arrowsOnCircle)
            arrow.HideArrow();
        arrowsOnCircle = [];
    }

    /// <summary>
    /// With an angleSize of 5, a landing at 355 takes a bonus at 3, as 8 is under 10.
    /// </summary>
    private void TryToCollectBonus(Arrow arrow, float angle)
    {
        foreach (ArrowCircleBonus bonus in _arrowCircleBonuses)
            if (!bonus.Collected && CircleAngle.Distance(bonus.Angle, angle) < 2 * arrow.angleSize)
                bonus.CollectBonus(arrow);
    }

    private bool HaveFreePlaceInCurrentAngle(Arrow arrow, float angle) =>
        !arrowsOnCircle.Exists(other => CircleAngle.Distance(other.angleOnCircle, angle) < other.angleSize + arrow.angleSize);

    private void HandleBonus(BonusSettings bonus, Arrow arrow)
    {
        switch (bonus.type)
        {
            case ArrowCircleBonusType.speedDown:
                // With the default values 50 becomes -50, then -60. A speedUp at -60 leads
                // straight to 50.
                _currentSpeed = _currentSpeed < 0 ? _currentSpeed * _speedMultiplier : -_speed;
                MiniGameSoundProvider.Play(static sounds => sounds.BonusUse);
                break;

            case ArrowCircleBonusType.speedUp:
                _currentSpeed = _currentSpeed > 0 ? _currentSpeed * _speedMultiplier : _speed;
                MiniGameSoundProvider.Play(static sounds => sounds.BonusUse);
                break;

            case ArrowCircleBonusType.coin:
                arrow.player.AddCoins(1);
                MiniGameSoundProvider.Play(static sounds => sounds.CoinGet);
                break;
        }

        if (AllBonusCollected())
            ResetCircle();
    }
}
