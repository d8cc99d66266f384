using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>
/// How people sound. A motion calls out what happens on its time line ("events" in person.rig.json); here each call gets
/// its sound, in some motions another one. An empty sound is silence. What is made of cushions, wood or china says so
/// itself: <see cref="ThingVoices"/>. Doors and drawers aren't here, since they are heard wherever they open.
/// </summary>
public static class MotionSounds
{
    public static readonly SoundTable Calls = new()
    {
        { "lift", "SFX_person_lift" }, { "put-down", "SFX_person_land" }, { "tapped", "SFX_hop" },

        // Seats
        { "sit", "SFX_sit_wood" }, { "rise", "SFX_get_up" },
        { "tap", "SFX_step" }, { "tap", "SFX_step_rug", "sit-sofa", "sit-armchair" }, { "tap", "SFX_step_small", "sit-high" }, { "tap", "SFX_toy_ball", "ball-game" },

        // Jumps
        { "jump", "SFX_hop" },
        { "land", "SFX_hop" }, { "land", "SFX_person_land", "hop-off", "joy-jump", "jamp", "basketball" }, { "land", "", "slide", "slide-tube" },
        { "clap", "SFX_clap" },

        // Books, cupboards, clothes
        { "take", "SFX_book_take" }, { "page", "SFX_page" }, { "knock", "SFX_search" }, { "knock", "SFX_toy_blocks", "sit-play" },
        { "keys", "SFX_keys" }, { "click", "SFX_click_2" }, { "comb", "SFX_hairbrush" },
        { "rustle", "SFX_search" }, { "rustle", "SFX_shift", "sit", "sit-sofa", "sit-armchair", "sit-high", "sunbathe", "leaf-through", "take-kid", "mirror" },
        { "rustle", "SFX_towel", "dry-hands" }, { "rustle", "SFX_unpack", "unpack" },
        { "pat", "SFX_shift" }, { "tickle", "SFX_shift" },

        // Water
        { "scrub", "SFX_scrub" }, { "scrub", "SFX_wash", "bath", "shower", "dishes", "wash-hands" }, { "brush", "SFX_wash", "teeth" },
        { "drops", "SFX_drip" }, { "splash", "SFX_bath_splash" }, { "gargle", "SFX_rinse" },
        { "squeak", "SFX_scrub" }, { "blow", "SFX_bubble", "bath" },
        { "paddle", "SFX_swim" }, { "PlayFirstSplash", "SFX_dive" }, { "PlaySecondSplash", "SFX_surface" },

        // Food
        { "sip", "SFX_sip" }, { "sip", "SFX_straw", "drink-juice" }, { "munch", "SFX_munch" }, { "munch", "SFX_bite", "fruit", "eat-fruit" },
        { "props_plus", "SFX_cutlery", "sit-eat" }, { "stir", "SFX_stir" }, { "barbecue_pluse", "SFX_barbecue_turn" },

        // Work
        { "hammer", "SFX_hammer" }, { "saw", "SFX_saw" }, { "sweep", "SFX_broom" },
        { "whoosh", "SFX_hop" }, { "whoosh", "SFX_sheet_pull", "pull-cover" },

        // Toys and garden
        { "rattle", "SFX_toy_rattle" }, { "car", "SFX_toy_car" }, { "kick", "SFX_toy_ball" }, { "bounce", "SFX_ball_bounce" }, { "whoosh", "SFX_toy_plane_throw", "throw-plane" },
        { "boing", "SFX_trampoline" }, { "boing", "SFX_spring_rider", "spring-swing" },
        { "creak", "SFX_swing" }, { "creak", "SFX_swing_sofa", "swing-sofa" }, { "whoosh", "SFX_swing", "swing" },
        { "whoosh", "SFX_slide", "slide" }, { "whoosh", "SFX_slide_tube", "slide-tube" }, { "whoosh", "SFX_balloon_throw", "WaterGunThrow" },
    };

    public static readonly SoundTable Voice = new()
    {
        { "hello", "SFX_hello" }, { "peek", "SFX_hello" }, { "cheer", "SFX_cheer" }, { "giggle", "SFX_giggle" }, { "gasp", "SFX_gasp" }, { "sigh", "SFX_sigh" },
        { "yawn", "SFX_yawn" }, { "snore", "SFX_snore" }, { "sing", "SFX_hum" }, { "cough", "SFX_cough" }, { "blow", "SFX_blow", "coffee" },
    };

    /// <summary>Motions that are heard as long as they last. All who do the same share one sound.</summary>
    public static readonly SoundTable Loops = new()
    {
        { "lie", "SFX_sleep_loop" }, { "teeth", "SFX_teeth_loop" }, { "wash-hands", "SFX_tap_water_loop" }, { "dishes", "SFX_washing_dishes_loop" },
        { "bath", "SFX_bath_loop" }, { "tub-side", "SFX_bath_loop" }, { "pool", "SFX_pool_loop" }, { "swim-idle", "SFX_pool_loop" }, { "swim", "SFX_pool_loop" },
        { "water", "SFX_sprinkle_loop" }, { "water-bush", "SFX_sprinkle_loop" }, { "water-tree", "SFX_sprinkle_loop" }, { "water-pot", "SFX_sprinkle_loop" },
        { "drill", "SFX_drill_loop" }, { "paint-wall", "SFX_paint_roller_loop" }, { "paint-floor", "SFX_paint_roller_loop" }, { "barbecue", "SFX_barbecue_loop" },
    };

    /// <summary>By what <see cref="HouseFloor"/> says of the place.</summary>
    public static readonly SoundTable Steps = new()
    {
        { "board", "SFX_step" }, { "tile", "SFX_step_tile" }, { "rug", "SFX_step_rug" }, { "grass", "SFX_step_grass" }, { "stone", "SFX_step_stone" }, { "sand", "SFX_step_sand" },
    };

    public static readonly SoundTable SmallSteps = new()
    {
        { "board", "SFX_step_small" }, { "tile", "SFX_step_small" }, { "rug", "SFX_step_small" }, { "grass", "SFX_step_grass" }, { "stone", "SFX_step_small" }, { "sand", "SFX_step_sand" },
    };

    /// <summary>How high everybody giggles and sighs.</summary>
    private static readonly Dictionary<CharacterType, float> _pitches = new()
    {
        [CharacterType.Papa] = 0.6f, [CharacterType.Mama] = 0.78f, [CharacterType.Tavi] = 0.95f, [CharacterType.Oskolan] = 1,
        [CharacterType.Welma] = 1.12f, [CharacterType.Brann] = 1.25f,
    };

    /// <summary>For those who stand in no room.</summary>
    public static void Greet(CharacterType who) => RoomSounds.Instance.Play(Voice.Find("hello"), _pitches[who]);

    public static PersonSounds Of(CharacterType who) => new()
    {
        _calls = Calls, _voice = Voice, _loops = Loops, _steps = who == CharacterType.Brann ? SmallSteps : Steps, _pitch = _pitches[who],
    };
}
