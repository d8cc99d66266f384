namespace Leaflock.Game;

/// <summary>Wants one kind of activity, whichever piece of furniture offers it.</summary>
public abstract class ItemActivityMission<TWish> : ItemActivityMissionBase where TWish : WishBase
{
    protected sealed override void StartLocPersonMissionLogic() { }

    protected sealed override bool CheckIsCorrectItemSelected(LocationPerson person, WishDragZone wishDragZone, WishBase wishBase) =>
        wishDragZone.Wish is TWish;
}

public sealed class MissionBrushTeeth : ItemActivityMission<WishBrushTeeth>;
public sealed class MissionCookFood : ItemActivityMission<WishCookFood>;
public sealed class MissionDryHandsWithTowel : ItemActivityMission<WishDryHandsWithTowel>;
public sealed class MissionLookInMirror : ItemActivityMission<WishLookInMirror>;
public sealed class MissionTakeBath : ItemActivityMission<WishTakeBath>;
public sealed class MissionTakeFoodFromFridge : ItemActivityMission<WishTakeFoodFromFridge>;
public sealed class MissionWashUseFridge : ItemActivityMission<WishTakeFoodFromFridge>;
public sealed class MissionTakeShower : ItemActivityMission<WishTakeShower>;
public sealed class MissionWantLieOnBed : ItemActivityMission<WishSunbed>;
public sealed class MissionWantSitOnPuf : ItemActivityMission<WishSitOnPuf>;
public sealed class MissionWantSitOnSofa : ItemActivityMission<WishSitOnSofa>;
public sealed class MissionWantSitOnToilet : ItemActivityMission<WishToiletSit>;
public sealed class MissionWantUseTV : ItemActivityMission<WishWatchTV>;
public sealed class MissionWantWashDishes : ItemActivityMission<WishWashDishes>;
