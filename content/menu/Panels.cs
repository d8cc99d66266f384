/*
 * Describes three panels as templates. Each factory builds a tree of scene objects and wires it to
 * the component that runs the panel. It makes the parts first, then hands the same instances both
 * to the component's fields and to the tree, so that the component works on what really stands in
 * the panel. Places for shown and hidden are plain values given to that component.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Pulse;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Panels that several rooms use. Each says by its pictures what it wants.</summary>
public static class Panels
{
    private static readonly Vector2 _top = new(0.5f, 1);

    /// <summary>No room for this: an armchair, and a cross.</summary>
    public static readonly Template<UIWarningPanel> Warning = new("UI/WarningPanel", static () =>
    {
        SceneObject armchair = Ui.Picture("Armchair", "plate", Area.At(0.5f, 0.5f, -52, 4, 116, 110));
        armchair.Get<Image>()!.Picture = Pictures.Get("armchair-coral");
        armchair.Get<Image>()!.KeepAspect = true;
        SceneObject panel = Ui.Panel("WarningPanel", "coral", Area.At(0.5f, 1, 0, 0, 290, 180, _top),
            new UIWarningPanel { _shownPos = new Vector2(0, -24), _hiddenPos = new Vector2(0, 110), _idleScaleVector = new Vector3(0.94f) },
            armchair, Ui.Picture("No", "sign-no", Area.At(0.5f, 0.5f, 64, 4, 74, 74)));
        panel.Components.Add(new UIWarningMessageNoFreePlace());
        return panel;
    });

    public static readonly Template<UIPackCollectedPanel> PackCollected = new("UI/PackCollectedPanel", static () =>
    {
        // The stars form a bow near the upper edge, which lies 190 above the middle of a panel 380
        // high: the outer two at 186, tilted by 14 and -14, the middle one upright at 214. The
        // array serves twice, as the component's list and as children, so its order counts for
        // both.
        SceneObject[] stars = [Star(-120, 186, 14), Star(0, 214, 0), Star(120, 186, -14)];
        Image pack = new() { KeepAspect = true, CatchesTouches = false };
        return Ui.Panel("PackCollectedPanel", "honey", Area.At(0.5f, 0.5f, 0, 0, 480, 380),
            new UIPackCollectedPanel
            {
                _packImage = pack, _stars = [.. stars], _shownPos = new Vector2(0, -30), _hiddenPos = new Vector2(0, -520), _tweenShowDuration = 0.8f,
                _easeShow = Ease.BackOut,
            },
            [new("Pack") { Components = { Area.Filling(46), pack } }, .. stars]);
    });

    public static readonly Template<RewardCoinsPanel> RewardCoins = new("UI/RewardCoinsPanel", static () =>
    {
        SceneObject header = Ui.Text("Header", "", Area.At(0.5f, 1, 0, -80, 440, 60), 38);
        SceneObject amount = Ui.Text("Amount", "", Area.At(0.5f, 0.5f, 64, 6, 170, 80), 64);
        UIButtonHidePanel close = new();
        // The button refers to its shine and its pulse, so these same two objects must be added to
        // its scene object below. New ones there would leave the references pointing outside the
        // tree.
        RewardCoinsButton watch = new() { _shine = new UIShine(), _autoPulse = new ButtonAutoPulse() };
        SceneObject watchButton = Ui.Button("Watch", "button-play", Area.At(0.5f, 0, 0, 18, 130, 138), watch);
        watchButton.Components.Add(watch._shine);
        watchButton.Components.Add(watch._autoPulse);

        RewardCoinsPanel panel = new()
        {
            _headerText = header.Get<Label>()!, _coinsAmountText = amount.Get<Label>()!, _adsButton = watch, _hidePanelButton = close,
            _shownPos = default, _hiddenPos = new Vector2(0, -480), _tweenShowDuration = 0.8f, _easeShow = Ease.BackOut,
        };
        // Panel and close button refer to each other: the button is made first, the panel takes
        // it, and only then can the button get its panel.
        close._panel = panel;
        return Ui.Panel("RewardCoinsPanel", "honey", Area.At(0.5f, 0.5f, 0, 0, 560, 340), panel,
            header, amount, Ui.Picture("Coin", "coin", Area.At(0.5f, 0.5f, -76, 6, 110, 110)), watchButton,
            Ui.Button("Close", "button-close", Area.At(1, 1, -22, -22, 84, 89), close));
    });

    public static IEnumerable<Resource> All => [Warning, PackCollected, RewardCoins];

    private static SceneObject Star(float x, float y, float turn)
    {
        SceneObject star = Ui.Picture("Star", "star-lit", Area.At(0.5f, 0.5f, x, y, 124, 124));
        star.Angle = turn;
        return star;
    }
}
