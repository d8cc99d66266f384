/*
 * Small game widgets are tried one at a time on a bare stage: star rows, bars, buttons, panels,
 * covers and an object pool. xUnit makes a new instance for each test, so the constructor opens
 * the stage and adds a canvas, and Dispose ends the game. A test builds or spawns its widget, sets
 * handlers that write what happens into a local variable, and then lets game time pass with Run or
 * touches something with Tap. The lengths given to Run matter: they fall just before or just after
 * the moment at which a widget has to change.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class WidgetTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly SceneObject _canvas = new("Canvas") { Components = { new Canvas() } };

    /// <summary>
    /// The stage has to be open before its scene can take the canvas, which is built beforehand by
    /// the field initializer.
    /// </summary>
    public WidgetTests()
    {
        _game.Open("BareStage");
        _game.Stage.Scene.Children.Add(_canvas);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Stars_light_up_as_the_bar_passes_them()
    {
        UIOneStarAnimation[] stars = [Star(), Star(), Star()];
        // The stars stand at 0.25, 0.5 and 0.75, so a progress of 0.6 is past the first two and
        // short of the third.
        UIStarsAnimation row = _canvas.Add(new UIStarsAnimation
        {
            _stars = [.. stars.Select(static (star, i) => new UIStarsAnimation.StarsSetings { progressToOpen = 0.25f * (i + 1), stars = [star] })],
        });
        _game.Run(0.1f);

        row.SetProgress(0.6f);
        _game.Run(1.2f);
        Assert.Equal([true, true, false], stars.Select(static star => star._imageToOn.Enabled));

        row.SetProgress(0.5f); // exactly at a star isn't past it
        // No Run stands between the call and this check, so going back must darken a star at once,
        // while lighting up was given 1.2 to finish. 0.5 is exact in a float, so this is true
        // equality with the second star's place.
        Assert.Equal([true, false, false], stars.Select(static star => star._imageToOn.Enabled));
    }

    [Fact]
    public void A_star_told_to_go_before_its_turn_stays_dark()
    {
        UIOneStarAnimation star = Star();
        // With a delay of 1, Hide comes halfway through the wait. The run of 2 then goes well past
        // the moment at which the star would have lit up, so a start that was left pending would
        // show.
        star._deleyAnimation = 1;
        _game.Run(0.1f);

        star.Play();
        _game.Run(0.5f);
        star.Hide();
        _game.Run(2);

        Assert.False(star._imageToOn.Enabled);
    }

    [Fact]
    public void A_hurried_bar_shows_the_furthest_value_of_each_moment()
    {
        // The bar fills the same Image that sits beside it on the object, so the test can read the
        // result from _mainImage.
        UIProgressbar bar = new() { _mainImage = new Image(), _useTimeLagFix = true };
        _canvas.Children.Add(new SceneObject("Bar") { Components = { bar._mainImage, bar } });
        _game.Run(0.2f);

        // The three values arrive without a frame between them. The bar must then show 0.5, the
        // largest, and not 0.3, the last.
        foreach (float value in new[] { 0.2f, 0.5f, 0.3f })
            bar.SetValue(value);
        _game.Run(0.1f);

        Assert.Equal(0.5f, bar._mainImage.FillAmount);
    }

    [Fact]
    public void The_ok_button_counts_one_of_two_quick_taps()
    {
        MoveButtonOnRope rope = RopeButton.Template.Spawn(_canvas);
        int clicks = 0;
        rope.OnClick += () => clicks++;
        // The button is given time to appear before the first tap. The sound log is made after
        // that and read before the second tap, so the click it must find exactly once belongs to
        // the first.
        rope.ShowButton(needParticle: false);
        _game.Run(1);

        SoundLog heard = new(_game.Stage);
        _game.Tap("OK");
        Assert.Single(heard.Lines, static sound => sound.Name.Contains("Click", StringComparison.Ordinal));
        _game.Tap("OK");
        Assert.Equal(1, clicks);
        // The second tap follows at once and must not count. After 1.6 the button has to take taps
        // again, which brings the count to 2.
        _game.Run(1.6f);
        _game.Tap("OK");
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void A_warning_goes_some_time_after_the_last_call()
    {
        UIWarningPanel warning = Panels.Warning.Spawn(_canvas);

        // Calls come at 0 and 2. At 4 the panel must still be there, and at 4.6 it must be gone,
        // so it stays between 2 and 2.6 after the latest call. If the second call didn't start the
        // time anew, the panel would be gone by 4.
        warning.Show(WarningType.NoFreePlace);
        _game.Run(2);
        warning.Show(WarningType.NoFreePlace);
        _game.Run(2);
        Assert.True(warning.IsShown);
        _game.Run(0.6f);
        Assert.False(warning.IsShown);
    }

    [Fact]
    public void A_warning_called_often_still_breathes()
    {
        UIWarningPanel warning = Panels.Warning.Spawn(_canvas);
        for (int i = 0; i < 5; i++)
        {
            warning.Show(WarningType.NoFreePlace);
            _game.Run(0.5f);
        }

        // The scale is checked straight after this call, with no frame between. Show must
        // therefore put the scale back to one before it animates, or the leftovers of the five
        // interrupted calls would add up.
        warning.Show(WarningType.NoFreePlace);

        Assert.Equal(Vector3.One, warning.Owner.LocalScale);
    }

    [Fact]
    public void Whoever_refuses_the_coins_can_do_so_again()
    {
        RewardCoinsPanel panel = Panels.RewardCoins.Spawn(_canvas);
        string answers = "";
        // Each answer is added to one string, so the final comparison checks number and order
        // together: two taps on Watch give one "yes", and the panel shown for the second time
        // still gives its "no".
        panel.OnClickSendResult += wants => answers += wants ? "yes " : "no ";

        panel.Show();
        _game.Run(2.2f);
        Assert.Equal("Get More Coins!", _game.Text("Header"));
        _game.Tap("Watch");
        _game.Tap("Watch");
        panel.Hide();
        _game.Run(1);
        panel.Show();
        _game.Run(1);
        _game.Tap("Close");

        Assert.Equal("yes no ", answers);
    }

    [Fact]
    public void The_pause_beat_goes_on_in_a_pause_and_ends_with_its_thing()
    {
        SceneObject thing = new("Thing") { Components = { new PulsePauseManager() } };
        _game.Stage.Scene.Children.Add(thing);
        // The pause is static and not part of this stage, so the test lifts it again at its end.
        // The thing must have grown after 0.25 although the game is paused.
        PauseManager.SetPause(true);
        _game.Run(0.25f);
        Assert.True(thing.LocalScale.X > 1);

        // The scale is set to one by hand once the thing is off. A beat that went on without its
        // thing would move it away from one during the next run.
        thing.Active = false;
        thing.LocalScale = Vector3.One;
        _game.Run(1);
        Assert.Equal(Vector3.One, thing.LocalScale);
        PauseManager.SetPause(false);
    }

    [Fact]
    public void The_screen_is_uncovered_when_the_work_behind_it_fails()
    {
        _game.Expect("has failed");
        bool isDone = false;

        // The task has already failed when it is handed over. The cover must still become clear
        // again (alpha 0), and the callback, which stands for success, must not run.
        FakeFade.Instance.DoAwaitFade(Task.FromException(new InvalidOperationException()), 1, () => isDone = true);
        _game.Run(2);

        Assert.Equal((0, false), (FakeFade.Instance._image.Tint.A, isDone));
    }

    [Fact]
    public void The_cover_calls_when_nothing_can_be_seen()
    {
        float seen = 0;
        // The callback notes the alpha at the very moment it is called: 1 means that the screen is
        // wholly covered. By 1.2 the cover has to be gone again.
        FakeFade.Instance.DoFade(() => seen = FakeFade.Instance._image.Tint.A, 1);
        _game.Run(1.2f);
        Assert.Equal((1, 0), (seen, FakeFade.Instance._image.Tint.A));

        bool isCalled = false;
        FakeFade.Instance.DoFade(() => isCalled = true, null, 1);
        // A second fade starts before the first has had a frame, and takes its place: the callback
        // of the first must not come any more, and the screen stays covered at 1.
        FakeFade.Instance.DoFadeIn(0.1f);
        _game.Run(1);
        Assert.Equal((false, 1), (isCalled, FakeFade.Instance._image.Tint.A));
    }

    [Fact]
    public void Of_the_rooms_one_at_most_is_chosen()
    {
        string told = "";
        SceneObject rooms = new("Rooms") { Components = { new Area(), new Stack() }, Children = { Room(RoomType.Kitchen), Room(RoomType.Hall) } };
        RoomTypeBtnsPanel panel = new();
        // Panel, rooms and handlers are put together before the canvas gets them, so everything is
        // in place when the panel starts to run.
        rooms.Components.Add(panel);
        panel.OnCategorySelected += room => told += $"+{room.RoomType} ";
        panel.OnCategoryDeSelected += room => told += $"-{room.RoomType} ";
        panel.OnNoOneCategorySelected += () => told += "none";
        _canvas.Children.Add(rooms);

        _game.Tap("Btn_Kitchen");
        // Going from one room to another is told as "+Hall" alone, without "-Kitchen". A tap on
        // the chosen room gives it up, which is told as "-Hall" and then "none".
        _game.Tap("Btn_Hall");
        Assert.False(panel.Buttons[0].IsPressed);
        _game.Tap("Btn_Hall");

        Assert.Equal("+Kitchen +Hall -Hall none", told);
    }

    [Fact]
    public void A_blocked_choice_of_places_closes_and_waits()
    {
        SwitchButton button = new();
        Image back = new() { CatchesTouches = false };
        ChangeLocationPanel panel = new() { _panelImage = back, _switchButton = button };
        _canvas.Children.Add(new SceneObject("Places")
        {
            Components = { back, panel }, Children = { new("Switch") { Components = { new Image(), new Button(), button } } },
        });

        _game.Tap("Switch");
        _game.Run(0.3f);
        _game.Tap("Switch"); // still opening
        _game.Run(0.7f);
        Assert.True(panel.PanelIsOpen);

        // The blocker closes the open panel and makes the tap after it fruitless. It is kept by
        // its owner, so RemoveBlocker needs the same canvas, and the next tap opens the panel
        // again.
        panel.AddBlocker(_canvas, "test");
        _game.Run(1);
        _game.Tap("Switch");
        Assert.False(panel.PanelIsOpen);

        panel.RemoveBlocker(_canvas);
        _game.Tap("Switch");
        Assert.True(panel.PanelIsOpen);
    }

    [Fact]
    public void Places_blocked_while_they_open_can_not_be_used()
    {
        SwitchButton button = new();
        Image back = new() { CatchesTouches = false };
        UILocationButton place = new() { Scene = Scenes.MainMenu };
        SceneObject location = new("Menu") { Components = { new Image(), new Button(), place } };
        ChangeLocationPanel panel = new() { _panelImage = back, _switchButton = button, _locationButtons = [place] };
        _canvas.Children.Add(new SceneObject("Places")
        {
            Components = { back, panel }, Children = { location, new("Switch") { Components = { new Image(), new Button(), button } } },
        });

        _game.Tap("Switch");
        _game.Run(0.3f);
        // The blocker comes while the places are still growing. Long after both animations, the
        // place must have no size, the back must be clear and the switch dead, so the opening
        // mustn't finish on top of the closing.
        panel.AddBlocker(_canvas, "test");
        _game.Run(2);

        Assert.Equal((Vector3.Zero, 0, false), (location.LocalScale, back.Tint.A, button.Button.Interactable));
    }

    [Fact]
    public void A_way_out_of_sight_is_offered_in_the_interface()
    {
        UIGoToButton standIn = new() { _sceneTarget = Scenes.OutDoors };
        _canvas.Children.Add(new SceneObject { Components = { new Image(), new Button(), standIn } });
        SceneObject door = new("Door") { Components = { new GoToButton { _sceneTarget = Scenes.OutDoors } } };
        _game.Stage.Scene.Children.Add(door);
        _game.Run(0.5f);
        Assert.False(standIn.IsShown);

        door.Place = new Vector2(100, 0);
        _game.Run(1.1f);
        Assert.True(standIn.IsShown);

        door.Place = Vector2.Zero;
        _game.Run(1.6f);
        Assert.Equal((false, Vector3.Zero), (standIn.IsShown, standIn.Owner.LocalScale));
    }

    [Fact]
    public void The_spotlight_cuts_out_what_to_tap()
    {
        Fader fader = Covers.Spotlight.Spawn();
        Covers.Spotlight.SpawnObject(); // goes again
        SceneObject target = new("Target") { Components = { Area.At(0, 0, 200, 300, 80, 80), new Image() } };
        _canvas.Children.Add(target);
        Image dark = fader.Owner.Find("Dark")!.Get<Image>()!;

        fader.SetVisibleMaskToPosition(target.Get<Area>()!, 5, MaskFormType.Circle);
        _game.Run(0.6f);
        Assert.Equal((fader, 0.7f), (Fader.Instance, dark.Tint.A));
        // The hole is measured from the middle of a screen of 1280 by 800, so a target at (200,
        // 300) gives (-440, -100).
        Assert.Equal((new Vector2(200 - 640, 300 - 400), new Vector2(200)), (dark.Hole.Center, dark.Hole.Size));

        // The dark now covers the part from a quarter to the whole of the width: 0.25 * 1280 = 320
        // is its left edge and 0.75 * 1280 = 960 its width. The hole is closed by this.
        fader.ResizeDueToViewportToWorldPoint(0.25f, 1);
        _game.Run(0.1f);
        Assert.Equal((320, 960, 0), (dark.Area.ScreenBounds.Min.X, dark.Area.ScreenBounds.Width, dark.Hole.Width));
    }

    [Fact]
    public void A_pool_lends_by_tag_and_grows_where_it_may()
    {
        Template<SceneObject> ball = new("Ball", static () => new SceneObject("Ball") { Tag = "ball" }), hat = new("Hat", static () => new SceneObject("Hat") { Tag = "hat" });
        ObjectPooler pool = _game.Stage.Scene.Add(new ObjectPooler
        {
            itemsToPool = [new() { objectToPool = ball, amountToPool = 1 }, new() { objectToPool = hat, amountToPool = 1, shouldExpand = true }],
        });
        _game.Run(0.1f);

        // What is taken is made active, which marks it as lent. One ball and one hat are in stock,
        // so the second hat has to be made on demand, which shouldExpand allows for hats but not
        // for balls.
        foreach (string tag in new[] { "ball", "hat", "hat" })
            pool.GetPooledObject(tag)!.Active = true;

        Assert.Null(pool.GetPooledObject("ball"));
        Assert.Null(pool.GetPooledObject("shoe"));
        pool.Return(pool.pooledObjects.Find(static thing => thing.Tag == "ball")!);
        // The returned ball can be lent again. Once it is destroyed, the pool must neither hand
        // out the dead object nor make a new one, so the answer is null.
        pool.GetPooledObject("ball")!.Destroy();
        Assert.Null(pool.GetPooledObject("ball"));
    }

    /// <summary>
    /// The object gets no name here, though the test taps it as Btn_Kitchen or Btn_Hall, so the
    /// name must come from the room type. The picture that marks the choice lies over the button
    /// and lets touches through.
    /// </summary>
    private static SceneObject Room(RoomType room)
    {
        Image chosen = new() { CatchesTouches = false };
        return new SceneObject
        {
            Components = { new Image(), new Button(), new PanelSortingButtonPackType { _roomType = room, _buttonPressedImage = chosen } },
            Children = { new("Chosen") { Components = { chosen } } },
        };
    }

    /// <summary>
    /// The lit picture sits on a child of its own, and the tests read its Enabled to see whether
    /// the star shines. The star is already on the canvas when it is returned, so delays can be set
    /// until the next Run.
    /// </summary>
    private UIOneStarAnimation Star()
    {
        Image lit = new();
        UIOneStarAnimation star = new() { _imageToOn = lit };
        _canvas.Children.Add(new SceneObject("Star") { Components = { new Area(), star }, Children = { new("Lit") { Components = { lit } } } });
        return star;
    }
}
