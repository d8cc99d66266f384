/*
 * Stages the two meetings that interrupt the journey, dolphins or a pirate ship, in the lane where
 * the raft is at that moment. Both clear that lane, shift the meeting place to its height, turn
 * the camera there and bring the guests in with the lane's scale and sorting order. Then they halt
 * the raft through StopMoving and let MinigameIntro change the scene after a delay. GenerateEvent
 * decides which of them runs.
 */
using System.Numerics;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>How the dolphins and the pirates come.</summary>
public sealed partial class EventsGenerator
{
    private const float DolphinSize = 0.5f, AboveDolphins = 2, AboveShip = 3;

    internal SceneObject piratesShip = null!, piratesMovePoint = null!;
    internal SortingGroup _shipRenderer = null!;

    /// <summary>From far away, before it is seen.</summary>
    internal SoundChoice? _shipSound;
    internal ReactionCharacter[] pirates = [];
    internal Dolphin[] dolphins = [];

    /// <summary>One for each dolphin; the second is in the middle of the picture.</summary>
    internal SceneObject[] dolphinsMovePoints = [];
    internal SceneObject pointsHolder = null!;

    public void DoplhinsEvent()
    {
        islandWayContainer.HideUI();
        islandWayContainer.ItemsSpawner.Clear(Line);
        // Comes before the camera and the dolphins are sent to the points, so that whatever hangs
        // on the holder is at the lane's height by then.
        pointsHolder.Position = new Vector3(pointsHolder.Place.X, Line.GetSpawnPoint.Y, 0);
        LookAt(dolphinsMovePoints[1].Place + new Vector2(0, AboveDolphins));
        float size = DolphinSize * Line.GetScale;
        for (int i = 0; i < dolphins.Length; i++)
        {
            SceneObject dolphin = dolphins[i]._dolphinSkeleton.Owner;
            dolphin.Active = true;
            // The negative X mirrors the dolphin: at a lane scale of 0.8 it gets -0.4 and 0.4.
            dolphin.LocalScale = new Vector3(-size, size, 0);
            dolphins[i]._meshRenderer.Order = Line.GetSortingOrder;
            dolphin.MoveTo(dolphinsMovePoints[i].Place, Arriving);
        }

        StopMoving();
        MinigameIntro(Scenes.Dolphins, Arriving);
    }

    public void PiratesEvent()
    {
        islandWayContainer.HideUI();
        islandWayContainer.ItemsSpawner.Clear(Line);
        piratesMovePoint.Position = new Vector3(piratesMovePoint.Place.X, Line.GetSpawnPoint.Y + 1, 0);
        RoomSounds.Instance.Play(_shipSound);
        piratesShip.Active = true;
        piratesShip.LocalScale = new Vector3(Line.GetScale, Line.GetScale, 0);
        _shipRenderer.Order = Line.GetSortingOrder;
        LookAt(piratesMovePoint.Place + new Vector2(0, AboveShip));
        piratesShip.MoveTo(piratesMovePoint.Place, Arriving).OnComplete(() =>
        {
            islandWayContainer.CharactersReaction(happy: false);
            foreach (ReactionCharacter pirate in pirates)
                pirate.PlayReaction(happy: true);
        });
        StopMoving();
        // The ship takes 3 of these 5 seconds to arrive, which leaves about 2 for the reactions.
        MinigameIntro(Scenes.ShipsFight, PiratesTalk);
    }

    /// <summary>One that comes, and before what it is drawn.</summary>
    public sealed class Dolphin
    {
        internal Puppet _dolphinSkeleton = null!;
        internal SortingGroup _meshRenderer = null!;
    }
}
