using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The ship with the one-eyed moon in its sail. On board, Papa and Welma play the pirates.</summary>
internal static class PirateShip
{
    private static readonly float[] _guns = [-0.85f, -0.1f, 0.65f];

    /// <summary>Its middle lies on the water. The guns fire on tracks 3 to 5: "Gun_3", "Gun_4", "Gun_5".</summary>
    public static SceneObject Build()
    {
        SceneObject body = new("Body")
        {
            Children =
            {
                Lively.Picture("ship-moon-sail", -0.1f, 0.5f, 0.69f, 0, 2.4f, new Track("") { ScaleX = Lively.Breath(1.03f, 2.4f) }),
                AdventureBoys.Actor(CharacterType.Welma, -1.05f, 0.68f, -0.74f, 1, "body-sailor", "boots-coral", "hat-scarf"),
                AdventureBoys.Actor(CharacterType.Papa, 0.75f, 0.68f, -0.7f, 1, "body-coat", "boots-brown", "hat-captain-lagoon", "eye-patch"),
                Lively.Picture("ship-moon", 0, 0, -0.78f, 2, 1),
            },
        };
        foreach (float x in _guns)
            body.Children.Add(Gun(x));
        Motion rocking = new("rocking", 2.6f, new Track("Body") { Turn = Lively.Sway(2, 2.6f), Y = Lively.Sway(0.03f, 2.6f) }) { Loop = true };
        return new SceneObject("Pirate ship")
        {
            Components = { new SortingGroup(), new PaperPuppet { _first = rocking.Name, _motions = [rocking, .. Enumerable.Range(3, _guns.Length).Select(Shot)] } },
            Children = { body },
        };
    }

    private static SceneObject Gun(float x)
    {
        SceneObject gun = Lively.Picture("ship-gun", x, 0.42f, -0.56f, 3, 1);
        gun.Angle = -24;
        gun.Name = $"Gun {Array.IndexOf(_guns, x) + 3}";
        return gun;
    }

    /// <summary>The barrel jerks back, short and thick, and slides out again.</summary>
    private static Motion Shot(int gun) => new($"Gun_{gun}", 0.33f, new Track($"Gun {gun}")
    {
        X = Curve.Resting((0, 0), (0.08f, 0.2f), (0.33f, 0)), ScaleX = Curve.Resting((0, 1), (0.08f, 0.8f), (0.33f, 1)),
    });
}
