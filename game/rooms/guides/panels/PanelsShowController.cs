/*
 * Follows the camera to find the nearest room and has its panel shown. Launch drops rooms without
 * panels and, after a second, starts two endless routines: one measures each room's distance, the
 * other keeps the smallest in distanceMin. If the variant or the test flag is on, IEInit waits
 * longer and leads through SetState to StateEnableOneRoom, which compares distances with
 * distanceMin, stores the choice in roomTypePos and calls TryShowPanel. The isEnable flags
 * remember which room was chosen last.
 */
using System.Collections;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>Shows what the room lacks that the player looks at: first cleaning, then furniture.</summary>
public sealed partial class PanelsShowController : Component
{
    /// <summary>
    /// Seconds. Measuring starts after 1 and choosing after 4, so distanceMin holds a real value
    /// before StateEnableOneRoom reads it.
    /// </summary>
    private const float DelayInit = 1, DelayVariant = 4;

    /// <summary>For authors: the variant is on, and every room shows its furniture.</summary>
    internal bool isTESTShowFurniturePanels;
    internal UIPanelsHolder uiPanelsFurnitureHolder = null!;
    internal HandlerLivesDragZones handlerLivesDragZones = null!;
    internal List<PositionsRoomType> positionsRoomTypes = [];

    /// <summary>Of the room that is shown.</summary>
    internal List<WishDragZone> dragZonesLiveRoom = [];
    internal float delayShow = 0.3f;
    internal float delayShowUpdate = 0.3f;
    internal Camera? cameraMain;
    internal float distanceMin;
    internal State stateDragZones;
    internal Routine? stateRoutine;

    /// <summary>The choice of shops needs the room.</summary>
    internal bool isStopShow;
    /// <summary>
    /// Null until the first choice. It is kept while the shop is open, so that
    /// SetStateCanShowPanels can bring back the same room.
    /// </summary>
    internal PositionsRoomType? roomTypePos;

    /// <summary>The variant has begun here.</summary>
    internal bool isEnableAB_Test;

    public enum State { None, EnableOneRoom, AllEnable }

    public static event Action<RoomType>? OnShowPanel;

    /// <summary>Nothing is lacking in the room that is shown.</summary>
    public static event Action<RoomType>? OnCompletedRoom;

    public static event Action<RoomType>? OnShowPanelRoomFurniture;
    public static event Action? OnShowPanelCleaning;
    public static event Action? OnShowPanelFurniture;
    public static event Action? OnCompletedFullRoom;

    protected override void OnEnabled()
    {
        SupermarketPanel.OnStartShowing += SetStateStopShowPanels;
        SupermarketPanel.OnHidden += SetStateCanShowPanels;
        ChangingLogicPanelsABTest.OnHideShopPanel += SetStateCanShowPanels;
        // Finishing all cleaning or furniture clears the isEnable flags, so the loop takes up the
        // nearest room again, even the same one, and TryShowPanel sees its new state.
        AB_FurnitureTarget.UIPanelCleaningController.OnCompletedAllCleaning += SetStateDisableAllRooms;
        UIPanelFurnitureBase.OnCompletedAllFurniture += SetStateDisableAllRooms;
    }

    /// <summary>
    /// The events are static and would go on calling this component once it is disabled, so each
    /// subscription in OnEnabled needs its counterpart here.
    /// </summary>
    protected override void OnDisabled()
    {
        SupermarketPanel.OnStartShowing -= SetStateStopShowPanels;
        SupermarketPanel.OnHidden -= SetStateCanShowPanels;
        ChangingLogicPanelsABTest.OnHideShopPanel -= SetStateCanShowPanels;
        AB_FurnitureTarget.UIPanelCleaningController.OnCompletedAllCleaning -= SetStateDisableAllRooms;
        UIPanelFurnitureBase.OnCompletedAllFurniture -= SetStateDisableAllRooms;
    }

    public void Launch()
    {
        cameraMain = Camera.Main;

        // A room without panels has nothing to say, and would keep the others from it.
        positionsRoomTypes.RemoveAll(room => !uiPanelsFurnitureHolder.Has(room.roomType));
        Run(InitUpdateDistancies());
        if (isTESTShowFurniturePanels)
            Run(IEInit());
        else
            TryStartABTest();
    }

    /// <summary>Asked once: the variant doesn't begin in the middle of a game.</summary>
    public void TryStartABTest()
    {
        Log.Write($"AB_furniture_target = {GameRemoteConfig.GetValue(ConfigKey.AB_furniture_target)}");
        // IEInit sets isEnableAB_Test, so a second call starts no second run.
        if (FurnitureVariant.HasTargets && !isEnableAB_Test)
            Run(IEInit());
    }

    public void SetState(State state)
    {
        // Only EnableOneRoom has a routine; other states are ignored, and asking for it again
        // leaves the running loop alone.
        if (state != State.EnableOneRoom || stateDragZones == state)
            return;

        stateDragZones = state;
        Stop(stateRoutine);
        stateRoutine = Run(StateEnableOneRoom());
    }

    public IEnumerator InitUpdateDistancies()
    {
        yield return Wait.Seconds(DelayInit);
        Run(IEUpdateDistanciesToRooms());
        Run(IEUpdateMinDistanceToRoom());
    }

    public IEnumerator IEUpdateDistanciesToRooms()
    {
        while (true)
        {
            for (int i = 0; i < positionsRoomTypes.Count && cameraMain.IsAlive(); i++)
                positionsRoomTypes[i].Measure(cameraMain);
            yield return null;
        }
    }

    public IEnumerator IEUpdateMinDistanceToRoom()
    {
        while (true)
        {
            // Without rooms distanceMin stays at float.MaxValue.
            float nearest = float.MaxValue;
            for (int i = 0; i < positionsRoomTypes.Count; i++)
                nearest = Math.Min(nearest, positionsRoomTypes[i].distance);
            distanceMin = nearest;
            yield return null;
        }
    }

    public IEnumerator IEInit()
    {
        isStopShow = false;
        isEnableAB_Test = true;
        yield return Wait.Seconds(DelayVariant);
        yield return IEUpdateStates();
    }

    public IEnumerator IEUpdateStates()
    {
        yield return null;
        SetState(State.EnableOneRoom);
    }

    /// <summary>Chooses the nearest room whenever that is another one than before.</summary>
    public IEnumerator StateEnableOneRoom()
    {
        // Waits hold no state: the same ones for ever.
        Wait update = Wait.Seconds(delayShowUpdate), show = Wait.Seconds(delayShow);
        // With no flag set, the first pass of the loop finds a room to choose.
        SetStateDisableAllRooms();
        yield return null;
        while (true)
        {
            yield return update;
            for (int i = 0; i < positionsRoomTypes.Count; i++)
            {
                PositionsRoomType room = positionsRoomTypes[i];
                // With distances 3 and 5, distanceMin is 3: the room at 5 is skipped, and the one
                // at 3 is taken unless its flag says that it is already chosen.
                if (room.distance > distanceMin || room.isEnable)
                    continue;

                // Clearing the flags first leaves a single room enabled, and lets the former one
                // be chosen when the player returns to it.
                SetStateDisableAllRooms();
                room.isEnable = true;
                // Set before the wait, so a TryShowPanel called meanwhile by the closing shop
                // already uses the new room.
                roomTypePos = room;
                yield return show;
                TryShowPanel();
            }

            yield return null;
        }
    }
}
