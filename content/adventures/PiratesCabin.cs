using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUpScene;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>In the ship's cabin the boys put on hats, coats and cardboard sabres before they go to sea.</summary>
public static class PiratesCabin
{
    private const int Room = -20, Waiting = 0, Front = 5;
    private const float Large = 2.25f, Small = 1.35f;

    private static readonly Vector2 _middle = new(-0.3f, -2.95f), _behind = new(2.55f, -1.95f), _between = new(1.4f, -2.6f);

    public static readonly Template<SceneObject> Scene = new("Scenes/PiratesCabin", static () =>
    {
        SceneObject tavi = Boy(CharacterType.Tavi, _middle, Large), oskolan = Boy(CharacterType.Oskolan, _behind, -Small);
        SceneObject front = new("Front", _middle.X, _middle.Y), path = new("Between", _between.X, _between.Y), behind = new("Behind", _behind.X, _behind.Y);
        CharactersChanger carousel = new()
        {
            showPoint = front, diactiveColor = Color.Hex("#c9b8dc"), _front = new(Large, Front, RigView.Front), _waiting = new(-Small, Waiting, RigView.Side),
            characters = [Turn(tavi, path, behind), Turn(oskolan, path, behind)],
        };
        SceneObject stars = new("Stars", _middle.X, 0) { Components = { Stars(Front - 1) } };
        SceneObject scene = new("PiratesCabin")
        {
            Components = { new AwakeSceneAnalytics() },
            Children =
            {
                new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera { Size = 4, Background = Color.Hex("#d69a5e") } } },
                Lively.Picture("ship-cabin", 0, 0, 1, Room, 1), Lantern(), Lively.Picture("spotlight-rug", -0.2f, -2.9f, 1.1f, Room + 2, 1),
                Wardrobe(), front, path, behind, oskolan, tavi, stars,
                new SceneObject("Whose turn", _middle.X, _middle.Y + 2.2f) { Components = { new BoxCollider { IsTrigger = true, Size = new Vector2(2.8f, 4.4f) }, carousel } },
            },
        };
        scene.Children.Add(DressingRoom.Build(PirateClothes.Kinds, PirateClothes.Offer(), carousel, AdventureScreen.Purse(), out DressingUpSceneController room));
        SceneObject map = StageMap.Pirates(1);
        scene.Children.Add(map);
        (room.map, room.nextScene, room._savesEachChange, room._dressEffect) = (map.GetBelow<Game.MinigamesMap.ProgressMap>(alsoInactive: true), Scenes.IslandWay, true, stars.Get<Particles>());
        AdventureScreen.LeadHome(scene);
        return scene;
    });

    private static SceneObject Boy(CharacterType who, Vector2 place, float size)
    {
        SceneObject boy = AdventureBoys.Pirate(who, place.X, place.Y, size);
        boy.Components.Add(new Twirl());
        return boy;
    }

    private static CharactersChanger.SwitchCharacter Turn(SceneObject boy, SceneObject path, SceneObject behind) => new()
    {
        charcterSkeleton = boy.Components.OfType<AppereanceCharacter>().First(), pathPoint = path, hidePoint = behind,
        _dressReactionAnimations =
        [
            new(ClothTypes.hat, "joy-wiggle+mood-happy", "joy-cheer+mood-happy"), new(ClothTypes.body, "dance-turn+mood-happy", "joy-wiggle+mood-happy"),
            new(ClothTypes.boots, "dance-1+mood-happy", "joy-jump+mood-happy"), new(ClothTypes.gloves, "joy-clap+mood-happy", "dance-wave+mood-happy"),
            new(ClothTypes.weapon, "joy-fist+mood-happy", "joy-cheer+mood-happy"),
        ],
    };

    /// <summary>Never seen: because of it all clothes are drawn in time, as large as the one in front wears them, and no change has to wait.</summary>
    private static SceneObject Wardrobe()
    {
        SceneObject wardrobe = new("Wardrobe") { Active = false };
        foreach (ClothInfo boy in PirateClothes.Offer())
            for (int i = 0; i < 3; i++)
            {
                Rig rig = new(People.Rig, boy.GetCharacterKey == Game.DressingUp.Character.Osk ? nameof(CharacterType.Oskolan) : nameof(CharacterType.Tavi)) { View = RigView.Front };
                rig.Dress(boy.GetClothData.Where((_, at) => at % 3 == i).SelectMany(static data => data.GetClothElement.GetSkins).Select(static skin => skin.skinName));
                wardrobe.Children.Add(new SceneObject("Hanger") { LocalScale = new Vector3(Large), Components = { new Figure { Rig = rig } } });
            }

        return wardrobe;
    }

    /// <summary>Its light breathes on the planks.</summary>
    private static SceneObject Lantern()
    {
        SceneObject glow = new("Lantern", 0, 2.45f) { LocalScale = new Vector3(4.5f), Components = { new Sprite("fx/glow-circle") { Order = Room + 1, Tint = Color.White.Fade(0.4f) } } };
        return Lively.Move(glow, 2.6f, new Track("") { ScaleX = Lively.Breath(1.12f, 2.6f), ScaleY = Lively.Breath(1.12f, 2.6f) });
    }

    /// <summary>Fly out from behind whoever has just put something on, so that his laughing face stays free.</summary>
    internal static Particles Stars(int order) => new()
    {
        PlayOnEnable = false, Order = order, Burst = 10, Pictures = Effects.Drawings("sparkle", "star"), From = new Vector2(2, 1.8f), Speed = (1.2f, 3), Size = (0.35f, 0.8f), Life = (0.6f, 1.1f),
        ColorOverLife = Effects.FadeOut(Color.White),
    };
}
