/*
 * Builds a scene for trying banner strips, rewarded offers and pausing by hand. The template's
 * function first sets a local mediation, then makes the panels, the canvas with two rows of
 * buttons, and the objects that react to strips. Buttons reach the panels through references taken
 * from these same objects, so a panel must exist before whatever uses it. The helpers below place
 * buttons and build each kind of panel.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A room with everything that advertising brings: the strip at each edge, and panels that make way for it or offer coins.</summary>
internal static class AdvertisingGallery
{
    /// <summary>
    /// The order gives each edge its column in the upper row. The second value is the end of a
    /// picture name that At completes, so "down" becomes "button-down".
    /// </summary>
    private static readonly (BannerPosition Position, string Picture)[] _edges =
    [
        (BannerPosition.BottomCenter, "down"), (BannerPosition.TopCenter, "up"), (BannerPosition.TopLeft, "back"), (BannerPosition.TopRight, "next"),
        (BannerPosition.BottomLeft, "minus"), (BannerPosition.BottomRight, "plus"),
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/AdvertisingGallery", static () =>
    {
        // Mediation.Current is static, so building this scene sets it for everything that asks for
        // it afterwards. It comes first, before any part of the scene is made.
        Mediation.Current = new LocalMediation { Formats = AdTypeFlags.Everything };
        // Made ahead of the canvas because the buttons and the Rewarded component below refer to
        // them.
        SceneObject aside = Panel("Aside", "berry", -240), offered = Offer(), stepping = Stepping();
        aside.Components.Add(new PanelBannerHide());
        // The two frames are inset differently, 4 for apricot and 20 for lagoon, so their borders
        // can be told apart when both fill the same room.
        SceneObject canvas = new("Canvas")
        {
            Components = { new Canvas() },
            Children = { Coins.Counter(), Frame("Clear of strips", "apricot", new BannerSafeAreaContainer()), Frame("Fitted once", "lagoon", new UIBannerRectAligner()) },
        };
        for (int i = 0; i < _edges.Length; i++)
        {
            (BannerPosition position, string picture) = _edges[i];
            // The click keeps the position declared inside the loop's body, so each button shows
            // its own strip and not the last one's.
            canvas.Children.Add(At(i, 1, $"{position}", picture, () => AdsManager.ShowSmallBanner(position)));
        }

        // The six edges fill columns 0 to 5 of this row, which leaves column 6 for hiding.
        canvas.Children.Add(At(6, 1, "Hide", "close", AdsManager.HideSmallBanner));
        // The panel is looked up at the tap, by its base type, so this works for whichever kind of
        // panel the object carries.
        canvas.Children.Add(At(0, 0, "Show aside", "clothes", () => aside.Get<UIPanelBase>()!.Show()));
        canvas.Children.Add(At(1, 0, "Show stepping", "house", () => stepping.Get<UIPanelBase>()!.Show()));
        canvas.Children.Add(At(2, 0, "Pause", "pause", PauseManager.TogglePause));
        // This object and the next start switched off and do nothing until their buttons flip
        // them. They stay outside the canvas, as they have nothing to show themselves.
        SceneObject above = new("Strip above") { Active = false, Components = { new ShowSmallBanner { adPosition = BannerPosition.TopCenter } } };
        SceneObject never = new("No strips") { Active = false, Components = { new BannerHide() } };
        canvas.Children.Add(At(3, 0, "Switch strip above", "up", () => above.Active = !above.Active));
        canvas.Children.Add(At(4, 0, "Switch no strips", "clock", () => never.Active = !never.Active));
        // Made before its button, which needs the finished panel to open it.
        SceneObject testers = ForTesters();
        canvas.Children.Add(Ui.Button("For testers", "button-clock", Area.At(0.5f, 0.5f, 0, -160, 88, 93), new UIButtonPause { _panel = testers.Get<UIPanelBase>()! }));
        canvas.Children.Add(testers);
        canvas.Children.Add(aside);
        canvas.Children.Add(stepping);
        canvas.Children.Add(offered);
        // Rewarded gets the very panel that hangs in the canvas, with the aside panel as its
        // reference. The components must come from the objects made above: a second Offer() would
        // be a panel that is never shown.
        return new SceneObject("AdvertisingGallery")
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 5 } } },
                new("Sofa", 0, 2) { Components = { new Sprite("sofa-lagoon") } },
                canvas, above, never,
                new("Under the strip") { Components = { new BoxCollider { IsTrigger = true }, new BannerPannelCollider() } },
                new("Offers") { Components = { new AdsHandler(), new Rewarded { _panelRewarded = offered.Get<PanelRewarded>()!, _refPanels = [aside.Get<UIPanelBase>()!] } } },
            },
        };
    });

    /// <summary>
    /// Column 3 is the middle and each step is 100 across and 110 up. Column 6 in row 1 lies at
    /// 300, -50 and column 0 in row 0 at -300, -160. Buttons are 88 by 93, so 12 remain between
    /// columns and 17 between rows.
    /// </summary>
    private static SceneObject At(int column, int row, string name, string picture, Action click) =>
        Ui.Button(name, "button-" + picture, Area.At(0.5f, 0.5f, (column - 3) * 100, row * 110 - 160, 88, 93), click);

    /// <summary>Shows by its border what room there is.</summary>
    private static SceneObject Frame(string name, string color, Component part) => new(name)
    {
        Components = { Area.Filling(), part },
        Children = { new("Border") { Components = { Area.Filling(color == "apricot" ? 4 : 20), new Image("ui/panel-frame-" + color) { CatchesTouches = false } } } },
    };

    private static SceneObject Panel(string name, string color, float x, params SceneObject[] children)
    {
        // Made first because the panel's object and its close button must share this one instance.
        // The hidden place lies 300 above the top edge, more than the height of 190, so nothing of
        // the panel is left in view.
        DefaultMovePanel panel = new() { _shownPos = new Vector2(x, -90), _hiddenPos = new Vector2(x, 300), _easeShow = Ease.BackOut, _tweenShowDuration = 0.5f };
        SceneObject made = Ui.Panel(name, color, Area.At(0.5f, 1, 0, 0, 220, 190, new Vector2(0.5f, 1)), panel, children);
        made.Children.Add(Ui.Button("Close", "button-close", Area.At(1, 1, -8, -8, 76, 80), new UIButtonHidePanel { _panel = panel }));
        return made;
    }

    /// <summary>Its button appears with the testers' mode; a tap on the panel ends a pause.</summary>
    private static SceneObject ForTesters()
    {
        // The place is the middle of the top edge, as for the other panels, and the moon only
        // gives the panel a face. ClosePausePanel is added to the finished object, so it sits
        // beside the UIPanelPause that the testers' button opens.
        SceneObject panel = Ui.Panel("Pause panel", "sky", Area.At(0.5f, 1, 0, 0, 220, 190, new Vector2(0.5f, 1)),
            new UIPanelPause { _shownPos = new Vector2(0, -90), _hiddenPos = new Vector2(0, 300) }, Ui.Picture("Moon", "sign-moon", Area.At(0.5f, 0.5f, 0, 0, 110, 110)));
        panel.Components.Add(new ClosePausePanel());
        return panel;
    }

    /// <summary>Ten coins for a film.</summary>
    private static SceneObject Offer()
    {
        // This panel is 300 high, so it is hidden at 420 where the smaller ones need only 300. The
        // close button takes the same instance, and the template hands it to Rewarded.
        PanelRewarded panel = new() { _shownPos = new Vector2(0, -60), _hiddenPos = new Vector2(0, 420), _easeShow = Ease.BackOut, _tweenShowDuration = 0.5f };
        return Ui.Panel("Offer", "honey", Area.At(0.5f, 1, 0, 0, 420, 300, new Vector2(0.5f, 1)), panel,
            Ui.Picture("Coins", "coins-some", Area.At(0.5f, 0.5f, -70, 20, 150, 130)), Ui.Text("Number", "+10", Area.At(0.5f, 0.5f, 80, 20, 130, 70), 52),
            Ui.Button("Watch", "button-watch", Area.At(0.5f, 0, 0, 14, 124, 131), new ButtonRewardedStart()),
            Ui.Button("Close", "button-close", Area.At(1, 1, -8, -8, 84, 89), new UIButtonHidePanel { _panel = panel }));
    }

    private static SceneObject Stepping()
    {
        // One button object serves twice: the panel holds it in _button, and Ui.Button puts it on
        // the coin. With two instances the panel would hold a button that nobody can tap.
        UIButtonPanelShow button = new();
        UIPanelWithButton panel = new() { _button = button, _shownPos = new Vector2(240, -90), _hiddenPos = new Vector2(240, 300), _easeShow = Ease.BackOut, _tweenShowDuration = 0.5f };
        SceneObject made = Ui.Panel("Stepping aside", "leaf", Area.At(0.5f, 1, 0, 0, 220, 190, new Vector2(0.5f, 1)), panel,
            Ui.Button("Coin", "button-coin", Area.At(0.5f, 0.5f, 0, 0, 110, 116), button));
        // Subscribed on the panel rather than on the button, so the coin is credited when the
        // panel reports the click. The handler is static and keeps hold of nothing in the scene.
        panel.OnClick += static () => CoinsSystem.Credit(1);
        return made;
    }
}
