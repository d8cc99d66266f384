using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Fills the screen in place of an advertisement: a picture, a ring that fills, and a cross.</summary>
public static class PlayCard
{
    // Above boxes, loading pictures and everything else.
    private const int Order = 32767;

    public static readonly Template<AdCard> Template = new("AdCard", static () =>
    {
        SceneObject close = Ui.Button("Close", "button-close", Area.At(1, 1, -70, -72, 96, 102), out Button cross);
        SceneObject filling = Ui.Picture("Filling", "timer-ring-fill-honey", Area.Filling());
        Image ring = filling.Get<Image>()!;
        ring.Fill = FillKind.Round;
        SceneObject reward = Ui.Picture("Done", "star-glow", Area.At(0.5f, 0.5f, 0, 0, 150, 150));
        SceneObject face = new("Face")
        {
            Components = { Area.Filling(), new Image("ui/loading") { Covers = true } },
            Children =
            {
                new("Ring") { Components = { Area.At(0, 1, 76, -76, 108, 108), new Image("ui/timer-ring") }, Children = { filling, reward } },
                close,
            },
        };
        SoundSource sound = new();
        return new SceneObject("Advertisement")
        {
            Components =
            {
                new Canvas { Order = Order }, sound,
                new AdCard
                {
                    _face = face, _ring = ring, _reward = reward, _close = cross, _sound = sound,
                    _comes = Clip("SFX_top_panel_appeared_whoosh"), _ticks = Clip("SFX_timer_tick_1"), _isWatched = Clip("SFX_card_pair"), _leaves = Clip("SFX_panel_hidden_whoosh"),
                },
            },
            Children = { new("Backdrop") { Components = { Area.Filling(), new Image { Tint = Ui.Ink } } }, face },
        };
    });

    private static SoundClip? Clip(string name) => Sounds.Get("NonLanguage/" + name);
}
