using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Stands free at the edge of the hallway, so one sees who comes in.</summary>
internal static class FrontDoor
{
    public static SceneObject Build(PlanPiece piece) => new(piece.Art, piece.Pivot.X, piece.Pivot.Y)
    {
        Components =
        {
            new Sprite(piece.Art), HouseInside.Base(piece), HouseFloor.Under(piece), new HouseEntranceDoor(),
            new IncomeMissionDoor { _openDoorSprite = Pictures.Get(piece.Art + "-open"), _openDoorPosition = new Vector3(piece.Pivot, 0) },
        },
    };
}
