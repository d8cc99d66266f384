/*
 * Tests how panels and buttons come, go, report and are blocked, nearly all on a bare stage with
 * one canvas. The constructor opens that stage and hangs up the canvas; xUnit makes a new object
 * for each case, so the list _told starts empty. Add puts a Telling panel under the canvas and
 * gives it that list, into which the panel writes its overridden methods and its events, so a test
 * can compare the order of both with the callbacks. Pressed does the like for buttons by counting.
 * Time passes only as the tests run the game, so the seconds given to Run decide which stage of a
 * movement is seen.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class PanelTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly List<string> _told = [];
    private readonly SceneObject _canvas = new("Canvas") { Components = { new Canvas() } };

    public PanelTests()
    {
        // The stage has to be open first, because the canvas becomes a child of the scene that is
        // open at that moment.
        _game.Open("BareStage");
        _game.Stage.Scene.Children.Add(_canvas);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void No_panel_that_is_away_looks_into_a_tall_window()
    {
        _game.Stage.Device.Screen = new Vector2(600, 1280);
        _game.Open("HouseInside");
        _game.Run(3);
        Rect window = Rect.Between(default, _game.Stage.Device.Screen);
        // Looks at the pictures, not at the panel's own area, because a picture may reach beyond
        // it. One with no opacity can't be seen and may lie in the window.
        foreach (UIPanelBase panel in _game.Stage.FindAll<UIPanelBase>())
            foreach (Image picture in panel.PanelObj.Owner.GetAllBelow<Image>())
                Assert.False(!panel.IsShown && picture.Tint.A > 0 && picture.Owner.Get<Area>()!.ScreenBounds.Overlaps(window), $"{picture.Owner.Name} of {panel.Owner.Name} can be seen");
    }

    /// <summary>
    /// The waiting place is twice _hiddenPos, whatever the shown place is: -300 becomes -600 and
    /// 500 becomes 1000. With _ignoreHiddenWithSafeArea it is _hiddenPos itself, as in the last
    /// row.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 0, -300, false, 0, -600)]
    [InlineData(0, 100, 0, 300, false, 0, 600)]
    [InlineData(100, 0, 500, 0, false, 1000, 0)]
    [InlineData(0, 100, 0, -300, true, 0, -300)]
    public void A_panel_waits_outside_of_any_screen(float shownX, float shownY, float hiddenX, float hiddenY, bool ignores, float x, float y)
    {
        Telling panel = Add(new() { _shownPos = new(shownX, shownY), _hiddenPos = new(hiddenX, hiddenY), _ignoreHiddenWithSafeArea = ignores });

        // No time has run yet, so the panel must be at its waiting place as soon as it is in the
        // scene.
        Assert.Equal(new Vector2(x, y), panel.PanelObj.Spot);
        panel.Show();
        _game.Run(1.1f);
        Assert.Equal(new Vector2(shownX, shownY), panel.PanelObj.Spot);
        panel.Hide();
        _game.Run(0.6f);
        Assert.Equal(new Vector2(x, y), panel.PanelObj.Spot);
    }

    [Fact]
    public void Everybody_is_told_in_order()
    {
        Telling panel = Add(new());

        // Mind the order of the arguments: Show takes the callback for the end first and the one
        // for the start second, while Hide below takes them the other way round.
        panel.Show(() => _told.Add("done"), () => _told.Add("began"));
        Assert.Equal(["starts", "start event", "began"], _told);
        _game.Run(1.1f);
        Assert.Equal(["shown", "shown event", "done"], _told[3..]);

        _told.Clear();
        panel.Hide(() => _told.Add("began"), () => _told.Add("done"));
        // Going isn't the mirror of coming. Here the callback comes before the event, and at the
        // end it stands between the overridden method and the event, whereas Show tells its
        // callbacks last.
        Assert.Equal(["began", "hide event"], _told);
        _game.Run(0.6f);
        Assert.Equal(["hidden", "done", "hidden event"], _told[2..]);
    }

    [Fact]
    public void A_blocked_panel_stays_where_it_is()
    {
        Telling panel = Add(new());
        panel.AddBlocker(_canvas, "test");

        panel.Show(() => _told.Add("done"), () => _told.Add("began"));
        _game.Run(1.1f);

        // A blocked Show is dropped as a whole: the panel isn't shown, and neither a callback nor
        // an event nor an overridden method is heard.
        Assert.False(panel.IsShown);
        Assert.Empty(_told);
    }

    [Fact]
    public void A_panel_hidden_while_it_still_comes_goes()
    {
        Telling panel = Add(new() { _hiddenPos = new(-200, 0) });

        panel.Show();
        _game.Run(0.3f);
        panel.Hide();
        // Hide came 0.3 seconds into the showing, so this covers what is left of the one movement
        // and the whole of the other. Both ends must be told, the shown one too, and the panel
        // must rest at twice -200.
        _game.Run(1.5f);

        Assert.Equal(new Vector2(-400, 0), panel.PanelObj.Spot);
        Assert.Contains("shown event", _told);
        Assert.Contains("hidden event", _told);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_tap_on_a_part_that_is_locked_counts_for_nothing(bool isOpen, int expected)
    {
        int taps = 0;
        PointerClickHandler ear = new PointerClickHandler().OnClick(_ => taps++);
        // The group sits on the parent and must lock what lies below it. The row with an open
        // group proves that the tap reaches the ear at all, so the 0 of the other row is due to
        // the lock.
        _game.Stage.Scene.Children.Add(new SceneObject("Canvas")
        {
            Components = { new Canvas { Order = 100 }, new ElementGroup { Interactable = isOpen } },
            Children = { new("Spot") { Components = { new Area(), new Image(), new Button(), ear } } },
        });
        _game.Run(0.1f);

        _game.Tap("Spot");

        Assert.Equal(expected, taps);
    }

    [Fact]
    public void Of_a_group_only_one_panel_is_shown()
    {
        Telling[] panels = [Add(new()), Add(new()), Add(new())];
        // The members must exist on their panels before the hider gets its list of them.
        HideOtherOnShowCurrentPanel[] members = [.. panels.Select(static panel => panel.Owner.Add(new HideOtherOnShowCurrentPanel()))];
        _canvas.Add(new PanelHider { _panels = [.. members] });

        panels[0].Show();
        panels[1].Show();

        Assert.Equal([false, true, false], panels.Select(static panel => panel.IsShown));
        // The three panels write to one list, so a single entry means that only the first was sent
        // away; the third, which was never shown, isn't hidden again.
        Assert.Single(_told, "hide event");
    }

    [Fact]
    public void Items_pop_up_when_their_panel_has_arrived()
    {
        SceneObject item = new("Item") { Components = { new Image(), new Button() } };
        Telling panel = new();
        // Not made with Add, since the panel needs one more component and a child. Its messages go
        // to its own list and aren't looked at.
        _canvas.Children.Add(new SceneObject("Panel") { Components = { new Area(), panel, new UIPanelItemsAnimate() }, Children = { item } });

        panel.Show();
        _game.Run(0.9f);
        // After 0.9 seconds the panel is still coming, and its item must not have begun to grow.
        Assert.Equal(Vector3.Zero, item.LocalScale);

        _game.Run(1);
        Assert.Equal(Vector3.One, item.LocalScale);
    }

    [Fact]
    public void An_appearance_cut_short_promises_nothing()
    {
        Pressed button = new();
        _canvas.Children.Add(new SceneObject("Button") { Components = { new Image(), new Button(), button } });
        button.AddBlocker(button.Owner, "comes");

        // The blocker set above is to be taken away when the appearance ends. Hidden after 0.2
        // seconds it never ends, so neither its callback nor the removal may happen, and the
        // button stays blocked at scale zero.
        button.AnimateAppear(onComplete: () => _told.Add("there"), removeBlockerOnEnd: true);
        _game.Run(0.2f);
        button.AnimateHide(onComplete: () => _told.Add("gone"));
        _game.Run(0.6f);

        Assert.Equal(["gone"], _told);
        Assert.True(button.Blocked);
        Assert.Equal(Vector3.Zero, button.Owner.LocalScale);
    }

    [Fact]
    public void A_button_called_back_at_once_stays()
    {
        Pressed button = new();
        _canvas.Children.Add(new SceneObject("Button") { Components = { new Image(), new Button(), button } });

        button.AnimateHide();
        _game.Run(0.2f);
        button.AnimateAppear(immediate: true);
        // Time enough for the hiding begun above to finish. If the immediate appearance didn't
        // stop it, the scale would end at zero.
        _game.Run(1);

        Assert.Equal(Vector3.One, button.Owner.LocalScale);
    }

    [Fact]
    public void A_locked_button_waits_for_the_game()
    {
        Pressed button = new();
        _canvas.Children.Add(new SceneObject("Locked") { Components = { new Image(), new Button(), button } });

        // The two seconds are time of the game. Three seconds of pause count for nothing, one
        // second after it leaves the button locked, and 1.1 more make 2.1, so only the second tap
        // counts.
        button.DisableInteracteble(2);
        PauseManager.SetPause(true);
        _game.Run(3);
        PauseManager.SetPause(false);
        _game.Run(1);
        _game.Tap("Locked");
        Assert.Equal(0, button.Times);

        _game.Run(1.1f);
        _game.Tap("Locked");
        Assert.Equal(1, button.Times);
    }

    private Telling Add(Telling panel)
    {
        // Set before the panel enters the scene, so that what it tells on entering isn't written
        // to the list it was made with.
        panel.Told = _told;
        _canvas.Children.Add(new SceneObject("Panel") { Components = { new Area(), panel } });
        return panel;
    }

    private sealed class Pressed : UIButtonBase
    {
        public int Times { get; private set; }

        public override void ButtonPressed() => Times++;
    }

    private sealed class Telling : UIPanelBase
    {
        public Telling()
        {
            // These read Told when they run, not now, so they write to the list that Add hands
            // over after construction.
            OnStartShowPanel += () => Told.Add("start event");
            OnPanelShownFully += () => Told.Add("shown event");
            OnStartHidePanel += () => Told.Add("hide event");
            OnPanelHiddenFully += () => Told.Add("hidden event");
        }

        public List<string> Told { get; set; } = [];

        protected override void PanelStartShowing() => Told.Add("starts");

        protected override void PanelShown() => Told.Add("shown");

        protected override void PanelHidden() => Told.Add("hidden");
    }
}
