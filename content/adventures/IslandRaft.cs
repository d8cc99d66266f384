/*
 * Assembles the raft as one object that carries its collider, its animator and its steering, with
 * the drawings in a child named "Body" and the spray in another. It needs the finished lanes, the
 * camera shake and both buttons. Parts that point back at the raft itself are joined only after it
 * has been created.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.TaviOsko.Pirates.IslandWay;
using Leaflock.Host;
using PlayerMovement = Leaflock.Game.TaviOsko.Pirates.IslandWay.PlayerMovement;

namespace Leaflock.Content;

/// <summary>The raft with the two boys. It rocks, its sail swells, and a log makes it jump.</summary>
internal static class IslandRaft
{
    private const float Rocking = 2.2f, Bump = 0.4f;

    public static SceneObject Build(MoveLine[] lanes, CameraShake shake, Button up, Button down)
    {
        Animator motion = new() { Graph = Motions() };
        // The raft starts in the last lane, which is the lowest, so draw order, scale and height
        // are all read from `lanes[^1]`. With the present lanes that is a scale of 2.5 and a
        // height of -2.85 * 2.5 = -7.125.
        SortingGroup order = new() { Order = lanes[^1].GetSortingOrder };
        SceneObject raft = new("Raft", IslandPlaces.RaftX, lanes[^1].spawnPoint.LocalPlace.Y)
        {
            LocalScale = new Vector3(lanes[^1].GetScale, lanes[^1].GetScale, 1),
            Layer = "Raft",
            Components =
            {
                order, motion, new Body { IsKinematic = true },

                // Shorter at the stern: what has passed the bow is as good as gone.
                new BoxCollider { IsTrigger = true, Size = new Vector2(2.8f, 0.3f), Offset = new Vector2(0.4f, 0) },
                new PlayerHitAnimation { _cameraShake = shake, animator = motion },
            },
            Children =
            {
                new SceneObject("Body")
                {
                    // The motions look for this child by its name, "Body". Moving it and not the
                    // raft keeps the rocking apart from the place that steering sets, and leaves
                    // collider and wake steady.
                    Children =
                    {
                        Lively.Picture("raft", 0, 0, 1, 0, 1),
                        Lively.Picture("raft-sail", -0.1f, 0.42f, 1, 1, 1.6f, new Track("") { ScaleX = Lively.Breath(1.04f, 1.6f) }),
                        Lively.Picture("raft-flag", -0.1f, 4.42f, 1, 2, 0.7f, new Track("") { Turn = Lively.Sway(5, 0.7f), ScaleX = Lively.Breath(0.94f, 0.7f) }),
                        AdventureBoys.Pirate(CharacterType.Oskolan, -1.05f, 0.4f, order: 3), AdventureBoys.Pirate(CharacterType.Tavi, 1.05f, 0.26f, order: 4),
                    },
                },
                Wake(),
            },
        };
        raft.Get<PlayerHitAnimation>()!.target = raft;
        // Lane places and lane data come from the same array and must keep the same order, as they
        // are matched by index. The mask lets the look to the side find only things on the
        // obstacle layer.
        raft.Components.Add(new PlayerMovement
        {
            positionTransforms = [.. lanes.Select(static lane => lane.spawnPoint)], _moveLines = lanes, playerTransform = raft, sorter = order, upButton = up, downButton = down,
            raycastLayerMask = Layers.Mask(IslandPlaces.InTheWay), _chageLineSound = Sounds.Get("NonLanguage/SFX_raft_lane"),
        });
        return raft;
    }

    /// <summary>
    /// Both motions drive X, Y and Turn of "Body", so neither leaves a value of the other standing.
    /// The bump ends at -0.03 and -1.5, the same sizes the rocking sways by, and the change back to
    /// rocking names no trigger.
    /// </summary>
    private static StateTable Motions() => new(
        [
            new Motion("Rocking", Rocking, new Track("Body") { X = Curve.Linear(0, 0, Rocking, 0), Y = Lively.Sway(0.03f, Rocking), Turn = Lively.Sway(1.5f, Rocking) }) { Loop = true },
            new Motion("Bump", Bump, new Track("Body")
            {
                X = Curve.Resting((0, 0), (0.1f, -0.3f), (Bump, 0)), Y = Curve.Resting((0, 0), (0.12f, 0.12f), (Bump, -0.03f)), Turn = Curve.Resting((0, 0), (0.1f, 6), (0.25f, -3), (Bump, -1.5f)),
            }),
        ],
        new Host.Change("Rocking", "Bump", "HitObstacle"), new Host.Change("Bump", "Rocking"));

    /// <summary>Drops fly up where the bow cuts the water.</summary>
    private static SceneObject Wake() => new("Wake", 1.9f, -0.1f)
    {
        Components =
        {
            new Particles
            {
                // The drops live in the raft's own space and so go along when it changes lanes.
                // They stay fully white for the first 60 percent of their life, then fade to
                // nothing.
                Pictures = Effects.Drawings("drop-small", "bubble"), Order = 5, Loop = true, Rate = 7,
                Life = (0.4f, 0.7f), Speed = (0.5f, 1.1f), Size = (0.06f, 0.14f), From = new Vector2(0.15f, 0.05f),
                Direction = (125, 50), Force = new Vector2(-1.5f, -2.5f), InWorldSpace = false, ColorOverLife = new Gradient((0, Color.White), (0.6f, Color.White), (1, Color.White.Fade(0))),
            },
        },
    };
}
