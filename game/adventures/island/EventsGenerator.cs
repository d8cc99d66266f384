/*
 * Watches the progress of the journey and starts a meeting when a trigger point is passed. Each
 * tick of the LevelTimer reaches GetTimerTick, which triggers the points; their onTrigger leads to
 * GenerateEvent, and from there to PiratesEvent or DoplhinsEvent. GenerateEvent also keeps the
 * points in the static tempPoints, so a raft that comes back finds them as they were, until
 * ClearProgress forgets them.
 */
using System.Numerics;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>Twice on the way somebody meets the raft: hungry dolphins and a pirate ship, in either order.</summary>
public sealed partial class EventsGenerator : Component
{
    private const float Arriving = 3, PiratesTalk = 5, Wide = 1.6f;

    /// <summary>Those of the journey that is under way: they remember what has happened.</summary>
    internal static TriggerPoint[]? tempPoints;

    internal TriggerPoint[] points = [];
    internal Camera _camera = null!;
    internal CameraShake _cameraShake = null!;
    internal float _cameraZoomTime = 2, _cameraZoomSize;
    internal MoveLine[] _moveLines = [];
    internal PlayerMovement playerMovement = null!;
    internal PlayerView playerView = null!;
    internal IslandWayContainer islandWayContainer = null!;

    private MoveLine Line => _moveLines[playerMovement.GetCurLineIndex];

    public static void ClearProgress() => tempPoints = null;

    /// <summary>
    /// Has to settle which points are in use before OnEnabled subscribes to them.
    /// </summary>
    protected override void OnInitialized()
    {
        if (tempPoints is not null)
            points = tempPoints;
        else
            InitPoints();
    }

    protected override void OnEnabled()
    {
        islandWayContainer.LevelTimer.OnTick += GetTimerTick;
        foreach (TriggerPoint point in points)
            point.onTrigger += GenerateEvent;
    }

    protected override void OnDisabled()
    {
        islandWayContainer.LevelTimer.OnTick -= GetTimerTick;
        foreach (TriggerPoint point in points)
            point.onTrigger -= GenerateEvent;
    }

    public void InitPoints()
    {
        // Each index is dealt once, so no event comes twice: two points get 0 and 1, or 1 and 0.
        int[] events = [.. Enumerable.Range(0, points.Length)];
        Shuffle(events);
        for (int i = 0; i < points.Length; i++)
            points[i].SetEvent = (WayEvents)events[i];
    }

    public void Shuffle(int[] array) => Utils.ShuffleThis(array);

    public void GetTimerTick(float progress)
    {
        // A point marked isActed is passed over, even after a return with progress already beyond
        // its value.
        foreach (TriggerPoint point in points)
            if (progress > point.triggerValue && !point.isActed)
                point.Trigger();
    }

    public void GenerateEvent(WayEvents happening)
    {
        tempPoints = points;
        if (happening == WayEvents.pirates)
            PiratesEvent();
        else if (happening == WayEvents.doplhins)
            DoplhinsEvent();
    }

    public void StopMoving()
    {
        _cameraShake.Enabled = false;
        playerView.CanHit = false;
        playerMovement.Active = false;
        // Also ends a slow-down still running, which would otherwise set Pause back to false.
        islandWayContainer.ProccesStop(Arriving);
        islandWayContainer.LevelTimer.Pause = true;
        playerView.DelayStop();
    }

    /// <summary>Where there is no such game the journey simply goes on.</summary>
    public void MinigameIntro(Scenes scene, float seconds) => this.DelayedCall(seconds, () =>
        SceneLoader.GoTo(Stage.HasScene(scene.ToString()) ? scene : Scenes.IslandWay));

    /// <summary>
    /// At an aspect of 1.6 or more the zoom size is used as it is; at 1.2 it grows by 1.6 / 1.2,
    /// about a third.
    /// </summary>
    private void LookAt(Vector2 place)
    {
        _camera.Owner.MoveTo(place, _cameraZoomTime).Eased(Ease.Linear);

        // A narrow window would lose the end of the raft.
        _camera.SizeTo(_cameraZoomSize * Math.Max(1, Wide / _camera.Aspect), _cameraZoomTime);
    }
}
