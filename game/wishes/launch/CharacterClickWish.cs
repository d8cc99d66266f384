using System.Numerics;

namespace Leaflock.Game;

/// <summary>A person that takes up one of its wishes when it is tapped.</summary>
public sealed class CharacterClickWish : Component, IPointerDown, IPointerUp
{
    private const float StoodStill = 0.002f;

    internal LocationPerson _locationPerson = null!;
    internal List<WishBase> _wishes = [];
    private Camera? _mainCam;
    private Vector2 _startClickPos;

    protected override void OnConfigure() => _locationPerson ??= Owner.Get<LocationPerson>()!;

    protected override void OnInitialized() => _mainCam = Camera.Main;

    public void OnPointerDown(Pointer pointer) => _startClickPos = PlaceInView();

    public void OnPointerUp(Pointer pointer)
    {
        float moved = Vector2.Distance(_startClickPos, PlaceInView());
        Log.Write($"{moved}", this);
        if (moved >= StoodStill || _wishes.Count == 0)
            return;

        _locationPerson.TryAbortWish();
        Utils.GetRandomElement(_wishes).StartWish(_locationPerson, null);
    }

    /// <summary>Changes when the person moves, and also when the camera does.</summary>
    private Vector2 PlaceInView() => (_mainCam.Alive() ?? Camera.Main)?.ToWorld(Owner.Place) ?? Owner.Place;
}
