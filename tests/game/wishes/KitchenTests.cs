using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Cooking and meals.</summary>
public sealed class KitchenTests : IDisposable
{
    private readonly GameRun _game = new();

    public KitchenTests()
    {
        _game.Open("MainMenu");
        _game.Player.Open(SpareRoom.Template);
        WishController.Instance!.AddBlocker(null, "nobody comes by chance");
        _game.Run(0.2f);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Everybody_eats_on_a_chair_near_the_table_which_is_theirs_until_the_end()
    {
        WishTableEat table = _game.Find<WishTableEat>("TableMint");
        WishSitOnChair[] chairs = [.. _game.Stage.FindAll<WishSitOnChair>().Where(static chair => chair._productGO.Owner.Name == "ChairOak")];
        Assert.Equal(2, chairs.Length);
        foreach (LocationPerson person in LocPersonsHolder.GetAll().ToArray())
        {
            // One of them is turned round.
            foreach (WishSitOnChair chair in chairs)
                Assert.True(table._foodsOnTable[0].TriangleZone.IsPositionInTriangle(chair.GetPointToSit(person.Character.CharacterType)), $"{person.Owner.Name} at {chair.Owner.Place}");

            person.Movement.PlaceNavOnNearest(table.Owner.Place);
            table.StartWith(person);
            _game.Until(() => person.Owner.Parent?.Name == "ChairOak");
            Assert.Single(chairs, static chair => !chair.CanBeStarted(null!, out _));
            _game.Until(() => table._foodsOnTable.Any(food => food._foodTransform.Parent != food.Owner), 6);

            table.OverrideTimerLeft(0);
            _game.Until(() => !table.IsInUseNow);
            Assert.All(chairs, static chair => Assert.False(chair.Blocked));
            Assert.All(table._foodsOnTable, static food => Assert.Equal((false, food.Owner), (food.IsBusy, food._foodTransform.Parent)));
        }
    }

    [Fact]
    public void Who_loses_the_chair_to_somebody_else_is_free_and_the_meal_back_on_the_table()
    {
        WishTableEat table = _game.Find<WishTableEat>("TableMint");
        LocationPerson eater = _game.Person("Mama");
        table.StartWith(eater);
        _game.Until(() => eater.Owner.Parent?.Name == "ChairOak");
        WishSitOnChair chair = eater.Owner.Parent!.GetBelow<WishSitOnChair>()!;
        _game.Run(2.5f);

        chair.StartWith(_game.Person("Welma"));
        Assert.Equal((false, false, null), (table.IsInUseNow, chair.Blocked, eater.CurrentWish));
        Assert.NotEqual("ChairOak", eater.Owner.Parent?.Name);
        Assert.All(table._foodsOnTable, static food => Assert.Equal((false, food.Owner), (food.IsBusy, food._foodTransform.Parent)));
        _game.Run(1);
        Assert.False(eater.Busy);
    }

    [Fact]
    public void Two_at_one_table_never_eat_the_same()
    {
        FoodOnTable[] foods = _game.Find<WishTableEat>("TableMint")._foodsOnTable;
        WishSitOnChair[] chairs = [.. _game.Stage.FindAll<WishSitOnChair>().Where(static chair => chair._productGO.Owner.Name == "ChairOak")];
        chairs[0].StartWith(_game.Person("Mama"));
        chairs[1].StartWith(_game.Person("Papa"));
        _game.Until(() => foods.Count(static food => food.IsBusy) == 2);

        // A table that goes takes along what it brought.
        _game.Until(() => foods.Any(static food => food._foodTransform.Parent != food.Owner));
        _game.Find("TableMint").Destroy();
        _game.Run(0.1f);
        Assert.All(foods, static food => Assert.True(food._foodTransform.IsDestroyed));
    }

    [Theory]
    [InlineData("Tavi", true)]
    [InlineData("Papa", false)]
    [InlineData("Brann", false)]
    public void The_boys_open_the_oven_and_everybody_else_lights_the_flame(string who, bool isOven)
    {
        WishCookFood stove = _game.Find<WishCookFood>("Stove");
        stove.StartWith(_game.Person(who));
        _game.Until(() => stove.TimerIsActive && stove.GetLeftTime < 20);
        Assert.Equal((isOven, isOven ? 0 : 1), (stove._boxOpenGO!.Active, stove._fireSprite.Tint.A));

        _game.Until(() => !stove.IsInUseNow);
        Assert.Equal((false, false), (stove._boxOpenGO.Active, stove._frying!.Active));
        _game.Run(1.1f);
        Assert.Equal(0, stove._fireSprite.Tint.A);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_fridge_can_be_carried_afterwards_exactly_if_it_could_before_and_always_by_a_finger_that_rests_on_it(bool couldBefore)
    {
        WishTakeFoodFromFridge fridge = _game.Find<WishTakeFoodFromFridge>("FridgeMint");
        MouseDrag drag = fridge._fridge.MouseDrag!;
        drag.SetEnableDisableDrag(couldBefore);
        foreach (bool isBrokenOff in new[] { true, false })
        {
            fridge.StartWith(_game.Person("Oskolan"));
            _game.Until(() => fridge.GetLeftTime < 12);
            Assert.False(drag.IsDragEnabled);
            if (isBrokenOff)
                fridge.SetAbortWish(null);
            else
                _game.Until(() => !fridge.IsInUseNow);
            Assert.Equal(couldBefore, drag.IsDragEnabled);
        }

        fridge.StartWith(_game.Person("Oskolan"));
        _game.Until(() => fridge.GetLeftTime < 12);
        Vector2 place = _game.PlaceOf("FridgeMint");
        _game.Player.Carry(place, place + new Vector2(60, 0));
        Assert.Equal((true, false), (drag.IsDraggingNow, fridge.IsInUseNow));
    }

    [Fact]
    public void Who_has_a_seat_at_the_desk_works_there_and_comes_back_to_switch_off()
    {
        WishTableWithComputer desk = _game.Find<WishTableWithComputer>("ComputerDesk");
        SitingPosition place = new() { _wayPoint = desk._wayPoint, _sitPosition = desk._wayPoint, _sittingPositionType = SittingPositionType.Chair };
        _game.Find("DeskChair").Destroy();
        SceneObject bench = new("Bench") { Components = { new WorkBench { Places = [place] }, new WishRegistrator() } };
        bench.Place = desk._wayPoint.Place;
        _game.Stage.Scene.Children.Add(bench);

        desk.StartWith(_game.Person("Papa"));
        _game.Until(() => place.Busy);
        Assert.Equal((true, true), (bench.Get<WishBase>()!.Blocked, desk._lightToOn!.Active));
        _game.Until(() => !desk.IsInUseNow);
        Assert.Equal((false, false, false), (place.Busy, bench.Get<WishBase>()!.Blocked, desk._lightToOn.Active));
    }

    /// <summary>No furniture of the house has places of this kind.</summary>
    private sealed class WorkBench : WishBase, ISittingPosition
    {
        public event Action? OnWishStarted { add { } remove { } }
        public event Action<ISittingPosition>? OnSittingPositionDestroy { add { } remove { } }

        public SitingPosition[] Places { get; set; } = [];
        public bool IsSittingPositionBussy => Blocked;

        public Vector2 GetWayPoint() => Owner.Place;

        public Vector2 GetPointToSit(CharacterType charType) => Owner.Place;

        public Vector2 GetlookPoint() => Owner.Place;

        public void SetWishBusy(SceneObject busy) => AddBlocker(busy, "work");

        public void RemoveWishBusy(SceneObject busy) => RemoveBlocker(busy);

        public SittingPositionType GetSittingPositionType() => SittingPositionType.Chair;

        public SceneObject GetParentPosition() => Owner;

        public bool TryGetCustomPoints(out SitingPosition[] sitPositions)
        {
            sitPositions = Places;
            return true;
        }

        protected override void StartWishLogic() { }

        protected override void EndWishLogic() { }

        protected override void UpdateLogic() { }

        protected override void AbortWishLogic(LocationPerson? aborter) { }
    }
}
