/*
 * Builds the tall card that shows one job. For names a template after its three inputs and leaves
 * the work to Build, which makes the pictures first and the card last. Each of these pictures is
 * used twice: it hangs in the card's tree to be seen, and UIMissionsPanelItem holds it in a field
 * to change it. A part that is in only one of the two places is either invisible or out of the
 * item's reach.
 */
using System.Globalization;
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A job in the list of everything there is to do: the room, the mess, the tool and the reward.</summary>
public static class JobCard
{
    private const float Wide = 236, Tall = 482;

    /// <summary>So much of the room's picture is seen.</summary>
    private const float RoomWide = 200, RoomTall = 116;

    /// <summary>
    /// All three inputs are in the name, so that cards which differ in any of them don't share one.
    /// </summary>
    public static Template<UIMissionsPanelItem> For(string thing, string tool, int coins) => new($"UI/Job {thing} {tool} {coins}", () => Build(thing, tool, coins));

    private static SceneObject Build(string thing, string tool, int coins)
    {
        SceneObject next = Ui.Picture("Next", "tile-chosen", Area.Filling()), done = Ui.Picture("Done", "tile-done", Area.Filling());
        SceneObject tick = Ui.Picture("Tick", "tick", Area.At(0.5f, 0, 0, 62, 84, 89));
        // No picture is named here, as the item gets one for each room type in _images. The clip
        // cuts 250 by 250 down to 200 by 116, and the shift of -16 shows more from above the
        // middle than from below.
        SceneObject room = new("Room picture") { Components = { Area.At(0.5f, 0.5f, 0, -16, 250, 250), new Image { KeepAspect = true, CatchesTouches = false } } };
        // The same drawing twice: later fills the area of mess, so the two coincide.
        Image mess = new(thing) { KeepAspect = true, CatchesTouches = false }, later = new(thing) { KeepAspect = true, CatchesTouches = false };
        SceneObject site = new("Mess")
        {
            Components = { Area.At(0.5f, 0.5f, -16, 0, 172, 172), mess }, Children = { new("Later") { Components = { Area.Filling(), later } } },
        };

        // What is broken is drawn as boards over the whole thing.
        if (Pictures.Has($"{thing}-broken"))
            site.Children.Add(new SceneObject("Boards") { Components = { Area.At(0.5f, 0.5f, 0, -4, 122, 122), new Image($"{thing}-broken") { KeepAspect = true, CatchesTouches = false } } });
        // The number reaches from -3 to 47 and the coin from -53 to -3, so they meet without
        // overlapping on a plate 124 wide.
        SceneObject number = Ui.Text("Number", coins.ToString(CultureInfo.InvariantCulture), Area.At(0.5f, 0.5f, 22, 2, 50, 44), 34);
        SceneObject reward = Ui.Picture("Reward", "plate-coins", Area.At(0.5f, 0, 0, 61, 124, 62)), plate = Ui.Picture("Later", "plate-coins", Area.Filling());
        // The second plate goes in before coin and number, or it would cover them.
        reward.Children.Add(plate);
        reward.Children.Add(Ui.Picture("Coin", "coin", Area.At(0.5f, 0.5f, -28, 2, 50, 54)));
        reward.Children.Add(number);
        // Sits on "What to do", so it takes in glow, mess, tool and reward, but neither the room
        // nor the tick.
        ElementGroup look = new();
        SceneObject card = new("Job")
        {
            Components =
            {
                Area.At(0, 0.5f, 0, 0, Wide, Tall), new Image("ui/tile"), new Button(), new ButtonClickSound(), new ShowsJobSite(),
                new UIMissionsPanelItem
                {
                    _mainImage = mess, _imageBGNext = next.Get<Image>(), _imageBGcompleted = done.Get<Image>(), _tick = tick.Get<Image>(),
                    _price = number.Get<Label>(), _imagePriceBG = reward.Get<Image>(), _imagePriceBGGrey = plate.Get<Image>(),
                    _mainImageGrey = later, _waitingLook = look, _imageHeader = room.Get<Image>(),
                    _images = [.. HouseRooms.InOrder.Append((Room: RoomType.Outdoors, Word: "garden"))
                        .Select(static room => new UIMissionsPanelItem.ImageTop { roomType = room.Room, sprite = Pictures.Get("room-" + room.Word) })],
                },
            },
            Children =
            {
                next, done, new("Room") { Components = { Area.At(0.5f, 1, 0, -76, RoomWide, RoomTall), new Clip() }, Children = { room } },
                new("What to do")
                {
                    Components = { Area.Filling(), look },
                    Children =
                    {
                        Ui.Picture("Glow", "glow", Area.At(0.5f, 0.5f, 0, -5, 200, 200)),
                        site,
                        new("Tool") { Components = { Area.At(0.5f, 0.5f, 62, -20, 112, 112), new Image("fx/" + tool) { KeepAspect = true, CatchesTouches = false } } },
                        reward,
                    },
                },
                tick,
            },
        };
        DebugTools.Add(card, "Force", Area.At(0.5f, 1, 0, -40, 100, 40), new DebugUIMissionsPanelItemForceExec());
        return card;
    }
}
