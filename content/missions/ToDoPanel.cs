/*
 * Builds the big panel with its two pages, jobs and shopping, and the button in the corner that
 * opens it. Build makes the panel first, because the button, the guests, the jobs page and the
 * close button all refer to it, and then hands the button's own panel back to it. Each page has a
 * closed tab in the frame and an open one on the page; Page ties the open one to the switch that
 * sits on the closed one. Places are counted from 0, and a page, its tab and its sign must use the
 * same one.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.BaseComponent;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Everything there is to do, behind the list in the corner: the jobs of the house, and what is to be bought.</summary>
public static class ToDoPanel
{
    /// <summary>
    /// Top, Bottom and Side are the room left around a page inside the frame, which is 800 high.
    /// What stands above the page, such as tabs, signs and guests, has to fit into Top.
    /// </summary>
    private const float Top = 214, Bottom = 26, Side = 60, Tall = 800;

    /// <summary>Lower than any window shows.</summary>
    private const float Away = -1400;

    /// <summary>The panel, and the button that opens it.</summary>
    public static SceneObject[] Build(MissionsSequenceSO jobs)
    {
        // Across the window, but only as high as its cards need.
        Area moving = new Area { AnchorMin = new Vector2(0, 0.5f), AnchorMax = new Vector2(1, 0.5f), Size = new Vector2(0, Tall) }.Fitting(above: 0);
        // The component sits on the root that fills the window but moves only the area of "Pages",
        // so the dimmed background stays where it is.
        UIGlobalMissionsPanel panel = new()
        {
            _panelObj = moving, _hiddenPos = new Vector2(0, Away), _ignoreHiddenWithSafeArea = true, _easeShow = Ease.QuartOut, _tweenShowDuration = 0.6f, _tweenHideDuration = 0.35f,
        };
        SceneObject button = Opener(panel);
        // Panel and button need each other, so this half can only be set once both exist. Opener
        // has to keep this component on the object it returns, or nothing is found here.
        panel._globalMissionsButtonPanel = button.Get<UIGlobalMissionsButtonPanel>();
        // The page types must match those of the two pages below, as they are what links a tab to
        // its page.
        UIButtonSwitchPage jobsTab = new() { _pageType = PageType.Missions }, shoppingTab = new() { _pageType = PageType.ShoppingMissions };
        // Kept in a variable because the shopping page holds it too, while the sign of the list is
        // only shown.
        SceneObject shoppingSign = Sign("shop", 1);
        // The order decides what covers what: guests and closed tabs lie behind the pages, signs
        // and the close button before them.
        SceneObject front = new("Pages")
        {
            Components = { moving },
            Children =
            {
                Guest("Mama", -196, 112, panel), Guest("Welma", -328, 62, panel),
                Tab("honey", 0, jobsTab), Tab("apricot", 1, shoppingTab),
                Jobs(panel, jobs, jobsTab), Shopping(shoppingTab, shoppingSign),
                Sign("list", 0), shoppingSign,
                Ui.Button("Close", "button-close", Area.At(1, 1, -Side - 6, -Top - 8, 90, 95), new UIButtonHidePanel { _panel = panel }),
            },
        };
        // Starts fully clear; the blocker gets this image together with the alpha of 0.38 for the
        // open panel.
        Image dim = new() { Tint = Ui.Ink.Fade(0) };
        return
        [
            button,
            new SceneObject("To do")
            {
                Components =
                {
                    Area.Filling(), new Image { Tint = Color.Clear, Enabled = false }, panel, new UIPanelPauseCanvasHider(),
                    new UIPanelSound { _soundsHide = ["SFX_panel_hidden_whoosh"] }, new UIPanelBlocker { _imageBlocker = dim, _colorAEnabled = 0.38f },
                },
                Children = { new("Dim") { Components = { Area.Filling(), dim } }, front },
            },
        ];
    }

    private static SceneObject Opener(UIGlobalMissionsPanel panel)
    {
        SceneObject number = Ui.Text("Number", "0", Area.At(0.5f, 0.5f, 0, 2, 26, 26), 19, Ui.Milk);
        // The arriving point has no size: it only marks the middle of the button for effects.
        SceneObject badge = Ui.Picture("Badge", "badge-coral", Area.At(0.5f, 0.5f, 34, 32, 37, 40)), arriving = new("Arriving") { Components = { Area.At(0.5f, 0.5f, 0, 0, 0, 0) } };
        badge.Children.Add(number);
        UIButtonShowPanelShopTarget work = new() { _uIPanelMain = panel, _goImageCircleCounter = badge, _textCircleCounter = number.Get<Label>()! };
        SceneObject button = Ui.Button("Open to do", "button-list", Area.At(0.5f, 0.5f, 0, 0, 96, 102), work);
        button.Components.Add(new UIGlobalMissionsButton());
        // White changes no colours, so the button looks the same while it is disabled.
        button.Get<Button>()!.DisabledTint = Color.White;
        button.Children.Add(badge);
        // At -60 the button's right edge is at -60 + 48 = -12 and the badge ends at -7.5, so both
        // are outside the window. At 66 the left edge is 18 inside.
        work._globalMissionsButtonPanel = new UIGlobalMissionsButtonPanel
        {
            _buttonTransform = button, _pFXSpawnPoint = arriving,
            _shownPos = new Vector2(66, -66), _hiddenPos = new Vector2(-60, -66), _ignoreHiddenWithSafeArea = true, _easeShow = Ease.BackOut, _tweenShowDuration = 0.5f,
        };
        return new SceneObject("To do button") { Components = { Area.At(0, 1, 0, 0, 96, 102), work._globalMissionsButtonPanel }, Children = { button, arriving } };
    }

    private static SceneObject Jobs(UIPanelBase panel, MissionsSequenceSO jobs, UIButtonSwitchPage tab)
    {
        // This row is both what the list scrolls and the parent that the page gets for its cards.
        SceneObject cards = Row(20);
        SceneObject list = ProductColumn.Window("List", cards, new Vector2(-32, -40), isColumn: false);
        SceneObject page = Page("honey", 0, tab, list);
        return new SceneObject("Jobs")
        {
            Components =
            {
                Area.Filling(),
                new UIMissionsPage
                {
                    _pageType = PageType.Missions, _page = page.Get<Area>()!, _uIPanelBase = panel, _parent = cards,
                    _mIssionsSequenceSO = jobs, _scrollRect = list.Get<ScrollList>()!,
                },
            },
            Children = { page },
        };
    }

    private static SceneObject Shopping(UIButtonSwitchPage tab, SceneObject sign)
    {
        // The icons are those of the inventory, twice as large.
        SceneObject icons = Row(14);
        // The scale doubles the gaps as well: 14 between the icons becomes 28.
        icons.LocalScale = new Vector3(2);
        icons.Components.Add(new ScrollDragDynamicChildAddedChecker());
        SceneObject list = ProductColumn.Window("List", icons, new Vector2(-32, -40), isColumn: false);
        list.Get<ScrollList>()!.Centers = true;
        list.Components.Add(new ScrollDragController());
        SceneObject page = Page("apricot", 1, tab, list);
        return new SceneObject("Shopping")
        {
            Components = { Area.Filling(), new UIShoppingMissionsPage { _pageType = PageType.ShoppingMissions, _page = page.Get<Area>()!, _parent = icons, _buttonSwitchPage = tab, _sign = sign } },
            Children = { page },
        };
    }

    /// <summary>
    /// It has no width of its own and hangs by its left edge, so it grows to the right as the stack
    /// fits its content.
    /// </summary>
    private static SceneObject Row(float space) => new("Cards")
    {
        Components = { Area.At(0, 0.5f, 0, 0, 0, 0, new Vector2(0, 0.5f)), new Stack { Spacing = space, FitsContent = true, Padding = new Vector4(4, 0, 4, 0) } },
    };

    /// <summary>Its open tab grows out of its frame; the other one rests behind.</summary>
    private static SceneObject Page(string color, int place, UIButtonSwitchPage tab, SceneObject content)
    {
        // Counted from the page, which begins Side further in than the frame; the closed tab adds
        // Side to stand at the same place. For place 1 that is 275 here and 335 there. The tab
        // reaches 15 below the page's upper edge, so no gap shows between them.
        SceneObject open = Ui.Picture("Open tab", "tab-" + color, Area.At(0, 1, 115 + place * 160, 38.5f, 150, 107));
        // Changes the tab that was passed in, so each tab may go through here for one page only.
        tab._imageSelected = open.Get<Image>()!;
        return new SceneObject("Page")
        {
            Components =
            {
                new Area { AnchorMin = default, AnchorMax = Vector2.One, Size = new Vector2(-2 * Side, -Top - Bottom), Spot = new Vector2(0, (Bottom - Top) / 2) },
                new Image("ui/panel-" + color),
            },
            Children = { open, content },
        };
    }

    /// <summary>
    /// Tabs are 150 wide and 160 apart, which leaves 10 between them. This one's middle is 12.5
    /// lower than that of the open tab.
    /// </summary>
    private static SceneObject Tab(string color, int place, UIButtonSwitchPage work)
    {
        // Its grey alone would be a hole in the picture.
        SceneObject light = Ui.Picture("Light", "tab-" + color, Area.Filling());
        light.Get<Image>()!.Tint = Color.White.Fade(0.45f);
        return new SceneObject("Tab")
        {
            Components = { Area.At(0, 1, Side + 115 + place * 160, -188, 150, 100), new Image("ui/tab-" + color), new Button { PressedScale = 1 }, new ButtonClickSound(), work },
            Children = { light },
        };
    }

    /// <summary>
    /// Belongs to the frame, not to a page, so it stays when pages change. Its height of 34 - 214 =
    /// -180 lies between the middles of the open and the closed tab and suits both.
    /// </summary>
    private static SceneObject Sign(string picture, int place) => Ui.Picture(picture, "sign-" + picture, Area.At(0, 1, Side + 115 + place * 160, 34 - Top, 66, 66));

    /// <summary>Looks over the upper edge.</summary>
    private static SceneObject Guest(string name, float x, float foot, UIPanelBase panel) =>
        PanelPeople.Guest(name, Area.At(1, 1, x, -Top - foot, 0, 0), 1.35f, panel);
}
