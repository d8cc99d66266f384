using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>A house in which nobody starts anything new leaves no garbage: the picture never stops to clean up.</summary>
public sealed class QuietTests
{
    private const string People = """
        {
          "bones": { "hips": { "at": [0, -40] }, "arm": { "on": "hips", "at": [0, -30] } },
          "layers": [ { "torso": "hips" }, { "arm": "arm" } ],
          "views": { "side": {}, "front": {}, "back": {} },
          "bodies": { "child": {} },
          "skins": { "body": { "parts": { "torso": "tee", "arm": "sleeve" } } },
          "people": { "boy": { "body": "child", "size": 1, "colors": { "skin": "#f6c39c" }, "skins": ["body"] } },
          "animations": { "walk": { "length": 0.8, "bones": { "arm": { "rot": [[0, -30], [0.4, 30], [0.8, -30]] } }, "events": [[0, "step"]] } }
        }
        """;

    private static readonly Picture _square = new("square", new Rect(-0.5f, -0.5f, 1, 1));
    private readonly Stage _stage = new(seed: 1);
    private readonly DrawList _list = new() { Atlas = new OnePage() };

    [Fact]
    public void A_thousand_sprites_and_eight_walkers_allocate_nothing()
    {
        Furnish();
        Turn(120);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Turn(600);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.True(_list.Indices.Length > 6 * 1000);
        Assert.All(_stage.FindAll<Walker>(), static walker => Assert.True(walker.Remaining > 0));
    }

    private void Furnish()
    {
        SceneObject scene = _stage.Scene;
        scene.Children.Add(new SceneObject("camera") { Components = { new Camera { Size = 100 } } });
        scene.Children.Add(new SceneObject("floor") { Components = { new FloorArea { Outline = [new(-60, -60), new(60, -60), new(60, 60), new(-60, 60)] } } });
        for (int i = 0; i < 1000; i++)
            scene.Children.Add(new SceneObject("thing", i % 40, i / 40) { Components = { new Sprite { Picture = _square }, new BoxCollider { IsTrigger = i % 10 == 0 } } });

        RigData people = RigData.Parse(People);
        _stage.Frame(0);
        for (int i = 0; i < 8; i++)
        {
            Rig rig = new(people, "boy");
            rig.Play(0, "walk", loop: true);
            SceneObject person = new("person", -50, i * 3) { Components = { new SortingGroup(), new Figure { Rig = rig }, new Walker(), new Body { IsKinematic = true }, new CircleCollider() } };
            scene.Children.Add(person);
            person.Get<Walker>()!.GoTo(new Vector2(55, i * 3));
        }
    }

    private void Turn(int frames)
    {
        for (; frames > 0; frames--)
        {
            // The house sorts its people by their place in each frame.
            foreach (SceneObject child in _stage.Scene.Children)
                if (child.Name == "person")
                    child.Get<SortingGroup>()!.Order = (int)child.Place.X;
            _stage.Frame(1 / 60.0);
            _list.Fill(_stage);
        }
    }
}
