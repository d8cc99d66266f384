using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Whoever dived comes up where the player taps, and dives again.</summary>
public sealed class DiveClickGame : ClickGameBase
{
    /// <summary>He needs room for his arms.</summary>
    private const float PapaStep = 2.37f;

    internal Tapper _tapper = null!;

    /// <summary>The corners of the water: two at one side, then the two across from them in the same direction.</summary>
    internal List<SceneObject> _areaPoints = [];
    private readonly Wait _delayBeforeDive = Wait.Seconds(1.5f);
    private bool _personIsUnderWater;
    private bool _clickIsDone;

    protected override void UponDisable()
    {
        _tapper.OnClick -= HandleClickOnTapper;
        Person.Alive()?.RemoveBlocker(Owner);
    }

    protected override void OnStartGame()
    {
        _clickIsDone = false;
        _tapper.OnClick += HandleClickOnTapper;
    }

    protected override void OnEndGame()
    {
        _tapper.OnClick -= HandleClickOnTapper;
        _tapper.Disable();
        if (!Person.IsAlive())
            return;

        Person.RemoveBlocker(Owner);
        Person.Play(new PoolClickGameEnter());
        Animations.SetAnimatorSpeed(1);
    }

    protected override void ProcessAnimEvents(AnimEventType type)
    {
        if (type != AnimEventType.UnderWaterUponDive)
            return;

        _personIsUnderWater = true;
        Animations.SetAnimatorSpeed(0);
    }

    protected override IEnumerator GameSequence()
    {
        _personIsUnderWater = false;
        Animations.ResetTrigger();
        Vector2 place = GenerateRandomPointInPool();
        yield return Wait.Until(() => _personIsUnderWater);

        while (true)
        {
            _tapper.SetToGame(place);
            yield return Wait.Until(() => _clickIsDone);

            _clickIsDone = false;
            SurfaceAt(place);
            yield return _delayBeforeDive;

            Person!.Play(new DiveTriggerAnim());
            yield return Wait.Until(() => _personIsUnderWater);
            _personIsUnderWater = false;
            place = GenerateRandomPointInPool();
            yield return Wait.Until(() => _personIsUnderWater);
        }
    }

    private void SurfaceAt(Vector2 place)
    {
        // In a pool that is turned round the water lies on the other side.
        if (Person!.Character.CharacterType == CharacterType.Papa)
            place.X -= Owner.IsTurnedRound ? -PapaStep : PapaStep;
        Person.Owner.Place = place;
        Animations.SetAnimatorSpeed(1);
        Run(IeIgnoreFinger());
    }

    /// <summary>The tap was meant for the target: whoever comes up under the same finger isn't called out of the water by it.</summary>
    private IEnumerator IeIgnoreFinger()
    {
        Person!.AddBlocker(Owner, "comes up under a finger");
        yield return Wait.While(static () => Stage.Current.Input.Touches.Count > 0);
        yield return null;
        Person.Alive()?.RemoveBlocker(Owner);
    }

    private Vector2 GenerateRandomPointInPool()
    {
        float along = Dice.Share(), across = Dice.Share();
        return Vector2.Lerp(
            Vector2.Lerp(_areaPoints[0].Place, _areaPoints[1].Place, along), Vector2.Lerp(_areaPoints[2].Place, _areaPoints[3].Place, along), across);
    }

    private void HandleClickOnTapper()
    {
        _clickIsDone = true;
        SpawnRandomAmountOfCoins(_tapper.Owner.Place);
    }
}
