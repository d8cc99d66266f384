/*
 * Puts together the scout camp scene and the script that plays it. Actors, gate, tent and map come
 * from the helper classes; here they are placed under one scene object, and CutSceneDressing
 * receives references to all it has to move or show. The places people walk to are empty objects,
 * made by the local functions Spot and Go while the script is being filled in. Those functions add
 * to the scene, so the scene object has to be created before the script.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUp;
using Leaflock.Game.DressingUpScene;
using Leaflock.Host;
using FollowCamera = Leaflock.Game.IslandWay.Utility.CameraController;

namespace Leaflock.Content;

/// <summary>The family comes to the scouts' camp: a ticket opens the gate, and in the tent the boys become scouts.</summary>
public static class ScoutCamp
{
    /// <summary>Where the tent's inside lies.</summary>
    private static readonly Vector2 _tent = new(4.4f, 0);

    public static readonly Template<SceneObject> Scene = new("Scenes/ScoutCamp", static () =>
    {
        PersonDressing tavi = ScoutFamily.Boy(Character.Tavi, -10.4f, -2.95f, 3), oskolan = ScoutFamily.Boy(Character.Osk, -10.9f, -2.75f, 3);
        // Welma has the key Character.empty, so the entries with that key in the lists of places
        // below are hers.
        PersonBase mama = ScoutFamily.Adult(CharacterType.Mama, Character.Mom, -11.9f, -2.15f, 1.05f, 2), welma = ScoutFamily.Adult(CharacterType.Welma, Character.empty, -10.8f, -2.5f, 1.1f, 2);
        SceneObject ranger = AdventureBoys.Actor(CharacterType.Papa, 3.4f, -2.05f, -0.98f, 0, "hat-scout", "shirt", "trousers", "tie-2");
        Camera camera = new() { Size = 4, Background = Color.Hex("#74bd63"), Narrowest = AdventureScreen.Narrowest };
        SceneObject clothes = ScoutPlaces.Clothes(), dressing = ScoutTent.Build(tavi, oskolan, _tent), map = StageMap.Scouts(3, ScoutFamily.Hero());
        // Does not play by itself: the script holds it as _particle and has to start it.
        Particles joy = Effects.Confetti(50);
        (joy.PlayOnEnable, joy.SortingLayer, joy.Order) = (false, SortingLayers.Default, 6);
        // The gate needs the ranger for his answers to taps but does not take him in as a child,
        // so he is added to the scene separately below.
        TicketTask ticket = ScoutGate.Build(ranger, out SceneObject gate);
        SceneObject scene = new("ScoutCamp")
        {
            Components = { new AwakeSceneAnalytics() },
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { camera, new FollowCamera() } },
                ScoutPlaces.Meadow(), gate, clothes, ranger, mama.Owner, welma.Owner, oskolan.Owner, tavi.Owner,
                new SceneObject("Joy", _tent.X, -0.5f) { Components = { joy } },
                dressing, map,
            },
        };
        // Besides making an empty place, this adds it to the scene, so each call leaves one more
        // child there.
        SceneObject Spot(string name, float x, float y)
        {
            SceneObject spot = new(name, x, y);
            scene.Children.Add(spot);
            return spot;
        }

        // Several places for one person share a name, such as "Place of Tavi". The script tells
        // them apart by reference, and a search by name would not.
        MovePosition Go(Character who, float x, float y) => new(Spot($"Place of {who}", x, y), who);
        // In the first list each person keeps the height he or she starts at, so the way in is
        // level: Tavi goes from -10.4 to -1.45 at -2.95. Someone who changes a starting height
        // above should change it here too. The view of the room is taken from _tent, at 4.4 + 0.9
        // = 5.3, and moves along with the tent's inside.
        scene.Children.Add(new SceneObject("Script")
        {
            Components =
            {
                new CutSceneDressing
                {
                    _characterList = [tavi, oskolan, welma, mama], _kidsList = [tavi, oskolan], _otherPerson = ranger.Get<Game.Oru_Tessal.Character>()!,
                    _beginMovePosition = [Go(Character.Tavi, -1.45f, -2.95f), Go(Character.Osk, -2.95f, -2.75f), Go(Character.empty, -4.25f, -2.5f), Go(Character.Mom, -5.35f, -2.15f)],
                    _endMovePosition = [Go(Character.Tavi, 2.6f, -2.9f), Go(Character.Osk, 1.5f, -2.75f), Go(Character.empty, 2.5f, -2.85f), Go(Character.Mom, 6.7f, -2.5f)],
                    _kidsBeforeDressingPosition = [Go(Character.Tavi, 4.4f, -2.3f), Go(Character.Osk, 2.7f, -2.3f)],
                    _afterDressingPosition = [Go(Character.empty, 2.75f, -2.8f), Go(Character.Mom, 7, -2.45f)],
                    _dressingKidJumpPosition = Spot("Into the tent", 5.4f, -1.35f), _afterDressingKidJumpPosition = Spot("Out of the tent", 5.7f, -2.2f),
                    _otherPersonTransformPosition = Spot("Beside the gate", 1.9f, -2.05f),
                    _camera = camera, _cameraPositionTransform = Spot("View of the tent", 4.4f, 0), _cameraDressingPositionTransform = Spot("View of the room", _tent.X + 0.9f, _tent.Y),
                    _cardCameraPosition = Spot("View of the gate", 0.3f, -1.25f), _cameraCardSize = 1.75f,
                    _dressingInterface = dressing.Find("Dressing")!, _clothes = clothes, _particle = joy, _ticketTask = ticket,
                    _progressMap = map.Components.OfType<Game.MinigamesMap.ProgressMap>().First(),
                },
            },
        });
        AdventureScreen.LeadHome(scene);
        return scene;
    });
}
