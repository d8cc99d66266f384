/*
 * Maps a word for a kind of thing to the table of sounds it makes, each sound filed under the call
 * that sets it off. ThingMaker reads it in two ways: Sounding puts the table on the root of the
 * whole piece, and Heard puts it on a single part that sounds while it is shown. Both take the
 * word as plain text and use the indexer, which throws for a word that is not listed, so a
 * misspelling shows up only when the piece is made, not when the code is built. A new kind needs
 * its entry here before any maker method asks for it.
 */
using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>How things answer, by a word that says of what kind they are. What the calls mean stands in <see cref="ThingSounds"/>.</summary>
public static class ThingVoices
{
    /// <summary>
    /// Words are matched exactly, capitals included. Entries are set by indexer, so a word written
    /// twice raises no error and the later table replaces the earlier one. A table names just the
    /// calls its kind answers: "frog" has "play" alone, while "tap" has "begin", "loop" and "end"
    /// for a part given to Heard. Hop(thing, "frog"), for example, leads through Sounding to this
    /// entry and its "play" sound. Kinds may share a sound, as "toy-box" and "ice-box" do for
    /// "close", so exchanging the sound itself is heard in both, while changing the name here
    /// touches one kind.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, SoundTable> All = new Dictionary<string, SoundTable>
    {
        ["cushion"] = new() { { "sit", "SFX_sit_cushion" } },
        ["wood"] = new() { { "sit", "SFX_sit_wood" } },
        ["bed"] = new() { { "sit", "SFX_sit_bed" } },
        ["sunbed"] = new() { { "sit", "SFX_sit_cushion" }, { "begin", "SFX_ice_cubes" }, { "end", "SFX_cup_down" } },
        ["books"] = new() { { "begin", "SFX_book_take" }, { "end", "SFX_book_close" } },
        ["cupboard"] = new() { { "open", "SFX_door_open" }, { "close", "SFX_door_close" } },
        ["wardrobe"] = new() { { "open", "SFX_door_open" }, { "close", "SFX_door_close" }, { "meanwhile", "SFX_hanger" } },
        ["nightstand"] = new()
        {
            { "open", "SFX_drawer_open" }, { "close", "SFX_drawer_close" }, { "light", "SFX_lamp_on" }, { "dark", "SFX_lamp_off" },
        },
        ["toy-box"] = new() { { "open", "SFX_lid_open" }, { "close", "SFX_lid_close" }, { "play", "SFX_toy_blocks" } },
        ["toy-drawer"] = new() { { "open", "SFX_drawer_open" }, { "close", "SFX_drawer_close" }, { "play", "SFX_toy_blocks" } },
        ["play-stove"] = new() { { "open", "SFX_stove_on" }, { "close", "SFX_pot_lid" } },
        ["cot"] = new() { { "sit", "SFX_sit_bed" }, { "begin", "SFX_cot_creak" }, { "end", "SFX_cot_creak" }, { "cheer", "SFX_cot_creak" }, { "play", "SFX_cot_mobile" } },
        ["toilet"] = new() { { "sit", "SFX_sit_wood" }, { "open", "SFX_lid_open" }, { "paper", "SFX_toilet_paper" }, { "close", "SFX_toilet_flush" } },
        ["pedal-car"] = new() { { "sit", "SFX_sit_wood" }, { "play", "SFX_toy_horn" }, { "meanwhile", "SFX_toy_horn" } },
        ["pedals"] = new() { { "loop", "SFX_toy_pedals_loop" } },
        ["plant"] = new() { { "play", "SFX_leaves" }, { "begin", "SFX_leaves" }, { "end", "SFX_leaves" } },
        ["popcorn"] = new() { { "play", "SFX_popcorn" }, { "meanwhile", "SFX_popcorn" }, { "end", "SFX_popcorn" } },
        ["ice-box"] = new() { { "open", "SFX_ice_box_open" }, { "close", "SFX_lid_close" }, { "rustle", "SFX_ice_cubes" }, { "meanwhile", "SFX_munch" } },
        ["star-mat"] = new() { { "land", "SFX_toy_mat" }, { "begin", "SFX_toy_mat" } },
        ["garden-door"] = new() { { "open", "SFX_front_door_open" } },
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
        ["slide"] = new() { { "play", "SFX_slide" } },
        ["slide-tube"] = new() { { "play", "SFX_slide_tube" } },
        ["slide-indoors"] = new() { { "play", "SFX_slide_indoors" } },
        ["trampoline"] = new() { { "play", "SFX_trampoline" } },
        ["bear"] = new() { { "play", "SFX_toy_bear" }, { "pat", "SFX_shift" } },
        ["frog"] = new() { { "play", "SFX_toy_frog" } },
        ["hat"] = new() { { "play", "SFX_toy_hat" } },
        ["duck"] = new() { { "play", "SFX_toy_duck" } },
        ["weathercock"] = new() { { "play", "SFX_toy_weathercock" } },
        ["fire-engine"] = new() { { "play", "SFX_toy_fire_engine" } },
        ["traffic-light"] = new() { { "red", "SFX_toy_light_1" }, { "yellow", "SFX_toy_light_2" }, { "green", "SFX_toy_light_3" }, { "off", "SFX_lamp_off" } },
        ["planets"] = new() { { "play", "SFX_toy_planets" } },
        ["ball"] = new() { { "play", "SFX_toy_ball_roll" } },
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
        ["stove"] = new() { { "begin", "SFX_stove_on" }, { "loop", "SFX_frying_loop" }, { "end", "SFX_pot_lid" } },
        ["barbecue"] = new() { { "open", "SFX_stove_on" }, { "close", "SFX_pot_lid" } },
        ["meal"] = new() { { "begin", "SFX_cutlery" }, { "end", "SFX_cup_down" } },
        ["fruit"] = new() { { "begin", "SFX_search" }, { "meanwhile", "SFX_bite" }, { "end", "SFX_search" } },
        ["computer"] = new() { { "begin", "SFX_tv_on" }, { "end", "SFX_tv_off" } },
        ["flowers"] = new() { { "begin", "SFX_leaves" }, { "grow", "SFX_flower_grow" }, { "wither", "SFX_flower_fall" }, { "end", "SFX_leaves" } },
        ["leaves"] = new() { { "begin", "SFX_leaves" }, { "meanwhile", "SFX_leaves" }, { "play", "SFX_leaves" }, { "fall", "SFX_log_fall" }, { "end", "SFX_leaves" } },
        ["hoover"] = new() { { "open", "SFX_hoover_on" }, { "close", "SFX_hoover_off" }, { "end", "SFX_shift" } },
    };
}
