using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A circle on the floor beside a piece of furniture: who is put down there uses it, and earns two coins.</summary>
public sealed partial class WishDragZone : BlockerMonoBase
{
    internal const int AlwaysShown = 2;
    private const int Reward = 2;
    private const float ReleaseTime = 0.3f;
    private const float LaunchBlockTime = 0.5f;

    internal DragZoneType _dragZoneType;
    internal WishBase? _wish;
    internal List<WishBase> _wishes = [];
    internal List<DragZoneTypeParams> _dragZoneTypeParams = [];
    internal bool _tutorialMode;
    internal float _thresholdDistance = 0.05f;

    /// <summary>Of something large. Who is put down so near to it means it, however far off its circle lies.</summary>
    internal SceneObject? _middle;
    internal float _reach;

    /// <summary>Who is put down farther away doesn't mean it, even where there is nothing else.</summary>
    internal float _catchDistance = float.MaxValue;

    /// <summary>Who is let go over the picture of this thing means it, however near other circles lie.</summary>
    internal SceneObject? _catchingThing;
    private DragZoneTypeParams? _dragZoneTypeParam;
    private RoomType _roomType;
    private bool _isInitZoneComplete;
    private bool _isMissionCompleted;
    private int _timesLaunched;

    /// <summary>The value when this circle was made.</summary>
    private int Remote_AB_targets_click;

    public event Action<WishDragZone, LocationPerson>? OnLaunch;
    public event Action? OnHideZone;

    public WishBase? Wish => _wish;
    public float ThresholdDistance => _thresholdDistance;
    public MouseDrag? ProductMouseDrag { get; set; }

    /// <summary>Whether doing it is paid.</summary>
    public bool IsCompleteFirstWish { get; private set; }

    public bool IsBusy { get; internal set; }
    public RoomType RoomType => _roomType;

    protected override void OnConfigure()
    {
        _sorting ??= Owner.Get<IsoSpriteSorting>();
        if (_wish is not null && !_wishes.Contains(_wish))
            _wishes.Add(_wish);
    }

    protected override void OnInitialized()
    {
        Remote_AB_targets_click = GameRemoteConfig.GetValue(ConfigKey.AB_targets_click);
        if (_isInitZoneComplete)
            return;

        _isInitZoneComplete = true;
        _wish?.SetTutorialMode(_tutorialMode);
        SetZoneConfig(_dragZoneType);
    }

    protected override void OnEnabled()
    {
        if (_wish is null)
            return;

        _wish.OnStarted += HandleStarted;
        _wish.OnAborted += HandleAborted;
        _wish.OnCompleted += HandleCompleted;
    }

    protected override void OnFirstFrame()
    {
        if (_wish is null)
            Log.Error("Внимание! Не выбрано Wish! ", this);
        if (_dragZoneType != DragZoneType.ConsoleGame)
            Owner.LocalScale = default;
        _isCanHideDragZone = _tutorialMode;
        Run(IeTakeRoom());
    }

    protected override void OnDisabled()
    {
        if (_wish is null)
            return;

        _wish.OnStarted -= HandleStarted;
        _wish.OnAborted -= HandleAborted;
        _wish.OnCompleted -= HandleCompleted;
    }

    protected override void OnDestroyed() => StopAll();

    public float DistanceTo(Vector2 point)
    {
        float distance = Vector2.Distance(Owner.Place, point);
        return _middle is { } middle ? Math.Min(distance, Math.Max(0, LengthOnGround(point - middle.Place) - _reach)) : distance;
    }

    /// <summary>The same for all points on the edge of the circle, as it is drawn.</summary>
    internal float DistanceOnGround(Vector2 point) => LengthOnGround(point - Owner.Place);

    /// <summary>Whether the person would get here what it came for.</summary>
    internal bool CanServe(LocationPerson person) => !Blocked && _wish is { Blocked: false } wish && wish.CanBeStarted(person, out _) && wish.Suits(person);

    public override void AddBlocker(SceneObject? blocker, string debugReason)
    {
        base.AddBlocker(blocker, debugReason);
        if (Blocked)
            HideDragZone();
    }

    public void LaunchWish(LocationPerson person)
    {
        if (!Blocked)
            Begin(person);
    }

