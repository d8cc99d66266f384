/*
 * Stacks the ship from back to front, sail, boys, hull, so that the hull is drawn over the boys,
 * and sorts the whole as one thing ten orders above Wave3.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The ship with the sun in its sail, and the two boys on board.</summary>
internal static class HeroShip
{
    public static SceneObject Build()
    {
        SceneObject body = new("Body")
        {
            Children =
            {
                Lively.Picture("ship-sun-sail", -0.1f, 0.9f, 1.17f, 0, 2.8f, new Track("") { ScaleX = Lively.Breath(1.03f, 2.8f) }),
                AdventureBoys.Pirate(CharacterType.Oskolan, -1.3f, 1.05f, 1.2f, 1), AdventureBoys.Pirate(CharacterType.Tavi, 1.15f, 1.05f, 1.2f, 2),
                Lively.Picture("ship-sun", 0, 0, 1.22f, 3, 1),
            },
        };
        SceneObject ship = new("Heroes' ship", -3.3f, -2.55f) { Components = { new SortingGroup { Order = SeaScenery.Wave3 + 10 } }, Children = { body } };
        // Turns and lifts Body, not the ship, so the ship's own place is left free for other
        // movement; both sways take 3 seconds and keep in step.
        return Lively.Move(ship, 3, new Track("Body") { Turn = Lively.Sway(1.5f, 3), Y = Lively.Sway(0.04f, 3) });
    }
}
