/*
 * Sets off the crew's reaction to each ball that lands or is tapped, a new one cutting off the
 * last. Leave starts the retreat once PlayerShip has counted enough bursts. LeaveRoutine bars
 * moves and volleys, flips the ship, sails it off and changes the scene.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.ShipsFight;

/// <summary>How the pirates take it, and how they go.</summary>
public sealed partial class EnemyShip
{
    private const float Away = 3, UntilSwitch = 1.5f;

    internal SceneObject leavePoint = null!;

    public void HitPlayerHandler() => React(happy: true);

    public void TapPlayerHandler() => React(happy: false);

    public IEnumerator CharactersReactionRoutine(bool happy) => ReactionCharacter.IeReact(characters, happy);

    public void Leave() => Run(LeaveRoutine());

    public IEnumerator LeaveRoutine()
    {
        (canMove, canFire) = (false, false);
        yield return Wait.Seconds(1);

        // Again: the last move may have ended in the meantime.
        canFire = false;
        Stop(_volleys);
        Owner.KillTweens();
        Owner.LocalScale = new Vector3(-1, 1, 0);
        yield return Wait.Seconds(1);

        Owner.MoveXTo(leavePoint.Place.X, Away).Eased(Ease.Linear);
        // The move lasts 3 seconds but the scene changes after 1.5, so the ship is still sailing,
        // about halfway, when it goes.
        yield return Wait.Seconds(UntilSwitch);
        SceneLoader.GoTo(Scenes.IslandWay);
    }

    private void React(bool happy)
    {
        Stop(_reaction);
        _reaction = Run(CharactersReactionRoutine(happy));
    }
}
