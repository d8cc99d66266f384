/*
 * Plays the to-do list as a player would: a test opens a scene in its GameRun, lets game time
 * pass, taps buttons by name and then reads the inner state of the pages. xUnit builds a new
 * instance for each test case, so the run in _game is not shared between cases, and Dispose ends
 * it. Page reaches the pages through UIGlobalMissionsPanel.Instance, so a scene with that panel
 * must be open first. Jobs and shopping missions are finished directly on their objects, without
 * being played.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Missions;

/// <summary>The list behind the button in the corner.</summary>
public sealed class ToDoTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_job_after_a_finished_one_is_next_and_its_card_is_in_sight()
    {
        _game.Open("HouseInside");
        _game.Run(2);
        IReadOnlyList<UIMissionsPanelItem> cards = Page<UIMissionsPage>().UIMissionsPanelItem;
        Assert.Equal(Jobs.All.Length, cards.Count);
        // Old records of the listed jobs go first, so that just the two passed below count as
        // finished.
        MissionCollection.GetParams().savableParams.RemoveAll(record => cards.Any(card => card.MissionSO!.IndexIdSO == record.indexIdSO));
        cards[0].MissionSO!.SetPassed();
        cards[2].MissionSO!.SetPassed();
        _game.Tap("Open to do");
        _game.Run(1);

        // With cards 0 and 2 passed, the open ones right behind them are 1 and 3. Card 4 and later
        // follow an unfinished one, so they are not next.
        Assert.Equal([1, 3], cards.Select(static (card, i) => card.MeNext ? i : -1).Where(static i => i >= 0));
        Assert.Equal(3f / cards.Count, Page<UIMissionsPage>()._scrollRect.Position.X, 0.01f);
    }

    [Fact]
    public void A_tap_on_a_card_shows_where_the_job_waits()
    {
        _game.Open("HouseInside");
        _game.Run(2);
        UIMissionsPanelItem card = Page<UIMissionsPage>().UIMissionsPanelItem[1];
        Vector3 site = card.MissionSO!.DragZonePosition;
        // The view is moved elsewhere first, so that finding the site in it at the end is the work
        // of the tap.
        Camera.Main!.Owner.Place = HousePlan.ToWorld(34, 4);
        _game.Tap("Open to do");
        _game.Run(1);
        _game.Tap(_game.Player.PlaceOf(card.Owner));
        _game.Run(1.5f);

        Assert.False(UIGlobalMissionsPanel.Instance!.IsShown);
        Assert.True(Camera.Main.View.Contains(new Vector2(site.X, site.Y)));
    }

    [Fact]
    public void The_page_looked_at_last_comes_up_again_and_bought_things_leave_it()
    {
        _game.Open("MainMenu");
        _game.Player.Open(ShoppingTrip.Template);
        _game.Run(3);
        _game.Tap("Open to do");
        _game.Run(1);
        _game.Tap("Button_[ShoppingMissions]");
        _game.Run(0.5f);
        Assert.Equal("1", _game.Text("To do button/Number"));
        ShoppingMissionBufferController.Instance.Missions[0].MarkMissionAsCompleted();
        // No time runs after the completion: the number must follow at once, while the icon stays
        // until the list is opened in the house.
        Assert.Equal("0", _game.Text("To do button/Number"));

        _game.Open("HouseInside");
        _game.Run(1);
        SceneObject icons = Page<UIShoppingMissionsPage>()._parent;
        Assert.Single(icons.Children);
        _game.Tap("Open to do");
        _game.Run(3);
        Assert.Empty(icons.Children);
        Assert.Empty(ShoppingMissionBufferController.Instance.Missions);
    }

    [Fact]
    public void The_way_to_the_shopping_list_is_there_as_long_as_something_is_on_it()
    {
        // The page remembered is the shopping page, but its list is empty, so the missions page
        // has to come up instead until a mission is added.
        Prefs.SetInt(UIGlobalMissionsPanel.IDLastShownPageGlobMis, (int)PageType.ShoppingMissions);
        _game.Open("HouseInside");
        _game.Run(2);
        _game.Tap("Open to do");
        _game.Run(1);
        UIShoppingMissionsPage shopping = Page<UIShoppingMissionsPage>();
        bool[] Seen() => [shopping._buttonSwitchPage.Owner.IsActive, shopping._page.Owner.IsActive, Page<UIMissionsPage>()._page.Owner.IsActive];
        Assert.Equal([false, false, true], Seen());

        ShoppingMissionBufferController.Instance.AddMission(MoonBed.Mission);
        _game.Run(0.1f);
        Assert.Equal([true, true, false], Seen());
    }

    [Theory]
    [InlineData(Scenes.HouseInside)]
    [InlineData(Scenes.OutDoors)]
    public void The_ways_to_other_places_lie_beneath_the_open_list(Scenes scene)
    {
        _game.Open("HouseInside");
        _game.Run(4);
        _game.Open(scene.ToString());
        _game.Run(4);
        // The spot is measured before the list covers it. The later tap goes to the bare position
        // and would change the scene if the list let it through.
        Vector2 way = _game.PlaceOf(scene == Scenes.OutDoors ? "Way to houseinside" : "Way to outdoors");
        _game.Tap("Open to do");
        _game.Run(1);
        _game.Tap(way);
        _game.Run(3);
        Assert.Equal(scene, SceneLoader.GetCurrentScene());
    }

    private static T Page<T>() where T : UIPageBase => UIGlobalMissionsPanel.Instance!.GetPage<T>()!;
}
