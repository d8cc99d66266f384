using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What lies about in the rooms until a job is done.</summary>
public static class Mess
{
    /// <summary>Higher than all parts of the piece.</summary>
    private const int OverThing = 50;

    /// <summary>Lies flat, and people walk over it.</summary>
    public static SceneObject Lying(string art, float x, float y, float size = 1)
    {
        SceneObject item = Item(new PlanPiece(art, x, y, size, size), new Dirt());
        item.Get<SortingGroup>()!.SortingLayer = nameof(PlanLayer.Floor);
        item.Get<SortingGroup>()!.Order = 2;
        return item;
    }

    /// <summary>Stands in the way.</summary>
    public static SceneObject Standing(PlanPiece piece, Dirt dirt)
    {
        SceneObject item = Item(piece, dirt);
        item.Add(HouseInside.Base(piece));
        item.Children.Add(new SceneObject("Obstacle") { Components = { HouseFloor.Under(piece) } });
        return item;
    }

    public static SceneObject Box(string art, float x, float y) => Standing(new PlanPiece(art, x, y, 1, 1), new Dirt());

    /// <summary>
    /// Lies over a piece of furniture, wherever that stands. Its own place is the free floor before it: people who clean up
    /// begin there.
    /// </summary>
    /// <param name="along">Cells from the middle of the piece along its wall, and into the room.</param>
    public static SceneObject Over(Thing thing, string art, float along, float before, Cover cover, Vector2 shift = default)
    {
        Vector2 foot = HousePlan.ToWorld(along, before), picture = shift - foot;
        return new SceneObject(art)
        {
            Components =
            {
                cover, new CoverCreator { _productSO = Products.Of(thing), _cover = cover, _coverPosition = new Vector3(foot, -1) }, new SortingGroup { Order = OverThing },
                new BoxCollider { IsTrigger = true, Size = new Vector2(2), Offset = picture }, new InputListener(),
            },
            Children = { new("Picture", picture.X, picture.Y) { Components = { new Sprite(art) } } },
        };
    }

    private static SceneObject Item(PlanPiece piece, Dirt dirt) => new(piece.Art, piece.Pivot.X, piece.Pivot.Y)
    {
        Components = { dirt, new SortingGroup(), new BoxCollider { IsTrigger = true, Size = new Vector2(piece.Wide) }, new InputListener() },
        Children = { new("Picture") { Components = { new Sprite(piece.Art) { FlipX = piece.Mirrored } } } },
    };

    /// <summary>Puts it into a job's site.</summary>
    public static void Hold(this SceneObject site, params SceneObject[] things)
    {
        foreach (SceneObject thing in things)
            site.Children.Add(thing);
    }
}
