/*
 * Builds the doorway in the left wall of the shop and the data for the family's arrival. Build
 * stacks street, arch, leaves and frame by order within the wall's layer and hands doors and arch
 * to SupermarketEntrance. Lead is called by ShopVisit with the arrival state; it adds marks to the
 * scene and fills the state's lists with everybody's way and the steps of the camera. Places are
 * written in cells and become world positions through HousePlan or the pivot of a PlanPiece.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The sliding doors in the left wall, and everybody's way through them.</summary>
internal static class ShopEntrance
{
    /// <summary>
    /// Cells along the wall. Two leaves of 2 fill the doorway exactly when shut: 5 to 7 and 7 to 9.
    /// </summary>
    private const float Near = 5, Far = 9, Leaf = 2;

    /// <summary>What is drawn before what, all in the wall.</summary>
    private const int Street = 1, People = 2, Leaves = 3, Frame = 4;

    /// <summary>From the square into the aisle, in cells.</summary>
    private static readonly (CharacterType Who, Vector2 From, Vector2 To)[] _ways =
    [
        (CharacterType.Tavi, new(-2, 7), new(16.4f, 7)), (CharacterType.Oskolan, new(-4, 7.4f), new(12.2f, 7.2f)),
        (CharacterType.Welma, new(-5.4f, 6.6f), new(1.5f, 7.2f)), (CharacterType.Mama, new(-6.6f, 7.4f), new(7.8f, 7)),
        (CharacterType.Papa, new(-8, 6.8f), new(3.9f, 7)), (CharacterType.Brann, new(-3.6f, 7.8f), new(5.3f, 8.1f)),
    ];

    /// <summary>
    /// The first view has a duration of 0 and so sets the start at the doors; the next two move
    /// along the aisle. The last ends at ShopPlan.FirstView with 6.4, the size that ShopLevels also
    /// gives its view.
    /// </summary>
    private static readonly (Vector2 Place, float Size, float Duration)[] _views = [(new(2, 7), 6, 0), (new(6, 7), 6, 1.6f), (new(ShopPlan.FirstView, ShopPlan.AisleMiddle), 6.4f, 1.2f)];

    public static SceneObject Build()
    {
        SceneObject street = Part("shop-doorway", Near, 4, Street), frame = Part("shop-door-frame", Near, 4, Frame);
        // The near leaf slides from 5 to 3.2 and the far one from 7 to 8.8. That frees 5.2 to 8.8
        // and leaves a strip of 0.2 of either leaf in the doorway.
        SceneObject near = Door(Near, 3.2f), far = Door(Far - Leaf, 8.8f), nearShut = Part("shop-door-leaf", Near, Leaf, Leaves), farShut = Part("shop-door-leaf", Far - Leaf, Leaf, Leaves);
        // The mask has the picture and the place of the street. People get order 2, over the
        // street but under leaves and frame.
        SceneObject arch = new("Arch", street.Place.X, street.Place.Y)
        {
            Components =
            {
                new SpriteMask { Picture = Pictures.Get("shop-doorway") },
                new PeopleBehindDoors { _layer = nameof(PlanLayer.Wall), _order = People, _near = HousePlan.ToWorld(0, Near), _far = HousePlan.ToWorld(0, Far) },
            },
        };
        // Two pairs of leaves in the same shut place: the resting pair starts inactive, the other
        // carries the SupermarketDoor components.
        SceneObject sliding = new("Sliding doors") { Children = { near, far } }, resting = new("Doors") { Active = false, Children = { nearShut, farShut } };
        return new SceneObject("Entrance")
        {
            Components =
            {
                new SupermarketEntrance { _doorArchMask = arch, _defaultDoors = resting, _doorsWithIso = sliding, _doors = [near.Get<SupermarketDoor>()!, far.Get<SupermarketDoor>()!] },
            },
            Children = { street, arch, resting, sliding, frame },
        };
    }

    /// <summary>Everybody walks in, and the view goes ahead.</summary>
    public static void Lead(SceneObject scene, PersonsIncomeState state)
    {
        SceneObject ways = new("Ways in");
        foreach ((CharacterType who, Vector2 from, Vector2 to) in _ways)
        {
            SceneObject start = Mark(from), end = Mark(to);
            ways.Children.Add(start);
            ways.Children.Add(end);
            state._incomePositionData.Add(new IncomePositionData { CharacterType = who, StartPos = start, EndPos = end });
        }

        foreach ((Vector2 place, float size, float duration) in _views)
        {
            SceneObject view = Mark(place);
            CamParam camera = new() { _ortoSize = size };
            view.Components.Add(camera);
            ways.Children.Add(view);
            state._cameraData.Add(new CutSceneCameraData { CamParam = camera, Duration = duration, Ease = Ease.QuadInOut });
        }

        scene.Children.Add(ways);
    }

    private static SceneObject Mark(Vector2 cell)
    {
        Vector2 place = HousePlan.ToWorld(cell.X, cell.Y);
        return new SceneObject("", place.X, place.Y);
    }

    private static SceneObject Part(string art, float y, float wide, int order)
    {
        // Made for its Pivot alone. X and Wide are 0 because the part lies flat in the left wall,
        // so its width runs along Y.
        Vector2 place = new PlanPiece(art, 0, y, 0, wide).Pivot;
        return new SceneObject(art, place.X, place.Y) { Components = { new Sprite(art) { SortingLayer = nameof(PlanLayer.Wall), Order = order } } };
    }

    /// <summary>
    /// The leaf is built shut and its position read back as the closed one. The open position comes
    /// from the same kind of PlanPiece, so both mean the same point of the drawing.
    /// </summary>
    private static SceneObject Door(float shut, float open)
    {
        SceneObject leaf = Part("shop-door-leaf", shut, Leaf, Leaves);
        leaf.Components.Add(new SupermarketDoor
        {
            _closePosition = leaf.Position, _openPosition = new Vector3(new PlanPiece("shop-door-leaf", 0, open, 0, Leaf).Pivot, 0),
        });
        return leaf;
    }
}
