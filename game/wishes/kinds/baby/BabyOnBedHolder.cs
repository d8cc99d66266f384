using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A bed's place for one baby. It sits there and cheers until somebody lifts it out or the bed goes away.</summary>
public sealed class BabyOnBedHolder : Component
{
    private const float JoyTime = 3;

    internal LocationPerson? _locationPerson;

    /// <summary>Who fits in.</summary>
    internal CharacterType[] _targetType = [];

    internal SceneObject _pointInBed = null!;
    internal CustomCharPositionsHolder? _fixedPositionHolder;

    /// <summary>Has the component that knows the bed's product.</summary>
    internal SceneObject _goHolder = null!;

    internal ProductGO _objProductGO = null!;
    private IProductGOHolder? _productGOHolder;
    private MouseDrag? _drag;
    private Routine? _ieProcess;
    private bool _waitJoyAnimation;

    public LocationPerson? LocationPerson => _locationPerson;

    public bool HasBaby => _locationPerson.IsAlive();

    protected override void OnInitialized()
    {
        _productGOHolder = _goHolder.Get<IProductGOHolder>();
        if (_productGOHolder is null)
            Log.Error($"ОТСУТСТВУЕТ ИНТЕРФЕЙС IProductGOHolder {_goHolder.Name}", this);
    }

    protected override void OnFirstFrame()
    {
        _drag = _productGOHolder?.ProductGO?.MouseDrag;
        if (_drag is not null)
            _drag.OnDragStart += OnDragStart;
        ProductDeleteButton.OnDelete += OnDelete;
        Trash.OnDelete += OnDelete;
    }

    protected override void OnLeaving(SceneObject leaving) => RemoveBaby();

    protected override void OnDestroyed()
    {
        if (_drag is not null)
            _drag.OnDragStart -= OnDragStart;
        ProductDeleteButton.OnDelete -= OnDelete;
        Trash.OnDelete -= OnDelete;
    }

    public bool CanSetInBed(CharacterType ctype) => !HasBaby && _targetType.Contains(ctype);

    /// <summary>A bed that is for nobody in particular says yes and puts nobody in.</summary>
    public bool SetOnBedBaby(LocationPerson person)
    {
        if (HasBaby)
            return false;
        if (_targetType.Length == 0)
            return true;
        if (!_targetType.Contains(person.Character.CharacterType))
            return false;

        _locationPerson = person;
        person.Cot = this;
        _ieProcess = Run(IeBabyInBed(person));
        return true;
    }

    /// <summary>Asks for a cheer. Two who ask at once get one.</summary>
    public void PlayJoy() => _waitJoyAnimation = true;

    public void RemoveBaby()
    {
        Stop(_ieProcess);
        _waitJoyAnimation = false;
        if (_locationPerson is not { } baby)
            return;

        _locationPerson = null;
        if (!baby.IsAlive())
            return;

        baby.Cot = null;
        baby.OnDragStarted -= HandleLifted;
        baby.Character.CharacterAnimations.ResetToIdleImmediate();
        baby.StepDown();
    }

    private IEnumerator IeBabyInBed(LocationPerson baby)
    {
        yield return Wait.EndOfFrame;
        baby.ChangeParentToActivityTransform(_pointInBed);
        baby.Movement.StopMovement();
        baby.Movement.RefreshRotationLookAt(onRightSide: false);
        baby.SwitchWalker(false);
        baby.Owner.Place = _pointInBed.Place + _fixedPositionHolder.OffsetOf(baby.Character.CharacterType);
        baby.Play(new AnimWishSit(true));
        baby.OnDragStarted += HandleLifted;
        while (true)
        {
            yield return Wait.Seconds(1);
            if (!_waitJoyAnimation)
                continue;

            _waitJoyAnimation = false;
            baby.Play(new AnimBabySitJoy());
            yield return Wait.Seconds(JoyTime);
        }
    }

    private void HandleLifted(LocationPerson baby)
    {
        // The finger decides where it is from now on.
        Vector2 hand = baby.Owner.Place;
        RemoveBaby();
        baby.SwitchWalker(false);
        baby.Owner.Place = hand;
    }

    private void OnDragStart(MouseDrag drag)
    {
        Log.Write("MouseDrag_OnDragStart", this);
        RemoveBaby();
    }

    private void OnDelete(ProductGO product)
    {
        if (product == _objProductGO)
            RemoveBaby();
    }
}
