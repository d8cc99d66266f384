/*
 * Runs an endless loop that waits, looks once at the wheel, and throws through the spawner as a
 * touch would. InitAI has to come before StartAI, as the level sets the wait.
 */
using System.Collections;

namespace Leaflock.Game.ArrowWheel;

/// <summary>The computer's hand: now and then it looks, and throws when something worth having comes near.</summary>
public sealed class ArrowThrowerAI : Component
{
    private const float TopLevel = 20, LevelsForOne = 10;

    internal ArrowThrowerPlayer _player = null!;
    internal ArrowSpawner _spawner = null!;
    internal ArrowCircle _circle = null!;
    internal float _timeToHit = 0.8f;
    internal float _deltaTime = 0.5f;
    internal float _deltaAITime = 1;
    private float _aiDif;

    /// <summary>
    /// Level 20 adds nothing to the wait, level 10 adds one _deltaAITime and level 0 two.
    /// </summary>
    public void InitAI(int level) => _aiDif = (TopLevel - level) / LevelsForOne;

    public void StartAI() => Run(IeThrow());

    public void StopAI() => StopAll();

    private IEnumerator IeThrow()
    {
        yield return Wait.Seconds(_timeToHit);
        while (true)
        {
            yield return Wait.Seconds(_timeToHit + _deltaTime * Dice.Share() + _deltaAITime * _aiDif);
            // Looks only at this moment; a bonus that passes during the wait is missed.
            if (_circle.HaveBonusInThisAngle(_player.isFirst))
                _spawner.TryToLaunch(_player);
        }
    }
}
