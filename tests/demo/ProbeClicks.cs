/*
 * Puts two people into the garden from ProbeLanes and gives each a different test component:
 * TestCharacter moves the first, TestMovement leads the second between two marks. The template
 * builds the people and marks first, because the root's components refer to them and the same
 * objects then become its children.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Papa walks wherever somebody clicks. Key A sends Oskolan from one mark to the other, a tap on the ball lets him kick.</summary>
internal static class ProbeClicks
{
    public static readonly Template<SceneObject> Template = new("Scenes/ProbeClicks", static () =>
    {
        SceneObject papa = People.Papa.BuildTree(), oskolan = People.Oskolan.BuildTree();
        // Both marks share y -3, so the way between them is level and 8 units long. Oskolan is
        // placed on the first one and starts there.
        SceneObject from = ProbeLanes.Mark(-4.6f, -3), to = ProbeLanes.Mark(3.4f, -3);
        (papa.Place, oskolan.Place) = (new Vector2(0, -0.4f), from.Place);
        oskolan.Components.Add(new TestAnim());
        oskolan.Components.Add(new TestEvents());

        SceneObject screen = ProbeKeys.Card("A");
        // The component is looked up at each press, and each press plays a new animation object.
        screen.Children.Add(Ui.Button("Kick", "button-ball", Area.At(0, 0, 80, 80, 104, 110),
            () => oskolan.Get<CharacterAnimations>()!.Play(new AnimKickTheFootball())));
        return new SceneObject("ProbeClicks")
        {
            Components =
            {
                new TestCharacter { _player = ProbeLanes.Legs(papa) },
                new TestMovement { _character = ProbeLanes.Legs(oskolan), _transform1 = from, _transform2 = to },
            },
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera { Size = 4 } } },
                SceneParts.Depth(), ProbeLanes.Garden(), papa, oskolan, from, to, screen,
            },
        };
    });
}
