/*
 * Builds the small interface pieces for a mission: its card, the tile for one way to do it, and
 * the button that waits in the room. Each is a template with a name and a builder. The card's
 * parts are made first, then placed in the tree and handed to UIMissionsPanelItem, which needs the
 * very same objects. The helpers at the end keep parts that stand for one another in exactly the
 * same place.
 */
using System.Globalization;
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>How a mission looks in the interface. Its picture alone says what to do.</summary>
public static class MissionCard
{
    /// <summary>
    /// White leaves the colours as they are; only the alpha of 0.55 makes a picture pale.
    /// </summary>
    private static readonly Color _pale = new(1, 1, 1, 0.55f);

    /// <param name="coins">None are shown for what isn't paid.</param>
    public static Template<UIMissionsPanelItem> For(string thing, int coins) => new($"UI/Mission {thing} {coins}", () => Build(thing, coins));

    /// <summary>A tile with the thing, the coins it brings, and the button that does it at once.</summary>
    private static SceneObject Build(string thing, int coins)
    {
        // Both lie exactly over the plain tile, which comes before them among the children.
        SceneObject next = Stretched("Next", "tile-chosen"), done = Stretched("Done", "tile-done");
        // One drawing in two strengths at one place, so that either can stand for the other.
        SceneObject picture = Thing("Picture", thing, Color.White), pale = Thing("Pale", thing, _pale);
        // The text is made even for 0 coins, because the item needs its label; the whole "Reward"
        // node is then inactive.
        SceneObject number = Ui.Text("Coins", coins.ToString(CultureInfo.InvariantCulture), At(206, 88, 46, 44), 34);
        // A single tick that stands still for 2 seconds. It grows from nothing to 1.25 of its size
        // after 0.16 seconds and settles at 1 after 0.3. Its node is scaled by 100, which brings
        // 0.66 to about 66 of the card's units. It doesn't play when enabled, so it has to be
        // started through _pfxCompleted.
        Particles tick = new()
        {
            Pictures = [Pictures.Get("ui/tick")!], PlayOnEnable = false, InWorldSpace = false, Burst = 1, Duration = 0, Life = (2, 2), Speed = (0, 0), Turn = (0, 0),
            Size = (0.66f, 0.66f), SizeOverLife = new Curve(new CurveKey(0, 0), new CurveKey(0.08f, 1.25f), new CurveKey(0.15f, 1), new CurveKey(1, 1)),
        };
        // Made ahead because both the "Finish now" button and the item must hold this same one.
        UIButtonPlain booster = new();
        SceneObject card = new("Mission")
        {
            Components =
            {
                Area.At(0, 1, 0, 0, 348, 156), new Image("ui/panel-honey"), new Button(), new ButtonClickSound(),
                new UIMissionsPanelItem
                {
                    _mainImage = picture.Get<Image>(), _mainImageGrey = pale.Get<Image>(), _imageBGNext = next.Get<Image>(),
                    _imageBGcompleted = done.Get<Image>(), _price = number.Get<Label>(), _boosterButton = booster, _pfxCompleted = tick,
                },
            },
            Children =
            {
                Stretched("Tile", "tile"), next, done, pale, picture,
                new("Reward")
                {
                    Active = coins > 0, Components = { Area.Filling(0) },
                    Children = { Coin(CoinsImageState.Grey, _pale), Coin(CoinsImageState.Active, Color.White), number },
                },
                Ui.Button("Finish now", "button-fast", At(278, 88, 84, 89), booster),
                new("Tick") { LocalScale = new Vector3(100), Components = { At(112, 116, 0, 0), tick } },
            },
        };
        DebugTools.Add(card, "Force", At(206, 132, 80, 34), new DebugUIMissionsPanelItemForceExec());
        return card;
    }

    /// <summary>One way to do a mission, to be chosen.</summary>
    public static readonly Template<MissionVariationButton> Way = new("UI/MissionWay", static () => BuildWay("armchair-coral"));

    /// <summary>
    /// The picture given here is only the first one: the button keeps it as _mainImage. A margin of
    /// 18 leaves it 114 by 117 of the tile's 150 by 153.
    /// </summary>
    public static SceneObject BuildWay(string thing)
    {
        Image picture = new(thing) { KeepAspect = true, CatchesTouches = false };
        return new SceneObject("Way")
        {
            Components = { Area.At(0.5f, 0.5f, 0, 0, 150, 153), new Image("ui/tile"), new Button(), new ButtonClickSound(), new MissionVariationButton { _mainImage = picture } },
            Children = { new("Picture") { Components = { Area.Filling(18), picture } } },
        };
    }

    /// <summary>Waits in the room where a mission begins.</summary>
    public static readonly Template<MissionStartButton> StartButton = new("Missions/StartButton", static () => new SceneObject("Start")
    {
        // It would shrink before everybody's eyes when the scene opens.
        LocalScale = Vector3.Zero,
        Components =
        {
            new Sprite("ui/button-play") { SortingLayer = "Effects", Size = new Vector2(1.6f, 1.65f) }, new CircleCollider { IsTrigger = true, Radius = 0.9f },
            new InputListener(), new MissionStartButton(),
        },
    });

    /// <summary>From the card's upper left corner.</summary>
    private static Area At(float x, float y, float width, float height) => Area.At(0, 1, x, -y, width, height);

    /// <summary>
    /// Covers 24 to 128 across and 38 to 140 down from the corner, which leaves a rim around the 82
    /// by 76 of Thing.
    /// </summary>
    private static SceneObject Stretched(string name, string tile) => Ui.Picture(name, tile, At(76, 89, 104, 102));

    private static SceneObject Thing(string name, string thing, Color tint) =>
        new(name) { Components = { At(76, 86, 82, 76), new Image(thing) { KeepAspect = true, CatchesTouches = false, Tint = tint } } };

    /// <summary>
    /// Grey and active coin share one place and differ in tint and state.
    /// </summary>
    private static SceneObject Coin(CoinsImageState state, Color tint)
    {
        SceneObject coin = Ui.Picture(state.ToString(), "coin", At(166, 89, 48, 52));
        coin.Get<Image>()!.Tint = tint;
        // Both start switched off, so no coin is seen until one is enabled.
        coin.Get<Image>()!.Enabled = false;
        coin.Components.Add(new UIMissionsPanelItemCoinsImage { _coinsImageState = state });
        return coin;
    }
}
