/*
 * Takes the family from the gate to the tent, and after the dressing out again to the result map.
 * EndMove pans the camera, sends everybody off and starts CompleteMoving, which sends the kids in.
 * Each landing comes back to AddKid through OnAddKid, and the last one opens the dressing
 * interface. Complete, called through OnComplete, closes it and runs CompleteLevelRoutine.
 */
using System.Collections;
using System.Numerics;
using Leaflock.Game.IslandWay.Utility;

namespace Leaflock.Game.DressingUp;

/// <summary>From the gate into the tent, and out of it again.</summary>
public sealed partial class CutSceneDressing
{
    private const float SlowPan = 11, RoomSize = 4, Leaving = 0.6f, LastWords = 2.75f;

    private static readonly Vector2 _nextKid = new(-2, 0);

    public IEnumerator EndMove()
    {
        CameraController.AskMove(_cameraPositionTransform.Place, SlowPan);
        float run = 0;
        foreach (PersonBase person in _characterList)
        {
            Vector2 to = GetPosition(_endMovePosition, person.GetCharacterKey);
            // Somebody without an entry gets the origin from GetPosition, so he stays where he is
            // and costs no pause.
            if (IsNone(to))
                continue;

            yield return Wait.Seconds(Dice.Range(0.15f, 0.25f));
            run = Send(person, to, run);
        }

        // Walkers add nothing to run, so they may still be on their way when the kids set off.
        yield return Wait.Seconds(run + 0.1f);
        Run(CompleteMoving());
    }

    public IEnumerator CompleteMoving()
    {
        AdsManager.HideSmallBanner();
        for (int i = 0; i < _kidsBeforeDressingPosition.Length; i++)
            foreach (PersonDressing kid in _kidsList)
            {
                MovePosition place = _kidsBeforeDressingPosition[i];
                if (kid.GetCharacterKey != place.GetCharacterKey)
                    continue;

                yield return Wait.Seconds(Dice.Range(0.15f, 0.25f));
                // Started on the kid, so the loop goes on without waiting for him. The landing
                // place goes by the entry's index: entry 0 lands on the marker, entry 1 two units
                // left of it.
                kid.Run(kid.MoveToDressing(place.GetPosition.Place, _dressingKidJumpPosition.Place + i * _nextKid));
            }
    }

    public void AddKid()
    {
        _kidsCount++;
        // With two kids the first arrival leaves the count at 1 and returns here; the second makes
        // it 2 and opens the room.
        if (_kidsCount != _kidsList.Length)
            return;

        _particle?.Play();
        _dressingInterface.Active = true;
        _clothes.Active = false;
        HearOthers(false);
        // TentRoom needs 0.45 seconds to open once _dressingInterface is active, so the camera
        // goes in after 0.5, when the tent fills the view.
        this.Wait(Zooming, () =>
        {
            CameraController.AskSize(RoomSize, Zooming);
            CameraController.AskMove(_cameraDressingPositionTransform.Place, Zooming);
        });
    }

    public void Complete()
    {
        _dressingInterface.Active = false;
        HearOthers(true);
        Run(CompleteLevelRoutine());
    }

    public IEnumerator CompleteLevelRoutine()
    {
        foreach (PersonBase person in _characterList)
            if (GetPosition(_afterDressingPosition, person.GetCharacterKey) is var place && !IsNone(place))
                person.GetCharacter.Walk(place);
        CameraController.AskSize(_beginCameraSize, Leaving);
        for (int i = 0; i < _kidsList.Length; i++)
        {
            // Runs on the kid, so the next one follows 0.2 seconds later while this one still
            // jumps.
            _kidsList[i].Run(_kidsList[i].MoveAfterCutScene(_afterDressingKidJumpPosition.Place + i * _nextKid));
            yield return Wait.Seconds(0.2f);
        }

        AudioController.PlaySound(_completeAudio, StreamGroup.VOICE);
        yield return Wait.Seconds(LastWords);

        // They go on waving behind the map, but nobody sees it.
        foreach (PersonDressing kid in _kidsList)
            kid.Owner.GetBelow<PersonSounds>()?.Enabled = false;
        yield return _progressMap.ShowResult();
        yield return Wait.Seconds(0.5f);
        _progressMap.LetGoOn();
    }

    /// <summary>They are still on their way when the tent is seen from inside.</summary>
    private void HearOthers(bool areHeard)
    {
        foreach (PersonBase person in _characterList)
            if (person is not PersonDressing)
                person.Owner.GetBelow<PersonSounds>()?.Enabled = areHeard;
    }
}
