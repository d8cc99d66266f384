/*
 * Builds a card from the toy film, with a round ring at the upper left, a star within it and a
 * cross at the upper right. The template makes these parts first, because the AdCard component
 * created last takes references to them, to the sound source and to four clips.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Fills the screen in place of an advertisement: toys on an outing, a ring that fills, and a cross.</summary>
public static class PlayCard
{
    // Above boxes, loading pictures and everything else.
    private const int Order = 32767;

    public static readonly Template<AdCard> Template = new("AdCard", static () =>
    {
        SceneObject filling = Ui.Picture("Filling", "timer-ring-fill-honey", Area.Filling());
        // The picture comes back as a whole object, while the round fill belongs to its image,
        // which the card also keeps.
        Image ring = filling.Get<Image>()!;
        ring.Fill = FillKind.Round;
        SceneObject done = Ui.Picture("Done", "star-lit", Area.At(0.5f, 0.5f, 0, 4, 74, 74));
        SceneObject face = ToyOuting.Build();
        // Filling and star hang below the ring, so their areas are measured within its square of
        // 112.
        face.Children.Add(new SceneObject("Ring") { Components = { Area.At(0, 1, 76, -76, 112, 112), new Image("ui/timer-ring") }, Children = { filling, done } });
        face.Children.Add(Ui.Button("Close", "button-close", Area.At(1, 1, -72, -74, 96, 102), out Button close));
        SoundSource sound = new();
        return new SceneObject("Advertisement")
        {
            Components =
            {
                new Canvas { Order = Order }, sound,
                new AdCard
                {
                    _face = face, _ring = ring, _reward = done, _close = close, _sound = sound, _comes = Clip("SFX_top_panel_appeared_whoosh"),
                    _ticks = Clip("SFX_timer_tick_1"), _isWatched = Clip("SFX_card_pair"), _leaves = Clip("SFX_panel_hidden_whoosh"),
                },
            },
            Children = { new("Backdrop") { Components = { Area.Filling(), new Image { Tint = Ui.Ink } } }, face },
        };
    });

    /// <summary>
    /// The result may be null, so whoever plays a clip must allow for that.
    /// </summary>
    private static SoundClip? Clip(string name) => Sounds.Get("NonLanguage/" + name);
}
