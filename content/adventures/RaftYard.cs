/*
 * Builds the yard scene and the story that leads through the making of the raft. Each step is made
 * by a helper that may add its own objects to the scene, and `YardStory` receives the steps in
 * order, together with the thought cloud, the star, the hand and both boys. Small helpers shared
 * with those steps give sounds and pressable pictures, while two pools keep splinters and drops
 * ready for use.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Oru_Tessal;
using Leaflock.Game.Yard;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Behind the shed the boys build a raft: logs, sail, anchor, a star, paint, a name, and a photo of it all.</summary>
public static class RaftYard
{
    /// <summary>From back to front.</summary>
    internal const int Scenery = -50, Mast = 0, Sail = 2, Logs = 20, Boys = 30, Tools = 36, Loose = 40, Pots = 45, Hints = 100;

    /// <summary>
    /// The function may run only once the class is fully set up: the pool templates it needs stand
    /// further down and are still null while this field is being set.
    /// </summary>
    public static readonly Template<SceneObject> Scene = new("Scenes/RaftYard", static () =>
    {
        SceneObject oskolan = AdventureBoys.Pirate(CharacterType.Oskolan, -5.6f, -1.85f, 1.15f, Boys), tavi = AdventureBoys.Pirate(CharacterType.Tavi, 4.8f, -1.85f, -1.15f, Boys);
        SceneObject hand = Hand.Carrying(), star = new("Star hint") { Components = { new Sprite("ui/star-lit") { Order = Hints }, new StarTip() } };
        SceneObject thought = Thought(4.85f, 1.75f), scene = new("RaftYard")
        {
            Components = { new AwakeSceneAnalytics() },
            Children =
            {
                AdventureScreen.View(Color.Hex("#78c067"), 4.7f, default),
                HighWindow.Around("water-garden", 1.2f, Scenery - 1), Lively.Picture("water-garden", 0, 0, 1.2f, Scenery, 1),
                Lively.Answering(Lively.Picture("yard-shed", -4.7f, -1, 1.05f, Scenery + 2, 1), "SFX_door_close"),
                Lively.Answering(HighWindow.Hung("paper-sun", -5.2f, 2.75f, 0.75f, Scenery + 1, 5, new Track("") { Turn = Lively.Sway(3, 5) }), "SFX_giggle"),
                HighWindow.Hung("cotton-cloud-1", -2.4f, 3.15f, 0.6f, Scenery + 1, 9, new Track("") { X = Lively.Sway(0.4f, 9) }),
                HighWindow.Grown("adventure-light", 0, 1.2f, Scenery + 3, 4.8f, up: true), Pools(), oskolan, tavi, thought, star, hand,
            },
        };
        // The offset of 0.95 is half the height of 1.9, so the touch area begins at the boy's own
        // origin and reaches upwards, not below it.
        foreach (SceneObject boy in (SceneObject[])[oskolan, tavi])
        {
            boy.Components.Add(new BoxCollider { IsTrigger = true, Size = new Vector2(1.1f, 1.9f), Offset = new Vector2(0, 0.95f) });
            boy.Components.Add(new TouchNudge { _drawing = boy, _sound = new SoundChoice("SFX_giggle") });
        }

        // The order here is the order of the story. `Sail` must come before `Star` and `Paint`, as
        // both need the sail it hands out, and the entries are evaluated from left to right.
        YardStep[] steps =
        [
            YardRaft.Logs(scene), YardRaft.Sail(scene, out SceneObject sail), YardTools.Anchor(scene), YardFigures.Star(sail), YardTools.Paint(scene, sail), YardTools.Name(scene),
            YardPhotos.Photo(scene, oskolan, tavi),
        ];
        // The steps are components of the same object as the story itself, so each one appears
        // twice: in the scene, and in the list the story goes through. A step left out of either
        // place would be only half there.
        SceneObject story = new("Story");
        foreach (YardStep step in steps)
            story.Components.Add(step);
        story.Components.Add(new YardStory
        {
            _steps = steps, _cloud = thought.Get<CloudMessage>()!, _star = star.Get<StarTip>()!, _hand = hand.Get<PuzzleHinter>()!,
            _boys = [oskolan.Get<ReactionCharacter>()!, tavi.Get<ReactionCharacter>()!],
        });
        scene.Children.Add(story);
        AdventureScreen.LeadHome(scene);
        return scene;
    });

    /// <summary>
    /// Takes the bare name and adds folder and prefix, so "giggle" becomes
    /// "NonLanguage/SFX_giggle". `Answering` and `SoundChoice` are given names that already start
    /// with "SFX_", so the two forms must not be mixed up.
    /// </summary>
    internal static SoundClip Effect(string name) => Sounds.Get($"NonLanguage/SFX_{name}")!;

    /// <summary>Something to press, in the picture itself. It waits out of sight.</summary>
    internal static SceneObject Button(string name, string picture, float x, float y, float size, bool oneClick = false) => new(name, x, y)
    {
        Active = false, LocalScale = new Vector3(size),
        Components = { new Sprite("ui/" + picture) { Order = Pots + 5 }, new CircleCollider { IsTrigger = true, Radius = 0.55f }, new ButtonCollider { _oneClick = oneClick } },
    };

    /// <summary>
    /// The parts go to `CloudMessage` from the smallest dot to the cloud. All places count from the
    /// middle of a canvas 260 by 300: the lowest dot ends at -122 - 10.5 = -132.5, still inside the
    /// lower edge at -150. A part moved further down needs a taller canvas.
    /// </summary>
    private static SceneObject Thought(float x, float y)
    {
        SceneObject near = Piece("yard-thought-dot", -6, -122, 20, 21), far = Piece("yard-thought-dot", 12, -96, 32, 34), cloud = Piece("yard-thought", 0, 0, 224, 176);
        SceneObject icon = new("Icon") { Components = { Area.At(0.5f, 0.5f, 0, 0, 124, 112), new Image { KeepAspect = true, CatchesTouches = false } } };
        return new SceneObject("Thought", x, y)
        {
            Components =
            {
                new Canvas { InWorld = true, Reference = new Vector2(260, 300), Order = Hints - 10, CatchesTouches = false },
                new CloudMessage { _clouds = [near, far, cloud], _icon = icon.Get<Image>()! },
            },
            Children = { near, far, cloud, icon },
        };
    }

    private static SceneObject Piece(string picture, float x, float y, float width, float height) =>
        new(picture) { Components = { Area.At(0.5f, 0.5f, x, y, width, height), new Image("adventures/" + picture) { CatchesTouches = false } } };

    /// <summary>
    /// Each pool has its own name, template and count, and must be both listed in the manager and
    /// placed in a child. With 16 splinters in a burst and 3 bursts ready, 48 can fly at once; for
    /// drops it is 3 * 8 = 24.
    /// </summary>
    private static SceneObject Pools()
    {
        PoolObjects splinters = new() { _poolName = "Splinters", objectToPool = _splinters, countToSpawn = 3 }, drops = new() { _poolName = "Drops", objectToPool = _drops, countToSpawn = 8 };
        return new SceneObject("Pools")
        {
            Components = { new PoolObjectManager { poolObjects = [splinters, drops] } },
            Children = { new("Splinters") { Components = { splinters } }, new("Drops") { Components = { drops } } },
        };
    }

    private static readonly Template<SceneObject> _splinters = new("Effects/Splinters", static () => Burst("Splinters", new Particles
    {
        Pictures = [Pictures.Get("adventures/yard-splinter")!], Burst = 16, From = new Vector2(2.4f, 0.1f), Speed = (1, 3), Size = (0.14f, 0.3f), Life = (0.5f, 0.9f),
        Direction = (90, 120), Spin = (-400, 400), Force = new Vector2(0, -7),
    }));

    private static readonly Template<SceneObject> _drops = new("Effects/Drops", static () => Burst("Drops", new Particles
    {
        Pictures = [Pictures.Get("adventures/yard-drop")!], Burst = 3, From = new Vector2(0.08f), Speed = (0.5f, 1.6f), Size = (0.06f, 0.14f), Life = (0.35f, 0.6f),
        Direction = (90, 150), Force = new Vector2(0, -6),
    }));

    /// <summary>
    /// Gives both effects the same order and fading. At 100 - 20 = 80 they fly in front of the pots
    /// at 45 and the buttons at 50, but behind the thought cloud at 90. `BackToPool` sits beside
    /// the particles because these objects are used again and not made anew.
    /// </summary>
    private static SceneObject Burst(string name, Particles particles)
    {
        particles.Order = Hints - 20;
        particles.ColorOverLife = Effects.FadeOut(Color.White);
        return new SceneObject(name) { Components = { particles, new BackToPool() } };
    }
}
