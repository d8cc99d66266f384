/*
 * Sets two people on a jetty in front of layered sea pictures and lets testRootMotion drive both
 * of them. Tavi's animation graph is exchanged for one that wraps the old graph, which has to
 * happen after his tree is built, because the figure and the first graph come from it.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Scripts.DEMO;
using Leaflock.Host;
using Person = Leaflock.Game.Characters.Character;

namespace Leaflock.Demo;

/// <summary>By the sea: key Q lets Tavi leap into the water, and Mama walks to each click.</summary>
internal static class ProbeJetty
{
    public static readonly Template<SceneObject> Template = new("Scenes/ProbeJetty", static () =>
    {
        SceneObject tavi = People.Tavi.BuildTree(), mama = People.Mama.BuildTree();
        (tavi.Place, mama.Place) = (new Vector2(2.4f, -2.6f), new Vector2(-3, -2.6f));
        Animator animator = tavi.Get<Animator>()!;
        // The old graph is read and passed in before the property is overwritten, so the new graph
        // can still use it. The figure is also searched for among inactive objects.
        animator.Graph = new LeapingGraph(tavi.GetBelow<Figure>(alsoInactive: true)!, animator.Graph!);
        tavi.Components.Add(new TestEvents());
        return new SceneObject("ProbeJetty")
        {
            Components = { new testRootMotion { _character = tavi.Get<Person>()!, _character2 = mama.Get<Person>()! } },
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera { Size = 4 } } },
                Picture("sheet-sky", 0, 0, -30), Picture("far-islands", 0, 1.2f, -25), Picture("open-sea", 0, 0, -20), Picture("jetty", 0, -2.8f, -10),
                tavi, mama, ProbeKeys.Card("Q"),
            },
        };
    });

    /// <summary>
    /// A lower order lies further back: the sky has -30, the islands -25, the sea -20 and the jetty
    /// -10, which leaves the people in front.
    /// </summary>
    private static SceneObject Picture(string picture, float x, float y, int order) =>
        new(picture, x, y) { Components = { new Sprite("adventures/" + picture) { Order = order } } };
}
