/*
 * Builds the dressing scene, where a chosen outfit is applied before the raft journey follows. The
 * boys are made first and given to the floor, which hands back the carousel that changes between
 * them and the stars for the dressing effect. The dressing room then takes the carousel and hands
 * back its controller, which is given the map and the next scene at the end.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.DressingUpScene;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>In the ship's cabin the boys put on hats, coats and cardboard sabres before they go to sea.</summary>
public static class PiratesCabin
{
    /// <summary>
    /// Draw orders: the cabin lies at -20, the lantern's glow at -19 and the rug at -18, all behind
    /// the boys at 0 and 5. Keep `Room` at least three below `Waiting`.
    /// </summary>
    private const int Room = -20, Waiting = 0, Front = 5;

    /// <summary>Both boys stand between the panels.</summary>
    private static readonly Vector2 _narrowMiddle = new(0.9f, 0);

    public static readonly Template<SceneObject> Scene = new("Scenes/PiratesCabin", static () =>
    {
        SceneObject tavi = Boy(CharacterType.Tavi, DressingFloor.Middle, DressingFloor.Large), oskolan = Boy(CharacterType.Oskolan, DressingFloor.Behind, -DressingFloor.Small);
        SceneObject floor = DressingFloor.Build(default, tavi, oskolan, Waiting, Front, 1, out CharactersChanger carousel, out Particles stars);
        // One array serves both the hangers and the dressing room. `Offer` makes a new one at each
        // call, so calling it twice would give them separate arrays.
        ClothInfo[] clothes = PirateClothes.Offer();
        SceneObject scene = new("PiratesCabin")
        {
            Components = { new AwakeSceneAnalytics() },
            Children =
            {
                AdventureScreen.View(Color.Hex("#d69a5e"), AdventureScreen.Half, _narrowMiddle),
                Lively.Picture("ship-cabin", 0, 0, 1, Room, 1), HighWindow.Around("ship-cabin", 1, Room), Lantern(), Lively.Picture("spotlight-rug", -0.2f, -2.9f, 1.1f, Room + 2, 1),
                Hangers.Build(clothes), oskolan, tavi, floor,
            },
        };
        scene.Children.Add(DressingRoom.Build(PirateClothes.Kinds, clothes, carousel, AdventureScreen.Purse(), out DressingUpSceneController room));
        room.applyButton.Owner.Components.Add(new PressHint { _quiet = 10, Timer = { _playtime = 60 } });
        // The search below includes inactive objects, so the map component is found even if it
        // starts hidden.
        SceneObject map = StageMap.Pirates(1);
        scene.Children.Add(map);
        (room.map, room.nextScene, room._savesEachChange, room._dressEffect) = (map.GetBelow<Game.MinigamesMap.ProgressMap>(alsoInactive: true), Scenes.IslandWay, true, stars);
        AdventureScreen.LeadHome(scene);
        return scene;
    });

    private static SceneObject Boy(CharacterType who, Vector2 place, float size)
    {
        SceneObject boy = AdventureBoys.Pirate(who, place.X, place.Y, size);
        boy.Components.Add(new Twirl());
        return boy;
    }

    /// <summary>Its light breathes on the planks.</summary>
    private static SceneObject Lantern()
    {
        // Width and height breathe by the same amount in the same time, so the glow stays a
        // circle.
        SceneObject glow = new("Lantern", 0, 2.45f) { LocalScale = new Vector3(4.5f), Components = { new Sprite("fx/glow-circle") { Order = Room + 1, Tint = Color.White.Fade(0.4f) } } };
        return Lively.Move(glow, 2.6f, new Track("") { ScaleX = Lively.Breath(1.12f, 2.6f), ScaleY = Lively.Breath(1.12f, 2.6f) });
    }
}
