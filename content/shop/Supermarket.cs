/*
 * Builds the shop scene from the plans and the shared scene parts. The template's function first
 * makes the root with camera, touches and pool, then adds the square and the building piece by
 * piece, and after them aisle, family, pause menu and rewards. ShopVisit.Build comes last and gets
 * the scene with all of that in place. The camera and the plaza floor share one point, _view.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Base;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The furniture shop: striped awnings, round platforms, and the family on its way through the aisle.</summary>
public static class Supermarket
{
    private static readonly Vector2 _view = HousePlan.ToWorld(ShopPlan.FirstView, ShopPlan.AisleMiddle);

    /// <summary>
    /// Tavi stands farthest right, at 16.4, and alone looks left, so he faces the others.
    /// </summary>
    private static readonly (CharacterType Who, float X, float Y, bool LooksRight)[] _places =
    [
        (CharacterType.Mama, 7.8f, 7, true), (CharacterType.Papa, 3.9f, 7, true), (CharacterType.Tavi, 16.4f, 7, false),
        (CharacterType.Oskolan, 12.2f, 7.2f, true), (CharacterType.Welma, 1.5f, 7.2f, true), (CharacterType.Brann, 5.3f, 8.1f, true),
    ];

    public static readonly Template<SceneObject> Scene = new("Scenes/Supermarket_Base", static () =>
    {
        SceneObject scene = new("Supermarket_Base")
        {
            Components = { new SwitchBackToScene { target_scene = Game.Buffer.LastGameScene }, new ResetMusicHouseInside { audioClipsName = ["Q&X Cafe Music 2"] } },
            Children = { Camera(), SceneParts.Depth(), SceneParts.Touches(), Effects(), SceneParts.Ground("floor-plaza", _view) },
        };
        // The square goes in before the building, and the counter after both. The doors are left
        // out here by the name of their art.
        foreach (PlanPiece piece in SquarePlan.All.Concat(ShopPlan.Building).Where(static piece => piece.Art != "shop-doors").Append(ShopPlan.Counter))
            scene.Children.Add(HouseInside.Piece(piece));
        scene.Children.Add(Aisle());
        scene.Children.Add(Family());
        scene.Children.Add(PauseMenu.Build());
        scene.Children.Add(SceneParts.Rewards());
        ShopVisit.Build(scene);
        return scene;
    });

    /// <summary>Pushed along the shelves. It keeps its size: nothing here is small.</summary>
    private static SceneObject Camera() => new("Camera")
    {
        LocalPosition = new Vector3(_view, -10),
        Components =
        {
            new Camera { Size = 6, Narrowest = 1.1f }, // the whole family fits into a high window too
            new CameraObserve { LeftOffset = 0, RightOffset = 0, UpOffset = 0, DownOffset = 0, camOverdragMargin = 0, InertiaReduse = 0.94f },
            new CameraController(),
        },
    };

    /// <summary>
    /// Content. is needed before Effects: within this class the bare name means this method.
    /// </summary>
    private static SceneObject Effects() => new("Effects")
    {
        Components = { new PoolManager { pools = [new Pool { name = Shelf.PFX_POOL, objectToPool = Content.Effects.TapMe, poolSize = 1 }] } },
    };

    /// <summary>Nobody walks among the goods.</summary>
    private static SceneObject Aisle()
    {
        // The corners go round the aisle: back left, back right, front right, front left. Swapping
        // two neighbours would make the edges cross. Floor and collider share this one array.
        Vector2[] outline =
        [
            HousePlan.ToWorld(0.6f, ShopPlan.AisleBack), HousePlan.ToWorld(ShopPlan.Long - 0.6f, ShopPlan.AisleBack),
            HousePlan.ToWorld(ShopPlan.Long - 0.6f, ShopPlan.AisleFront), HousePlan.ToWorld(0.6f, ShopPlan.AisleFront),
        ];
        PolygonCollider area = new() { IsTrigger = true, Outline = outline, Enabled = false };
        return new SceneObject("Aisle") { Components = { new FloorArea { Outline = outline }, area, new FloorKind { _area = area, _kind = "tile" } } };
    }

    private static SceneObject Family()
    {
        SceneObject family = HouseFamily.Gather(_places);
        foreach (LocationPerson person in family.GetAllBelow<LocationPerson>())
        {
            // A finger beside somebody means the piece behind.
            BoxCollider touch = person.Owner.Get<BoxCollider>()!;
            // The height must shrink first, since the offset is half of the new height and keeps
            // the lower edge at the feet: 2 high becomes 1.7, with its middle at 0.85.
            touch.Size = new Vector2(touch.Size.X * 0.6f, touch.Size.Y * 0.85f);
            touch.Offset = new Vector2(0, touch.Size.Y / 2);

            // The way is the view's, not theirs.
            person.Owner.Get<CharacterTargetParticle>()!.Enabled = false;
        }

        // Found by name, so Tavi has to stay in _places: the result is used without a check for
        // null.
        family.Find(nameof(CharacterType.Tavi))!.Components.Add(new CharacterProductController());
        return family;
    }
}
