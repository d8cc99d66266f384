using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Whoever is busy can be caught by a finger on the face, whoever stands about.</summary>
public sealed class RoomForFacesTests
{
    [Theory]
    [InlineData("Mama", 0.2f, -0.6f, true)] // before the sofa
    [InlineData("Brann", 0.1f, -0.4f, false)] // too small to hide him
    [InlineData("Mama", -1.2f, -0.6f, false)] // beside him
    public void Who_waits_before_somebody_busy_steps_aside(string who, float x, float y, bool steps)
    {
        using GameRun game = new();
        game.Open("HouseInside");
        WishController.Instance!.AddBlocker(null, "nobody else moves");
        game.Use("Tavi", "SofaLagoon");
        game.Run(5);
        LocationPerson tavi = game.Person("Tavi"), other = game.Person(who);
        other.Movement.PlaceNavOnNearest(tavi.Owner.Place + new Vector2(x, y));
        Vector2 start = other.Owner.Place;
        game.Run(5);

        Assert.Equal(steps, Vector2.Distance(start, other.Owner.Place) > 0.5f);
        Assert.Equal(tavi.Owner, Stage.Current.Physics.At(tavi.Character.BoneFollowerHolder!.HeadBoneFollower.Owner.Place + new Vector2(0, 0.35f))?.Owner);
        Assert.NotNull(tavi.CurrentWish);
    }

    [Fact]
    public void In_a_new_kitchen_nobody_who_is_busy_hides_anybody_else()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        WishController.Instance!.AddBlocker(null, "nobody comes by chance");
        game.Run(0.5f);
        LocationPerson mama = game.Person("Mama");
        string[] things = ["FridgeMint", "Sink", "Stove", "ChairOak", "KitchenWindow"];
        List<Vector2> faces = [];
        foreach (WishDragZone circle in WishDragController.Instance!.WishDragZones.Where(circle => !circle.Blocked && things.Contains(circle.Owner.Parent!.Name)).ToArray())
        {
            WishBase wish = circle.Wish!;
            mama.Movement.PlaceNavOnNearest(circle.Owner.Place);
            wish.StartWith(mama);
            game.Run(2.5f);
            faces.Add(mama.Character.BoneFollowerHolder!.HeadBoneFollower.Owner.Place);
            wish.BreakOff();
            game.Run(0.5f);
        }

        Assert.Equal(7, faces.Count);
        foreach (Vector2 face in faces)
            Assert.DoesNotContain(faces, other => other != face && Math.Abs(other.X - face.X) < 0.6f && Math.Abs(other.Y - face.Y) < 1);
    }
}