    /// <summary>Also where nobody could stand in the circle.</summary>
    internal void Begin(LocationPerson person)
    {
        if (_wish is not { } wish)
            return;

        _timesLaunched++;
        bool isAuto = wish.WishExecutionType == WishExecutionType.Auto;
        AddBlocker(wish.Owner, isAuto ? "Blocked due to auto wish" : "Blocked Regular wish");
        if (!isAuto && Remote_AB_targets_click == AlwaysShown)
            BlockForAMoment(person);

        IsBusy = true;
        wish.StartWish(person, new WishCustomParam(WishStartType.Regular, wish.WishExecutionType));
        OnLaunch?.Invoke(this, person);
    }

    /// <summary>A mission pays for the next time instead. It may give that up again.</summary>
    public void SetMissionWish(bool isMission = true) => _isMissionCompleted = isMission;

    public void SetZoneConfig(DragZoneType type)
    {
        _dragZoneType = type;
        if (_dragZoneTypeParams.Find(look => look.dragZoneType == type) is not { } found)
            return;

        _dragZoneTypeParam = found;
        SetPicture(_spriteType, found.spriteType);
        SetPicture(_spriteClothest, found.spriteClothest);
        SetPicture(_spriteFar, found.spriteFar);
        TryChangeSprite(found);
        TrySetCompleteFirstWish();
        if (found.customItem is not { } item)
            return;

        item.Owner.Active = true;
        item.Stop();
    }

    /// <summary>The ground is seen half as deep as it is wide.</summary>
    private static float LengthOnGround(Vector2 way) => (way * new Vector2(1, 2)).Length();

    private static void SetPicture(Sprite? sprite, Picture? picture)
    {
        if (sprite is not null)
            sprite.Picture = picture;
    }

    private void TryChangeSprite(DragZoneTypeParams look)
    {
        if (Remote_AB_targets_click == AlwaysShown && look is { spriteFarExecute: not null, dragZoneType: DragZoneType.Cleaning } && _wish?.Config is null)
            SetPicture(_spriteFar, look.spriteFarExecute);
    }

    private void TrySetCompleteFirstWish()
    {
        Picture? paid = _dragZoneTypeParams.Find(static look => look.dragZoneType == DragZoneType.Regular)?.spriteFar;
        if (paid is not null && _spriteFar?.Picture == paid)
            IsCompleteFirstWish = true;
    }

    private void BlockForAMoment(LocationPerson person)
    {
        SceneObject blocker = Owner;
        person.AddBlocker(blocker, "launch_wish");
        DelayedCallHandler.DelayedCall(() => person.Alive()?.RemoveBlocker(blocker, "launch_wish"), LaunchBlockTime);
    }

    private void HandleStarted(WishBase wish)
    {
        // Some activities are over before they have begun.
        IsBusy = wish.IsInUseNow;
        _isShowDragZone = true;
        _isCanHideDragZone = false;
        IsDragZoneNotPurpleSprite = false;
        StopSelectedParticle();
        HideDragZone();
    }

    private void HandleAborted(WishBase wish)
    {
        IsBusy = false;
        _isCanHideDragZone = true;

        // The mission is over, and pays for nobody who comes after.
        _isMissionCompleted = false;
        int times = _timesLaunched;
        DelayedCallHandler.DelayedCall(() =>
        {
            // Whom the player has put here since then keeps it.
            if (this.IsAlive() && times == _timesLaunched)
                Reopen(wish);
        }, ReleaseTime);
    }

    private void Reopen(WishBase wish)
    {
        RemoveBlocker(wish.Owner);
        if (wish.IsInUseNow)
            return;

        if (_tutorialMode)
        {
            SetStateCircle(false);
            return;
        }

        // The drag that broke it off may be over by now, or there was only a tap.
        _isCanHideDragZone = false;
        if (WishDragController.Instance.Alive() is { ShowsZones: true })
            ShowDragZone();
        else
            HideDragZone();
    }

    private void HandleCompleted(WishBase wish)
    {
        IsBusy = false;
        RemoveBlocker(wish.Owner);
        if (IsCompleteFirstWish && !_isMissionCompleted && wish.IsPaid)
            CoinsController.Instance.Alive()?.SpawnCoins(Owner.Place, Reward, immediatelyPickUp: false);
        _isMissionCompleted = false;
    }

    private IEnumerator IeTakeRoom()
    {
        yield return Wait.Seconds(1);
        _roomType = _wish?.RoomTypeHolder?.RoomType ?? RoomType.None;
    }
}
