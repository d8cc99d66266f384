/*
 * Gives the cots their one use: the baby is laid at a marked spot while a toy swings above. Cot
 * builds one holder and one toy animator, and the callback passed to Activity hands both to the
 * wish, so the wish and the cot's root share the same holder.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where the baby sits until somebody lifts it out. Nobody asks for it, since only the baby fits in.</summary>
internal static class Cots
{
    private const float ToyHeight = 3.9f;

    public static readonly ThingUse[] All = [new(Cot, Thing.CotMint, Thing.CotLilac) { IsWished = false }];

    private static void Cot(ThingMaker thing)
    {
        CustomCharPositionsHolder places = thing.Carry("sit", hasFront: true);
        BabyOnBedHolder holder = new()
        {
            _targetType = [CharacterType.Brann], _pointInBed = thing.Mark("Place", 0, 0.1f, 1.2f), _fixedPositionHolder = places,
            _objProductGO = thing.Product,
        };
        thing.Drawing("arm", 2);
        SceneObject toy = thing.Part("toy", 3, ToyHeight);
        toy.Active = true;
        SimpleItemAnimator swings = toy.Add(new SimpleItemAnimator { _targetTr = toy, _rotationAmplitude = 16, _animationTime = 2.4f, _ciclseCount = 6 });
        thing.Sounding("cot").Worktop(1.4f).Activity(0.1f, 2.4f, circle =>
        {
            // The circle is known only inside this callback, so the holder made earlier gets it
            // here.
            holder._goHolder = circle;
            return new WishBabyOnBed { _wayPoint = circle, _wishTr = thing.Root, _babyOnBedHolder = holder, _toyAnimator = [swings] };
        }, isSoughtOut: false);
        thing.Root.Add(holder);
    }
}
