/*
 * Draws the house as plain sprites, with walkers on a long lawn and a canvas panel on top. Each
 * piece of furniture gets a fixed drawing order from one sort at the start, so nothing is sorted
 * again later. The walkers have a sorting group far above these numbers and set off by themselves
 * in their first frame.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The whole house with a panel over it: something to look at, to measure and to touch that no game rule changes.</summary>
internal static class DemoHouse
{
    /// <summary>
    /// The lambda is needed because a method with an optional parameter does not convert to a
    /// delegate without parameters.
    /// </summary>
    public static readonly Template<SceneObject> Template = new("Scenes/Demo", static () => Build());

    /// <param name="extra">More armchairs on the lawn, to see how the cost grows.</param>
    public static SceneObject Build(int extra = 0)
    {
        SceneObject house = new("House");
        int order = 0;
        // Layers come first, and within the object layer a larger X + Y is drawn later. Other
        // layers all get the key 0, and as the sort is stable they keep the order of the plan.
        foreach (PlanPiece piece in HousePlan.All.OrderBy(static p => p.Layer).ThenBy(static p => p.Layer == PlanLayer.Object ? p.X + p.Y : 0))
            house.Children.Add(Furniture(piece, order++));
        // Armchairs fill rows of 60, so number 61 stands at (9.3, 21.15). Their orders go on where
        // the house stopped.
        for (int i = 0; i < extra; i++)
            house.Children.Add(Furniture(new PlanPiece("armchair-coral", 9 + (i % 60 * 0.3f), 21 + (i / 60 * 0.15f), 2, 2), order + i));

        return new SceneObject("Demo")
        {
            Children =
            {
                new SceneObject("Camera", 1.5f, -7.5f) { Components = { new Camera { Size = 9.5f } } },
                house,
                Lawn(),
                Panel(),
            },
        };
    }

    private static SceneObject Furniture(PlanPiece piece, int order)
    {
        SceneObject thing = new(piece.Thing?.ToString() ?? piece.Art, piece.Pivot.X, piece.Pivot.Y);
        thing.Components.Add(new Sprite(piece.Art) { FlipX = piece.Mirrored, Order = order });
        return thing;
    }

    /// <summary>The family, and two of them once more, out for a long walk in front of the house.</summary>
    private static SceneObject Lawn()
    {
        // The outline reaches from -500 to 500, so that the walkers' goal at x = 490 lies within
        // it.
        SceneObject lawn = new("Lawn") { Components = { new FloorArea { Outline = [new(-500, -17), new(500, -17), new(500, -12), new(-500, -12)] } } };
        RigData people = People.Rig;
        for (int i = 0; i < 8; i++)
        {
            string person = people.People.ElementAt(i % people.People.Count);
            // The remainder by 3 makes three rows at y = -13, -14 and -15, and the lower rows are
            // drawn over the upper ones.
            lawn.Children.Add(new SceneObject("Walker " + person, -9 + (i * 1.7f), -13 - (i % 3))
            {
                Components = { new SortingGroup { Order = 10_000 + (i % 3) }, new Figure { Rig = new Rig(people, person) }, new Walker { Speed = 1 }, new Stroll() },
            });
        }

        return lawn;
    }

    private static SceneObject Panel() => new("Panel")
    {
        Components = { new Canvas() },
        Children =
        {
            new SceneObject("Greeting")
            {
                Components = { Area.At(0.5f, 1, 0, -24, 560, 150, new Vector2(0.5f, 1)), new Image("ui/panel-honey") },
                Children =
                {
                    Text("English", "Good morning, <b>Leaflock House</b>!", 28),
                    Text("Russian", "Доброе утро, <color=#ee6c5d>солнышко</color>!", -28),
                },
            },
            new SceneObject("Close") { Components = { Area.At(1, 1, -70, -70, 96, 96), new Image("ui/button-close"), new Button() } },
        },
    };

    private static SceneObject Text(string name, string text, float y) =>
        new(name) { Components = { Area.At(0.5f, 0.5f, 0, y, 500, 50), new Label { Text = text, Tint = Color.Hex("#4a3358") } } };

    private sealed class Stroll : Component
    {
        protected internal override void OnFirstFrame()
        {
            Owner.Get<Figure>()!.Rig!.Play(0, "walk", loop: true);
            // Only X changes, so each walker stays in its own row.
            Owner.Get<Walker>()!.GoTo(Owner.Place with { X = 490 });
        }
    }
}
