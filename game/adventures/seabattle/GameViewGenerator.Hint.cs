using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>The first monster that rises waits with all the sea until it is tapped.</summary>
public sealed partial class GameViewGenerator
{
    /// <summary>On the screen, over the monster.</summary>
    internal Area hinter = null!;
    internal SoundClip? _hintSound;
    internal string hintSound = "";
    internal bool isHintActive, firstHintCreated;
    /// <summary>Heard when a finger misses the one that is shown.</summary>
    internal SoundChoice? _missSound;
    private Monster? _hinted;
    private ObstaclesLine? _hintedLine;
    private PlayingSound? _sound;
    private bool _isShown;

    /// <summary>The monster of this row that is nearest to the boat.</summary>
    private void Choose(ObstaclesLine line)
    {
        if (line.monsters.Count == 0)
            return;

        (_hinted, _hintedLine) = (line.monsters.MinBy(monster => AwayFromBoat(monster.Owner)), line);
        firstHintCreated = true;
    }

    private void HandleRise(Monster monster)
    {
        // When the row of the chosen one is over before it rose, or no finger can reach it, the next one stands in for it.
        if (_isShown || isGameComplete || monster != _hinted && _hintedLine is { IsSummoned: true } && _hintedLine.monsters.Contains(_hinted!))
            return;

        // The boat may have left it beside the picture, and time would wait for ever.
        Vector2 place = playerRifle._fingers.OnScreen(monster).Center;
        if (!InterfacePlaces.IsInReach(place) || playerRifle._fingers.At(place) != monster)
        {
            _hintedLine = null;
            return;
        }

        (_isShown, isHintActive, _hinted) = (true, true, monster);
        _sound = AudioController.PlayLoop(_hintSound);
        hinter.Owner.Place = hinter.Owner.FromPicture(cam.ToWorld(place));
        hinter.Owner.Active = true;
        monster.OnTap += HandleTap;
        AudioControllerBase.Play([hintSound]).LikeVoice().IgnorePause(true).Start();
        Clock.Scale = 0;
    }

    /// <summary>The hand beckons whoever taps beside it.</summary>
    private void Beckon()
    {
        Input input = Stage.Current.Input;
        if (!input.MouseDown || PauseManager.IsPaused || input.IsOverInterface(input.MousePlace) || playerRifle._fingers.At(input.MousePlace) == _hinted)
            return;

        RoomSounds.Instance.Play(_missSound);
        hinter.Owner.KillTweens();
        hinter.Owner.LocalScale = Vector3.One;
        hinter.Owner.ScaleTo(1.4f, 0.15f).Loops(2, LoopKind.BackAndForth).RealTime();
    }

    private void HandleTap(Monster monster, Vector3 screen)
    {
        // Behind the pause menu nothing is meant.
        if (PauseManager.IsPaused)
            return;

        EndHint();
        playerRifle.Shot(screen);
    }

    private void EndHint()
    {
        if (!isHintActive)
            return;

        LeaveHint();
        hinter.Owner.Active = false;
    }

    /// <summary>The next scene doesn't know of the hint.</summary>
    private void LeaveHint()
    {
        if (!isHintActive)
            return;

        isHintActive = false;
        _sound?.Stop();
        _hinted!.OnTap -= HandleTap;
        if (!PauseManager.IsPaused)
            Clock.Scale = 1;
    }

    /// <summary>The end of a pause lets time run, and the monster would drift away under the hand.</summary>
    private void HandlePause(bool isPaused)
    {
        if (!isPaused && isHintActive && !SceneLoaderBase.IsLoadingLevel())
            Clock.Scale = 0;
    }
}
