using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// A piece of furniture on its way to being of use. Places are cells from the middle of its footprint, as it stands at a
/// right-hand wall: <c>along</c> the wall to the right, and <c>before</c> it into the room. At a left-hand wall they are mirrored.
/// </summary>
internal sealed class Thing(SceneObject root, PlanPiece piece)
{
    /// <summary>In cells.</summary>
    private const float Headroom = 5;

    /// <summary>What stands at a right-hand wall looks to the left.</summary>
    public bool FacesRight { get; } = piece.Mirrored || piece.Wide == 0;

    public SceneObject Root => root;
    public string Art => piece.Art;

    private RoomType Room => HouseRooms.At(piece.X + piece.Wide / 2, piece.Y + piece.Deep / 2);

    public SceneObject Mark(string name, float along, float before, float height = 0)
    {
        Vector2 place = HousePlan.ToWorld(along, before, height);
        SceneObject mark = new(name, FacesRight ? -place.X : place.X, place.Y);
        root.Children.Add(mark);
        return mark;
    }

    /// <summary>Whether other furniture stands before it.</summary>
    public bool IsOutOfReach(float before) => FacesRight
        ? HousePlan.IsTaken(piece.X + piece.Wide / 2 + before, piece.Y + piece.Deep / 2)
        : HousePlan.IsTaken(piece.X + piece.Wide / 2, piece.Y + piece.Deep / 2 + before);

    /// <summary>A further drawing of the same thing; all share one origin.</summary>
    public SceneObject Drawing(string part, int order, bool isShown = true)
    {
        SceneObject drawing = new(part)
        {
            Active = isShown,
            Components = { new Sprite($"{piece.Art}-{part}") { FlipX = piece.Mirrored, Order = order, SortingLayer = root.Get<Sprite>()!.SortingLayer } },
        };
        root.Children.Add(drawing);
        return drawing;
    }

    /// <summary>People on it are drawn between its back and its front, and everybody's hips rest in the same place.</summary>
    /// <param name="motion">How they sit or lie there.</param>
    public CustomCharPositionsHolder Carry(string motion, bool hasFront)
    {
        root.Get<Sprite>()!.Order = -1;
        MakeHeadroom();
        if (hasFront)
            Drawing("front", 1);
        return root.Add(Seat.Fitting(motion, FacesRight));
    }

    /// <summary>Whoever sits here rises above the furniture, and is to cover what stands behind it.</summary>
    private void MakeHeadroom()
    {
        if (root.Get<IsoSpriteSorting>() is not { } depth)
            return;

        depth._renderersToSortType = IsoSpriteSorting.RenderersToSortType.CombinedBounds;
        Mark("Headroom", 0, 0, Headroom / 2).Add(new Sprite { Size = new Vector2(2, Headroom * HousePlan.CellUp), Enabled = false });
    }

    /// <param name="kind">A word of <see cref="ThingVoices"/>: what it answers when it is used.</param>
    public Thing Sounding(string kind)
    {
        root.Add(new ThingSounds { _sounds = ThingVoices.All[kind] });
        return this;
    }

    /// <summary>What can be done here, and the circle on the floor that starts it. Most people also walk to that circle.</summary>
    public void Activity(float along, float before, Func<SceneObject, WishBase> create)
    {
        SceneObject circle = Mark("Circle", along, before);
        WishBase wish = create(circle);
        root.Add(wish);
        root.Add(new CanBeStartedRuleMouseDrag());
        root.Add(new WishRegistrator());
        root.Add(new RoomTypeHolder { _roomType = Room });
        ActivityCircle.Draw(circle, wish);
    }
}
