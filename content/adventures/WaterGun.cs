/*
 * Assembles the scene of a water fight: two robots behind cardboard covers, a water gun, a health
 * bar, a results window and the WaterFight component that gets hold of them. The template's
 * factory builds these parts first and hangs them in the tree afterwards, because the fight must
 * refer to the very instances that are shown. The helpers return a component or a scene object and
 * hand over further parts through out parameters. A returned component is already attached, so its
 * Owner is the object to hang up.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.WaterGun;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Papa is the robot. He comes out of his castles of cardboard and throws water balloons right at the player.</summary>
public static class WaterGun
{
    /// <summary>
    /// Drawing orders, from back to front. A robot (10) stands behind its castle cover (12), and
    /// the ring to tap (Castle - 1 = 11) fits just between them. The jet (16), the pistol (17) and
    /// Oskolan (18) lie in front of that, and the wet window (50) over the rest of the scene's
    /// pictures.
    /// </summary>
    private const int Lawn = 2, Behind = 9, Robot = 10, Castle = 12, Near = 16, OverAll = 50;
    private const int Worth = 2;
    /// <summary>
    /// Shared by the Cover objects and the castle pictures, so a robot and its castle stand on one
    /// line. Change it here and not at one of them.
    /// </summary>
    private const float Floor = -1.75f;

    private static readonly int[] _stars = [5, 15, 25];

    public static readonly Template<SceneObject> Scene = new("Scenes/WaterGun", static () =>
    {
        // The starts, -3.7 and 4, are also the x of the two castle pictures below, so each robot
        // begins behind its own castle. Move a castle and its robot's start together.
        Enemy left = Build("Left", -3.7f, 0.05f, 1.3f), right = Build("Right", 4, 0.5f, -1.3f);
        SceneObject welma = AdventureBoys.Actor(CharacterType.Welma, 3.95f, -0.6f, -1, Behind, "hat-paper"), oskolan = AdventureBoys.Actor(CharacterType.Oskolan, -5.1f, -4.1f, 1.45f, Near + 2);
        oskolan.Components.OfType<Figure>().First().Rig!.View = RigView.Back;
        oskolan.Components.Add(new LowerEdge());
        // Wholly transparent at first. The same sprite goes into the wet window object and into
        // the fight, so a change of its tint by the fight shows on the screen.
        Sprite wet = new("adventures/wet-window") { Order = OverAll, Tint = Color.White.Fade(0), Tiled = true };
        // The scene has two puddles. This one is handed to the fight; the one at x = 1 is created
        // in the list of children and stays plain scenery.
        SceneObject puddle = Lively.Picture("puddle", -1.4f, -3.1f, 0.5f, Lawn, 1), ring = Ring(), bar = Bar(out Image fill), results = ResultsWindow.Build(_stars, Worth);
        // The jet and the splash come back without a parent. They are hung beside the pistol and
        // not under it, so they do not move along when the pistol is placed.
        PlayerGun gun = Gun(out SceneObject jet, out SceneObject splash);
        SceneObject scene = new("WaterGun")
        {
            Components = { new AwakeSceneAnalytics() },
            Children =
            {
                SeaScenery.View(sky: Color.Hex("#a5dcef")),
                HighWindow.Around("water-garden", 1, -1), Lively.Picture("water-garden", 0, 0, 1, 0, 1), Lively.Picture("puddle", 1, -2.3f, 0.8f, Lawn, 1), puddle, welma, Cover(left), Cover(right),
                Lively.Picture("castle-cover", -3.7f, Floor, 1.05f, Castle, 1), Lively.Picture("castle-cover", 4, Floor, -0.95f, Castle, 1), ring, oskolan,
                jet, splash, gun.Owner,
                new SceneObject("Wet window") { Components = { wet, new HeightFitter { _half = 5, _up = true, _down = true } } },
                new SceneObject("Screen") { Components = { new Canvas { CatchesTouches = false } }, Children = { bar } },
                results,
                new SceneObject("Fight")
                {
                    Components =
                    {
                        new WaterFight
                        {
                            _enemies = [left, right], _gun = gun, _results = results.Get<GameLevelProgressManager>()!,
                            _wetWindow = wet, _puddle = puddle, _bar = fill, _uiComponents = [bar], _ring = ring,
                            _friends = [welma.Get<ReactionCharacter>()!, oskolan.Get<ReactionCharacter>()!],
                        },
                    },
                },
            },
        };
        AdventureScreen.LeadHome(scene);
        return scene;
    });

    /// <summary>
    /// Makes one inactive robot and returns its Enemy. The robot's height is 0 because it hangs
    /// under a Cover, which supplies the real height.
    /// </summary>
    private static Enemy Build(string name, float start, float end, float size)
    {
        SceneObject robot = AdventureBoys.Actor(CharacterType.Papa, start, 0, size, Robot, "robot");
        // Follows the bone's place but not its turn, so what hangs here keeps upright while the
        // arm swings.
        SceneObject hand = new("Hand") { LocalScale = new Vector3(0.35f), Components = { new BoneFollower { Bone = "propF", Turns = false } } };
        // The offset is half the height: the box runs from the robot's feet at 0 up to 2.5, and
        // 0.8 to either side.
        BoxCollider touched = new() { Size = new Vector2(1.6f, 2.5f), Offset = new Vector2(0, 1.25f), IsTrigger = true };

        // It waits long enough for a child that needs four seconds to aim: each hit puts off its throw.
        Enemy enemy = new()
        {
            _enemySkeleton = robot.Get<FigurePuppet>()!, _walkingAnimationName = "walk+mood-happy", _idleAnimationName = "Idle+mood-happy", _startPosition = start, _endPosition = end,
            _shootingDelay = 3, _shootingDuration = 1.6f, _health = 3, m_BallGO = WaterBalloons.Balloon, m_BalParent = hand, _sortingLayer = Robot, _touched = touched,
            _hitSound = new SoundChoice("SFX_robot_hit"),
        };
        robot.Name = $"{name} robot";
        robot.Active = false;
        robot.Get<PersonSounds>()!._steps = new SoundTable { { "", "SFX_robot_step" } };
        robot.Children.Add(hand);
        robot.Components.Add(touched);
        // Enemy must be attached before the method returns, since Cover reaches the robot through
        // enemy.Owner.
        robot.Components.Add(enemy);
        return enemy;
    }

    /// <summary>The robot ducks with it.</summary>
    private static SceneObject Cover(Enemy enemy) => new("Cover", 0, Floor) { Children = { enemy.Owner } };

    private static PlayerGun Gun(out SceneObject jet, out SceneObject splash)
    {
        jet = Lively.Picture("water-jet", 0, 0, 1, Near, 1);
        // The burst lies one order below the ring, so the ring stays visible on top of it.
        splash = new SceneObject("Splash") { Children = { Lively.Picture("balloon-burst", 0, 0, 0.42f, Near - 1, 1), Lively.Picture("aim-ring", 0, 0, 0.9f, Near, 1) } };
        // Turns 60 degrees in one second, the same pace as the ring in Ring, which takes 6 seconds
        // for 360.
        Lively.Move(splash, 1, new Track("aim-ring") { Turn = Curve.Linear(0, 0, 1, 60) });
        jet.Active = splash.Active = false;
        // Placed relative to the pistol and hung under it, so the nozzle keeps to the barrel when
        // LowerEdge or the gun moves the pistol.
        SceneObject nozzle = new("Nozzle", -1.32f, 0.92f);
        PlayerGun gun = new() { _nozzle = nozzle, _jet = jet, _splash = splash, _points = 145, _sound = Sounds.Get("NonLanguage/SFX_water_jet_loop") };
        SceneObject pistol = Lively.Picture("water-gun", 4, -2.75f, 1.1f, Near + 1, 1);
        pistol.Components.Add(gun);
        pistol.Components.Add(new LowerEdge());
        pistol.Children.Add(nozzle);
        return gun;
    }

    /// <summary>
    /// Starts inactive. A full turn ends at the angle where it began, so a repeat shows no jump.
    /// </summary>
    private static SceneObject Ring() =>
        Lively.Move(
            new SceneObject("Tap here") { Active = false, Children = { Lively.Picture("aim-ring", 0, 0, 1.1f, Castle - 1, 1) } },
            6, new Track("aim-ring") { Turn = Curve.Linear(0, 0, 6, 360) });

    /// <summary>
    /// Returns the whole bar for the fight to treat as one piece of the screen, and its inner image
    /// apart, so that the filling can change alone.
    /// </summary>
    private static SceneObject Bar(out Image fill)
    {
        // Neither image catches touches, so a tap on the bar still reaches the game behind it. The
        // filling is 320 wide in a frame of 336, which leaves 8 at either end.
        fill = new Image("ui/bar-fill-coral") { CatchesTouches = false, Fill = FillKind.Right };
        return new SceneObject("Robot's strength")
        {
            Components = { Area.At(0.5f, 1, 0, -48, 336, 42), new Image("ui/bar") { CatchesTouches = false } },
            Children = { new SceneObject("Fill") { Components = { Area.At(0.5f, 0.5f, 0, 2, 320, 24), fill } } },
        };
    }
}
