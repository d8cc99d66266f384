/*
 * Builds the result screen of a duel and fills the panel and the service that run it. Build
 * creates the panel, then the helpers each make a part of the board and write its labels, images
 * or buttons into that panel. The backdrop is a sibling of the board and stays in place while the
 * board slides in from above. Service and panel share one experience line. Positions on the board
 * are given in window coordinates, which the At at the end converts.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Pulse;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The end of a duel: both boys on their podiums, the score, the stars that were won, and how to go on.</summary>
internal static class WinPanel
{
    /// <summary>Higher than a tall window shows.</summary>
    private const float Away = 1500;

    /// <param name="service">Lies on the top object, and still needs the scene's own services.</param>
    /// <param name="pauseButton">Steps aside while the panel comes.</param>
    public static SceneObject Build(MiniGameOverService service, SceneObject? pauseButton = null)
    {
        // Kept as an image of its own because the service holds it, apart from the panel.
        Image backdrop = new("duel-win") { Covers = true };
        // The curve passes its goal: at 0.6 of the 0.8 seconds it stands at 1.025. Of the way of
        // 1520 from 1500 to -20 that is 38 too far, down to -58, before the board settles at -20.
        UIMiniGameWinPanel panel = new()
        {
            _panelObj = PartyScreen.At(640, 420, 960, 600), _shownPos = new Vector2(0, -20), _hiddenPos = new Vector2(0, Away), _ignoreHiddenWithSafeArea = true,
            _useShowCurve = true, _showCurve = Curve.Resting((0, 0), (0.6f, 1.025f), (1, 1)), _tweenShowDuration = 0.8f, _tweenHideDuration = 0.5f, _pauseButtonGO = pauseButton,
        };
        SceneObject board = new("Winner")
        {
            Components =
            {
                panel._panelObj, new Image("ui/message-box"), panel,
                new UIPanelSound { _soundsShow = ["SFX_well_done"], _soundsHide = ["SFX_panel_hidden_whoosh"] },
                new CounterOverPanel { _panel = panel },
            },
        };
        // The star must exist before the bar, which lets its stars fly from there. Only the Spot
        // is taken from At: 626, 596 becomes -14, -176 from the middle of the board.
        SceneObject star = Ui.Picture("Won star", "star-lit", At(580, 426, 125, 125)), bar = ExperienceBar.Build(At(626, 596, 0, 0).Spot, 330, star);
        panel._uIExperienceLine = bar.Get<UIExperienceLine>()!;
        // The helpers also fill the panel, so leaving one out leaves its fields unset. The order
        // here is the order of the children on the board.
        foreach (SceneObject part in (SceneObject[])[.. Boys(panel), Ribbon(panel), Score(panel), star, Won(panel), bar, .. Buttons(panel)])
            board.Children.Add(part);
        // Begins inactive; the service has the image and with it the means to show it.
        SceneObject back = new("Backdrop") { Components = { Area.Filling(), backdrop } };
        back.Active = false;
        (service._uIMiniGameWinPanel, service._experienceLine, service._bgImage) = (panel, panel._uIExperienceLine, backdrop);
        // The service lies on the top object because callers fetch it from there as
        // MiniGameOverService, also when they passed a GameOverService.
        return new SceneObject("Result")
        {
            Components = { PartyScreen.Canvas(4), service },
            Children = { back, board, PartyScreen.CoinsInFront() },
        };
    }

    private static SceneObject[] Boys(UIMiniGameWinPanel panel)
    {
        // Each boy gets his own crown and the other's, hence the swapped arguments below. The
        // crowns themselves are added once, after both boys, and begin in the middle of the board.
        SceneObject first = Crown(), second = Crown();
        (panel._iconWinPlayer1, panel._iconWinPlayer2) = (first.Get<Image>()!, second.Get<Image>()!);
        return [.. Boy(panel, "Tavi", 318, 1.2f, first, second), .. Boy(panel, "Oskolan", 964, 1.14f, second, first), first, second];
    }

    /// <summary>
    /// Returns loose parts, not one object, as they all become direct children of the board.
    /// WinPanelBoy holds those that belong to this boy.
    /// </summary>
    private static SceneObject[] Boy(UIPanelBase panel, string name, float x, float scale, SceneObject crown, SceneObject other)
    {
        SceneObject person = PanelPeople.Build(name, scale);
        SceneObject glow = Ui.Picture(name + "'s glow", "star-glow", At(x, 350, 380, 380));
        // Does not start by itself; WinPanelBoy holds it. One run gives 26 pieces at once and
        // about 12 × 2 = 24 more over its two seconds.
        Particles confetti = new()
        {
            PlayOnEnable = false, Burst = 26, Duration = 2, Rate = 12, Pictures = Effects.Drawings("confetti-1", "confetti-2", "confetti-3", "confetti-4", "confetti-5"),
            From = new Vector2(120, 30), Direction = (90, 110), Speed = (80, 300), Force = new Vector2(0, -170), Drag = 0.8f, Life = (1.4f, 2.4f), Size = (18, 30), Spin = (-200, 200),
            ColorOverLife = Effects.FadeOut(Color.White),
        };
        // An area without size: a mere point for the figure, 20 above the middle of the podium.
        SceneObject place = new(name + "'s place")
        {
            Components =
            {
                At(x, 516, 0, 0),
                new WinPanelBoy
                {
                    _panel = panel, _figure = person.Get<FigureElement>()!, _crown = crown.Get<Image>()!, _otherCrown = other.Get<Image>()!,
                    _onHead = new Vector2(0, -110), _glow = glow, _confetti = confetti,
                },
            },
            Children = { person },
        };
        // The figure's place comes last, after glow, podium and confetti.
        return
        [
            glow, new(name + "'s podium") { Components = { At(x, 536, 250, 120), new Image("duel-podium") { CatchesTouches = false } } },
            new(name + "'s confetti") { Components = { At(x, 320, 0, 0), confetti } }, place,
        ];
    }

    private static SceneObject Crown() => new("Crown") { Components = { Area.At(0.5f, 0.5f, 0, 0, 148, 123), new Image("duel-crown") { CatchesTouches = false } } };

    private static SceneObject Ribbon(UIMiniGameWinPanel panel)
    {
        // The text is a child of the ribbon, and the panel gets the whole ribbon as its winner
        // line, so both are shown or hidden together.
        SceneObject ribbon = Ui.Picture("Ribbon", "ribbon-honey", At(640, 124, 520, 92)), text = Ui.Text("Text", "", Area.At(0.5f, 0.5f, 0, 6, 400, 60), 38, Ui.Milk);
        ribbon.Children.Add(text);
        (panel._textwin, panel._winnerLine) = (text.Get<Label>()!, ribbon);
        return ribbon;
    }

    private static SceneObject Score(UIMiniGameWinPanel panel)
    {
        // Mirrored about the middle of the score picture, 72 to either side.
        SceneObject one = Ui.Text("One", "0", Area.At(0.5f, 0.5f, -72, 0, 80, 60), 40, Ui.Milk), two = Ui.Text("Two", "0", Area.At(0.5f, 0.5f, 72, 0, 80, 60), 40, Ui.Milk);
        (panel._textPlayer1, panel._textPlayer2) = (one.Get<Label>()!, two.Get<Label>()!);
        return new SceneObject("Score") { Components = { At(640, 252, 432, 126), new Image("duel-score") { CatchesTouches = false } }, Children = { one, two } };
    }

    private static SceneObject Won(UIMiniGameWinPanel panel)
    {
        // The plus and zero only stand in the label until the panel, which holds it, writes
        // another text.
        SceneObject won = Ui.Text("Won", "+0", At(710, 426, 170, 90), 62);
        panel._textExperience = won.Get<Label>()!;
        return won;
    }

    private static SceneObject[] Buttons(UIMiniGameWinPanel panel)
    {
        (panel._buttonRestartGame, panel._buttonGotoNextScene) = (new UIButtonSimple(), new UIButtonSimple());
        // The same pulse is the button's field and, below, a component of its object, so it is
        // inactive along with the button.
        panel._rewardButton = new UIMiniGameRewardButton { ButtonAutoPulse = new ButtonAutoPulse { playOnStart = true } };
        SceneObject more = Ui.Button("Double", "button-lilac", At(640, 726, 150, 159), panel._rewardButton);
        more.Active = false; // until it can be pressed: it beats without an end
        more.Components.Add(panel._rewardButton.ButtonAutoPulse);
        more.Children.Add(new("Stars") { Components = { Area.At(0.5f, 0.5f, 0, 4, 117, 101), new Image("duel-double") { CatchesTouches = false } } });
        // Again and Next lie 340 to either side of Double in the middle, so they stay balanced
        // while that one is hidden.
        return
        [
            Ui.Button("Again", "button-repeat", At(300, 726, 130, 138), panel._buttonRestartGame), more,
            Ui.Button("Next", "button-next", At(980, 726, 130, 138), panel._buttonGotoNextScene),
        ];
    }

    /// <summary>On the board, counted from the upper left of the usual window.</summary>
    private static Area At(float x, float y, float width, float height) => Area.At(0.5f, 0.5f, x - 640, 420 - y, width, height);
}
