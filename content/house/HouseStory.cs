using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The way of the house from the arrival of the parents to free play. Each step is passed over once it is done.</summary>
internal static class HouseStory
{
    private static readonly CharacterType[] _children = [CharacterType.Tavi, CharacterType.Oskolan, CharacterType.Welma, CharacterType.Brann];

    /// <summary>Where the family stands while the first bed is put up: along the front of the boys' room.</summary>
    private static readonly float[] _watching = [17.8f, 15.6f, 18.4f, 19.4f, 20.4f, 21];

    public static void Tell(SceneObject scene)
    {
        RoomSteps.Lead(scene, Steps);
        scene.GetBelow<DefaultMissionsPreloader>()!._missionSOs.AddRange([FirstBed.Mission, WayToGarden.Mission, .. Jobs.InHouse]);
        scene.Components.Add(new TimeAnalytics { _missions = [HouseArrival.Mission, FirstBoxes.Mission, FirstBed.Mission, BoysArrival.Mission, WayToGarden.Mission, .. Jobs.InHouse] });
        scene.GetBelow<ShoppingMissionsStartState>()!._shoppingMissionsController = scene.GetBelow<ShoppingMissionsController>()!;
        LevelStateInstallShopMisForBoysRoom firstBed = scene.GetBelow<LevelStateInstallShopMisForBoysRoom>()!;
        scene.GetBelow<DragZonesShowABTest>()!.levelStateInstallShopMis = firstBed;
        firstBed.Owner.Children.Add(IntoView(out firstBed._cameraControl));
        foreach (float x in _watching)
        {
            SceneObject place = StoryPlaces.At("Watching", x, 8);
            firstBed._fixedPersonPosition.Add(place);
            firstBed.Owner.Children.Add(place);
        }
    }

    /// <summary>When the bed stands, nobody need be where the player looks: then somebody comes.</summary>
    private static SceneObject IntoView(out CharacterMoveInCameraControl control)
    {
        WishComeInCenter come = new();
        control = new CharacterMoveInCameraControl { _wishBase = come };
        return new SceneObject("Into view") { Components = { come, control } };
    }

    private static LevelStateBase[] Steps =>
    [
        new LevelStateLocPersDisabler { _missionSOs = [BoysArrival.Mission], _characterTypes = [.. _children] },
        new LevelStateCompleteMissionAuto { _missionSO = HouseArrival.Mission },
        new LevelStateCompleteMissionAuto { _missionSO = FirstBoxes.Mission },
        new FirstObjectsInstallFromRoomSetForceState { _roomSetSO = RoomSets.Of(RoomType.Hall) },
        new LevelStateStartWishController(),
        new UnlockRoomState { _roomSetSO = RoomSets.Of(RoomType.QXRoom) },
        new ShoppingMissionsStartState { _roomSetSO = RoomSets.Of(RoomType.QXRoom) },
        new LevelStateInstallShopMisForBoysRoom(),
        new LevelStateCompleteMissionAuto { _missionSO = BoysArrival.Mission },
        new GameLoopBehaviour(),
    ];
}
