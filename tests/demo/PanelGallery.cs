/*
 * Assembles a room with a canvas full of interface pieces and a row of buttons that set them off.
 * Build creates the pieces first, so that the click handlers can capture them, and Room puts them
 * on a canvas in front of some furniture. The helpers below build single pieces; in them one
 * component instance is often shared between the object that shows it and the controller that
 * drives it.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The game's panels, bars, stars and switches, each behind a button of the lower row.</summary>
internal static class PanelGallery
{
    /// <summary>
    /// Makes new templates at each reading, so a caller that needs the same ones twice must keep
    /// them.
    /// </summary>
    public static IEnumerable<Template<SceneObject>> Scenes =>
        [new("Scenes/PanelGallery", Build), new("Scenes/ListGallery", ListGallery.Build), new("Scenes/HintGallery", HintGallery.Build), new("Scenes/HandGallery", HintGallery.AllGestures)];

    /// <summary>Some furniture to look at, and a canvas over it.</summary>
    public static SceneObject Room(string name, params SceneObject[] elements)
    {
        // Elements join the canvas in the order given, and the canvas itself comes after the
        // furniture.
        SceneObject canvas = new("Canvas") { Components = { new Canvas() } };
        foreach (SceneObject element in elements)
            canvas.Children.Add(element);
        return new SceneObject(name)
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 5 } } },
                Thing("rug-sun", 0, -1), Thing("sofa-lagoon", -1.6f, 0.6f), Thing("armchair-coral", 2.4f, -1.2f),
                canvas,
            },
        };
    }

    public static SceneObject Trigger(int place, string picture, Action click) => LowerRow.Button(place, picture, click);

    private static SceneObject Build()
    {
        SceneObject side = SidePanel("Furniture", "lagoon", 0, ["house", "garden", "shop"]);
        SceneObject other = SidePanel("Clothes", "berry", 1, ["clothes", "brush", "heart"]);
        SceneObject bar = Bar();
        SceneObject warning = Panels.Warning.BuildTree(), pack = Panels.PackCollected.BuildTree(), reward = Panels.RewardCoins.BuildTree();
        SceneObject rope = RopeButton.Template.BuildTree();
        rope.LocalPlace = new Vector2(330, 0);
        // Captured by the plus button and kept between clicks: 0.25, 0.5, 0.75, 1, then back to 0.
        // Quarters are exact in a float, so the test for 1 is reliable.
        float progress = 0;
        reward.Get<RewardCoinsPanel>()!.SetCoinsAmount(150);
        Picture set = Pictures.Get("set-hall")!;

        SceneObject room = Room("PanelGallery",
            bar, Locations(),
            Trigger(0, "furniture", () => side.Get<UIPanelBase>()!.Show()),
            Trigger(1, "clothes", () => other.Get<UIPanelBase>()!.Show()),
            Trigger(2, "no", () => warning.Get<UIWarningPanel>()!.Show(WarningType.NoFreePlace)),
            Trigger(3, "star", () => pack.Get<UIPackCollectedPanel>()!.ShowCollectedPack(set)),
            Trigger(4, "gift", () => reward.Get<RewardCoinsPanel>()!.Show()),
            Trigger(5, "plus", () => bar.Get<UIProgressbar>()!.SetValue(progress = progress >= 1 ? 0 : progress + 0.25f)),
            Trigger(6, "yes", () => rope.Get<MoveButtonOnRope>()!.ShowButton(needParticle: true)),
            Trigger(7, "moon", static () => FakeFade.Instance.DoFade(null, 1)),
            side, other, warning, pack, reward, rope);
        // The rope button puts itself away when clicked; the yes button in the row brings it back.
        rope.Get<MoveButtonOnRope>()!.OnClick += () => rope.Get<MoveButtonOnRope>()!.HideButton();
        // Needs the HideOtherOnShowCurrentPanel that SidePanel adds to both panels, so it can only
        // be set up once they are built.
        room.Components.Add(new PanelHider { _panels = [side.Get<HideOtherOnShowCurrentPanel>()!, other.Get<HideOtherOnShowCurrentPanel>()!] });
        return room;
    }

    /// <summary>From the left or from the right; its buttons pop up when it has arrived.</summary>
    private static SceneObject SidePanel(string name, string color, int side, string[] buttons)
    {
        // Mirrors the panel: on the left it moves from x = -90 to 90, on the right from 90 to -90,
        // each measured from its own edge of the screen.
        float inwards = side == 0 ? 1 : -1;
        DefaultMovePanel panel = new() { _shownPos = new Vector2(inwards * 90, 40), _hiddenPos = new Vector2(-inwards * 90, 40), _easeShow = Ease.BackOut, _tweenShowDuration = 0.6f };
        UIButtonHidePanel close = new() { _panel = panel };
        // Anchored at 1 - side, the edge that faces the middle of the screen.
        SceneObject made = Ui.Panel(name, color, Area.At(side, 0.5f, 0, 0, 150, 430), panel,
            Ui.Button("Close", "button-close", Area.At(1 - side, 1, 0, -10, 76, 80), close));
        // Stacked downwards from the top, 118 apart: three buttons sit at -90, -208 and -326. The
        // same objects become children of the panel and the list that UIPanelItemsAnimate works
        // on.
        SceneObject[] items = [.. buttons.Select(static (picture, i) => Ui.Button(picture, "button-" + picture, Area.At(0.5f, 1, 0, -90 - i * 118, 100, 106), static () => { }))];
        foreach (SceneObject item in items)
            made.Children.Add(item);
        made.Components.Add(new UIPanelItemsAnimate { _uILocationBoxes = [.. items] });
        made.Components.Add(new HideOtherOnShowCurrentPanel());
        return made;
    }

    private static SceneObject Bar()
    {
        // This one Image is both shown in the child Filling and handed to the progress bar as
        // _mainImage; two separate ones would leave the visible bar still.
        Image filling = new("ui/bar-fill-honey") { Fill = FillKind.Right, CatchesTouches = false };
        SceneObject[] stars = [Star(0.25f), Star(0.5f), Star(0.75f)];
        // Each star opens 0.05 before the place where it stands: thresholds 0.2, 0.45 and 0.7 for
        // stars at 0.25, 0.5 and 0.75. So each quarter step of the plus button reaches one more,
        // up to three.
        UIStarsAnimation row = new()
        {
            _stars = [.. stars.Select(static (star, i) => new UIStarsAnimation.StarsSetings { progressToOpen = 0.2f + i * 0.25f, stars = [star.Get<UIOneStarAnimation>()!] })],
        };
        // Anchored to the top of the canvas: shown 60 below the edge, hidden 80 above it.
        SceneObject bar = new("Bar")
        {
            Components =
            {
                Area.At(0.5f, 1, 0, 0, 420, 46), new Image("ui/bar") { CatchesTouches = false }, row,
                new UIProgressbar { _mainImage = filling, _starsAnimator = row, _shownPos = new Vector2(0, -60), _hiddenPos = new Vector2(0, 80), _autoShowOnStart = true },
            },
            Children = { new("Filling") { Components = { Area.At(0.5f, 0.5f, 0, 3, 404, 26), filling } } },
        };
        foreach (SceneObject star in stars)
            bar.Children.Add(star);

        Particles sparks = new() { Pictures = [Pictures.Get("fx/sparkle")!], Loop = true, Rate = 14, Life = (0.3f, 0.6f), Speed = (0.3f, 0.8f), Size = (0.14f, 0.28f) };
        SceneObject edge = new("Edge") { Components = { Area.At(1, 0.5f, 0, 0, 0, 0) } };
        // An unseen twin of the filling, 404 wide and with its pivot at the left end, 8 in from
        // the bar, which is (420 - 404) / 2. Scaled in width it keeps its left end, and the child
        // Edge travels with the right one: at half width, 202 from the left.
        SceneObject stretched = new("Stretched") { Components = { Area.At(0, 0.5f, 8, 3, 404, 26, new Vector2(0, 0.5f)) }, Children = { edge } };
        bar.Children.Add(stretched);
        // The sparks are measured in small world-like sizes, so the scale of 100 brings 0.14 to
        // 0.28 up to 14 to 28 on the canvas.
        bar.Children.Add(new("Sparks") { Components = { new Area(), sparks }, LocalScale = new Vector3(100) });
        bar.Components.Add(new UIProgressbarParticle { _particle = sparks, _particleScaler = stretched.Get<Area>()!, _particlePosition = edge.Get<Area>()! });
        return bar;
    }

    private static SceneObject Star(float at)
    {
        SceneObject lit = Ui.Picture("Lit", "star-lit", Area.Filling());
        SceneObject star = Ui.Picture("Star", "star-empty", Area.At(at, 0.5f, 0, 0, 72, 72));
        // Lies over the empty star and fills it, so lighting it covers the empty picture.
        star.Children.Add(lit);
        star.Components.Add(new UIOneStarAnimation { _imageToOn = lit.Get<Image>()! });
        return star;
    }

    private static SceneObject Locations()
    {
        SwitchButton door = new();
        Image back = new("ui/plate") { CatchesTouches = false };
        // Created ahead of the buttons because ChangeLocationPanel needs the same instances. The
        // one called shop leads to MainMenu and carries the home picture.
        UILocationButton garden = new() { Scene = Game.Scenes.OutDoors }, shop = new() { Scene = Game.Scenes.MainMenu };
        SceneObject places = new("Places") { Components = { Area.At(1, 0, -180, 70, 330, 120), back } };
        places.Children.Add(Location("garden", 0, garden));
        places.Children.Add(Location("home", 1, shop));
        places.Children.Add(Ui.Button("Switch", "button-door", Area.At(1, 0.5f, -56, 0, 92, 98), door));
        places.Components.Add(new ChangeLocationPanel { _panelImage = back, _switchButton = door, _locationButtons = [garden, shop], _buttonsRectTransform = places.Get<Area>()! });
        return places;
    }

    private static SceneObject Location(string picture, int place, UILocationButton work)
    {
        // Places the buttons 96 apart, at x = 62 and 158; with a width of 84 that leaves a gap of
        // 12.
        SceneObject button = Ui.Button(picture, "button-" + picture, Area.At(0, 0.5f, 62 + place * 96, 0, 84, 89), out _);
        button.Components.Add(work);
        return button;
    }

    /// <summary>
    /// The collider has the same size for each piece, whatever its picture, and is raised by 0.5,
    /// so it reaches from 0.1 below the object's point to 1.1 above it.
    /// </summary>
    private static SceneObject Thing(string art, float x, float y) => new(art, x, y) { Components = { new Sprite(art), new BoxCollider { Size = new Vector2(1.6f, 1.2f), Offset = new Vector2(0, 0.5f) } } };
}
