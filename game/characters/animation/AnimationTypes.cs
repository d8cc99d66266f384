/*
 * Names the time line events, places, ways to walk and animations that the animation code passes
 * around. Two of the lists carry more than their names. The position in AnimSubState is sent to
 * the animator as a number, for example InWater as 2, so reordering it changes what the graph is
 * told. MovementType is matched to AnimType by spelling, so a rename has to be made in both.
 */
namespace Leaflock.Game;

/// <summary>What the time line of a motion tells the game.</summary>
public enum AnimEventType
{
    off_leftFlipper, off_rightFlipper, on_rightFlipper, on_leftFlipper,
    Activity_darts, OnHummerHit, CatJumpOutChair,
    HitBall, hitBallTop, hit_ball_top2,
    /// <summary>
    /// From here on the names differ in part from the calls on the time line: coffe becomes
    /// TakeCupOfCoffee and PoolSwimBack becomes SwimEnd. CharacterAnimatorEvents holds the mapping.
    /// </summary>
    TakeCupOfCoffee, PropsPlus, PropsMinus, BarbecuePlus, BarbecueMinus,
    UnderWaterUponDive, SwimEnd, PlayFirstSplash, PlaySecondSplash,
}

/// <summary>The kind of place that changes how a person stands and moves.</summary>
public enum AnimSubState { JetSki, Volleyball, InWater, PicnicJump, PicnicFynsnakeCreator, BeachCafe, ParkPinata }

/// <summary>Ways to walk. <see cref="AnimType"/> has an entry of the same name for each.</summary>
public enum MovementType { walk_1, run_1, run_2, run_3 }

/// <summary>What a person's table of animations can be asked for.</summary>
public enum AnimType
{
    /// <summary>
    /// The first name has the value 0, so a table entry whose kind was not set counts as
    /// WalkAnimation.
    /// </summary>
    WalkAnimation, IdleAnimation, SwimAnimation, Drink, sunbed_start, sunbed_stop, hitBallFront, hitBallTop, hit_Pinata_01,
    DiverSwimPistol, DiverPanicMove, DiverItemPickUp, DiverJumpBoat, DiverIdleBoatSit, DiverSwim, DiverClimbUp,
    JetSki_Move, JetSki_Jump, JetSki_BigJump, JetSki_Win, JetSki_Idle, JetSki_ImpactToy, JetSki_ImpactBigToy,
    JetSki_UnderwaterGoDown, JetSki_UnderwaterMove, JetSki_UnderwaterGoUp,
    Joy_1, Joy_2, Joy_3, Joy_4, dance_activity_1, dance_activity_2, sitOnChair_start, sitOnChair_end,
    /// <summary>
    /// CharacterAnimator.SetMovementAnimation compares the text of walk_1 to run_3 with
    /// MovementType. If a spelling differs, it finds no entry and only logs an error.
    /// </summary>
    walk_1, run_1, run_2, run_3, FunAction8, FunAction9, FunAction10, FunAction11, PushingCart,
    PhotoPose_loop, photoPoseFix_1, photoPoseFix_2, photoPoseFix_3, photoPoseFix_4, ball_activity_start, ball_activity_end,
    Hammok_start, Hammok_end, FlippersActivity, dance_activity_trigger_1, dance_activity_trigger_2, blow_candles, Drink_2,
    Put_Plate, Walk_plate, Idle_Cake, Idle_Drink, Take_Cake, Take_Drink, Walk_with_Food,
    Jump_Start, Jump_All, Jump_End, Jump_Fly, Idle_With_Food, Take, Idle_1, Idle_2, Idle_3, SitOnChairJoy, Idle_With_Kite,
    ClimbStairs_Rope_Ladder, IdleFrisbee, ThrowFrisbee,
    Jump_fall_down_end, Jump_fall_down_fly, Jump_fall_down_start, Jump_to_holder_end, Jump_to_holder_fly, Jump_to_holder_start,
    pinata_idle, pinata_top_kick, pinata_mid_kick, pinata_low_kick, HappyReact_in_run, Run_with_kite, Jump_Fly_Down,
    Walk_horizontal_starirs_down, Walk_horizontal_starirs_up, Activity_play_darts, Activity_horseSit, Activity_hummer,
    CatSitChairStart, CatSitChairEnd, OnCatReact, Activity_swingHappy, Activity_trampoline, dance_activity_3, dance_activity_4,
    sitJoy_1, sitJoy_2, sitJoy_3, sitGoodBye, PapaClown_BigBallJump, PapaClown_OneWheelBike, PapaClown_OneWheelBike_cycle,
    PapaClown_JuggleBalls_cycle, PapaClown_Popper, PapaClown_JuggleBalls,
    Pool_SwimIdle, PoolHitRing_Joy, PoolHitRing_ImpactTop, PoolHitRing_ImpactBot, PoolHitRing_ImpactLeft, PoolHitRing_ImpactRight,
    PapaClown_TakeOffHat, PapaClown_ShowItem, PapaClown_IdleItem, PapaClown_HideItem, PapaClown_PutHat, PapaClown_HatIdle,
    PapaClown_FlipBack,
}
