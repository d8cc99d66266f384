/*
 * Stages the scene in the old flat: camera shots, sounds, particles and four actors with their
 * ways. Build gathers everything in one CutSceneVariant and hangs the visible things in the scene.
 * Its local function Person makes each actor and a mark for its place, and Points turns a way of
 * cells into objects under that mark. Places are written as cells of the plan and become world
 * positions through HousePlan.ToWorld.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Base;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Who stands where in the old flat, which ways they take and what the camera shows of it.</summary>
internal static class FlatScript
{
    /// <summary>In the order in which they come. Places are cells, and units above them.</summary>
    private static readonly (float X, float Y, float Up, float Size, float Seconds)[] _shots =
    [
        (6, 4, 0.5f, 4.7f, 0), (7.4f, 1.3f, 1, 2.6f, 5),

        // The boys and the baby; the first only holds the picture.
        (7.4f, 1.3f, 1, 2.6f, 0), (6, 4.5f, 0.6f, 4, 2.5f),
        (8.6f, 3.4f, 0.8f, 3, 1.2f), (9.8f, 3.8f, 1.3f, 2.6f, 0.8f), (10, 3.8f, 1.3f, 2.5f, 0.8f),
        (7.6f, 4, 0.8f, 3.2f, 2), (6.2f, 4.2f, 1, 2.5f, 1.2f),

        // The surprise
        (8, 2, 0.9f, 2.7f, 0.8f), (7.4f, 4, 0.8f, 3.6f, 0.8f), (6, 4, 0.5f, 4.7f, 1),
    ];

    /// <summary>
    /// The returned variant and its SoundProvider are not yet part of the scene; the caller has to
    /// add both, and to fill in the baby.
    /// </summary>
    public static CutSceneVariant Build(SceneObject scene, CameraController camera)
    {
        // The four effects are named twice, once in their SoundData and once in the list of all
        // clips, so a renamed sound has to change in both. The list also holds the spoken lines.
        CutSceneSoundProvider sounds = new()
        {
            WashingDishesSoundData = new SoundData { Name = "SFX_washing_dishes_loop", AllowMultiple = false, IsLooped = true },
            BrokenGlassSoundData = new SoundData { Name = "SFX_broken_glass" },
            ChildCryingSoundData = new SoundData { Name = "SFX_baby_cry", AllowMultiple = false, IsLooped = true },
            DadDrillSoundData = new SoundData { Name = "SFX_drill_loop", AllowMultiple = false, IsLooped = true },
            _allSoundClipNames =
            [
                "SFX_washing_dishes_loop", "SFX_broken_glass", "SFX_baby_cry", "SFX_drill_loop", "qx_mt_mom-8", "qx_mt_mom-10", "qx_mt_mom-9", "qx_mt_dad-8",
            ],
        };
        // CameraData keeps the order of _shots, so a shot put in between moves the index of all
        // that follow.
        CutSceneVariant variant = new()
        {
            SoundProvider = sounds, CameraController = camera, CameraData = [.. _shots.Select(shot => StoryShots.Make(scene, shot.X, shot.Y, shot.Up, shot.Size, shot.Seconds))],
            RepairDustParticle = Dust(), WashingDishesParticles = Bubbles(),
        };
        // On the wall beside Papa, who starts at (7.8, 1.3), and 2.6 units up.
        scene.Children.Add(new SceneObject("Dust", HousePlan.ToWorld(8.6f, 0.2f, 2.6f).X, HousePlan.ToWorld(8.6f, 0.2f, 2.6f).Y) { Components = { variant.RepairDustParticle } });
        // Over the sink, which covers the cells from 2 to 5 across and 0 to 2 deep; Mama starts
        // just before it.
        scene.Children.Add(new SceneObject("Bubbles", HousePlan.ToWorld(4.4f, 1.5f, 2.2f).X, HousePlan.ToWorld(4.4f, 1.5f, 2.2f).Y) { Components = { variant.WashingDishesParticles } });

        // He has no ways, so both his paths are empty lists.
        Person(CharacterType.Papa, -7, (7.8f, 1.3f));

        // Behind the cot to its far side, and back before it.
        Person(CharacterType.Mama, -6, (3.9f, 2.7f),
            [(6, 3), (8.8f, 2.5f), (11.3f, 2.7f), (11.4f, 4.1f)],
            [(11.4f, 5.4f), (10.6f, 6.5f), (9, 6.4f), (7.8f, 5.6f), (6.8f, 4.8f), (6, 4.4f)]);

        // One behind the other, from beyond the threshold and out again.
        Person(CharacterType.Tavi, 4, (13, 6.5f),
            [(8.8f, 6.5f), (6.8f, 5.5f), (6.4f, 7.4f), (9, 7.3f), (15, 6.8f)],
            [(12.4f, 6.5f), (11.2f, 6.6f), (10, 6.8f)]);
        // Starts two cells behind Tavi, at 15 instead of 13. Both are beyond the flat, which is 12
        // cells wide. They share order 4.
        Person(CharacterType.Oskolan, 4, (15, 6.7f),
            [(9, 6.8f), (6.6f, 5.9f), (6.2f, 7.6f), (9, 7.5f), (12.8f, 7)],
            [(12.4f, 6.7f), (9.4f, 7.1f), (6.2f, 7.5f)]);
        return variant;

        // Adds one entry to each of the variant's three lists, so a person has the same index in
        // all of them. Only the first two ways are used, as FirstPath and SecondPath; a missing
        // one becomes an empty list, not null.
        void Person(CharacterType who, int order, (float X, float Y) start, params (float X, float Y)[][] ways)
        {
            // The mark gets its place before Points hangs the way's points below it.
            SceneObject actor = FlatActors.Build(who), mark = new($"{who}'s place") { Place = HousePlan.ToWorld(start.X, start.Y) };
            List<SceneObject>[] paths = [.. ways.Select(way => Points(mark, way))];
            CutScenePosition position = new() { RequiredCharacterType = who, SortingOrderForPerson = order };
            (position.FirstPath, position.SecondPath) = (paths.ElementAtOrDefault(0) ?? [], paths.ElementAtOrDefault(1) ?? []);
            mark.Components.Add(position);
            variant.CutScenePositions.Add(position);
            // Both components must be on the actor, or null would enter the lists; PersonStep is
            // added by FlatActors.Build.
            variant.LocationPersons.Add(actor.Get<LocationPerson>()!);
            variant.PersonSteps.Add(actor.Get<PersonStep>()!);
            // The actor begins exactly on its mark, and both hang directly in the scene.
            actor.Place = mark.Place;
            scene.Children.Add(mark);
            scene.Children.Add(actor);
        }
    }

    /// <summary>
    /// Returns the points in the order of the way, since that is the order of walking; an empty way
    /// gives an empty list.
    /// </summary>
    private static List<SceneObject> Points(SceneObject mark, (float X, float Y)[] way)
    {
        List<SceneObject> points = [];
        foreach ((float x, float y) in way)
        {
            SceneObject point = new("Point");
            // First the parent, then the place: ToWorld counts from the world's origin, not from
            // the mark.
            mark.Children.Add(point);
            point.Place = HousePlan.ToWorld(x, y);
            points.Add(point);
        }

        return points;
    }

    /// <summary>
    /// One burst of five puffs whenever it is played, not on its own. They stay opaque for half
    /// their life and then fade.
    /// </summary>
    private static Particles Dust() => new()
    {
        SortingLayer = "Effects", Pictures = Effects.Drawings("dust", "puff"), Burst = 5, Life = (0.6f, 1.1f), Speed = (0.3f, 0.9f), Size = (0.25f, 0.5f), PlayOnEnable = false,
        Direction = (80, 120), From = new Vector2(0.15f, 0.1f), Drag = 1.5f, ColorOverLife = new Gradient((0, Color.White), (0.5f, Color.White), (1, Color.White.Fade(0))),
    };

    /// <summary>
    /// Unlike the dust it loops until stopped. At 2.5 a second and lives of 1.2 to 2 seconds, about
    /// three to five bubbles are in the air.
    /// </summary>
    private static Particles Bubbles() => new()
    {
        SortingLayer = "Effects", Pictures = Effects.Drawings("bubble"), Loop = true, Rate = 2.5f, Life = (1.2f, 2), Speed = (0.25f, 0.5f), Size = (0.12f, 0.26f), PlayOnEnable = false,
        Direction = (90, 50), From = new Vector2(0.35f, 0.1f), ColorOverLife = new Gradient((0, Color.White.Fade(0)), (0.15f, Color.White), (0.8f, Color.White), (1, Color.White.Fade(0))),
    };
}
