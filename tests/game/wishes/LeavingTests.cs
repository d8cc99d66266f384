using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Ways out: of a room, of the house.</summary>
public sealed class LeavingTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Who_has_to_leave_a_room_hurries_and_is_free_on_arrival()
    {
        _game.Open("HouseInside");
        WishController.Instance!.AddBlocker(null, "only one thing at a time is tried");
        LocationPerson papa = _game.Person("Papa");
        SceneObject spot = new("Out") { Place = papa.Owner.Place + new Vector2(-3, 0) };
        WishFastExitRoom wish = new() { _outPos = spot };
        spot.Add(wish);
        _game.Stage.Scene.Children.Add(spot);
        _game.Run(0.1f);
        Vector2 goal = papa.Movement.FindClosestPointOnNavMesh(spot.Place);

        float usual = TimeOf(() => papa.Movement.MoveToBySpeedByNavmesh(goal), () => !papa.Movement.IsWalking);
        papa.Movement.PlaceNavOnNearest(goal + new Vector2(3, 0));
        float hurried = TimeOf(() => wish.StartWish(papa, new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson)), () => !wish.IsInUseNow);

        Assert.Equal(usual / 2.5f, hurried, 0.4f);
        Assert.Equal(0, Vector2.Distance(goal, papa.Owner.Place), 0.2f);
        Assert.Null(papa.CurrentWish);
    }

    private float TimeOf(Action begin, Func<bool> isOver)
    {
        double start = _game.Stage.Clock.RealNow;
        begin();
        _game.Until(isOver);
        return (float)(_game.Stage.Clock.RealNow - start);
    }
}
