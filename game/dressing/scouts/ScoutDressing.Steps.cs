/*
 * Chains the steps behind the arrow button: each is handed to NextStepButton.TellShow and begins
 * with a press. ShowOther brings the other boy and offers BeginTies, which turns to the neckties
 * and later offers ShowOtherTie; that changes the boy again and offers BeginTying through
 * ShowTying. Once BeginTying has set _tyingStatus, RemoveCharacterFromList leads from boy to boy
 * without the button.
 */
using Leaflock.Game.IslandWay.Utility;

namespace Leaflock.Game;

/// <summary>What the button with the arrow does, time after time.</summary>
public sealed partial class ScoutDressing
{
    private const float ZoomTime = 0.5f, TieSize = 2.75f, TyingSize = 0.65f, NextDelay = 0.5f, TieDelay = 3;

    public void ShowTying()
    {
        // Drops all subscribers, so ChangeCharacter does nothing from here on unless somebody
        // subscribes again.
        OnChangeAction = null;
        _dressingUpSceneController.StopRoutines();
        NextStepButton.TellShow(BeginTying);
    }

    /// <summary>The other boy once more: he may want something else.</summary>
    private void ShowOther()
    {
        _characterChanger.ChangeCharacter();
        _characterChanger.IsInteractible = true;
        this.Wait(NextDelay, () => NextStepButton.TellShow(BeginTies));
    }

    private void BeginTies()
    {
        _characterChanger.IsInteractible = false;
        DressingUpSceneController.AskHideTypePanel();
        // From now on an emptied list no longer makes RemoveCharacterFromList offer ShowOther.
        _tieStatus = true;
        _dressingUpSceneController.StopRoutines();
        foreach (PersonDressing person in _personDressingList)
            person.BeginTie();
        // The clothes step has emptied the list, and RemoveCharacterFromList ignores whoever isn't
        // on it.
        MakeCharacterList();
        CameraController.AskSize(TieSize, ZoomTime);
        CameraController.AskMove(_cameraPositionTransform.LocalPlace, ZoomTime,
            () => this.Wait(TieDelay, () => NextStepButton.TellShow(ShowOtherTie)), linear: true);
    }

    private void ShowOtherTie()
    {
        _characterChanger.ChangeCharacter();
        ShowTying();
    }

    private void BeginTying()
    {
        if (_balanceCounter is not null)
            _balanceCounter.Active = false;
        _characterChanger.IsInteractible = false;
        DressingUpSceneController.AskHideElementPanel();
        CameraController.AskSize(TyingSize, ZoomTime);
        ComeNear();
        TyingPanel.TellBegin();
        // Choosing a tie may have taken boys off the list. They have to be on it again, since each
        // is now awaited until his tie is tied.
        MakeCharacterList();
        MoveTyingCamera();
        _tyingStatus = true;
    }

    /// <summary>So near, everybody has to stand still and in one place.</summary>
    private void ComeNear()
    {
        (_characterChanger.showPoint, _characterChanger._front, _characterChanger._waiting) = (_tyingPoint, _tyingFront, _tyingWaiting);
        foreach (DressingUpScene.CharactersChanger.SwitchCharacter one in _characterChanger.characters)
            one.onChangeAnimation = one.idleAnimation;
        _characterChanger.Initialize();
    }
}
