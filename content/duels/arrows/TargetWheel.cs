/*
 * Builds the wheel with its places for bonuses. Build starts it 15 above the middle, lets Place
 * make each spot around the hub, and then gives the filled array, the possible bonuses and the
 * curve of the fall to one ArrowCircle. The spots begin without a picture; the bonuses offered to
 * the circle bring their own sprites.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.ArrowWheel;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The wheel with its six places for coins and surprises.</summary>
internal static class TargetWheel
{
    /// <summary>
    /// Sets both the length of the array and the angle between neighbors, 360 / 6 = 60 degrees.
    /// </summary>
    private const int Places = 6;
    /// <summary>
    /// Slightly less than the circle's radius of 2.86, so the middle of a bonus lies a little
    /// inside it.
    /// </summary>
    private const float ToRim = 2.68f;

    /// <summary>Three of five are coins.</summary>
    private static readonly Asset<BonusSettingsCollectionSO> _bonuses = new("MiniGames/ArrowBonuses", static () =>
    {
        // One object stands three times in the collection, so a change to it would show in all
        // three entries.
        BonusSettings coin = Kind(ArrowCircleBonusType.coin, "bonus-coin");
        return new BonusSettingsCollectionSO
        {
            bonusCollection = [coin, coin, coin, Kind(ArrowCircleBonusType.speedUp, "bonus-fast"), Kind(ArrowCircleBonusType.speedDown, "bonus-turn")],
        };
    });

    /// <summary>Falls, and hops once.</summary>
    private static readonly Curve _drop = new(new CurveKey(0, 0, 0, 0), new CurveKey(0.6f, 1, 3.3f, -1.5f), new CurveKey(0.8f, 0.85f, 0, 0), new CurveKey(1, 1, 1.5f, 0));

    /// <summary>
    /// The bonuses are private, and this is how they get into the list of resources.
    /// </summary>
    public static Resource[] All => [_bonuses];

    public static SceneObject Build()
    {
        SceneObject wheel = new("Wheel", 0, 15) { Children = { new("Picture") { LocalScale = new Vector3(1.1f), Components = { new Sprite("arrow-wheel") { Order = DuelOrder.Board } } } } };
        // Place fills one slot per turn through its out parameter, at 0, 60 and so on up to 300
        // degrees. The circle is added after the loop and so gets an array without gaps.
        ArrowCircleBonus[] places = new ArrowCircleBonus[Places];
        for (int i = 0; i < Places; i++)
            wheel.Children.Add(Place(i * 360f / Places, out places[i]));
        wheel.Add(new ArrowCircle
        {
            radius = 2.86f, _arrowCircleBonuses = places, _bonusSettingsCollectionSO = _bonuses.Value, _moveDownCurve = _drop, _soundMove = new SoundChoice("SFX_top_panel_appeared_whoosh"),
        });
        return wheel;
    }

    /// <summary>Turns about the hub; its picture lies on the rim.</summary>
    private static SceneObject Place(float angle, out ArrowCircleBonus place)
    {
        Sprite picture = new() { Order = DuelOrder.Things };
        Particles coins = Burst("coin"), sparkles = Burst("sparkle");
        // The stored angle and the object's rotation have opposite signs: the second place stores
        // 60 and is turned by -60. Change one and the other must follow, or the picture no longer
        // lies where the place says.
        place = new ArrowCircleBonus { Angle = angle, _renderer = picture, _pfxCoin = coins, _pfxSpeed = sparkles };
        // The object sits on the hub and its children lie to the left of it, so turning it carries
        // picture and bursts along the rim. At angle 0 they are at the far left.
        return new SceneObject($"Place {angle}")
        {
            Angle = -angle,
            Components = { place },
            Children = { new("Bonus", -ToRim) { Components = { picture } }, new("Taken", -ToRim) { Components = { coins, sparkles } } },
        };
    }

    private static BonusSettings Kind(ArrowCircleBonusType type, string picture) => new() { type = type, sprite = Pictures.Get(picture) };

    /// <summary>
    /// Flies apart, is slowed, and falls, in front of the wheel and the bonus pictures.
    /// </summary>
    private static Particles Burst(string picture) => new()
    {
        Order = DuelOrder.Front, Pictures = Effects.Drawings(picture), Burst = 8, Life = (0.5f, 0.8f), Speed = (3, 6), Size = (0.45f, 0.75f), PlayOnEnable = false,
        Drag = 2, Force = new Vector2(0, -5), Turn = (-20, 20), SizeOverLife = Effects.Pop(), ColorOverLife = Effects.FadeOut(Color.White),
    };
}
