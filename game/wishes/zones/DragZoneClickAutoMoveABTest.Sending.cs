namespace Leaflock.Game;

// Somebody on the way to the circle, until it arrives or something comes in between.
public sealed partial class DragZoneClickAutoMoveABTest
{
    private const float Pace = 1.33f;
    private const float ClickVolume = 0.75f;
    private const float PopTime = 0.25f;
    private const float HopTime = 0.12f;
    private const float HopSize = 1.25f;

    private LocationPerson? selectedPerson;

    /// <summary>Despite its name: somebody is on the way.</summary>
    private bool isDisableMovement;
    private Action? onMoveCompletedHandler;
    private Action? onMovementStopped;
    private MouseDrag? _product;
    private SceneObject? _face;

    private void Send(LocationPerson person)
    {
        Play(SFXclickDone, StreamGroup.FX, ClickVolume);
        _product = wishDragZone.ProductMouseDrag;
        if (_product is not null)
            _product.OnDragStart += HandleProductTaken;

        wishDragZone.IsBusy = person.IsBusyMoving = isDisableMovement = true;
        selectedPerson = person;
        person.TryAbortWish();
        person.SetWish(wishDragZone.Wish!);
        ShowFace(person);
        wishDragZone.OnLaunch += HandleOtherBegan;

        CharacterMovement movement = person.Movement;
        (onMoveCompletedHandler, onMovementStopped) = (HandleArrived, CleanUp);
        movement.OnMovementCompleted += onMoveCompletedHandler;
        movement.OnMovementStopped += onMovementStopped;
        movement.MoveToBySpeedByNavmesh(Owner.Place, Pace);
    }

    private void HandleArrived()
    {
        LocationPerson person = selectedPerson!;

        // First all is as it was: the wish takes the person by itself, or has gone meanwhile.
        CleanUp();
        if (WishDragController.Instance.Alive()?.TryLaunchWish(wishDragZone, person) != true)
            Play(SFXclickBusy, StreamGroup.FX);
    }

    /// <summary>The player has put somebody else here.</summary>
    private void HandleOtherBegan(WishDragZone zone, LocationPerson person)
    {
        CallOff();

        // It is busy with the other one now.
        zone.IsBusy = zone.Wish is { IsInUseNow: true };
    }

    private void HandleProductTaken(MouseDrag product) => CallOff();

    private void HandleZoneHidden()
    {
        if (!isDisableMovement)
            HideFace();
    }

    private void CallOff()
    {
        LocationPerson? person = isDisableMovement ? selectedPerson.Alive() : null;
        CleanUp();
        person?.Movement.StopMovement();
    }

    /// <summary>Takes back exactly what sending has given.</summary>
    private void CleanUp()
    {
        if (_product is not null)
            _product.OnDragStart -= HandleProductTaken;
        _product = null;
        if (!isDisableMovement)
            return;

        isDisableMovement = wishDragZone.IsBusy = false;
        wishDragZone.OnLaunch -= HandleOtherBegan;
        HideFace();
        LocationPerson person = selectedPerson!;
        selectedPerson = null;
        person.Movement.OnMovementCompleted -= onMoveCompletedHandler;
        person.Movement.OnMovementStopped -= onMovementStopped;
        person.IsBusyMoving = false;
        if (!person.IsAlive() || wishDragZone.Wish is not { } wish || person.CurrentWish != wish)
            return;

        person.ResetClearWish(wish);

        // Switched off, its cloud and its marker heard nothing of it.
        person.Character.CloudWish?.RemoveBlocker(wish.Owner);
        person.Character.CharacterPointer?.RemoveBlocker(wish.Owner);
    }

    private void ShowFace(LocationPerson person)
    {
        HideFace();
        _face = familyFaces.Find(face => face.characterType == person.Character.CharacterType)?.faceSprite.SpawnObject(Owner);
        if (_face is null)
            return;

        // At a left-hand wall the circle is turned round together with its thing.
        if (Owner.IsTurnedRound)
            _face.LocalTurn = new System.Numerics.Vector3(0, 180, 0);
        _face.LocalScale = default;
        _face.ScaleTo(1, PopTime).Eased(Ease.BackOut);
    }

    private void HopFace()
    {
        if (!_face.IsAlive())
            return;

        Play(SFXclickDone, StreamGroup.FX, ClickVolume);
        _face.ScaleTo(HopSize, HopTime).Loops(2, LoopKind.BackAndForth);
    }

    private void HideFace()
    {
        _face.Alive()?.Destroy();
        _face = null;
    }
}
