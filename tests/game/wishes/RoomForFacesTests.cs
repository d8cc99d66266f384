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
}
