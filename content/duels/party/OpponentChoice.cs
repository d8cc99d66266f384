/*
 * Builds the screen on which the second player is chosen: a friend, or the computer with its
 * level. Build takes the panel that the service already holds, lets Choice fill in its buttons and
 * LevelBar its slider, and puts panel and service on the objects of one canvas. Tent cloth and
 * scallops are siblings of the panel, so they do not travel with it when it slides. The caller
 * finds the service again on the returned top object.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Pulse;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Two boys or a robot out of cardboard: who plays on the other side, and how clever the robot is.</summary>
internal static class OpponentChoice
{
    /// <summary>
    /// Under the winner's panel, whose canvas has 4, and the way back, which has 5.
    /// </summary>
    private const int Order = 2;

    /// <summary>Scallops along an edge of the tent, as they hang at the usual size of the window.</summary>
    private const float LineHeight = 74;

    /// <param name="service">Knows its panel; everything else is filled in. It lies on the top object.</param>
    /// <param name="home">In place of the way back to the games, where there are no others.</param>
    public static SceneObject Build(AdjustDifficultyService service, UIButtonBase? home = null)
    {
        // All three begin inactive; the service receives their images in the next lines and has
        // them to show.
        SceneObject back = Tent("Tent", "duel-choice", Area.Filling(-20)), top = Tent("Top", "duel-choice-line", Line(1)), bottom = Tent("Bottom", "duel-choice-line", Line(0));
        // Both strips have their pivot on their upper side. At the lower edge that would hang the
        // strip out of the window; half a turn about the pivot brings it back in, scallops
        // upwards.
        bottom.Angle = 180;
        (service._imageTopLine, service._imageBottomLine, service._imageMainBG) = (top.Get<Image>()!, bottom.Get<Image>()!, back.Get<Image>()!);
        // The panel must have been set on the service before Build is called; here it is only
        // read, then filled.
        UIChoiceOfOpponentPanel panel = service.uIChoiceOfOpponentPanel;
        (panel._panelObj, panel._hiddenPos, panel._ignoreHiddenWithSafeArea) = (Area.Filling(), new Vector2(0, -850), true);
        (panel._easeShow, panel._tweenShowDuration, panel._tweenHideDuration) = (Ease.BackOut, 0.45f, 0.25f);
        // Made first because it is needed twice: as the child of the panel, and by OnlyWhileShown,
        // which ties it to the panel.
        SceneObject content = Choice(panel, home);
        return new SceneObject("Opponents")
        {
            Components = { PartyScreen.Canvas(Order), service },
            Children =
            {
                back, top, bottom,
                new("Choice")
                {
                    Components =
                    {
                        panel._panelObj, panel, new UIPanelSound { _soundsHide = ["SFX_panel_hidden_whoosh"] },
                        new OnlyWhileShown { _panel = panel, _content = content },
                    },
                    Children = { content },
                },
            },
        };
    }

    private static SceneObject Tent(string name, string picture, Area area) => new(name) { Active = false, Components = { area, new Image(picture) { Covers = true } } };

    /// <summary>Along the whole edge, however wide the window is.</summary>
    private static Area Line(float edge) =>
        new() { AnchorMin = new Vector2(0, edge), AnchorMax = new Vector2(1, edge), Pivot = new Vector2(0.5f, 1), Size = new Vector2(40, LineHeight) };

    /// <summary>
    /// Creates the buttons and writes them into the panel, which is how the panel gets to know
    /// them.
    /// </summary>
    private static SceneObject Choice(UIChoiceOfOpponentPanel panel, UIButtonBase? home)
    {
        panel._buttonVS_Player = new UIButtonSimple();
        panel._buttonVS_AI = new UIButtonSimple();
        panel._ButtonPlay = new UIButtonSimple { _autoPulse = new ButtonAutoPulse() };
        SceneObject play = Ui.Button("Play", "button-play", Area.At(1, 0, -130, 150, 170, 180), panel._ButtonPlay);
        // The button's field and the object's component must be the same pulse; a second instance
        // would beat on its own.
        play.Components.Add(panel._ButtonPlay._autoPulse);
        Area corner = Area.At(0, 0, 74, 94, 125, 132);
        // Both kinds take the same corner. Only without a home button is _buttonGoBack assigned,
        // so with one the panel keeps whatever it had there.
        SceneObject leave = home is null
            ? Ui.Button("Back to games", "button-back", corner, panel._buttonGoBack = new UIButtonSimple())
            : Ui.Button("Home", "button-home", corner, home);
        return new SceneObject("Content")
        {
            Components = { Area.Filling() },
            Children =
            {
                Opponent("Friend", "friend", 410, panel._buttonVS_Player), Opponent("Computer", "computer", 850, panel._buttonVS_AI),
                LevelBar.Build(panel), leave, play,
            },
        };
    }

    /// <summary>
    /// One big picture button. At 410 and 850 the centres are 440 apart and each is 332 wide, which
    /// leaves 108 between the two touch areas.
    /// </summary>
    private static SceneObject Opponent(string name, string picture, float x, UIButtonSimple work)
    {
        SceneObject glow = new("Glow") { Components = { Area.At(0.5f, 0.5f, 0, 0, 460, 460), new Image("opponent-glow") { CatchesTouches = false } } };
        Image face = new("opponent-" + picture);
        SceneObject plate = Ui.Picture("Plate", "plate", Area.At(0.5f, 0.5f, 0, -196, 232, 60));
        plate.Children.Add(Ui.Localized("Name", picture, Area.At(0.5f, 0.5f, 0, 2, 200, 50), 29));
        (work.shadows, work._shine) = (glow.Get<Image>(), new UIShine { _animImage = face });
        return new SceneObject(name)
        {
            Components = { PartyScreen.At(x, 290, 332, 332), new Button { Face = face }, new ButtonClickSound(), work, work._shine },
            Children = { glow, new("Face") { Components = { Area.At(0.5f, 0.5f, 0, 0, 360, 360), face } }, plate },
        };
    }
}
