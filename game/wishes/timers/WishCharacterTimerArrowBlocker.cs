/*
 * Listens to the person of the WishCharacterTimer on the same owner while enabled, and turns that
 * person's wish events into pointer blocks. A wish being set adds a blocker and turns the pointer
 * off. A wish being cleared takes that blocker away and asks for the pointer back.
 */
namespace Leaflock.Game;

/// <summary>Where the ring shows, the marker of the selected person would be in its way.</summary>
public sealed class WishCharacterTimerArrowBlocker : Component
{
    private const string Reason = "TimerArrowBlocker";

    internal WishCharacterTimer _wishCharacterTimer = null!;

    protected override void OnConfigure() => _wishCharacterTimer ??= Owner.Get<WishCharacterTimer>()!;

    protected override void OnEnabled()
    {
        if (_wishCharacterTimer.LocationPerson is not { } person)
            return;

        person.OnWishSet += HandleWishSet;
        person.OnResetClearWish += HandleWishCleared;
    }

    protected override void OnDisabled()
    {
        if (_wishCharacterTimer.LocationPerson is not { } person)
            return;

        person.OnWishSet -= HandleWishSet;
        person.OnResetClearWish -= HandleWishCleared;
    }

    private static void HandleWishSet(LocationPerson person, WishBase wish)
    {
        // The wish's owner and Reason name the block together, so HandleWishCleared has to pass
        // the same pair.
        person.Character.CharacterPointer?.AddBlocker(wish.Owner, Reason);
        person.Character.CharacterPointer?.DisablePointer();
    }

    private static void HandleWishCleared(LocationPerson person, WishBase wish)
    {
        person.Character.CharacterPointer?.RemoveBlocker(wish.Owner, Reason);
        person.Character.CharacterPointer?.TryEnablePointerIfPersonActiveSelected();
    }
}
