/*
 * Builds the panel that offers to end a running job at once, for coins, for a film or with a
 * booster. Glowing makes each of the three buttons around its own logic, and Build then links them
 * with each other and with the UIWishTimerPanelSecond that shows and hides the whole. The film and
 * the booster share one place and know each other.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Pulse;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Finish now, for some coins: comes up from below when somebody taps a ring.</summary>
internal static class FinishNowPanel
{
    private const float Tall = 208;

    public static SceneObject Build()
    {
        // Whoever has nothing to show doesn't get a place for it.
        bool hasAds = AdsManager.MayOffer(AdTypeFlags.Rewarded);
        // With ads the coins go to -84 and the other two to 84, in a panel 400 wide; without, the
        // offset is 0 and the panel 250 wide.
        float aside = hasAds ? 84 : 0;
        ButtonCompleteForCoins pay = new();
        SceneObject coins = Glowing("Finish for coins", "button-fast", -aside, pay, Price(pay.Price));
        // The panel's _price is this group, so it stands for the whole coin button, not just the
        // plate with the number. It must be added before the panel asks for it.
        coins.Components.Add(new ElementGroup());
        (pay._uIShine, pay._buttonAutoPulse) = (coins.GetBelow<UIShine>(alsoInactive: true), coins.GetBelow<ButtonAutoPulse>(alsoInactive: true));

        ButtonNoBoosterGet watch = new();
        SceneObject film = Glowing("Finish for a film", "button-watch", aside, watch);
        (watch._uIShine, watch._buttonAutoPulse) = (film.GetBelow<UIShine>(alsoInactive: true), film.GetBelow<ButtonAutoPulse>(alsoInactive: true));
        SceneObject number = Ui.Text("Count", "", Area.At(0.5f, 0, 0, 0, 60, 40), 30);
        ButtonForBooster booster = new() { _buttonNoBoosterGet = watch, _textCount = number.Get<Label>()! };
        // The two refer to each other, so this half of the link can only be set once the booster
        // exists.
        watch._buttonForBooster = booster;
        SceneObject quick = Glowing("Finish with a booster", "button-fast", aside, booster, number);

        // The panel's pivot is its lower edge, so hiding it at -208, its full height, takes it
        // just below the edge it is anchored to.
        UIWishTimerPanelSecond panel = new()
        {
            _buttonForCoinComplete = pay, _boosterButton = watch, _price = coins.Get<ElementGroup>(), _easeShow = Ease.BackOut, _tweenShowDuration = 0.45f,
            _tweenHideDuration = 0.25f, _shownPos = new Vector2(0, 20), _hiddenPos = new Vector2(0, -Tall),
        };
        UIButtonHidePanel close = new() { _panel = panel };
        SceneObject ways = Ui.Panel("Ways to finish", "honey", Area.At(0.5f, 0, 0, 0, hasAds ? 400 : 250, Tall, new Vector2(0.5f, 0)), panel,
            coins, film, quick, Ui.Button("Close", "button-close", Area.At(1, 1, -8, -8, 73, 77), close));
        DebugTools.Add(ways, "Finish for nothing", Area.At(0, 0.5f, -64, 0, 110, 58), new DebugUIWishTimerButton());
        return ways;
    }

    /// <summary>Its picture beats, not the button itself: whether that shows is decided by its size.</summary>
    private static SceneObject Glowing(string name, string picture, float x, UIButtonBase work, SceneObject? below = null)
    {
        // One image serves as the picture, the button's face and the target of the shine. It lets
        // touches through; the clear image on the button itself, which doesn't beat, is there for
        // them.
        Image face = new("ui/" + picture) { KeepAspect = true, CatchesTouches = false };
        SceneObject button = new(name)
        {
            Components =
            {
                Area.At(0.5f, 0.5f, x, 20, 124, 131), new Image { Tint = Color.Clear },
                new Button { Face = face, PressedPicture = Pictures.Get($"ui/{picture}-pressed") }, new ButtonClickSound(), work,
            },
            Children = { new("Face") { Components = { Area.Filling(), face, new UIShine { _animImage = face }, new ButtonAutoPulse() } } },
        };
        if (below is not null)
            button.Children.Add(below);
        // What was hung below is a child of the button and not of its face, so the price or count
        // doesn't beat along.
        return button;
    }

    private static SceneObject Price(int coins) => new("Price")
    {
        Components = { Area.At(0.5f, 0, 0, -8, 118, 54), new Image("ui/plate") },
        Children = { Ui.Picture("Coin", "coin", Area.At(0, 0.5f, 32, 0, 40, 43)), Ui.Text("Number", $"{coins}", Area.At(0.5f, 0.5f, 20, 2, 60, 44), 34) },
    };
}
