using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUpScene;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where heroes stand who dress up: one large in front, the other small and in the shade behind him.</summary>
internal static class DressingFloor
{
    public const float Large = 2.25f, Small = 1.35f;

    public static readonly Vector2 Middle = new(-0.3f, -2.95f), Behind = new(2.55f, -1.95f);

    private static readonly Vector2 _between = new(1.4f, -2.6f);

    /// <param name="room">Its middle in the world.</param>
    /// <param name="figure">How much larger than the boys themselves their figures are.</param>
    /// <param name="stars">Fly whenever somebody has put something on.</param>
    public static SceneObject Build(Vector2 room, SceneObject tavi, SceneObject oskolan, int waiting, int front, float figure, out CharactersChanger carousel, out Particles stars)
    {
        SceneObject middle = Point("Front", Middle), between = Point("Between", _between), behind = Point("Behind", Behind);
        stars = Stars(front - 1);
        carousel = new CharactersChanger
        {
            showPoint = middle, diactiveColor = Color.Hex("#c9b8dc"), _front = new(Large / figure, front, RigView.Front), _waiting = new(-Small / figure, waiting, RigView.Side),
            _tickled = new SoundChoice("SFX_hop"), characters = [Turn(tavi, between, behind), Turn(oskolan, between, behind)],
        };
        return new SceneObject("Floor", room.X, room.Y)
        {
            Children =
            {
                middle, between, behind, new SceneObject("Stars", Middle.X, 0) { Components = { stars } },
                new SceneObject("Whose turn", Middle.X, Middle.Y + 2.2f) { Components = { new BoxCollider { IsTrigger = true, Size = new Vector2(2.8f, 4.4f) }, carousel } },
            },
        };
    }

    private static SceneObject Point(string name, Vector2 place) => new(name, place.X, place.Y);

    private static CharactersChanger.SwitchCharacter Turn(SceneObject boy, SceneObject between, SceneObject behind) => new()
    {
        charcterSkeleton = boy.Components.OfType<AppereanceCharacter>().First(), pathPoint = between, hidePoint = behind,
        _dressReactionAnimations =
        [
            new(ClothTypes.hat, "joy-wiggle+mood-happy", "joy-cheer+mood-happy"), new(ClothTypes.body, "dance-turn+mood-happy", "joy-wiggle+mood-happy"),
            new(ClothTypes.boots, "dance-1+mood-happy", "joy-jump+mood-happy"), new(ClothTypes.gloves, "joy-clap+mood-happy", "dance-wave+mood-happy"),
            new(ClothTypes.backpack, "joy-clap+mood-happy", "dance-wave+mood-happy"), new(ClothTypes.weapon, "joy-fist+mood-happy", "joy-cheer+mood-happy"),
        ],
    };

    /// <summary>From behind whoever has just put something on, so that his laughing face stays free.</summary>
    private static Particles Stars(int order) => new()
    {
        PlayOnEnable = false, Order = order, Burst = 10, Pictures = Effects.Drawings("sparkle", "star"), From = new Vector2(2, 1.8f), Speed = (1.2f, 3), Size = (0.35f, 0.8f), Life = (0.6f, 1.1f),
        ColorOverLife = Effects.FadeOut(Color.White),
    };
}
