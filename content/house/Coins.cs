using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Coins that lie in a room and fly to the counter.</summary>
public static class Coins
{
    /// <summary>Three ways round to the same place.</summary>
    public static readonly Asset<CoinAnimationSettingsHolderSO> Flights = new("CoinAnimations/CoinAnimationSettingsHolderSO", static () =>
        new CoinAnimationSettingsHolderSO { coinAnimations = [Flight(-1.2f, 0.6f), Flight(0.9f, 1.4f), Flight(1.6f, -0.4f)] });

    public static readonly Template<SceneCoin> Coin = new("Coins/SceneCoin", static () =>
    {
        Sprite picture = new("ui/coin") { Size = new Vector2(0.72f) };
        return new SceneObject("Coin")
        {
            Components =
            {
                new SortingGroup { SortingLayer = "Coins" }, picture,

                // Larger than it looks: for small fingers.
                new CircleCollider { IsTrigger = true, Radius = 0.55f }, new SceneCoin { _mainCoin = picture },
            },
            Children = { new SceneObject("Glitter") { Components = { Glitter() } } },
        };
    });

    /// <summary>The counter at the upper edge, beside the pause button.</summary>
    public static SceneObject Counter()
    {
        Vector2 place = new(-128, -34);
        SceneObject number = Ui.Text("Number", "0", Area.At(1, 0.5f, -22, 2, 84, 44, new Vector2(1, 0.5f)), 30);
        SceneObject icon = new("Icon") { Components = { Area.At(0, 0.5f, 31, 0, 52, 52), new Image { Tint = Color.Clear, CatchesTouches = false } } };
        return new SceneObject("Coin counter")
        {
            Components =
            {
                Area.At(1, 1, place.X, place.Y, 184, 66, Vector2.One), new Image("ui/coin-counter") { CatchesTouches = false },
                new PanelCoinsSystem { _shownPos = place, _hiddenPos = place + new Vector2(0, 130), _autoShowOnStart = true },

                // Raises it over panels that cover the house.
                new Canvas { Order = 6, Enabled = false },
                new CoinsSystem { _coinsText = number.Get<Label>(), _coinImage = icon.Get<Image>() },
            },
            Children = { icon, number },
        };
    }

    /// <summary>Says "tap me" on the floor, and marks its way through the air.</summary>
    private static Particles Glitter() => new()
    {
        Pictures = Effects.Drawings("sparkle"),
        Loop = true, Rate = 9, Order = 1, Life = (0.35f, 0.6f), Speed = (0, 0.2f), Size = (0.18f, 0.36f), From = new Vector2(0.36f), Turn = (0, 45),
        SizeOverLife = new Curve(new CurveKey(0, 0.2f), new CurveKey(0.3f, 1), new CurveKey(1, 0)),
    };

    private static CoinAnimationSettingsSO Flight(float aside, float up) => new()
    {
        moveCurve = new Curve(new CurveKey(0, 0), new CurveKey(0.35f, 0.12f), new CurveKey(1, 1)),
        xCurve = Arc(), yCurve = Arc(), curveSizeX = aside, curveSizeY = up,
    };

    private static Curve Arc() => new(new CurveKey(0, 0), new CurveKey(0.4f, 1), new CurveKey(1, 0));
}
