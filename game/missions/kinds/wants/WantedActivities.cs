namespace Leaflock.Game;

// Each wants one kind of activity, whichever piece of furniture offers it.

public sealed class MissionBrushTeeth() : ItemActivityMissionBase(typeof(WishBrushTeeth));
public sealed class MissionCookFood() : ItemActivityMissionBase(typeof(WishCookFood));
public sealed class MissionDryHandsWithTowel() : ItemActivityMissionBase(typeof(WishDryHandsWithTowel));
public sealed class MissionLookInMirror() : ItemActivityMissionBase(typeof(WishLookInMirror));
public sealed class MissionTakeBath() : ItemActivityMissionBase(typeof(WishTakeBath));
public sealed class MissionTakeFoodFromFridge() : ItemActivityMissionBase(typeof(WishTakeFoodFromFridge));
public sealed class MissionWashUseFridge() : ItemActivityMissionBase(typeof(WishTakeFoodFromFridge));
public sealed class MissionTakeShower() : ItemActivityMissionBase(typeof(WishTakeShower));
public sealed class MissionWantLieOnBed() : ItemActivityMissionBase(typeof(WishSunbed));
public sealed class MissionWantSitOnPuf() : ItemActivityMissionBase(typeof(WishSitOnPuf));
public sealed class MissionWantSitOnSofa() : ItemActivityMissionBase(typeof(WishSitOnSofa));
public sealed class MissionWantSitOnToilet() : ItemActivityMissionBase(typeof(WishToiletSit));
public sealed class MissionWantUseTV() : ItemActivityMissionBase(typeof(WishWatchTV));
public sealed class MissionWantWashDishes() : ItemActivityMissionBase(typeof(WishWashDishes));
