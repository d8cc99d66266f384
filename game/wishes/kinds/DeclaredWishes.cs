namespace Leaflock.Game;

// Activities that missions ask for and nothing in the house offers yet. Only declared: a missing one can't be wanted.

public abstract class WishBrushTeeth : WishActivity;
public abstract class WishDryHandsWithTowel : WishActivity;
public abstract class WishSunbed : WishActivity;
public abstract class WishTakeBath : WishActivity;
public abstract class WishTakeShower : WishActivity;
public abstract class WishWatchTV : WishActivity;
