/*
 * Builds the games menu for two uses: Join lays it over a home scene together with a button that
 * opens it, and AtParty returns it for the party scene. Both start from Menu, whose component is
 * then filled in stages: Build adds background and experience line, Row the list, and Join the
 * parts of the opening button. They differ mainly in the home button passed to Build, which either
 * hides the panel or leaves for the last game scene. A field used before its stage has run is
 * still unset.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The choice of games: pictures in a row that goes round, under the bar that they fill.</summary>
internal static class GamesMenu
{
    /// <summary>Over the house and its panels, below the pause.</summary>
    private const int Order = 3;

    /// <summary>Puts the menu over a place where the family lives, and the button that opens it into the corner.</summary>
    public static void Join(SceneObject scene)
    {
        UIPanelMiniGames menu = Menu();
        SceneObject sparkles = Sparkles(), button = Opener(menu, sparkles);
        (menu._buttonPanel, menu._panelParticles, menu._sparkles) = (button.Get<UIPanelWithButton>(), button.Get<PanelParticles>(), sparkles);
        // Here the home button merely hides the panel, as the house is still underneath.
        SceneObject root = Build(menu, new UIButtonHidePanel { _panel = menu });
        // Found by the name that Build gives it, so renaming that object would make this line
        // fail. Only the menu over a house gets this component.
        root.Find("Panel")!.Components.Add(new UIPanelPauseCanvasHider());
        scene.Children.Add(root);

        // Below whatever opens over the house.
        scene.Find("Screen")!.Children.Add(button);
        // Set after adding, because the index is a place among the Screen's children; 0 makes the
        // button the first of them.
        button.Index = 0;
    }

    /// <summary>The same menu for the garden party itself, from which its button leads home.</summary>
    public static SceneObject AtParty()
    {
        UIPanelMiniGames menu = Menu();
        // Tells the component that it stands in the party scene; Join leaves the flag at its
        // default.
        menu._inMiniGameScene = true;
        return Build(menu, new UIButtonGoToLastGameScene { isHideBunner = true });
    }

    /// <summary>
    /// _panelObj becomes the area of the "Panel" object in Build, so the same area is shown at its
    /// place and moved 850 down to hide. Hiding takes half as long as showing.
    /// </summary>
    private static UIPanelMiniGames Menu() => new()
    {
        _gamesCollection = DuelList.All.Value, _panelObj = Area.Filling(), _hiddenPos = new Vector2(0, -850), _ignoreHiddenWithSafeArea = true,
        _easeShow = Ease.BackOut, _tweenShowDuration = 0.7f, _tweenHideDuration = 0.35f,
    };

    private static SceneObject Build(UIPanelMiniGames menu, UIButtonBase home)
    {
        // Row also has a side effect: it sets _spawnParent and _row on the menu.
        SceneObject backdrop = PartyScreen.Garden(), bar = ExperienceBar.Build(new Vector2(0, 188), 430), row = Row(menu);
        (menu._bgImage, menu._uIExperienceLine) = (backdrop.Get<Image>()!, bar.Get<UIExperienceLine>()!);
        // The frame's middle lies at 400 - 497 = -97 from the centre of the screen, and its extra
        // 120 of width puts 60 beyond each side edge.
        SceneObject content = new("Content")
        {
            Components = { Area.Filling() },
            Children =
            {
                new("Frame") { Components = { Wide(497, 470, 120), new Image("ui/panel-lilac") }, Children = { row } },
                bar,
                Ui.Button("Home", "button-home", Area.At(0, 1, 66, -64, 92, 98), home),
            },
        };
        // The guests are siblings of content, so OnlyWhileShown, which is handed content alone, is
        // not given them.
        SceneObject panel = new("Panel")
        {
            Components =
            {
                menu._panelObj, menu, new UIPanelSound { _soundsHide = ["SFX_panel_hidden_whoosh"] }, new CounterOverPanel { _panel = menu },
                new OnlyWhileShown { _panel = menu, _content = content },
            },
            Children =
            {
                PanelPeople.Guest("Tavi", PartyScreen.At(250, 352, 0, 0), 1, menu), PanelPeople.Guest("Oskolan", PartyScreen.At(1030, 340, 0, 0), 1.08f, menu), content,
            },
        };
        // The backdrop is a sibling of the panel, so it does not travel along when the panel
        // slides.
        return new SceneObject("Games")
        {
            Components = { PartyScreen.Canvas(Order) },
            Children = { backdrop, panel, PartyScreen.CoinsInFront() },
        };
    }

    /// <summary>
    /// Links list, endless scrolling and content into one MiniGamesRow. The window is 60 less tall
    /// than its frame, 470 - 60 = 410, so tiles of 362 fit with about 24 to spare above and below.
    /// </summary>
    private static SceneObject Row(UIPanelMiniGames menu)
    {
        InfiniteScrollContent content = new() { itemSpacing = 16 };
        SceneObject items = new("Games") { Components = { Area.At(0.5f, 0.5f, 0, 0, 1280, GameTile.Tall), content } };
        ScrollList list = new() { Content = items.Get<Area>()!, Vertical = false, Horizontal = true, Centers = true };
        InfiniteScroll endless = new();
        menu._spawnParent = items;
        menu._row = new MiniGamesRow { _list = list, _endless = endless, _content = content };
        return new SceneObject("Window")
        {
            Components = { new Area { AnchorMin = default, AnchorMax = Vector2.One, Size = new Vector2(-120, -60), Spot = new Vector2(0, 2) }, new Clip(), list, endless, menu._row },
            Children = { items },
        };
    }

    /// <summary>As wide as the window and a little more on both sides.</summary>
    private static Area Wide(float y, float tall, float more) =>
        new() { AnchorMin = new Vector2(0, 0.5f), AnchorMax = new Vector2(1, 0.5f), Size = new Vector2(more, tall), Spot = new Vector2(0, 400 - y) };

    /// <summary>
    /// The outer object slides, carrying button and sparkles, while PanelParticles is given the
    /// inner button to animate. Both positions count from the lower left corner: at y = -115 a
    /// button 110 tall, placed by its middle, ends at -60, well out of sight.
    /// </summary>
    private static SceneObject Opener(UIPanelMiniGames menu, SceneObject sparkles)
    {
        // One instance serves as the button's action and as _button of the panel that slides it.
        UIButtonPanelShow work = new();
        SceneObject button = Ui.Button("Open games", "button-games", Area.At(0.5f, 0.5f, 0, 0, 104, 110), work);
        UIPanelWithButton panel = new()
        {
            _button = work, _shownPos = new Vector2(70, 70), _hiddenPos = new Vector2(70, -115), _ignoreHiddenWithSafeArea = true, _easeShow = Ease.BackOut, _tweenShowDuration = 0.5f,
        };
        return new SceneObject("Games button")
        {
            Components = { Area.At(0, 0, 0, 0, 104, 110), panel, new PanelParticles { _objectToAnimate = button, _panelMiniGames = panel } },
            Children = { button, sparkles },
        };
    }

    /// <summary>
    /// Not in world space, so the sparkles move with the button when it slides; sizes and distances
    /// are therefore in units of the screen layout.
    /// </summary>
    private static SceneObject Sparkles() => new("Sparkles")
    {
        Components =
        {
            Area.At(0.5f, 0.5f, 0, 0, 0, 0),
            new Particles
            {
                Loop = true, Rate = 3, Pictures = Effects.Drawings("sparkle"), From = new Vector2(62), InWorldSpace = false,
                Speed = (0, 6), Size = (26, 46), Life = (0.7f, 1.2f), ColorOverLife = Effects.FadeOut(Color.White),
            },
        },
    };
}
