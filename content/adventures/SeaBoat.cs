using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.SeaBattle;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The boat as the player sees it from its bench: the bow, the cannon, and the two boys from behind.</summary>
internal static class SeaBoat
{
    private const int Fruits = 6;

    /// <summary>Half a second to the middle of the sea.</summary>
    private const float Force = 32;

    /// <summary>Fruit begins to fly close to the eye, below the middle of the picture.</summary>
    private const float MuzzleAway = 2.2f, MuzzleHeight = -0.3f, CannonHeight = -2.65f;

    /// <summary>At this distance a fruit flies exactly over the finger's column; nearer and farther it is a hand's breadth beside it.</summary>
    private const float Exact = 20;

    /// <summary>What the picture shows from bottom to top, for each unit of distance.</summary>
    private const float Opening = 2 * SeaView.Half / SeaView.Eye;

    private static float CannonDepth => MuzzleAway - SeaView.Eye + 5 / Opening * (Exact - MuzzleAway) / Exact;

    /// <param name="boat">Moves with its eyes from lane to lane.</param>
    public static Rifle Build(SceneObject boat, Monster[] monsters, out Sprite haze)
    {
        boat.Children.Add(SeaView.Eyes(out Camera sea, out Camera onBoard, out CameraShake shake, out haze));
        SceneObject muzzle = new("Muzzle") { LocalPosition = new Vector3(0, MuzzleHeight, MuzzleAway - SeaView.Eye) };
        SceneObject cannon = Cannon(out PaperPuppet puppet), deck = new("Deck")
        {
            Children =
            {
                Lively.Picture("boat-bow", 0, -3.1f, 1.08f, 0, 1), Lively.Picture("boat-deck", 0, -3.1f, 1.08f, 1, 1),
                Lively.Picture("fruit-cannon-base", 0, -2.9f, 0.95f, 2, 1), cannon, Lively.Picture("fruit-basket", 3.8f, -3.3f, 0.9f, 4, 1),
                FromBehind(CharacterType.Tavi, -2.35f, -4.45f), FromBehind(CharacterType.Oskolan, 2.3f, -4.5f),
            },
        };
        PutOnBoard(deck);
        boat.Children.Add(muzzle);
        boat.Children.Add(deck);
        SeaFingers fingers = new() { _camera = sea, _monsters = monsters };
        Rifle rifle = new()
        {
            playerCannon = cannon, shotDir = muzzle, shotForce = Force, attackSpeed = 0.6f, curveY = Steepness(), aimCamera = onBoard, mainCamera = sea, skeleton = puppet, cameraShaker = shake,
            fruits = [.. Enumerable.Range(1, Fruits).Select(SeaFruit.Build)], _fingers = fingers, _turnSound = new SoundChoice("SFX_cannon_turn"), _loadSound = new SoundChoice("SFX_cannon_load"),
        };
        boat.Components.Add(fingers);
        boat.Components.Add(rifle);
        return rifle;
    }

    /// <summary>
    /// For each height of the finger the slope by which a fruit, falling a little all the way, meets the finger's line of
    /// sight where it reaches the monsters.
    /// </summary>
    private static Curve Steepness()
    {
        const int Points = 24;
        const float Nearest = 10, Farthest = 38, Sea = SeaView.Horizon / SeaView.Eye, Belly = SeaView.BelowEye - 0.8f;
        float depth = CannonDepth - (MuzzleAway - SeaView.Eye);
        List<CurveKey> keys = [];
        for (int i = Points; i >= 0; i--)
        {
            // From the upper edge of the picture, where the cannon's angle is the least, to the lower one.
            float finger = ((float)i / Points - 0.5f) * Opening, below = CannonHeight - finger * MuzzleAway;
            float forwards = depth / MathF.Sqrt(below * below + depth * depth), seconds = 1 / (forwards * Force);
            float meets = finger < Sea - Belly / Farthest ? Math.Max(Nearest, Belly / (Sea - finger)) : Farthest;
            float way = meets - MuzzleAway, fall = 9.81f * SeaFruit.Weight / 2 * way * way * seconds * seconds;
            float slope = (finger * meets - MuzzleHeight + fall) / way;
            keys.Add(new CurveKey(below / MathF.Sqrt(below * below + depth * depth), slope * forwards));
        }

        return new Curve([.. keys]);
    }

    private static SceneObject Cannon(out PaperPuppet puppet)
    {
        SceneObject smoke = new("Smoke", 1.85f) { Active = false, Components = { new Sprite("fx/puff") { Order = 3 } } };
        puppet = new PaperPuppet
        {
            _first = "idle",
            _motions =
            [
                new Motion("idle", 2, new Track("Barrel") { ScaleY = Lively.Breath(1.02f, 2) }) { Loop = true },
                new Motion("shot", 0.4f,
                    new Track("Barrel") { ScaleX = Curve.Resting((0, 1), (0.06f, 0.82f), (0.36f, 1)), ScaleY = Curve.Resting((0, 1), (0.06f, 1.1f), (0.36f, 1)) },
                    new Track("Smoke")
                    {
                        Active = Curve.Resting((0, 1)), X = Curve.Resting((0, 0), (0.4f, 0.4f)), Alpha = Curve.Resting((0, 0.9f), (0.4f, 0)),
                        ScaleX = Curve.Resting((0, 0.3f), (0.4f, 1.3f)), ScaleY = Curve.Resting((0, 0.3f), (0.4f, 1.3f)),
                    }),
            ],
        };
        SceneObject barrel = Lively.Picture("fruit-cannon", 0, 0, 1, 3, 1);
        barrel.Name = "Barrel";
        return new SceneObject("Cannon") { LocalPosition = new Vector3(0, CannonHeight, CannonDepth), LocalScale = new Vector3(0.95f), Components = { puppet }, Children = { barrel, smoke } };
    }

    private static SceneObject FromBehind(CharacterType who, float x, float y)
    {
        SceneObject boy = AdventureBoys.Pirate(who, x, y, 1.35f, 5);
        boy.Components.OfType<Figure>().First().Rig!.View = RigView.Back;
        return boy;
    }

    public static void PutOnBoard(SceneObject thing)
    {
        thing.Layer = SeaView.OnBoard;
        foreach (SceneObject part in thing.Children)
            PutOnBoard(part);
    }
}
