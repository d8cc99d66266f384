/*
 * Tests icons dragged out of a scrolling list, drawers, things that keep their size on the screen,
 * drawing order, badges, localized pictures and trigger boxes. The tests of icons and drawers open
 * the icon gallery, whose template the constructor adds to the resources first; the others open
 * the bare stage and build what they need. Most act through a finger or a direct call and then
 * read the state of the scene.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using static Leaflock.Game.Languages;

namespace Leaflock.Tests.View;

/// <summary>Lists whose icons come out, drawers that close one another, and what keeps its size or its order.</summary>
public sealed class IconHelperTests : IDisposable
{
    private readonly GameRun _game = new();

    public IconHelperTests() => Resources.Add(IconGallery.Template);

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The larger part of the movement decides. With (-200, 60) the icon moves to the screen object
    /// and follows the finger; with (-60, 200) it stays in its list and the content scrolls.
    /// </summary>
    [Theory]
    [InlineData(-200, 60, false)]
    [InlineData(-60, 200, true)]
    public void Sideways_an_icon_leaves_its_list_and_upwards_the_list_moves(float x, float y, bool scrolls)
    {
        _game.Open("IconGallery");
        ScrollList list = _game.Find<ScrollList>("Frame");
        SceneObject icon = _game.Find("Frame/race-car");
        Vector2 at = _game.Player.PlaceOf(icon);
        float before = list.Content.Spot.Y;
        _game.Player.Hold(at, at + new Vector2(x, y));
        // Checked while the finger is still down. The margins of 50 and 150 stay below the 200 the
        // finger went, so the distance used up before a drag begins does no harm.
        Assert.Equal(scrolls, list.Content.Spot.Y > before + 50);
        Assert.Equal(!scrolls, icon.Parent!.Name == "Screen");
        Assert.Equal(!scrolls, _game.Player.PlaceOf(icon).X < at.X - 150);
        _game.Player.LetGo(at + new Vector2(x, y));
        // During a drag an icon may stop catching touches; after letting go every icon in the list
        // must catch them again, or it could not be picked up a second time.
        Assert.All(list.Content.Owner.GetAllBelow<ScrollingPanelDragNDropUI>(), static icon => Assert.True(icon._dragImage!.CatchesTouches));
    }

    [Fact]
    public void An_icon_switched_off_while_it_pushes_its_list_can_be_touched_again()
    {
        _game.Open("IconGallery");
        SceneObject icon = _game.Find("Frame/race-car");
        Vector2 at = _game.Player.PlaceOf(icon);
        _game.Player.Hold(at, at + new Vector2(0, 100));
        // The finger lifts while the icon is inactive, so the icon cannot count on hearing of the
        // end of the drag to restore its touches.
        icon.Active = false;
        _game.Player.LetGo(at);
        icon.Active = true;
        Assert.True(icon.Get<Image>()!.CatchesTouches);
    }

    [Fact]
    public void Who_opens_a_drawer_closes_the_other()
    {
        _game.Open("IconGallery");
        PullOutElement left = _game.Find<PullOutElement>("Left drawer"), right = _game.Find<PullOutElement>("Right drawer");
        left.Show();
        // A second Show must leave the drawer open and not work as a switch.
        left.Show();
        Assert.True(left.IsShown);
        right.Show();
        Assert.Equal((false, true), (left.IsShown, right.IsShown));
        // With null, even the drawer that is open now closes.
        PanelsHider.HideAllPanels(null);
        Assert.False(right.IsShown);
    }

    /// <summary>
    /// The scale is the camera's size divided by a reference. The stage begins with size 5: made
    /// for 10 this gives 5/10 = 0.5, and 1 once the size is 10. With no size given, or with begins
    /// off, the reference is the size at the start, so the scale goes from 1 to 10/5 = 2.
    /// </summary>
    [Theory]
    [InlineData(10, true, 0.5f, 1)] // made for a view twice as high
    [InlineData(0, true, 1, 2)] // nobody has said for which
    [InlineData(10, false, 1, 2)]
    public void Near_or_far_it_keeps_its_size_on_the_screen(float madeFor, bool begins, float small, float large)
    {
        _game.Open("BareStage");
        SceneObject thing = new("Thing") { Components = { new AspectRatioResizerElement { _defaultCameraSize = madeFor, _initNewSize = begins, _followCameraSize = true } } };
        _game.Stage.Scene.Children.Add(thing);
        _game.Run(0.05f);
        Assert.Equal(small, thing.LocalScale.X);
        Camera.Main!.Size = 10;
        _game.Run(0.05f);
        Assert.Equal(large, thing.LocalScale.X);
    }

    [Fact]
    public void A_row_is_drawn_in_steps_and_a_badge_tells_of_an_advertisement()
    {
        _game.Open("BareStage");
        Sprite[] row = [new(), new(), new()];
        foreach (Sprite picture in row)
            _game.Stage.Scene.Children.Add(new SceneObject("Picture") { Components = { picture } });
        // The destroyed picture stays in the array and keeps its turn: the orders are 3 + 5 *
        // index, so the last one gets 13 and not 8.
        row[1].Owner.Destroy();
        new MeshRenderersView { _meshRenderers = row, _step = 5 }.SetSortingOrder(3);
        Assert.Equal((3, 13), (row[0].Order, row[2].Order));

        foreach (bool rewarded in new[] { true, false })
        {
            SceneObject badge = new("Badge");
            KelmoButton button = new() { _isRewarded = rewarded, _rewardedIcon = badge };
            _game.Stage.Scene.Children.Add(new SceneObject("Button") { Components = { new Button(), button }, Children = { badge } });
            int clicks = 0;
            button.OnClick += () => clicks++;
            button.Owner.Get<Button>()!.Click();
            // The badge follows the rewarded flag, while a click is passed on once in either case.
            Assert.Equal((rewarded, 1), (badge.Active, clicks));
        }
    }

    [Fact]
    public void A_picture_with_writing_follows_the_language_and_is_missing_where_nobody_drew_it()
    {
        _game.Open("BareStage");
        Picture english = new("e", default), russian = new("r", default);
        // Start is listed twice and the first entry wins, so English gives the english picture and
        // not the russian one of the second entry. End has no Russian pair and Nowhere no entry at
        // all; both give null.
        ImageLocalizedSO<Place> table = new()
        {
            _localizedParams =
            [
                new() { textMessageEnum = Place.Start, localizedParamPairs = [new() { language = Language.English, sprite = english }, new() { language = Language.Russian, sprite = russian }] },
                new() { textMessageEnum = Place.Start, localizedParamPairs = [new() { language = Language.English, sprite = russian }] },
                new() { textMessageEnum = Place.End, localizedParamPairs = [new() { language = Language.English, sprite = english }] },
            ],
        };
        LocalizationManager.SetLanguage(Language.English);
        Assert.Equal((english, english, null), (table.GetSprite(Place.Start), table.GetSprite(Place.End), table.GetSprite(Place.Nowhere)));
        // The same table must answer differently after the switch, so it may not keep the picture
        // it found before.
        LocalizationManager.SetLanguage(Language.Russian);
        Assert.Equal((russian, null), (table.GetSprite(Place.Start), table.GetPair(Place.End)));
    }

    [Fact]
    public void What_comes_into_a_box_and_leaves_it_is_told()
    {
        _game.Open("BareStage");
        TriggerObserver box = new();
        List<string> told = [];
        box.OnTriggerEnter += other => told.Add("in " + other.Owner.Name);
        box.OnTriggerExit += other => told.Add("out " + other.Owner.Name);
        SceneObject ball = new("Ball", 5) { Components = { new CircleCollider(), new Body { IsKinematic = true } } };
        _game.Stage.Scene.Children.Add(new SceneObject("Box") { Components = { new BoxCollider { IsTrigger = true }, box } });
        // This box has an observer without listeners; the ball passes through it too, and its
        // events must do no harm.
        _game.Stage.Scene.Children.Add(new SceneObject("Box nobody watches") { Components = { new BoxCollider { IsTrigger = true }, new TriggerObserver() } });
        _game.Stage.Scene.Children.Add(ball);
        // The ball starts outside, so the first step tells nothing; it then enters at 0 and leaves
        // at 5. The time run after each step lets the collision be noticed before the next one.
        foreach (float x in new[] { 5, 0, 5 })
        {
            ball.Place = new Vector2(x, 0);
            _game.Run(0.1f);
        }

        Assert.Equal(["in Ball", "out Ball"], told);
    }

    private enum Place { Start, End, Nowhere }
}
