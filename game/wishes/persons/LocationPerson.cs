using System.Collections;
using Leaflock.Game.Characters;

namespace Leaflock.Game;

/// <summary>A member of the family in a room: what it does now, whether it is free, and how it follows the finger.</summary>
public sealed partial class LocationPerson : BlockerMonoBase
{
    private const float _defaultRestTimer = 13;

    /// <summary>Seconds in which a released person gathers itself before it can be given something new.</summary>
    private const float ReleaseTime = 0.4f;

    internal Character _character = null!;
    internal MouseDrag? _mouseDrag;
    internal InputListener? _inputListener;
    internal IsoSpriteSorting? _isoSorting;
    internal CharacterFootstool? _footstool;

    /// <summary>Whether a tap on the floor sends it there.</summary>
    internal bool _navControl;

    /// <summary>Masks of layers through which such a tap reaches the floor.</summary>
    internal int[] _walkLayerIgnore = [];
    private readonly List<WishBase> _autoExecutedWishes = [];
    private bool _busy;
    private int _timesBusy;
    private WishBase? _hookedWish;
    private Routine? _restRoutine;
    private int _targetsClick;

    public event Action<LocationPerson>? OnBeganOnMe;
    public event Action<LocationPerson>? OnClickAsButtonOnMe;
    public event Action<LocationPerson>? OnHoldOnMeMoreHalfSec;
    public event Action<LocationPerson>? OnDragStarted;
    public event Action<LocationPerson>? OnDragUpdate;
    public event Action<LocationPerson, Collider[]>? OnDragEnded;
    public event Action<LocationPerson, WishBase>? OnWishSet;
    public event Action<LocationPerson, WishBase>? OnWishStarted;
    public event Action<LocationPerson, WishBase>? OnResetClearWish;

    /// <summary>Seconds in which nobody is given a wish unasked.</summary>
    public float RestTimer { get; set; }

    /// <summary>Taken by an activity, a finger, a mission or a cot.</summary>
    public bool Busy
    {
        get => _busy || Cot is not null;
        set
        {
            _busy = value;
            if (value)
                _timesBusy++;
        }
    }

    public bool IsBusyMoving { get; set; }
    public bool ActiveSelected { get; set; }
    public WishBase? CurrentWish { get; set; }

    /// <summary>In which it sits, also when its activity there is over: it can't leave by itself, so nobody sends it anywhere.</summary>
    internal BabyOnBedHolder? Cot { get; set; }

    public MissionBase? CurrentMission { get; set; }
    public Character Character => _character;
    public MouseDrag? MouseDrag => _mouseDrag;
    public IsoSpriteSorting? IsoSpriteSorting => _isoSorting;
    public bool IsRestingNow => RestTimer > 0;

    /// <summary>Also who has found something to do by itself.</summary>
    public bool HasTime => !Blocked && Cot is null && Owner.IsActive && (!Busy || CurrentWish is { WishCustomParam.wishStartType: WishStartType.SilentAuto });

    public IReadOnlyList<WishBase> AutoExecutedWishes => _autoExecutedWishes;

    public CharacterMovement Movement => _character.CharacterMovement;

    /// <summary>Its middle: where a hand takes it.</summary>
    public SceneObject Body => _character.BoneFollowerHolder?.BodyBoneFollower.Owner ?? Owner;

    protected override void OnConfigure()
    {
        _character ??= Owner.Get<Character>()!;
        _mouseDrag ??= Owner.Get<MouseDrag>();
        _inputListener ??= Owner.Get<InputListener>();
        _isoSorting ??= Owner.Get<IsoSpriteSorting>();
        _footstool ??= Owner.Get<CharacterFootstool>();
    }

    protected override void OnEnabled()
    {
        // Switched off, nobody gathers strength.
        if (IsRestingNow)
            Rest(RestTimer);
        if (_mouseDrag is null)
            return;

        _mouseDrag.OnDragStart += HandleDragStart;
        _mouseDrag.OnTouchDragUpdate += HandleDragUpdate;
        _mouseDrag.OnDragEnd += HandleDragEnd;
        Movement.OnMovementStarted += HandleMovementStarted;
        if (_character.MissionPerson is { } timer)
            timer.OnCompleteTimer += ClearCurrentMission;
    }

