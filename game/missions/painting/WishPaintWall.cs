/*
 * Lets a person walk to a wall or floor, play a painting animation and lay new tiles shortly
 * before the timer runs out. IeLogic is the normal path; ForceExecute reaches the same result
 * without a person. Both use LayPaint and CleanDirt and finish with SetCompleteWish. Two flags
 * steer this: _forceExecute keeps the activity from starting, and _paintComplete makes an abort
 * count as finished once the paint is laid.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person rolls paint over a wall or a floor. When the time is nearly over the new look runs along it, once for ever.</summary>
public sealed class WishPaintWall : WishActivity
{
    /// <summary>
    /// Serves twice: as the time left on the timer when the paint is laid, and as the time over
    /// which the dirt disappears.
    /// </summary>
    private const float LayTime = 0.5f;

    internal SceneObject? _wayPoint;

    /// <summary>The way point's place, seen from here.</summary>
    internal Vector3 _paintPosition;
    internal TilePaintSettingsSO _paintSettings = null!;
    internal Particles?[] _pFXsOnClear = [];
    internal PaintWalsAnimationType _paintWalsAnimationType;
    internal SceneObject? _lookAtPosition;
    internal bool _tryToCleanSprites;

    /// <summary>None means all.</summary>
    internal CleaningSpriteTypeInRoom[] _cleaningSpriteTypeInRooms = [];
    internal Dirt[] _dirts = [];
    private bool _forceExecute;
    /// <summary>
    /// True from the moment IeLogic has laid the paint until EndWishLogic.
    /// </summary>
    private bool _paintComplete;

    private RoomObject? Room => RoomSetsController.Instance.Alive()?.GetRoomObject(_paintSettings.roomType);

    protected override void OnValidate()
    {
        base.OnValidate();
        // Without a way point the offset stored earlier stays.
        _paintPosition = _wayPoint?.LocalPosition ?? _paintPosition;
    }

    public override void ForceExecute()
    {
        // Else whoever paints just now would go on, and finish it a second time.
        if (IsInUseNow)
            LeaveOff();

        // Has to be set before StartWish, so that StartWishLogic skips the base and no person is
        // put to work.
        _forceExecute = true;
        StartWish();
        LayPaint(animated: false);
        _forceExecute = false;
        SetCompleteWish();
        CleanDirt();
    }

    public float PlayPaintAnimation(bool looped) => _paintWalsAnimationType switch
    {
        PaintWalsAnimationType.walls => Animations.Play(new AnimPainWallLooped(looped)),
        PaintWalsAnimationType.floor => Animations.Play(new AnimPainFloorLooped(looped)),
        _ => 1,
    };

    public void PlayPFX() => _pFXsOnClear.PlayAll();

    public void CleanDirt()
    {
        if (_dirts.Length > 0)
            Run(IE_CleaningDirt());
    }

    public void TryToCleanSprites(RoomObject? room, bool animated)
    {
        if (!_tryToCleanSprites || room?.CleaningSpriteHolder is not { } spots)
            return;

        // Sprites are cleaned once only. It is cleared after the check for spots, so a call that
        // finds no room leaves the chance open.
        _tryToCleanSprites = false;
        if (_cleaningSpriteTypeInRooms.Length == 0)
            Clean(spots, animated);
        // Runs zero times when the list is empty, so the two ways never mix.
        foreach (CleaningSpriteTypeInRoom type in _cleaningSpriteTypeInRooms)
            Clean(spots, type, animated);
    }

    protected override void StartWishLogic()
    {
        if (!_forceExecute)
            base.StartWishLogic();
    }

    protected override IEnumerator IeLogic()
    {
        // The walk must not use up painting time; the timer goes on when the person has arrived.
        TimerPause();
        yield return Wait.EndOfFrame;
        // The offset is simply added, so a turn or scale of the owner has no effect on it.
        Vector3 place = Owner.Position + _paintPosition;
        yield return Person.IeWalkTo(new Vector2(place.X, place.Y));
        TimerUnPause();
        yield return Wait.Seconds(0.25f);

        if (_lookAtPosition is not null)
            Movement.RefreshRotation(_lookAtPosition.Place);
        Animations.ResetToIdleImmediate();
        yield return Wait.Seconds(0.05f);
        PlayPaintAnimation(looped: true);
        yield return IeWaitUntilLeft(LayTime);

        // Held only for the last stretch. The normal end and AbortActivity both release, so a new
        // way out has to do so too.
        this.KeepPerson();
        PlayPFX();
        CleanDirt();
        LayPaint(animated: true);
        // Set after LayPaint: an abort before this line leaves the wish open, one after it
        // completes the wish.
        _paintComplete = true;
        yield return IeWaitForTimer();

        Animations.ResetToIdleImmediate();
        this.ReleasePerson();
        SetCompleteWish();
    }

    protected override void EndWishLogic()
    {
        _paintComplete = false;
        AddBlocker(Owner, "alredy completed");
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        if (!_paintComplete)
            return;

        // The paint is on the wall already: it counts.
        SetCompleteWish();
    }

    protected override void AbortActivity() => this.ReleasePerson();

    private void LeaveOff()
    {
        // Goes straight to the base, since the override here could complete the wish and
        // ForceExecute completes it itself.
        base.AbortWishLogic(null);
        if (LocationPerson.IsAlive())
            Movement.StopMovement();
    }

    private static void Clean(CleaningSpriteHolder spots, bool animated)
    {
        if (animated)
            spots.SetCleanAnimated(null);
        else
            spots.SetClean();
    }

    private static void Clean(CleaningSpriteHolder spots, CleaningSpriteTypeInRoom type, bool animated)
    {
        if (animated)
            spots.SetCleanAnimated(type, null);
        else
            spots.SetClean(type);
    }

    private void LayPaint(bool animated)
    {
        Room?.RoomTilemap?.SetAnimated(_paintSettings.tilemaps, null);
        TryToCleanSprites(Room, animated);
    }

    private IEnumerator IE_CleaningDirt()
    {
        // Five pieces get 0.1 s each, so all are gone within LayTime however many there are.
        // CleanDirt keeps an empty array away from this division.
        Wait pause = Wait.Seconds(LayTime / _dirts.Length);
        foreach (Dirt dirt in _dirts)
        {
            dirt.RemoveDirt();
            yield return pause;
        }
    }
}
