using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>How things answer, by a word that says of what kind they are. What the calls mean stands in <see cref="ThingSounds"/>.</summary>
public static class ThingVoices
{
    public static readonly IReadOnlyDictionary<string, SoundTable> All = new Dictionary<string, SoundTable>
    {
        ["cushion"] = new() { { "sit", "SFX_sit_cushion" } },
        ["wood"] = new() { { "sit", "SFX_sit_wood" } },
        ["bed"] = new() { { "sit", "SFX_sit_bed" } },
        ["sunbed"] = new() { { "sit", "SFX_sit_cushion" }, { "begin", "SFX_ice_cubes" }, { "end", "SFX_cup_down" } },
        ["books"] = new() { { "begin", "SFX_book_take" }, { "end", "SFX_book_close" } },
        ["cupboard"] = new() { { "open", "SFX_door_open" }, { "close", "SFX_door_close" } },
        ["drawer"] = new() { { "open", "SFX_drawer_open" }, { "close", "SFX_drawer_close" } },
        ["drinks"] = new() { { "begin", "SFX_pour" }, { "end", "SFX_cup_down" } },
        ["mirror"] = new() { { "begin", "SFX_shift" }, { "end", "SFX_shift" }, { "open", "SFX_mirror_light" }, { "close", "SFX_lamp_off" } },
        ["window"] = new()
        {
            { "begin", "SFX_bird" }, { "meanwhile", "SFX_bird" }, { "end", "SFX_shift" }, { "open", "SFX_window_open" }, { "close", "SFX_window_close" },
            { "blind-up", "SFX_blind_up" }, { "blind-down", "SFX_blind_down" },
        },
        ["swing"] = new() { { "play", "SFX_swing" } },
        ["swing-sofa"] = new() { { "play", "SFX_swing_sofa" } },
        ["spring"] = new() { { "play", "SFX_spring_rider" } },
        ["trampoline"] = new() { { "play", "SFX_trampoline" } },
        ["bear"] = new() { { "play", "SFX_toy_bear" } },
        ["globe"] = new() { { "play", "SFX_toy_globe" } },
        ["plane"] = new() { { "play", "SFX_toy_propeller" } },
        ["hoop"] = new() { { "hit", "SFX_board_hit" }, { "play", "SFX_basket" } },
        ["fridge"] = new() { { "open", "SFX_fridge_open" }, { "close", "SFX_fridge_close" } },
        ["parasol"] = new() { { "open", "SFX_parasol_open" }, { "close", "SFX_parasol_close" } },
        ["tap"] = new() { { "begin", "SFX_tap_on" }, { "loop", "SFX_tap_water_loop" }, { "end", "SFX_tap_off" } },
        ["paper-plane"] = new() { { "play", "SFX_toy_plane_throw" }, { "land", "SFX_toy_plane_land" } },
        ["cuddle-ball"] = new() { { "play", "SFX_toy_ball" }, { "end", "SFX_toy_ball" } },
        ["kettle"] = new() { { "begin", "SFX_cup_down" }, { "end", "SFX_cup_down" }, { "boil", "SFX_kettle_boil" } },
        ["pool"] = new() { { "begin", "SFX_dive" }, { "meanwhile", "SFX_bubble" }, { "end", "SFX_surface" }, { "play", "SFX_pool_toy" } },
        ["hoover"] = new() { { "open", "SFX_hoover_on" }, { "close", "SFX_hoover_off" }, { "end", "SFX_shift" } },
    };
}
