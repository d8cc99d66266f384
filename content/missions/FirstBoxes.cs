using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Five boxes stand in the living room when the family has arrived. The child's first tap opens one.</summary>
internal static class FirstBoxes
{
    /// <summary>Seen from far away, a box is small: a finger may miss it a little.</summary>
    private static readonly Vector2 _tapArea = new(1.9f);

    private const int InFrontOfPuffs = 30;
    private static readonly SoundChoice _opens = new("SFX_box_open");

    public static readonly Asset<MissionSO> Mission = new("Missions/FirstBoxes", static () => new MissionSO
    {
        name = "FirstBoxes", _indexIdSO = 2, _roomType = RoomType.Hall,
        _missionBase = Opening, _preloadObjects = [Boxes], _uIMissionsPanelItemBase = MissionCard.For("moving-box-heart", coins: 0),
    });

    /// <summary>The parents step to where they hide neither a box nor what will stand here later.</summary>
    private static readonly Template<MissionBase> Opening = new("Missions/FirstBoxes/Opening", static () =>
    {
        SceneObject mama = At("Mama", 27.4f, 7.4f), papa = At("Papa", 25.2f, 9.9f);
        return new SceneObject("Opening")
        {
            Components = { new MissionClearRoomBoxes { _priority = -1, _momPos = mama, _fatherPos = papa } },
            Children = { mama, papa },
        };
    });

    private static readonly Template<SceneObject> Boxes = new("Missions/FirstBoxes/Boxes", static () => new SceneObject("Boxes")
    {
        Components = { new PreloadMissionClearRoomBoxes() },
        Children = { Box("heart", 13, 12), Box("star", 16, 10.4f), Box("sun", 19, 14), Box("flower", 14, 17), Box("ball", 10.2f, 18.4f) },
    });

    public static Resource[] All => [Mission, Opening, Boxes];

    private static SceneObject At(string name, float x, float y)
    {
        Vector2 place = HousePlan.ToWorld(x, y);
        return new SceneObject(name, place.X, place.Y);
    }

    private static SceneObject Box(string picture, float x, float y)
    {
        Particles confetti = Effects.Confetti(8);
        (confetti.PlayOnEnable, confetti.Duration, confetti.Order) = (false, 0, InFrontOfPuffs);
        (confetti.Start, confetti.Size, confetti.Speed) = (new Vector2(0, 0.9f), (0.3f, 0.42f), (3, 5));
        SceneObject box = Mess.Standing(new PlanPiece("moving-box-" + picture, x, y, 2, 2), new MovingBox { _confetti = confetti, _sound = _opens });
        BoxCollider touch = box.Get<BoxCollider>()!;
        (touch.Size, touch.Offset) = (_tapArea, new Vector2(0, 0.35f));
        box.Children.Add(new SceneObject("Confetti") { Components = { confetti } });
        return box;
    }
}
