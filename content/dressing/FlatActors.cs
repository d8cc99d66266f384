using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The family as it plays in the old flat: moved by tables of its own, and out of the finger's reach.</summary>
internal static class FlatActors
{
    private const int Wow = 60, TakeKid = 61;

    /// <summary>How fast the legs go for the ways that are drawn for the scene.</summary>
    private const float RunRate = 1.1f, WalkRate = 1.5f;

    /// <summary>Degrees by which the baby sits up when it cries.</summary>
    private const float Lying = 30;

    /// <summary>Cells in which the boys appear.</summary>
    private const float Threshold = 0.6f;

    private static readonly Dictionary<int, string> _loops = new(PersonMotions.LoopMotions) { [DrillLoop.Index] = "drill" };
    private static readonly Dictionary<int, string> _actions = new(PersonMotions.OneShotMotions) { [Wow] = "wow", [TakeKid] = "take-kid" };

    public static SceneObject Build(CharacterType who)
    {
        SceneObject actor = People.Of(who).BuildTree();
        Figure figure = actor.GetBelow<Figure>(alsoInactive: true)!;
        bool isBoy = who is CharacterType.Tavi or CharacterType.Oskolan;
        PersonGraph graph = new(figure, _loops, _actions, isBoy ? RunRate : WalkRate) { Gait = isBoy ? "run" : PersonMotions.Walk };
        actor.Get<Animator>()!.Graph = who == CharacterType.Mama ? new MomGraph(graph, Wow, TakeKid) : graph;

        // The scene itself says who stands before whom, where they go, and what steps and tools sound like.
        actor.Get<IsoSpriteSorting>()!.Enabled = false;
        actor.Get<Walker>()!.Enabled = false;
        actor.Get<MouseDrag>()!.Enabled = false;
        (actor.Get<PersonSounds>()!._loops, actor.Get<PersonSounds>()!._steps) = ([], []);
        actor.Components.Add(new PersonStep { _stepSoundNames = ["SFX_step_1", "SFX_step_2", "SFX_step_3"] });
        if (isBoy)
            actor.Components.Add(new EdgeOfSight { _edge = HousePlan.ToWorld(12.3f, 0), _inwards = new Vector2(-1 / HousePlan.CellWidth, 1 / HousePlan.CellHeight) / Threshold });
        return actor;
    }

    /// <summary>The baby, as deep in its cot as it lies there.</summary>
    public static SceneObject Baby(CutSceneSoundProvider sounds, out YelvikaPerson baby)
    {
        Figure figure = new() { Rig = new Rig(People.Rig, nameof(CharacterType.Brann)) };
        Particles sleep = new()
        {
            Pictures = Effects.Drawings("sleep"), SortingLayer = "Effects", Loop = true, Rate = 0.7f, Life = (2, 2.4f), Speed = (0.25f, 0.35f), Size = (0.3f, 0.45f), Turn = (-10, 10),
            Direction = (75, 20), Start = new Vector2(-0.1f, 0.5f), ColorOverLife = new Gradient((0, Color.White.Fade(0)), (0.2f, Color.White), (1, Color.White.Fade(0))),
        };
        YelvikaAnimator animator = new() { _sleepParticleSystem = sleep };
        baby = new YelvikaPerson { _animator = animator, _soundProvider = sounds };
        Vector2 place = HousePlan.ToWorld(0, 0.1f, 1.05f), feet = Vector2.Transform(-Hips(), Matrix3x2.CreateRotation(float.DegreesToRadians(-Lying)));
        return new SceneObject("Brann", place.X, place.Y)
        {
            LocalTurn = new Vector3(0, 0, Lying),
            Components = { new Animator { Graph = new YelvikaGraph(figure) }, animator, baby },
            Children =
            {
                new SceneObject("Figure", feet.X, feet.Y) { LocalTurn = new Vector3(0, 0, -Lying), Components = { figure } },
                new SceneObject("Sleep") { Components = { sleep } },
            },
        };
    }

    private static Vector2 Hips()
    {
        Rig rig = new(People.Rig, nameof(CharacterType.Brann));
        rig.Play(0, "lie", loop: true, fade: 0);
        rig.Update(0);
        return rig.TryBone("hips", out Matrix3x2 bone) ? new Vector2(bone.M31, -bone.M32) / 100 : default;
    }
}
