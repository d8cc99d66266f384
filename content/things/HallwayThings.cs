using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What can be done in the hallway.</summary>
internal static class HallwayThings
{
    public static readonly ThingUse[] All = [new(BigMirror, Thing.BigMirror)];

    private static void BigMirror(ThingMaker thing)
    {
        Reflection reflection = new() { Order = 1, Masking = MaskUse.Inside };

        // Smaller than they are, or their faces would not fit the narrow glass.
        SceneObject place = thing.Mark("Reflection", -0.12f, 0.1f, 0.45f);
        place.LocalScale = new Vector3(0.68f);
        place.Add(reflection);
        thing.Mark("Glass", 0, 0).Add(new SpriteMask { Picture = Pictures.Get($"{thing.Art}-mask") });
        thing.Drawing("front", 2);

        // Far enough aside that the glass stays in sight beside whoever looks into it.
        thing.Sounding("mirror").Activity(-0.9f, 1.1f, circle => new WishLookInMirror
        {
            _wayPoint = circle, _mirror = thing.Root, _lightGO = thing.Drawing("light", 3, isShown: false), _reflection = reflection,
        });
    }
}
