/*
 * Puts together the scene of the fight between the pirates' ship and the heroes' raft. The order
 * of building follows who needs whom: first the balls, then the pirates who throw them, then the
 * heroes, who are given the pirates as their enemy, and last the hint, which also refers to the
 * pirates. Scenery and both ships lie in a picture shifted to the middle given below, while the
 * balls and the hint hang directly on the scene.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.ShipsFight;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The pirates' ship throws balls of wool. Whoever bursts eight of them in the air wins, and the raft goes on.</summary>
public static class ShipsFight
{
    private const int Bursts = 8;

    /// <summary>Balls come down around the world's middle: the picture lies so that there is water, before the heroes' bow.</summary>
    private static readonly Vector2 _middle = new(-2.4f, 2.2f);

    /// <summary>
    /// Measured within the picture, from left to right. The ship starts at the middle one.
    /// </summary>
    private static readonly float[] _moorings = [0.8f, 2.5f, 4.2f];

    public static readonly Template<SceneObject> Scene = new("Scenes/ShipsFight", static () =>
    {
        SceneObject picture = new("Picture", _middle.X, _middle.Y)
        {
            Children =
            {
                SeaScenery.View(_middle),
                SeaScenery.Build(new Vector2(-4.6f, 2.9f), new Vector2(-1.6f, 2.02f), [(1, -1.6f, 3, 0.75f), (2, 5.2f, 3.1f, 0.7f)], 1.25f, -0.05f, -1.2f, -3.1f),
            },
        };
        SceneObject scene = new("ShipsFight") { Components = { new AwakeSceneAnalytics() }, Children = { picture } };
        // The balls stay outside the shifted picture, so their places count from the world's
        // middle and not from the ship.
        EnemyCannonball[] balls = WoolBalls.Build();
        foreach (EnemyCannonball ball in balls)
            scene.Children.Add(ball.Owner);
        EnemyShip pirates = Pirates(picture, balls);
        SceneObject heroes = HeroShip.Build();
        picture.Children.Add(heroes);
        // The heroes' ship must hold a "Tavi" with a Character, or building the scene fails here.
        heroes.Components.Add(new PlayerShip
        {
            introSound = "ships_intro", _speaker = heroes.Find("Tavi")!.Get<Game.Oru_Tessal.Character>(), _seaSound = Sounds.Get("NonLanguage/SFX_sea_loop"),
            characters = [.. heroes.GetAllBelow<ReactionCharacter>()], enemie = pirates, pointsToWeen = Bursts,
        });
        scene.Children.Add(Hint(pirates));
        AdventureScreen.LeadHome(scene);
        return scene;
    });

    private static EnemyShip Pirates(SceneObject picture, EnemyCannonball[] balls)
    {
        // The muzzle becomes a child of the ship and travels with it. The way out, the smoke and
        // the moorings belong to the picture and stay where they are while the ship sails.
        SceneObject ship = PirateShip.Build(), muzzle = new("Muzzle", -1.25f, 0.62f), leave = new("Way out", 11);
        ship.Place = new Vector2(_moorings[1], 0.5f);
        // Order 10 lies between the first wave at 0 and the second at 20, so the ship swims behind
        // the second.
        ship.Get<SortingGroup>()!.Order = SeaScenery.Wave1 + 10;
        ship.Children.Add(muzzle);
        SceneObject smoke = new("Smoke") { Components = { WoolBalls.Smoke() } };
        SceneObject[] moorings = [.. _moorings.Select(static (x, i) => new SceneObject($"Mooring {i + 1}", x))];
        foreach (SceneObject added in (SceneObject[])[ship, leave, smoke, .. moorings])
            picture.Children.Add(added);
        // The puppet and the characters are looked up on the finished ship, so PirateShip.Build
        // must already have put them there.
        return ship.Add(new EnemyShip
        {
            movePoints = moorings, cooldownMin = 1.5f, cooldownMax = 3, leavePoint = leave, cannonball = balls, shotDir = muzzle, _betweenGuns = new Vector2(0.75f, 0),
            queueMin = 1, queueMax = 4, queueTime = 0.8f, attackCooldownMin = 1, attackCooldownMax = 2,
            skeleton = ship.Get<PaperPuppet>()!, _smoke = smoke.Get<Particles>(), characters = [.. ship.GetAllBelow<ReactionCharacter>()],
        });
    }

    /// <summary>A hand that taps while the game's own time stands still.</summary>
    private static SceneObject Hint(EnemyShip pirates)
    {
        // Only this inner place starts inactive. The lesson around it stays active, so that its
        // component can run and show the hand.
        SceneObject place = new("Hint") { Active = false, Components = { Area.At(0.5f, 0.5f, 0, 0, 0, 0) } }, finger = Hand.Tapping();
        place.Children.Add(finger);
        // The canvas lets touches through, so the hint does not take the taps meant for the balls.
        return new SceneObject("Lesson")
        {
            Components = { new Canvas { CatchesTouches = false }, new TutorialShipFight { _hintObject = place.Get<Area>()!, _finger = finger, _enemyShip = pirates } },
            Children = { place },
        };
    }
}