    protected override void OnFirstFrame() => _targetsClick = GameRemoteConfig.GetValue(ConfigKey.AB_targets_click);

    protected override void OnLeaving(SceneObject leaving)
    {
        if (leaving != Owner)
            LeaveSeat();
    }

    protected override void OnDisabled()
    {
        if (_mouseDrag is null)
            return;

        _mouseDrag.OnDragStart -= HandleDragStart;
        _mouseDrag.OnTouchDragUpdate -= HandleDragUpdate;
        _mouseDrag.OnDragEnd -= HandleDragEnd;
        Movement.OnMovementStarted -= HandleMovementStarted;
        if (_character.MissionPerson is { } timer)
            timer.OnCompleteTimer -= ClearCurrentMission;
    }

    /// <summary>Who mustn't be touched can't be dragged either.</summary>
    public override void AddBlocker(SceneObject? blocker, string debugReason)
    {
        base.AddBlocker(blocker, debugReason);
        _mouseDrag?.AddBlocker(blocker, debugReason);
    }

    public override void RemoveBlocker(SceneObject? blocker, string reason = "")
    {
        base.RemoveBlocker(blocker, reason);
        _mouseDrag?.RemoveBlocker(blocker, reason);
    }

    public void SetWish(WishBase wish)
    {
        CurrentWish = wish;
        Rest(_defaultRestTimer);
        OnWishSet?.Invoke(this, wish);

        Unhook();
        _hookedWish = wish;
        wish.OnStarted += HandleWishStarted;
    }

    /// <summary>Leaves a wish alone that waits for its start.</summary>
    public void TryAbortWish()
    {
        if (CurrentWish.Alive() is not { IsInUseNow: true } wish)
            return;

        Unhook();
        Busy = false;
        wish.SetAbortWish(this);

        // Who heard of it may have given it the next one already.
        if (CurrentWish == wish)
            CurrentWish = null;
    }

    /// <summary>The wish lets go of it.</summary>
    public void ResetClearWish(WishBase wish)
    {
        if (_hookedWish == wish)
            Unhook();
        CurrentWish = null;
        _footstool?.StepDown();
        OnResetClearWish?.Invoke(this, wish);

        // By then a finger or another activity may have taken it: that one decides.
        int times = _timesBusy;
        DelayedCallHandler.DelayedCall(() =>
        {
            if (this.IsAlive() && times == _timesBusy)
                Busy = false;
        }, ReleaseTime);
    }

    public void ClearCurrentWish()
    {
        Unhook();
        CurrentWish = null;
    }

    public void AddAutoWish(WishBase wish)
    {
        if (!_autoExecutedWishes.Contains(wish))
            _autoExecutedWishes.Add(wish);
    }

    public void RemoveAutoWish(WishBase wish) => _autoExecutedWishes.Remove(wish);

    public void SetWantedMission(MissionBase mission) => CurrentMission = mission;

    public void ClearCurrentMission() => CurrentMission = null;

    public void Select()
    {
        if (Blocked)
            return;

        ActiveSelected = true;
        TryAbortWish();
    }

    public void Disable() => Show(false);

    public void Enable() => Show(true);

    private void Show(bool isShown)
    {
        if (_character.CloudWish is { } cloud)
            cloud.Owner.Active = isShown;
        Owner.Active = isShown;
    }

    private void HandleWishStarted(WishBase wish)
    {
        Unhook();

        // Some activities are over before they have begun, or somebody else was there first.
        if (!wish.IsInUseNow || !wish.LocationPersons.Contains(this))
            return;

        Busy = true;
        OnWishStarted?.Invoke(this, wish);
    }

    private void Unhook()
    {
        if (_hookedWish is not null)
            _hookedWish.OnStarted -= HandleWishStarted;
        _hookedWish = null;
    }

    private void Rest(float seconds)
    {
        RestTimer = seconds;
        Stop(_restRoutine);
        _restRoutine = Run(IeRest());
    }

    private IEnumerator IeRest()
    {
        do
        {
            RestTimer -= Clock.Delta;
            yield return null;
        }
        while (RestTimer >= 0);
    }
}
