/*
 * Builds twelve rocks, each with a picture that stops fruit and two spawn points, one beside it
 * and one behind. Rock makes them by number from 0 and asks Inhabited for every third, which comes
 * with a sock of its own. The rocks start inactive.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.SeaBattle;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Rocks that come out of the haze. Behind every third somebody hides.</summary>
internal static class SeaRocks
{
    private const int Count = 12, Hiding = 3;

    /// <summary>Width and height of the three pictures, and how large they are shown.</summary>
    private static readonly (float Width, float Height, float Size)[] _kinds = [(2.3f, 1.1f, 1.05f), (1.9f, 1.65f, 1), (3.1f, 0.8f, 0.85f)];

    public static ParalaxStone[] Build() => [.. Enumerable.Range(0, Count).Select(Rock)];

    private static ParalaxStone Rock(int number)
    {
        // Rocks share a picture in groups of three, and the first of each group is the inhabited
        // one. Number 7 gives 7 / 3 = 2, so "sea-rock-3"; numbers 9 to 11 begin again with the
        // first.
        int kind = number / Hiding % _kinds.Length;
        (float width, float height, float size) = _kinds[kind];
        SceneObject stone = Lively.Picture($"sea-rock-{kind + 1}", 0, 0, 1, 2, 1);
        stone.Components.Add(new HitBox { hitGroup = HitBox.HitGroups.obstacle });
        // The zone stands on the rock's foot and is a little smaller than the picture: 2.3 by 1.1
        // gives 1.84 by 0.99.
        stone.Components.Add(new DepthZone { Offset = new Vector3(0, height * 0.45f, 0), Size = new Vector3(width * 0.8f, height * 0.9f, 0.2f) });
        SceneObject visual = new("Look") { LocalScale = new Vector3(size, size, 0), Children = { stone } };
        bool hides = number % Hiding == 0;
        // The point behind moves right where a sock already sits on the left. It lies outside the
        // scaled visual, so the size must be multiplied in here.
        SceneObject beside = new("Beside", 1.45f), behind = new("Behind", hides ? 0.6f : 0, height * size * 0.45f);
        ParalaxStone rock = hides ? Inhabited(visual, height) : new ParalaxStone();
        rock.visual = visual;
        rock.spawnPoints = [new SpawnPoint { point = beside }, new SpawnPoint { point = behind, scale = 0.9f }];
        SceneObject thing = new($"Rock {number + 1}") { Active = false, Components = { new SortingGroup(), rock }, Children = { visual, beside, behind } };
        // Inhabited only fills the field; the monster must also become a component of the rock's
        // object.
        if (rock is MonsterObstacle { monster: { } monster })
            thing.Components.Add(monster);
        return rock;
    }

    private static MonsterObstacle Inhabited(SceneObject visual, float height)
    {
        float y = height * 0.5f;
        // Order 1 lies under the rock's 2, so the stone covers the sock's lower end. At size 0.9 a
        // sock 2 high measures 1.8, the height of the outline below.
        PaperPuppet puppet = SeaMonsters.Hiding("berry", -0.5f, y, 0.9f, out SceneObject sock);
        visual.Children.Add(new SceneObject("Body") { Components = { puppet }, Children = { sock } });
        return new MonsterObstacle
        {
            obstacleType = ParalaxStone.ObstacleType.monster,
            monster = new BarrelMonster { skeleton = puppet, pointsCost = 5, _hitSound = SeaMonsters.HitSound, _outline = new Rect(-1, y, 1.1f, 1.8f) },
        };
    }
}
