/*
 * Builds the daily gift panel for free play: seven cards on one frame, with a ribbon, a close
 * button and a dimmed backdrop. Build is the way in. It turns _gifts into reward records through
 * Describe and into scene objects through Card, and hands both lists to one UIDailyRewardPanel.
 * The index into _gifts ties it together: it gives the day, the spot in _places and, at 6, the big
 * card. The panel, its hint and the dim image are single instances, each referred to from more
 * than one place.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A gift for each day, behind seven places on one panel.</summary>
public static class DailyGift
{
    private const float Wide = 1000, Tall = 590;

    private static readonly Vector2 _card = new(196, 234), _bigCard = new(276, 322);

    /// <summary>
    /// The order is the order of days: index i becomes day i + 1 and takes _places[i]. Both arrays
    /// hold seven, so an eighth gift would run past the end of _places. A null Thing is what makes
    /// an entry a coin gift.
    /// </summary>
    private static readonly (string Picture, int Coins, Thing? Thing)[] _gifts =
    [
        ("ui/coins-few", 10, null), ("fire-engine", 0, Thing.FireEngine), ("ui/coins-some", 15, null), ("cuddle-ball", 0, Thing.CuddleBall),
        ("ui/coins-many", 20, null), ("hop-frog", 0, Thing.HopFrog), ("big-bear", 0, Thing.BigBear),
    ];

    /// <summary>
    /// Centres are measured from the middle of the frame, hence Wide / 2 and Tall / 2. The first
    /// six fill two rows of three: i = 4 gives x = 138 + 212 - 500 = -150 and y = 295 - 188 - 252 =
    /// -145. The seventh stands to their right at (322, -23).
    /// </summary>
    private static readonly Vector2[] _places =
    [
        .. Enumerable.Range(0, 6).Select(static i => new Vector2(138 + i % 3 * 212 - Wide / 2, Tall / 2 - 188 - i / 3 * 252)), new(822 - Wide / 2, Tall / 2 - 318),
    ];

    public static SceneObject Build()
    {
        UIDailyRewardPanel panel = new()
        {
            _panelObj = Ui.Framed(Area.At(0.5f, 0.5f, 0, 0, Wide, Tall)), _shownPos = new Vector2(0, -15), _hiddenPos = new Vector2(0, 1100), _ignoreHiddenWithSafeArea = true,
            _easeShow = Ease.BackOut, _tweenShowDuration = 0.8f, _dailyRewardsSO = [.. _gifts.Select(Describe)], _hint = new FingerMakeClickLocal(),
        };
        SceneObject frame = new("Gifts") { Components = { panel._panelObj, new Image("ui/panel-berry") } };
        SceneObject[] cards = [.. _gifts.Select(static (_, i) => Card(i))];
        // Same order as _dailyRewardsSO, so button i and reward i belong to the same day.
        panel._uIDailyRewardButtons = [.. cards.Select(static card => card.Get<UIDailyRewardButton>()!)];
        // The sockets go in before the first card, so that the cards lie over them.
        for (int i = 0; i < cards.Length; i++)
            frame.Children.Add(Ui.Picture("Later", "gift-socket", i == 6 ? At(i, new Vector2(300, 340)) : At(i, new Vector2(207, 235))));
        foreach (SceneObject card in cards)
            frame.Children.Add(card);
        SceneObject ribbon = Ui.Picture("Ribbon", "ribbon-honey", Area.At(0.5f, 1, 0, -4, 440, 88));
        ribbon.Children.Add(Ui.Localized("Title", "gift", Area.At(0.5f, 0.5f, 0, 7, 340, 50), 36));
        frame.Children.Add(ribbon);
        panel._close = Ui.Button("Close", "button-close", Area.At(1, 1, -8, -8, 98, 103), new UIButtonHidePanel { _panel = panel });
        frame.Children.Add(panel._close);

        // Starts fully transparent. The same image goes to the Dim child, which fills the area
        // behind the frame, and to UIPanelBlocker, which changes it.
        Image dim = new() { Tint = Ui.Ink.Fade(0) };
        SceneObject gift = new("Daily gift")
        {
            Components =
            {
                Area.Filling(), new DailyRewardSaveManager(), panel, panel._hint, new UIPanelPauseCanvasHider(),
                new UIPanelSound { _soundsHide = ["SFX_panel_hidden_whoosh"] }, new UIPanelBlocker { _imageBlocker = dim, _colorAEnabled = 0.38f },
            },
            Children = { new("Dim") { Components = { Area.Filling(), dim } }, frame },
        };
        return new SceneObject("Gifts in free play") { Components = { Area.Filling(), new WakesInFreePlay { _asleep = gift } }, Children = { gift } };
    }

    /// <summary>
    /// For i = 5 the frog gets id and day 6, type item, goldCount 0 and one product; a coin gift
    /// gets an empty product list.
    /// </summary>
    private static DailyRewardSO Describe((string Picture, int Coins, Thing? Thing) gift, int i) => new()
    {
        id = i + 1, day = i + 1, rewardSprite = Pictures.Get(gift.Picture), fixedYPosition = 36,
        todaySprite = Pictures.Get("ui/tile-chosen"), yesterdaySprite = Pictures.Get("ui/tile"), bigSprite = Pictures.Get("ui/tile-chosen"),
        type = gift.Thing is null ? DailyRewardType.gold : DailyRewardType.item, goldCount = gift.Coins,
        products = gift.Thing is { } thing ? [Products.Of(thing)] : [],
    };

    private static SceneObject Card(int i)
    {
        bool isBig = i == 6;
        Vector2 size = isBig ? _bigCard : _card, room = isBig ? new Vector2(220, 210) : new Vector2(136, 122);
        Image card = new("ui/tile"), gift = new() { KeepAspect = true, CatchesTouches = false };
        SceneObject day = Ui.Text("Day", "", Area.At(0.5f, 0, 0, 40, size.X - 30, 40), 25);
        SceneObject glow = Ui.Picture("Glow", "star-glow", Area.At(0.5f, 0.5f, 0, 18, size.X * 0.82f, size.X * 0.82f));
        // The f makes this a float division, about -0.33; between whole numbers it would be 0.
        glow.Components.Add(new EndlessRotation { current_speed = new Vector3(0, 0, -20 / 60f) });
        // Glow and tick both start switched off, and the button below is handed them to show.
        glow.Active = false;
        SceneObject tick = Ui.Picture("Taken", "tick", Area.At(1, 1, -28, -30, 70, 74));
        tick.Active = false;
        Particles sparks = new()
        {
            Pictures = Effects.Drawings("star", "sparkle"), Burst = 16, PlayOnEnable = false, Life = (0.5f, 0.9f), Speed = (0.9f, 2.4f), Size = (0.18f, 0.4f), From = new Vector2(0.5f), Drag = 1,
        };
        return new SceneObject($"Gift {i + 1}")
        {
            Components =
            {
                At(i, size), card, new Button(), new ButtonClickSound(),
                new UIDailyRewardButton
                {
                    _isBigButton = isBig, _mainImage = card, _rewardImage = gift, _dayId = i + 1, _text = day.Get<Label>()!, _rewardCollectedGO = tick, _todayGlow = glow, _pfxOpened = sparks,
                    _openAnimationCurve = Pop(0.5f), _todayAnimationCurve = Pop(0.2f),
                },
            },
            Children =
            {
                glow, new("Gift") { Components = { Area.At(0.5f, 0.5f, 0, 0, room.X, room.Y), gift } }, day, tick,
                new("Sparks") { LocalScale = new Vector3(100), Components = { new Area(), sparks } },
            },
        };
    }

    private static Area At(int i, Vector2 size) => Area.At(0.5f, 0.5f, _places[i].X, _places[i].Y, size.X, size.Y);

    /// <summary>
    /// Grows from 0 past its goal to 1.12 at 0.7 of the way, then settles at 1.
    /// </summary>
    private static Curve Pop(float seconds) => new(new CurveKey(0, 0), new CurveKey(0.7f, 1.12f), new CurveKey(1, 1));
}
