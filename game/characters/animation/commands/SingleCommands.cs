/*
 * Binds occasions to action numbers; the base class decides how the number reaches the animator.
 * PersonGraph.Step takes the trigger and looks the number up among its actions, where an unknown
 * one plays nothing. Action numbers are apart from loop numbers: 28 here is a coffee machine,
 * while loop 28 is being dragged. Numbers from 100 on are sustained as long as the loop below them
 * lasts.
 */
namespace Leaflock.Game;

// What people do once. Each is named after its occasion; the number chooses the motion.

public sealed class AnimCloseDown() : AnimOnce(40);
public sealed class AnimCoffeeButton() : AnimOnce(27);
public sealed class AnimCoffeeMachine() : AnimOnce(28);
public sealed class AnimDraff() : AnimOnce(18);
public sealed class AnimFail() : AnimOnce(22);
public sealed class AnimKickTheFootball() : AnimOnce(47);
public sealed class AnimLaunchAirplane() : AnimOnce(43);
public sealed class AnimOpenDown() : AnimOnce(39);
public sealed class AnimSearchInTheBox() : AnimOnce(19);
public sealed class AnimSearchInTheBoxUp() : AnimOnce(21);
public sealed class AnimSitJoy() : AnimOnce(30);
public sealed class AnimWalkHello() : AnimOnce(29);
/// <summary>
/// The second argument is the time that Play returns to its caller; it doesn't change how fast the
/// motion runs. Without it Play returns 0.
/// </summary>
public sealed class AnimWishBroom() : AnimOnce(52, 0.733f);
public sealed class AnimWishCutTree() : AnimOnce(32);
public sealed class AnimWishLookInWindow() : AnimOnce(26);
/// <summary>
/// PersonGraph starts 33 and 34 without a fade, as they begin away from the person's place.
/// </summary>
public sealed class AnimWishSlide_1() : AnimOnce(33);
public sealed class AnimWishSlideTube_1() : AnimOnce(34);
public sealed class AnimWishSwingSofaTrigger() : AnimOnce(42, 3.2f);
/// <summary>
/// Shares 29 with AnimWalkHello, so another motion under that number changes both.
/// </summary>
public sealed class AnimWishWathTV() : AnimOnce(29);

public sealed class AnimClose() : AnimOnceAfterLoop(12);
public sealed class AnimOpen() : AnimOnceAfterLoop(11);
public sealed class AnimIntroReaction1() : AnimOnceAfterLoop(53);
public sealed class AnimIntroReaction2() : AnimOnceAfterLoop(54);
public sealed class AnimWishLamp() : AnimOnceAfterLoop(9);
public sealed class AnimWishWaterTheFlower(bool water) : AnimOnceAfterLoop(water ? 17 : 45);

/// <summary>
/// Turns the loop flag on but leaves the loop index as it was. PersonGraph ends the action when
/// that index changes or the flag goes off; if the index is no seat, the body sits with loop 10
/// meanwhile.
/// </summary>
public sealed class AnimBabySitJoy() : AnimIntoLoop(203);
public sealed class AnimWishSitPlay() : AnimIntoLoop(101);
public sealed class AnimWishSitSofaMagazine() : AnimIntoLoop(104);
public sealed class AnimWishSitWathTV() : AnimIntoLoop(105);
public sealed class AnimWishTableSitEat() : AnimIntoLoop(102);

public sealed class AnimWishDrinking(bool enable) : AnimSwitch(enable, 13);
public sealed class AnimWishSitRead(bool enable) : AnimSwitch(enable, 15);
public sealed class AnimWishTableEat(bool enable) : AnimSwitch(enable, 14);
public sealed class AnimWishTableEatFruit(bool enable) : AnimSwitch(enable, 46);
public sealed class AnimWishUseTable(bool enable) : AnimSwitch(enable, 7, 1.5f);
/// <summary>
/// Has no flag to pass, so only Cancel switches it off.
/// </summary>
public sealed class AnimWishToyCar() : AnimSwitch(enable: true, 44);

// These begin whatever their flag says.
public sealed class AnimComputer(bool enable) : AnimSure(enable, 25);
public sealed class AnimWishBookcase(bool enable) : AnimSure(enable, 23);
public sealed class AnimWishCooking(bool enable) : AnimSure(enable, 16);
public sealed class AnimWishCupboardUp(bool enable) : AnimSure(enable, 24);
public sealed class AnimWishTowelWipeHands(bool enable) : AnimSure(enable, 20);

/// <summary>Whoever floats dives, and comes up again.</summary>
public sealed class DiveTriggerAnim() : AnimOnce(TriggerIndex)
{
    public const int TriggerIndex = 56;
}
