/*
 * Keeps one waiting arrow for each player and replaces it as soon as it is thrown. Touches arrive
 * through OnTryLaunch, the computer calls TryToLaunch itself, and both pass the same checks.
 * Initialize and ClearAll belong in pairs, as they add and remove the handlers.
 */
using System.Numerics;

namespace Leaflock.Game.ArrowWheel;

/// <summary>Hands each player the next arrow, and throws the one that is ready.</summary>
public sealed class ArrowSpawner : Component
{
    internal ITemplate<Arrow> arrowPrefab = null!;
    internal ArrowCircle _arrowCircle = null!;
    internal float _readyPositionX = 8;
    internal float _spawnPositionX = 12;
    internal ArrowThrowerPlayer _player1 = null!;
    internal ArrowThrowerPlayer _player2 = null!;
    internal SoundChoice? _soundLaunch;

    /// <summary>Heard when somebody throws while there is no wheel.</summary>
    internal SoundChoice? _soundWait;

    /// <summary>
    /// All arrows made since Initialize, wherever they hang now, so that ClearAll also finds those
    /// on the wheel.
    /// </summary>
    private List<Arrow> _spawnedArrows = [];

    public Arrow? _arrowForPlayer1 { get; private set; }

    public Arrow? _arrowForPlayer2 { get; private set; }

    public void Initialize()
    {
        _spawnedArrows = [];
        _arrowForPlayer1 = SpawnArrowForPlayer(true);
        _arrowForPlayer2 = SpawnArrowForPlayer(false);
        _player1.OnTryLaunch += TryToLaunch;
        _player2.OnTryLaunch += TryToLaunch;
    }

    public Arrow SpawnArrowForPlayer(bool firstPlayer)
    {
        // Only an arrow that has bounced off and finished its fall is used again.
        Arrow? arrow = _spawnedArrows.Find(static arrow => arrow.CanBeRespawned);
        if (arrow is null)
            _spawnedArrows.Add(arrow = arrowPrefab.Spawn(Owner));

        int side = firstPlayer ? -1 : 1;
        arrow.Owner.KillTweens();
        arrow.Owner.Active = true;
        arrow.Owner.Place = new Vector2(side * _spawnPositionX, 0);
        arrow.Owner.Angle = firstPlayer ? 0 : 180;
        arrow.Initialize(firstPlayer ? _player1 : _player2, _arrowCircle);
        // Player 1's arrow slides from -12 to -8, player 2's from 12 to 8. It can't be thrown
        // before it arrives.
        arrow.MoveToStarPosition(side * _readyPositionX);
        return arrow;
    }

    public void TryToLaunch(ArrowThrowerPlayer player)
    {
        Arrow? arrow = player.isFirst ? _arrowForPlayer1 : _arrowForPlayer2;
        // Also ends here when there is no arrow, as after ClearAll.
        if (arrow is not { ReadyToLaunch: true })
            return;

        if (_arrowCircle.Blocked)
        {
            Refuse(player, arrow);
            return;
        }

        arrow.Launch();
        RoomSounds.Instance.Play(_soundLaunch);
        if (player.isFirst)
            _arrowForPlayer1 = SpawnArrowForPlayer(true);
        else
            _arrowForPlayer2 = SpawnArrowForPlayer(false);
    }

    /// <summary>
    /// Can be called before Initialize, when a game is left during the countdown: the list is empty
    /// then, and removing an absent handler does nothing.
    /// </summary>
    public void ClearAll()
    {
        // The wheel would otherwise keep destroyed arrows and try to hide them at its next reset.
        _arrowCircle.arrowsOnCircle = [];
        foreach (Arrow arrow in _spawnedArrows)
            arrow.Owner.Destroy();
        _spawnedArrows = [];
        (_arrowForPlayer1, _arrowForPlayer2) = (null, null);
        _player1.OnTryLaunch -= TryToLaunch;
        _player2.OnTryLaunch -= TryToLaunch;
    }

    private void Refuse(ArrowThrowerPlayer player, Arrow arrow)
    {
        if (!player.isHuman)
            return;

        arrow.Nod();
        RoomSounds.Instance.Play(_soundWait);
    }
}
