/*
 * Decides which activity circles are visible, from the remote setting, the camera's size and its
 * distance to each room. After a delayed start, separate endless routines measure the rooms, find
 * the least distance, read the view and choose a state, passing results through shared fields.
 * SetState then swaps the one routine that shows circles, for all rooms or for the nearest. Taps
 * on a person are passed on to the circle beneath.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// The variant in which the circles of all activities stay to be seen, also while nobody is carried. From near, only those
/// of the room that the player looks at.
/// </summary>
public sealed class DragZonesShowABTest : Component, IClickAsButtonNotOnMe
{
    private const int StandingCircles = 2;
    private static readonly Wait _second = Wait.Seconds(1), _glance = Wait.Seconds(0.5f);

    internal WishDragController wishDragController = null!;
    internal List<PositionsRoomType> positionsRoomTypes = [];
    internal List<LocationPerson> locationPersons = [];
    internal float delayShowDragZones = 0.3f;

    /// <summary>A view larger than this shows the circles of all rooms.</summary>
    internal float sizeEnableAllDragZones = 13;

    /// <summary>While it runs, the first bed alone counts.</summary>
    internal LevelStateInstallShopMisForBoysRoom? levelStateInstallShopMis;
    /// <summary>
    /// Empty until IeCollect has waited its second, so loops over it do nothing before that.
    /// </summary>
    private IReadOnlyList<WishDragZone> dragZones = [];
    private Camera? cameraMain;
    private float cameraSize;
    /// <summary>
    /// Equals the distance of the nearest room, as it is copied from there; float.MaxValue if there
    /// are no rooms.
    /// </summary>
    private float distanceMin;
    private State stateDragZones;
    private Routine? stateRoutine;
    private Routine? _startUp;
    /// <summary>
    /// Set once the start has got past the first bed, and cleared only by DisableAll. It keeps a
    /// second set of endless routines from being started.
    /// </summary>
    private bool isEnableAB_Test;

    public enum State { None, EnableOneRoom, AllEnable }

    /// <summary>0 until it was read for the first time; 2 is the variant in which a tap selects nobody.</summary>
    public static int Remote_AB_targets_click { get; internal set; }

    protected override void OnEnabled()
    {
        GameRemoteConfig.OnChangeConfig += TryStartABTest;
        if (levelStateInstallShopMis is not null)
            levelStateInstallShopMis.OnStateCompleted += HandleFirstBedStands;
        foreach (LocationPerson person in locationPersons)
            person.OnDragEnded += HandleDragEnded;
    }

    protected override void OnFirstFrame()
    {
        cameraMain = Camera.Main;
        Run(IeCollect());
        TryStartABTest();
    }

    protected override void OnDisabled()
    {
        GameRemoteConfig.OnChangeConfig -= TryStartABTest;
        if (levelStateInstallShopMis is not null)
            levelStateInstallShopMis.OnStateCompleted -= HandleFirstBedStands;
        foreach (LocationPerson person in locationPersons)
            person.OnDragEnded -= HandleDragEnded;
    }

    /// <summary>People like to stand on circles. A tap at their feet means the circle.</summary>
    public void ClickAsButtonNotOnMe(FingerData fingerData)
    {
        // Goes on only if a person was hit: empty ground and other things both give null here.
        if (Remote_AB_targets_click != StandingCircles || fingerData.isPointerOverUIGameObject
            || Stage.Current.Physics.At(fingerData.worldPos)?.Owner.Get<LocationPerson>() is null)
            return;

        // The first circle whose Touch accepts the tap ends the search, so overlapping circles
        // don't both react.
        for (int i = 0; i < dragZones.Count; i++)
            if (dragZones[i].Alive() is { Blocked: false } zone && zone.Owner.Get<DragZoneClickAutoMoveABTest>()?.Touch(fingerData.worldPos) == true)
                return;
    }

    /// <summary>
    /// Runs at each change of the settings. The value is stored even when the routines already run,
    /// because IeChooseState reads it each frame: a change from 2 to another value hides the
    /// circles, and a change back shows them without a new start.
    /// </summary>
    public void TryStartABTest()
    {
        Remote_AB_targets_click = GameRemoteConfig.GetValue(ConfigKey.AB_targets_click);
        Log.Write($"AB_targets_click = {Remote_AB_targets_click}", this);
        if (Remote_AB_targets_click != StandingCircles || isEnableAB_Test)
            return;

        // Replaces a start that is still waiting, so two calls within its first second lead to one
        // start.
        Stop(_startUp);
        _startUp = Run(IeStartUp());
    }

    /// <summary>Asked each frame; only a new answer changes anything.</summary>
    public void SetState(State state)
    {
        if (state == stateDragZones)
            return;

        stateDragZones = state;
        // The old routine must end first, or it would go on showing circles that the new state
        // wants hidden.
        Stop(stateRoutine);
        stateRoutine = state switch
        {
            State.AllEnable => Run(IeEnableAll()),
            State.EnableOneRoom => Run(IeEnableOneRoom()),
            _ => null,
        };
        if (state == State.None)
            TestHideAllDragZonesHouse();
    }

    /// <summary>
    /// Clears the flag too, so that TryStartABTest can start everything anew. The state is set past
    /// SetState, so no circle is hidden here; TestHideAllDragZonesHouse does that.
    /// </summary>
    public void DisableAll()
    {
        StopAll();
        isEnableAB_Test = false;
        stateDragZones = State.None;
        ForgetRooms();
    }

    public void TestHideAllDragZonesHouse()
    {
        for (int i = 0; i < dragZones.Count; i++)
            dragZones[i].HideDragZone();
    }

    private void HandleFirstBedStands(LevelStateBase state) => TryStartABTest();

    private void HandleDragEnded(LocationPerson person, Collider[] hits) => ForgetRooms();

    private void ForgetRooms()
    {
        foreach (PositionsRoomType room in positionsRoomTypes)
            room.isEnable = false;
    }

    private IEnumerator IeCollect()
    {
        yield return _second;
        dragZones = wishDragController.WishDragZones;
    }

    private IEnumerator IeStartUp()
    {
        yield return _second;
        // Gives up with the flag still unset, so the call from HandleFirstBedStands can try again.
        if (levelStateInstallShopMis is { IsActiveNow: true })
            yield break;

        isEnableAB_Test = true;
        yield return Wait.Seconds(2);
        // Distances have to be measured before the least is sought and a state chosen; unmeasured
        // ones are 0 by default and would make every room the nearest.
        Run(IeMeasureDistances());
        yield return _second;
        Run(IeFindLeastDistance());
        Run(IeMeasureView());
        Run(IeChooseState());
    }

    private IEnumerator IeMeasureDistances()
    {
        while (true)
        {
            yield return null;
            if (cameraMain.Alive() is { } camera)
                foreach (PositionsRoomType room in positionsRoomTypes)
                    room.Measure(camera);
        }
    }

    private IEnumerator IeFindLeastDistance()
    {
        while (true)
        {
            yield return null;
            // Reset and refilled without a yield between, so no other routine sees a half-finished
            // minimum.
            distanceMin = float.MaxValue;
            foreach (PositionsRoomType room in positionsRoomTypes)
                distanceMin = Math.Min(distanceMin, room.distance);
        }
    }

    private IEnumerator IeMeasureView()
    {
        while (true)
        {
            yield return null;
            // Without a camera the last size stays, so the state doesn't jump.
            cameraSize = cameraMain.Alive()?.Size ?? cameraSize;
        }
    }

    private IEnumerator IeChooseState()
    {
        while (true)
        {
            // The comparison is strict: with the limit at 13, a view of exactly 13 still shows one
            // room and 13.1 shows all.
            yield return null;

            // Switched off in the open house, no circle stays behind that would answer no tap.
            SetState(Remote_AB_targets_click != StandingCircles ? State.None
                : sizeEnableAllDragZones < cameraSize ? State.AllEnable
                : State.EnableOneRoom);
        }
    }

    private IEnumerator IeEnableAll()
    {
        yield return null;
        foreach (PositionsRoomType room in positionsRoomTypes)
            room.isEnable = true;

        // Again and again: things are bought, and circles become free.
        while (true)
        {
            Show(null);
            yield return _glance;
        }
    }

    private IEnumerator IeEnableOneRoom()
    {
        ForgetRooms();
        yield return null;
        PositionsRoomType? shown = null;
        while (true)
        {
            // The view may glide on while it is near, to what somebody thinks of for instance: the circle there has to be seen.
            bool isElsewhere = shown is null || shown.distance > distanceMin;
            foreach (PositionsRoomType room in positionsRoomTypes)
            {
                // Only the nearest room gets past this. With distances 4, 7 and 9 the least is 4,
                // so the rooms at 7 and 9 are skipped.
                if (!isElsewhere || room.isEnable || room.distance > distanceMin)
                    continue;

                ForgetRooms();
                room.isEnable = true;
                // The new room has to be marked before this call: its distance isn't below the
                // least, so only the mark saves its circles from being hidden.
                HideOtherRooms();
                yield return Wait.Seconds(delayShowDragZones);
                shown = room;
                Show(room.roomType);
            }

            yield return _glance;
            // Repeated every half second, so circles that have become active since then appear
            // too.
            if (shown is not null)
                Show(shown.roomType);
        }
    }

    private void HideOtherRooms()
    {
        foreach (PositionsRoomType room in positionsRoomTypes)
        {
            if (room.isEnable || room.distance < distanceMin)
                continue;

            for (int i = 0; i < dragZones.Count; i++)
                if (dragZones[i].Owner.IsActive && dragZones[i].RoomType == room.roomType)
                    dragZones[i].HideDragZone();
        }
    }

    /// <summary>
    /// Null stands for all rooms. Circles that are gone or inactive are passed over.
    /// </summary>
    private void Show(RoomType? room)
    {
        for (int i = 0; i < dragZones.Count; i++)
            if (dragZones[i].Alive() is { Owner.IsActive: true } zone && (room is null || zone.RoomType == room))
                zone.ShowDragZone();
    }
}
