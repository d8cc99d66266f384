/*
 * Puts two pirates on a stage with four buttons that move one of them. Walk and Run go through the
 * static requests of PersonMovement, which carry a character key, whereas Jump and Talk call
 * Tavi's own component. Oskolan has the same components, so a request that ignored the key would
 * show on him.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;
using Hero = Leaflock.Game.DressingUp.Character;

namespace Leaflock.Demo;

/// <summary>People who are sent about by name: the buttons let Tavi walk, run along a path, jump and talk; Oskolan doesn't mind.</summary>
internal static class WalkersGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/WalkersGallery", static () =>
    {
        SceneObject tavi = Person(CharacterType.Tavi, -2), oskolan = Person(CharacterType.Oskolan, 2);
        // The same spot where Tavi begins, so Walk brings him back after a run or jump.
        MovePosition home = new(new SceneObject("Home", -2, -2), Hero.Tavi);
        MovePath way = new([new SceneObject("Start", -4, -2), new SceneObject("Bend", 0, 0), new SceneObject("End", 4, -2)], Hero.Tavi);
        // Jump and Talk share this instance. First throws if Person no longer adds the component.
        PersonMovement legs = tavi.Components.OfType<PersonMovement>().First();
        // The handlers read places when pressed: Jump aims one unit to the right of wherever Tavi
        // stands by then.
        SceneObject scene = new("WalkersGallery")
        {
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera { Size = 4 } } },
                new SceneObject("Sky") { Components = { new Sprite("adventures/sheet-sky") { Order = -20 } } },
                tavi, oskolan, home.GetPosition,
                new SceneObject("Screen")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        Ui.Button("Walk", "button-home", Area.At(0, 0, 80, 80, 104, 110), () => PersonMovement.AskMoveTo(home.GetCharacterKey, home.GetPosition.Place, 2)),
                        Ui.Button("Run", "button-fast", Area.At(0, 0, 200, 80, 104, 110), () => PersonMovement.AskRunPath(way.GetCharacterKey, way.GetPath, 3, reverse: true)),
                        Ui.Button("Jump", "button-up", Area.At(0, 0, 320, 80, 104, 110), () => legs.Jump(tavi.Place + new Vector2(1, 0))),
                        Ui.Button("Talk", "button-speaker", Area.At(0, 0, 440, 80, 104, 110), () => legs.Talk("yes_Tavi-1")),
                    },
                },
            },
        };
        // The points of the path are objects too and belong in the scene, as home's does above.
        foreach (SceneObject point in way.GetPath)
            scene.Children.Add(point);
        return scene;
    });

    private static SceneObject Person(CharacterType who, float x)
    {
        SceneObject person = AdventureBoys.Pirate(who, x, -2);
        person.Components.Add(new PersonBase());
        person.Components.Add(new PersonMovement());
        return person;
    }
}
