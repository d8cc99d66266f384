using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// The variant in which a tap on a circle calls somebody there: whoever wants just this, or else the nearest who has
/// nothing to do. A small face over the circle shows who is coming.
/// </summary>
public sealed partial class DragZoneClickAutoMoveABTest : Component, IPointerClick
{
    private const int CirclesAreTapped = 2;
    private const int FindTask = 2;
    private const int FirstFinger = 0;

    /// <summary>For a hand that taps it: below the middle, so that it doesn't hide what lies there, but still on the circle.</summary>
    internal static readonly Vector2 ShownTap = new(0, -0.4f);

    /// <summary>A small finger often taps twice and means it once.</summary>
    private static readonly Wait _tapTime = Wait.RealSeconds(0.5f);

    /// <summary>What a finger has to meet. Larger than the drawn circle, which is flat.</summary>
    internal Sprite spriteRenderer = null!;
    internal WishDragZone wishDragZone = null!;
    internal List<FamilyFaces> familyFaces = [];
    internal CapsuleCollider collider = null!;
    internal Vector2 sizeCollider = new(1.84f, 1.27f);
    internal string SFXclickDone = "SFX_click_4";
    internal string SFXclickBusy = "Signal_No";
    internal string clipAllBusy = "qx_mt_mom-38";
    private readonly List<float> distancies = [];
    private float distanceMin;
    private bool isClick;
    private int Remote_AB_targets_click;

    private static List<LocationPerson> locationPersons => LocPersonsHolder.Instance.Alive()?.GetAllNonStatic() ?? [];

    protected override void OnConfigure()
    {
        wishDragZone ??= Owner.Get<WishDragZone>()!;
        collider ??= Owner.Get<CapsuleCollider>()!;
    }

    protected override void OnEnabled()
    {
        isClick = false;
        GameRemoteConfig.OnChangeConfig += SetSettings;
        wishDragZone.OnHideZone += HandleZoneHidden;
    }

    protected override void OnFirstFrame() => SetSettings();

    protected override void OnDisabled()
    {
        GameRemoteConfig.OnChangeConfig -= SetSettings;
        wishDragZone.OnHideZone -= HandleZoneHidden;
        CallOff();
    }

    /// <summary>Who pushes the house by a circle calls nobody.</summary>
    public void OnPointerClick(Pointer pointer)
    {
        if (pointer is { Finger: FirstFinger, IsDragging: false })
            Touch(pointer.World);
    }

    /// <summary>Also for whoever stands on the circle and was touched instead.</summary>
    internal bool Touch(Vector2 place)
    {
        if (Remote_AB_targets_click != CirclesAreTapped || isClick || !spriteRenderer.Bounds.Contains(place))
            return false;

        isClick = true;
        Run(IeUnlock());

        // Whoever was switched off on the way never arrives.
        if (isDisableMovement && selectedPerson.Alive() is not { Owner.IsActive: true })
            CallOff();

        if (isDisableMovement)
            HopFace();
        else if (FindPerson() is { } person)
            Send(person);
        else
            Refuse();
        return true;
    }

    private void SetSettings()
    {
        Remote_AB_targets_click = GameRemoteConfig.GetValue(ConfigKey.AB_targets_click);
        collider.Enabled = Remote_AB_targets_click == CirclesAreTapped;
        if (collider.Enabled)
            (collider.IsTrigger, collider.Offset, collider.Size) = (true, default, sizeCollider);
    }

    private IEnumerator IeUnlock()
    {
        yield return _tapTime;
        isClick = false;
    }

    private LocationPerson? FindPerson()
    {
        if (wishDragZone is not { IsBusy: false, Blocked: false, Wish: { Blocked: false } wish })
            return null;

        MeasureDistances(wish);
        if (distancies.Count == 0)
            return null;

        distanceMin = distancies[0];
        if (GameRemoteConfig.GetValue(ConfigKey.AB_find_task) != FindTask)
            return FindNearest(wish);
        return locationPersons.Find(person => IsFree(person, wish) && Wants(person, wish))
            ?? (locationPersons.Exists(person => ThinksOf(person, wish)) ? null : FindNearest(wish));
    }

    private void MeasureDistances(WishBase wish)
    {
        distancies.Clear();
        foreach (LocationPerson person in locationPersons)
            if (IsFree(person, wish))
                distancies.Add(DistanceTo(person));
        distancies.Sort();
    }

    private float DistanceTo(LocationPerson person) => Vector3.Distance(person.Owner.Position, Owner.Position);

    /// <summary>The baby isn't called to the stove: it would only stand there.</summary>
    private static bool IsFree(LocationPerson person, WishBase wish) =>
        person.IsAlive() && person is { Busy: false, IsBusyMoving: false, Blocked: false, Owner.IsActive: true } && wish.CanBeStarted(person, out _);

    private LocationPerson? FindNearest(WishBase wish) =>
        locationPersons.Find(person => IsFree(person, wish) && DistanceTo(person) <= distanceMin);

    private static bool ThinksOf(LocationPerson person, WishBase wish) => person.Character.CloudWish?.Wish?.GetType() == wish.GetType();

    private static bool Wants(LocationPerson person, WishBase wish) =>
        ThinksOf(person, wish)
        || wish.MissionPreloadBase is not null && person.Character.CloudWish?.WishDragZoneInScene is { IsDragZoneNotPurpleSprite: true };

    private void Refuse()
    {
        Play(SFXclickBusy, StreamGroup.FX);
        if (!wishDragZone.IsBusy && locationPersons.TrueForAll(static person => person.CurrentWish is not null))
            Play(clipAllBusy, StreamGroup.VOICE);
    }

    private static void Play(string sound, StreamGroup group, float volume = 1) =>
        AudioControllerBase.Play([sound]).AllowDuplicate(false).Group(group).Volume(volume).Start();
}
