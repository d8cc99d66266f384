using System.Collections;
using System.Numerics;
using Leaflock.Game.CustomProducts;

namespace Leaflock.Game;

/// <summary>Somebody throws the paper plane. It sails across the room over its shadow, and stays where it lands.</summary>
public sealed class DragableWishAirplane : DragableWish
{
    private const int OrderInAir = 20;
    private const float LandTime = 0.1f, Same = 0.00001f;

    /// <summary>The bone that holds what the motion throws.</summary>
    private const string Hand = "propF";

    /// <summary>In the hand and in the air.</summary>
    internal SceneObject _mainImageTr = null!;

    /// <summary>What is only seen of it on the floor.</summary>
    internal SceneObject _visualImageTr = null!;
    internal SceneObject _visualImageParent = null!;
    internal float _wishPlayTime = 5;
    internal float _launchPlaneTime = 0.5f;
    internal ProductAirplane _productAirplane = null!;

    /// <summary>How far it has sunk, and how far it has got, over its whole flight.</summary>
    internal Curve _curveHigtPerTime = null!;
    internal Curve _curveSpeedPerTime = null!;
    internal float _flyingSpeed = 1;
    internal SceneObject _shadowPivot = null!;
    internal SceneObject _shadowFollower = null!;
    internal float _shadowDeltaScale = 0.1f;
    private Vector2 _savedVTPosition, _startFlyPoint, _endFlyPoint;
    private BoneFollower? _boneFollower;
    private Tween? _tweenX, _tweenY;
    private float _flyHight;
    private bool _launched, _inAir;

    protected override void OnValidate()
    {
        base.OnValidate();
        _savedVTPosition = _visualImageParent.LocalPlace;
    }

    protected override IEnumerator IeLogic()
    {
        _launched = false;
        KillFlight();
        PickUp();
        yield return Wait.Seconds(Breath);

        TakeIntoHand();
        _sortingGroup.Order = OrderInAir;
        Movement.StopMovement();
        Person.Play(new AnimLaunchAirplane());
        Animations.OnAnimationEvent += HandleAnimEvent;
        yield return Wait.Seconds(_launchPlaneTime);

        Launch();
        yield return Wait.Seconds(_wishPlayTime - _launchPlaneTime);

        EndFlight();
        _parentTr.Get<ThingSounds>()?.Call("land");
        yield return Wait.Seconds(LandTime);

        LetGo();
        _visualImageTr.Active = true;
        _visualImageParent.LocalPlace = _savedVTPosition;
        SetCompleteWish();
    }

    protected override void UpdateLogic()
    {
        if (!_inAir)
            return;

        Vector2 way = _endFlyPoint - _startFlyPoint, at = _shadowFollower.Place;
        Vector2 ahead = way.Length() < Same ? default : Vector2.Normalize(way);
        _shadowPivot.Place = _startFlyPoint + ahead * Vector2.Dot(at - _startFlyPoint, ahead);
        float height = _flyHight - _endFlyPoint.Y;
        _shadowPivot.LocalScale = new Vector3(1 + (height == 0 ? 0 : _shadowDeltaScale * Math.Abs((at.Y - _endFlyPoint.Y) / height)));
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        KillFlight();
        base.AbortWishLogic(aborter);
        EndFlight();
        _launched = false;
        LetGo();
        _visualImageTr.Active = true;
        _visualImageParent.LocalPlace = _savedVTPosition;
        RefreshOnGrids();
    }

    protected override void AbortActivity()
    {
        Animations.OnAnimationEvent -= HandleAnimEvent;
        if (_boneFollower is null && !_launched)
            return;

        ReleaseFromHand();
        DropBeside(Person);
    }

    public void LandPlane() => _productAirplane.Stop();

    private void TakeIntoHand()
    {
        _boneFollower?.Destroy();
        _parentTr.SetParent(Person.Owner);

        // The bone brings its own size.
        _parentTr.LocalScale = Vector3.One;
        _boneFollower = _parentTr.Add(new BoneFollower { Figure = Person.Owner.GetBelow<Figure>(), Bone = Hand });
        _mainImageTr.Active = true;
        _visualImageTr.Active = false;
        KeepBeforeBody(true);
    }

    private void ReleaseFromHand()
    {
        _boneFollower?.Destroy();
        _boneFollower = null;
        _parentTr.SetParent(null);
        Straighten();
        KeepBeforeBody(false);
    }

    /// <summary>Sorted by depth, it would get lost behind whoever stands far back in the house.</summary>
    private void KeepBeforeBody(bool on)
    {
        if (_parentTr.Get<IsoSpriteSorting>() is { } depth)
            depth.KeepsOrder = on;
    }

    private void HandleAnimEvent(AnimEventType type)
    {
        Log.Write($"Characters.AnimEventType : {type}", this);
        Launch();
    }

    private void Launch()
    {
        Animations.OnAnimationEvent -= HandleAnimEvent;
        if (_launched)
            return;

        _launched = _inAir = true;
        _shadowPivot.Active = true;
        ReleaseFromHand();
        _flyHight = _parentTr.Place.Y;
        _startFlyPoint = Person.Owner.Place;
        float distance = _flyingSpeed * _wishPlayTime;
        _endFlyPoint = FindPlaceToLie(Person, _startFlyPoint + new Vector2(_parentTr.Place.X > _startFlyPoint.X ? distance : -distance, 0));
        _tweenX = _parentTr.MoveXTo(_endFlyPoint.X, _wishPlayTime).Eased(_curveSpeedPerTime).CacheTween(Owner);
        _tweenY = _parentTr.MoveYTo(_endFlyPoint.Y, _wishPlayTime).Eased(_curveHigtPerTime).CacheTween(Owner);
        _productAirplane.Play(shadow: false);
    }

    private void KillFlight()
    {
        _tweenX.KillIfValid();
        _tweenY.KillIfValid();
    }

    private void EndFlight()
    {
        _inAir = false;
        _shadowPivot.Active = false;
        _productAirplane.Stop();
    }
}
