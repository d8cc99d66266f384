/*
 * Builds a dolphin that rises from the water, reacts and dives again, along with its foam, splash
 * and thought bubble. Three puppets play separate sets of motions: one for the body, one for the
 * foam, one for the bubble. Build makes them, hangs them in one inactive object and hands the same
 * instances to the Dolphin component, which it returns. Motions find what they move by name, so
 * the track names and the object names in Build and Shape have to change together.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Dolphins;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Dolphins that look out of the water: body, face and fin move together behind a line of foam.</summary>
internal static class Swimmers
{
    /// <summary>From the waterline to the belly, where the food is meant to go.</summary>
    private const float Belly = 0.9f;

    /// <summary>
    /// Deep is how far under the waterline the body hides: "show" starts there and "hide" ends
    /// there.
    /// </summary>
    private const float Size = 1.12f, Deep = -2.6f;
    /// <summary>
    /// Full picture paths, as the tracks need them; Part adds the folder itself and takes the bare
    /// name.
    /// </summary>
    private const string Calm = "adventures/dolphin-eye", Glad = "adventures/dolphin-eye-happy", Shut = "adventures/dolphin-mouth", Open = "adventures/dolphin-mouth-open";

    /// <summary>
    /// Body height ends at 0 in each motion that sets it except "hide", so "idle" can follow
    /// without a jump. "show" climbs from -2.6, overshoots to 0.25 at 0.45 s and settles at 0. "no"
    /// only turns the body and leaves height, eye and mouth alone.
    /// </summary>
    private static readonly Motion[] _motions =
    [
        new Motion("idle", 1.8f, Body(Curve.Resting((0, 0), (0.9f, 0.08f), (1.8f, 0))),
            new Track("Fin") { Turn = Curve.Resting((0, 0), (0.9f, 10), (1.8f, 0)) }, Eye(Calm), Mouth(Shut)) { Loop = true },
        new Motion("show", 0.8f, Body(Curve.Resting((0, Deep), (0.45f, 0.25f), (0.8f, 0)), Curve.Resting((0, 10), (0.45f, -4), (0.8f, 0))), Eye(Glad), Mouth(Shut)) { Events = [(0.15f, "splash")] },
        new Motion("joy", 0.7f, Body(Curve.Resting((0, 0), (0.35f, 0.5f), (0.7f, 0)), Curve.Resting((0, 0), (0.2f, 8), (0.5f, -8), (0.7f, 0))), Clap(0.7f), Eye(Glad), Mouth(Open))
        {
            // The leap peaks at 0.35 s and ends at 0.7 s, so this comes just before the body is
            // back at rest.
            Events = [(0.6f, "splash_2")],
        },
        new Motion("eat", 1.3f, Body(Curve.Resting((0, 0), (0.2f, 0.3f), (0.4f, 0), (0.6f, 0.06f), (0.8f, 0), (1, 0.06f), (1.3f, 0))), Clap(1.3f), Eye(Glad),
            Chew((0, Open), (0.3f, Shut), (0.5f, Open), (0.65f, Shut), (0.85f, Open), (1, Shut))),
        new Motion("hide", 0.75f, Body(Curve.Resting((0, 0), (0.75f, Deep)), Curve.Resting((0, 0), (0.75f, -14))), Eye(Glad), Mouth(Shut)) { Events = [(0.05f, "splash"), (0.45f, "splash_2")] },
        new Motion("no", 0.6f, new Track("Body") { Turn = Curve.Resting((0, 0), (0.1f, 6), (0.25f, -6), (0.4f, 5), (0.6f, 0)) }),
    ];

    /// <summary>
    /// The foam picture isn't renamed in Build, so this track goes by the name Lively.Picture gives
    /// it.
    /// </summary>
    private static readonly Motion[] _foam =
    [
        new Motion("show", 0.4f, new Track("dolphin-wave") { ScaleX = Curve.Resting((0, 0.2f), (0.25f, 1.15f), (0.4f, 1)), ScaleY = Curve.Resting((0, 0.5f), (0.25f, 1.3f), (0.4f, 1)) }),
        new Motion("idle", 1.4f, new Track("dolphin-wave") { ScaleX = Lively.Breath(1.08f, 1.4f) }) { Loop = true },
    ];

    /// <summary>
    /// "show" and "hide" last exactly as long as the curves of PopIn and PopOut; change a length in
    /// both places.
    /// </summary>
    private static readonly Motion[] _thinking =
    [
        new Motion("show", 0.35f, new Track("Bubble") { ScaleX = PopIn(), ScaleY = PopIn() }),
        new Motion("idle", 2, new Track("Bubble") { Y = Lively.Sway(0.04f, 2) }) { Loop = true },
        new Motion("hide", 0.5f, new Track("Bubble") { ScaleX = PopOut(), ScaleY = PopOut() }),
    ];

    /// <summary>
    /// The object stands Belly above the waterline, and its parts go down by Belly again. With a
    /// waterline of -1 the object is at -0.1 and the body, foam, mask and splash are at -1.
    /// </summary>
    public static Dolphin Build(string skin, float x, float waterLine)
    {
        PaperPuppet body = new() { _motions = _motions }, foam = new() { _motions = _foam }, cloud = new() { _motions = _thinking };
        Particles drops = Splash();
        SceneObject wave = new("Foam", 0, -Belly) { Components = { foam }, Children = { Lively.Picture("dolphin-wave", 0, 0, 1.18f, 5, 1) } };
        // It has no picture yet; DialogCloud holds this same sprite as its icon.
        Sprite icon = new() { Order = 11 };
        DialogCloud thought = new() { skeleton = cloud, icon = icon };
        // OfType also drops nulls, so a chatter clip that isn't found is left out of the list.
        Dolphin dolphin = new()
        {
            skeleton = body, _waveSkeleton = foam, dialogCloud = thought, splashParticle = drops,
            _correctFoodReactionSound = Sounds.Get("NonLanguage/SFX_dolphin_joy"), _eatFooReactionSound = Sounds.Get("NonLanguage/SFX_dolphin_eat"),
            _showCloudSound = Sounds.Get("NonLanguage/SFX_cloud_show"), _splashSound = Sounds.Get("NonLanguage/fx-16"),
            _chatter = [.. Enumerable.Range(1, 3).Select(static i => Sounds.Get($"NonLanguage/SFX_dolphin_chatter_{i}")).OfType<SoundClip>()],
        };
        // A holder of its own, so that TouchNudge gets the dolphin without its foam and bubble,
        // while the motions move "Body" inside it.
        SceneObject swimming = new("Swimming", 0, -Belly) { Components = { body }, Children = { Shape(skin) } };
        // Inactive until something switches it on. The object isn't kept in a variable; it is
        // reached through the returned component.
        _ = new SceneObject($"Dolphin {skin}", x, waterLine + Belly)
        {
            Active = false,
            Components =
            {
                dolphin, new TouchNudge { _drawing = swimming, _sound = new SoundChoice("SFX_dolphin_chatter") }, new SortingGroup { Order = SeaScenery.Wave2 + 10 },
                new BoxCollider { IsTrigger = true, Size = new Vector2(2.6f, 2.8f), Offset = new Vector2(0.3f, 0.4f) },
            },
            Children =
            {
                swimming,

                // What is under water can't be seen.
                new SceneObject("Water", 0, -Belly) { LocalScale = new Vector3(1.6f), Components = { new SpriteMask { Picture = Pictures.Get("adventures/water-mask") } } },
                wave,
                new SceneObject("Splash", 0, -Belly) { Components = { drops } },
                new SceneObject("Thought", 1.4f, 2.75f - Belly)
                {
                    Components = { cloud, thought },
                    Children =
                    {
                        new SceneObject("Bubble")
                        {
                            LocalScale = new Vector3(0.92f, 0.92f, 1),
                            Children = { Lively.Picture("wish-bubble", 0, 0, 1, 10, 1), new SceneObject("Wish", 0, 0.05f) { Components = { icon } } },
                        },
                    },
                },
            },
        };
        return dolphin;
    }

    /// <summary>
    /// Size also stretches the places of the parts: the eye at 1.34 ends up about 1.5 above the
    /// waterline. Orders 0 to 2 keep the body behind the foam at 5.
    /// </summary>
    private static SceneObject Shape(string skin) => new("Body")
    {
        LocalScale = new Vector3(Size, Size, 1),
        Children =
        {
            Part("Skin", $"dolphin-{skin}", 0, 0, 0), Part("Mouth", "dolphin-mouth", 0.84f, 1.1f, 1), Part("Eye", "dolphin-eye", 0.26f, 1.34f, 1),
            Part("Fin", $"dolphin-{skin}-fin", -0.06f, 0.62f, 2),
        },
    };

    /// <summary>
    /// Drawn only outside the sprite mask, which is how the water hides a part that sinks below the
    /// line.
    /// </summary>
    private static SceneObject Part(string name, string picture, float x, float y, int order) =>
        new(name, x, y) { Components = { new Sprite("adventures/" + picture) { Order = order, Masking = MaskUse.Outside } } };

    /// <summary>
    /// Without a turn the track leaves the angle unset.
    /// </summary>
    private static Track Body(Curve y, Curve? turn = null) => new("Body") { Y = y, Turn = turn };

    private static Track Eye(string picture) => new("Eye") { Pictures = [(0, picture)] };

    /// <summary>
    /// Goes through Chew so that the mouth's place is set along with its picture; otherwise an open
    /// mouth's shift could stay.
    /// </summary>
    private static Track Mouth(string picture) => Chew((0, picture));

    /// <summary>The open mouth hangs a little further forward.</summary>
    private static Track Chew(params (float Time, string Picture)[] pictures) => new("Mouth")
    {
        Pictures = pictures,
        X = new Curve([.. pictures.Select(static x => new CurveKey(x.Time, x.Picture == Open ? 0.16f : 0, float.PositiveInfinity, float.PositiveInfinity))]),
    };

    /// <summary>
    /// The last key lies at the motion's end, so seconds must be more than 0.5 to keep the keys in
    /// order.
    /// </summary>
    private static Track Clap(float seconds) => new("Fin") { Turn = Curve.Resting((0, 20), (0.25f, 60), (0.5f, 20), (seconds, 45)) };

    private static Curve PopIn() => Curve.Resting((0, 0), (0.22f, 1.15f), (0.35f, 1));

    private static Curve PopOut() => Curve.Resting((0, 1), (0.15f, 1.1f), (0.5f, 0));

    /// <summary>
    /// Doesn't start by itself; Dolphin holds the same instance. The downward force pulls the drops
    /// back.
    /// </summary>
    private static Particles Splash() => new()
    {
        Pictures = Effects.Drawings("drop", "drop-small"), Order = 6, PlayOnEnable = false, Burst = 10, Duration = 0.1f, Life = (0.5f, 0.8f), Speed = (1.8f, 3.4f), Size = (0.12f, 0.26f),
        From = new Vector2(0.8f, 0.1f), Direction = (90, 80), Force = new Vector2(0, -7), ColorOverLife = Effects.FadeOut(Color.White),
    };
}
