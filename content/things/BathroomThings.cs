using System.Numerics;
using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>What can be done in the bathroom.</summary>
internal static class BathroomThings
{
    public static readonly ThingUse[] All = [new(StepMirror, Thing.StepMirror)];

    /// <summary>Its step is drawn with it: the boys climb it.</summary>
    private static void StepMirror(ThingMaker thing)
    {
        Vector2 up = HousePlan.ToWorld(0, 0, 0.42f);
        CustomCharPositionsHolder places = thing.Root.Add(new CustomCharPositionsHolder
        {
            _characterHaveFix = [new() { character = CharacterType.Tavi, fixVector = up }, new() { character = CharacterType.Oskolan, fixVector = up }],
        });
        thing.Sounding("mirror").Activity(0, 1.2f, circle => new WishLookInSmallMirror
        {
            _wayPoint = circle, _mirror = thing.Root, _lookInMirrorPos = thing.Mark("Place", 0, 0.5f),
            _stool = thing.Mark("Step", 0, 0), _fixedPositionHolder = places,
        });
    }
}
